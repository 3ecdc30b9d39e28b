import { useQuery, useSuspenseQuery } from '@tanstack/react-query'
import { type Rights, rightsOf } from '../records/people'
import type { Stand } from '../records/stand'
import type { World } from '../records/world'
import { usePerson, useRepository } from './context'
import { standQuery, worldQuery } from './queries'

/**
 * The world, or what the selector makes of it. The component renders again when that changes, so a selector returns a
 * stable reference: a record, a primitive, or a view that is computed once a World.
 */
export function useWorld(): World
export function useWorld<T>(select: (world: World) => T): T
export function useWorld<T>(select?: (world: World) => T): World | T {
  const options = worldQuery(useRepository())
  return useSuspenseQuery<World, Error, World | T, string[]>(select ? { ...options, select } : options).data
}

/** The state of the device and the network; nothing until it is first known. */
export const useStand = (): Stand | undefined => useQuery(standQuery(useRepository())).data

/** What the acting person may do. One whose access was withdrawn may do nothing. */
export function useRights(): Rights {
  const person = usePerson()
  return useWorld((world) => rightsOf(world.people.get(person)))
}
