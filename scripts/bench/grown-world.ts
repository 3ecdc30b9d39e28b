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

/** The world with so many of each record. The copies are from earlier years and refer to copies where there are any. */
export function grownWorld(world: World, countOf: (id: string) => number): World {
  const counts = new Map(growing.flatMap((name) => [...world[name].keys()].map((id) => [id, countOf(id)])))
  const copyText = (text: string, n: number): string => {
    const count = counts.get(text)
    if (count === undefined) return text.replace(/^2026(?=-\d\d)/, `${2025 - (n % 4)}`)
    return n % count === 0 ? text : `${text}~${n % count}`
  }
  const copy = (value: unknown, n: number): unknown => {
    if (typeof value === 'string') return copyText(value, n)
    if (Array.isArray(value)) return value.map((item) => copy(item, n))
    if (typeof value !== 'object' || value === null) return value
    return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, copy(item, n)]))
  }
  const grown = growing.map((name) => {
    const records = new Map<string, unknown>(world[name])
    for (const [id, record] of world[name])
      for (let n = 1; n < countOf(id); n++) records.set(`${id}~${n}`, copy(record, n))
    return [name, records]
  })
  return { ...world, ...Object.fromEntries(grown) }
}

/** Settled records of the sample, and how many of their kind five years leave behind. */
const settled: Readonly<Record<string, number>> = {
  'an-0027': 3000,
  'inv-0144': 1500,
  'inv-0146': 1500,
  'j-0144': 1500,
  'j-0146': 1500,
  'te-k1': 3000,
  'te-k2': 3000,
  'bk-funk': 6000,
  'bk-kita': 8000,
  'bk-egn': 6000,
  'rc-park': 2000,
  'rc-funk': 1500,
  'rc-egn': 1500,
  'th-praxis': 250,
  'th-family': 250,
}

/** A firm of five years, in which nearly all is settled. */
export const firmOfFiveYears = (world: World): World =>
  grownWorld(world, (id) => settled[id] ?? (world.customers.has(id) || world.priceBook.has(id) ? 30 : 1))
