import type { Dispatch } from 'react'

/** Where the edits lie: a `useState`, or kept beyond the screen. */
type EditsState<T> = readonly [T | undefined, Dispatch<(latest: T | undefined) => T | undefined>]

/** What a person has changed of a stored record, until it is saved or discarded. */
export function useEdits<T extends object>(stored: T, [edits, setEdits]: EditsState<T>) {
  const edited = edits ?? stored
  return {
    /** The person's edits, else what is stored. */
    edited,
    /** Compared as they are written, since records are plain. */
    isChanged: JSON.stringify(edited) !== JSON.stringify(stored),
    change: (changes: Partial<T>) => setEdits((latest) => ({ ...(latest ?? stored), ...changes })),
    discard: () => setEdits(() => undefined),
    /** After they were saved. What was typed meanwhile stays. */
    drop: () => setEdits((latest) => (latest === edits ? undefined : latest)),
    /** After the saving was taken back. */
    restore: () => setEdits((latest) => latest ?? edits),
    setEdits,
  }
}
