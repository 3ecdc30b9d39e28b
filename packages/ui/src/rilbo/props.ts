import type { ReactNode } from 'react'

/** A component's properties. The optional ones may also be given as undefined: `id={known ? id : undefined}`. */
export type Props<T> = { [Key in keyof T]: object extends Pick<T, Key> ? T[Key] | undefined : T[Key] }

/** Whether there is anything to see, so that an optional part may be written as `meta={late && days}`. */
export const shows = (node: ReactNode) =>
  node !== undefined && node !== null && typeof node !== 'boolean' && node !== ''
