type SortKey<T> = (item: T) => string | number

/** Sorts by the first key that differs. Texts compare by their characters' codes, as days, stamps and ids do. */
export const ascending =
  <T>(...keys: readonly SortKey<T>[]) =>
  (a: T, b: T): number => {
    for (const key of keys) {
      const keyA = key(a)
      const keyB = key(b)
      if (keyA < keyB) return -1
      if (keyA > keyB) return 1
    }
    return 0
  }

export const descending = <T>(...keys: readonly SortKey<T>[]) => {
  const compare = ascending(...keys)
  return (a: T, b: T): number => compare(b, a)
}

/** The items by key, in their order; an item without a key is left out. */
export function groupBy<T, Key>(items: Iterable<T>, keyOf: (item: T) => Key | undefined): ReadonlyMap<Key, T[]> {
  const groups = new Map<Key, T[]>()
  for (const item of items) {
    const key = keyOf(item)
    if (key === undefined) continue
    const group = groups.get(key)
    if (group) group.push(item)
    else groups.set(key, [item])
  }
  return groups
}

/** The latest of some days or stamps; empty without any. */
export function latest(moments: Iterable<string>): string {
  let result = ''
  for (const moment of moments) {
    if (moment > result) result = moment
  }
  return result
}
