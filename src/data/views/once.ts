import type { World } from '../records/world'

/** A view that is worked out at most once for each value of the World, however many screens ask for it. */
export function oncePerWorld<T extends object | string | number | boolean | null>(
  view: (world: World) => T,
): (world: World) => T {
  const results = new WeakMap<World, T>()
  return (world) => {
    const known = results.get(world)
    if (known !== undefined) return known
    const result = view(world)
    results.set(world, result)
    return result
  }
}

/** The same for a view of one record or month. */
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
