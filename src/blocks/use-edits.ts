import { useState } from 'react'

/** What a person has changed of a stored record. It stays here until it is saved. */
export function useEdits<T extends object>(stored: T) {
  const [edits, setEdits] = useState<T>()
  const edited = edits ?? stored
  return {
    /** The person's edits, else what is stored. */
    edited,
    /** Compared as they are written, since records are plain. */
    isChanged: JSON.stringify(edited) !== JSON.stringify(stored),
    change: (changes: Partial<T>) => setEdits((latest) => ({ ...(latest ?? stored), ...changes })),
    /** After they were saved. What was typed meanwhile stays. */
    drop: () => setEdits((latest) => (latest === edits ? undefined : latest)),
    /** After the saving was taken back. */
    restore: () => setEdits((latest) => latest ?? edits),
    setEdits,
  }
}
