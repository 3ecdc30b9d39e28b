import { type Kept, useKept } from './kept'

/** Gives a text field the one it holds of the typed ones: `{...field('name')}`. */
export const fieldsOf =
  <T extends object>(typed: T, change: (changes: Partial<T>) => void) =>
  <K extends keyof T>(key: K) => ({
    value: typed[key],
    onChange: (value: T[K]) => {
      const changes: Partial<T> = {}
      changes[key] = value
      change(changes)
    },
  })

/** What a person has changed of a stored record, or filled into an empty form, until it is saved or discarded. */
export function useEdits<T extends object>(stored: T, kept: Kept<T | undefined>, key?: string) {
  const [edits, setEdits] = useKept(kept, key)
  const edited = edits ?? stored
  const change = (changes: Partial<T>) => setEdits((latest) => ({ ...(latest ?? stored), ...changes }))
  return {
    /** The person's edits, else what is stored. */
    edited,
    /** Compared as they are written, since records are plain. */
    isChanged: JSON.stringify(edited) !== JSON.stringify(stored),
    change,
    field: fieldsOf(edited, change),
    discard: () => setEdits(() => undefined),
    /** After they were saved. What was typed meanwhile stays. */
    drop: () => setEdits((latest) => (latest === edits ? undefined : latest)),
    /** After the saving was taken back. */
    restore: () => setEdits((latest) => latest ?? edits),
    setEdits,
  }
}
