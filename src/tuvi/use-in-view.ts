import { useEffect, useRef } from 'react'

/** Brings an element into view whenever it shows something else. */
export function useInView(shown: unknown) {
  const element = useRef<HTMLDivElement>(null)
  useEffect(() => {
    if (shown) element.current?.scrollIntoView({ block: 'nearest' })
  }, [shown])
  return element
}
