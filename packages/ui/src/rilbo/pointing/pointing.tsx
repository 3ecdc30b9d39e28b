import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react'

const PointedContext = createContext<string | null>(null)
const SetPointedContext = createContext<(id: string | null) => void>(() => {})

/** Lets one element point at another: a plate at the row that it speaks of. */
export function PointProvider({ children }: { children?: ReactNode }) {
  const [pointed, setPointed] = useState<string | null>(null)
  return (
    <SetPointedContext value={setPointed}>
      <PointedContext value={pointed}>{children}</PointedContext>
    </SetPointedContext>
  )
}

/** The handlers of an element that points at the element with the given id. */
export function usePointAt(id?: string) {
  const setPointed = useContext(SetPointedContext)
  // An element that goes while it points, as a pressed link does, is never left by the pointer.
  useEffect(() => (id ? () => setPointed(null) : undefined), [id, setPointed])
  return useMemo(() => {
    if (!id) return undefined
    const point = () => setPointed(id)
    const leave = () => setPointed(null)
    return { onPointerEnter: point, onPointerLeave: leave, onFocus: point, onBlur: leave }
  }, [id, setPointed])
}

export function usePointedClass(id?: string): 'is-pointed' | undefined {
  const pointed = useContext(PointedContext)
  return id && id === pointed ? 'is-pointed' : undefined
}
