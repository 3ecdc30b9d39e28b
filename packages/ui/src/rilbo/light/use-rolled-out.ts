import { useLayoutEffect, useRef, useState } from 'react'

const rollMs = 200

export const prefersReducedMotion = () =>
  typeof matchMedia === 'function' && matchMedia('(prefers-reduced-motion: reduce)').matches

/** The text that has just been replaced, for as long as it rolls out of sight. */
export function useRolledOut(text: string | undefined): string | undefined {
  const last = useRef(text)
  const [old, setOld] = useState<string>()

  useLayoutEffect(() => {
    const before = last.current
    last.current = text
    const rolls = before !== undefined && text !== undefined && before !== text && !prefersReducedMotion()
    setOld(rolls ? before : undefined)
    if (!rolls) return
    const timer = setTimeout(() => setOld(undefined), rollMs)
    return () => clearTimeout(timer)
  }, [text])

  return old
}
