import type { ReactNode } from 'react'
import { useRolledOut } from './use-rolled-out'

/** A value that rolls over when it changes, like the figures of a mechanical counter. */
export function Tick({ value }: { value: ReactNode }) {
  const text = typeof value === 'number' || typeof value === 'string' ? String(value) : undefined
  const old = useRolledOut(text)
  if (old === undefined) return value
  return (
    <>
      <span className="tick" aria-hidden="true">
        <span className="old">{old}</span>
        <span className="new">{text}</span>
      </span>
      <span className="vh">{text}</span>
    </>
  )
}
