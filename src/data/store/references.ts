/** Whether one of the ids stands anywhere in a record, or in all that a world holds. */
export function mentions(value: unknown, ids: ReadonlySet<string>): boolean {
  if (typeof value === 'string') return ids.has(value)
  if (typeof value !== 'object' || value === null) return false
  const members = value instanceof Map ? value.values() : Object.values(value)
  for (const member of members) if (mentions(member, ids)) return true
  return false
}

/** Every text in a record, or in all that a world holds, that begins like this. */
export function textsBeginning(start: string, value: unknown, found = new Set<string>()): ReadonlySet<string> {
  if (typeof value === 'string') return value.startsWith(start) ? found.add(value) : found
  if (typeof value !== 'object' || value === null) return found
  const members = value instanceof Map ? value.values() : Object.values(value)
  for (const member of members) textsBeginning(start, member, found)
  return found
}
