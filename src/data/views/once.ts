import type { World } from '../records/world'

type Result = object | string | number | boolean | null

/** A figure of a record that is worked out once. Records never change: the next World only asks for its new ones. */
export function oncePerRecord<Source extends object, T extends Result>(view: (source: Source) => T) {
  const results = new WeakMap<Source, T>()
  return (source: Source): T => {
    const known = results.get(source)
    if (known !== undefined) return known
    const result = view(source)
    results.set(source, result)
    return result
  }
}

/** A view that is worked out at most once for each value of the World, however many screens ask for it. */
export const oncePerWorld = <T extends Result>(view: (world: World) => T) => oncePerRecord(view)

/** A view of one record or month. */
export function oncePerWorldAndId<T>(view: (world: World, id: string) => T): (world: World, id: string) => T {
  const resultsOf = oncePerWorld(() => new Map<string, T>())
  return (world, id) => {
    const results = resultsOf(world)
    const known = results.get(id)
    if (known !== undefined) return known
    const result = view(world, id)
    results.set(id, result)
    return result
  }
}
