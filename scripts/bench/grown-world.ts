import type { World } from '../../src/data/records/world'

/** What a firm gets more of with the years. Its people, months and settings stay as few as they are. */
const growing = [
  'customers',
  'priceBook',
  'offers',
  'invoices',
  'bank',
  'receipts',
  'jobs',
  'timeEntries',
  'handovers',
  'papers',
  'paperShares',
  'messages',
  'threads',
  'appointments',
] as const satisfies readonly (keyof World)[]

/** The world with so many copies of its records, each copy referring to records of its own. */
export function grownWorld(world: World, factor: number): World {
  const own = new Set(growing.flatMap((name) => [...world[name].keys()]))
  const copy = (value: unknown, n: number): unknown => {
    if (typeof value === 'string') return own.has(value) ? `${value}~${n}` : value
    if (Array.isArray(value)) return value.map((item) => copy(item, n))
    if (typeof value !== 'object' || value === null) return value
    return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, copy(item, n)]))
  }
  const grown = growing.map((name) => {
    const records = new Map<string, unknown>(world[name])
    for (let n = 1; n < factor; n++) for (const [id, record] of world[name]) records.set(`${id}~${n}`, copy(record, n))
    return [name, records]
  })
  return { ...world, ...Object.fromEntries(grown) }
}
