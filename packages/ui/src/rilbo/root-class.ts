import { useLayoutEffect } from 'react'

/**
 * Tells the whole style sheet what is in view. `:root:has(...)` would say the same, but makes the browser style every
 * element again whenever something comes or goes.
 */
export function useRootClass(name: `has-${string}`, isThere = true): void {
  useLayoutEffect(() => {
    if (!isThere) return
    const { classList } = document.documentElement
    classList.add(name)
    return () => classList.remove(name)
  }, [name, isThere])
}
