import type { Stand } from '../records/stand'
import type { Repository } from '../repository/repository'

const freshMs = 5000

/** The stand as it was last read, for everybody who shows it. */
export interface StandSource {
  readonly get: () => Stand | undefined
  readonly read: () => void
  /** Reads again for somebody who comes later. */
  readonly subscribe: (listener: () => void) => () => void
}

export function createStandSource(repository: Repository): StandSource {
  const listeners = new Set<() => void>()
  let stand: Stand | undefined
  let readAt = Number.NEGATIVE_INFINITY
  const read = async () => {
    const startedAt = performance.now()
    readAt = startedAt
    const answer = await repository.stand()
    // An answer that a later reading has overtaken is old.
    if (readAt !== startedAt) return
    stand = answer
    for (const listener of listeners) listener()
  }
  return {
    get: () => stand,
    read: () => void read(),
    subscribe(listener) {
      listeners.add(listener)
      if (performance.now() - readAt > freshMs) void read()
      return () => listeners.delete(listener)
    },
  }
}
