import { type Dispatch, useCallback, useSyncExternalStore } from 'react'

/** What people have begun and not finished, by what it belongs to. It outlives the screen, though not the page. */
export interface Kept<T> {
  readonly read: (key: string) => T
  readonly change: (key: string, next: (latest: T) => T) => void
  readonly subscribe: (listener: () => void) => () => void
}

export function createKept<T>(initial: T): Kept<T> {
  const values = new Map<string, T>()
  const listeners = new Set<() => void>()
  const read = (key: string) => values.get(key) ?? initial
  return {
    read,
    change(key, next) {
      values.set(key, next(read(key)))
      for (const listener of listeners) listener()
    },
    subscribe(listener) {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
  }
}

/** A `useState` for it. The setter still reaches it once the person has gone elsewhere. */
export function useKept<T>(kept: Kept<T>, key = ''): readonly [T, Dispatch<(latest: T) => T>] {
  const change = useCallback((next: (latest: T) => T) => kept.change(key, next), [kept, key])
  return [useSyncExternalStore(kept.subscribe, () => kept.read(key)), change]
}
