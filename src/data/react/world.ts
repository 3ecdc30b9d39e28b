import { useCallback, useSyncExternalStore } from 'react'
import { type Rights, rightsOf } from '../records/people'
import type { Stand } from '../records/stand'
import type { World } from '../records/world'
import { usePerson, useRepository, useRepositoryAccess } from './context'

/**
 * The world, or what the selector makes of it. The component renders again when that changes, so a selector returns a
 * stable reference: a record, a primitive, or a view that is computed once a World.
 */
export function useWorld(): World
export function useWorld<T>(select: (world: World) => T): T
export function useWorld<T>(select?: (world: World) => T): World | T {
  const repository = useRepository()
  const subscribe = useCallback((listener: () => void) => repository.subscribe(listener), [repository])
  return useSyncExternalStore(subscribe, selected(repository.store, select))
}

/** Asks the selector once for each World: React reads what it shows twice, and wants the same both times. */
function selected<T>(store: { readonly get: () => World }, select?: (world: World) => T): () => World | T {
  if (!select) return () => store.get()
  let known: { readonly world: World; readonly value: T } | undefined
  return () => {
    const world = store.get()
    if (known?.world !== world) known = { world, value: select(world) }
    return known.value
  }
}

/** The state of the device and the network; nothing until it is first known. */
export function useStand(): Stand | undefined {
  const { stand } = useRepositoryAccess()
  return useSyncExternalStore(stand.subscribe, stand.get)
}

/** What the acting person may do. One whose access was withdrawn may do nothing. */
export function useRights(): Rights {
  const person = usePerson()
  return useWorld((world) => rightsOf(world.people.get(person)))
}
