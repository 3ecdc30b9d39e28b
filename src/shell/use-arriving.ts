import { useEffect, useState } from 'react'

/** Long enough for the last board to have settled. */
const arrivalMs = 400

/** Whether the screen was entered just now. What comes later on the same screen doesn't settle in again. */
export function useArriving(): boolean {
  const [arriving, setArriving] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setArriving(false), arrivalMs)
    return () => clearTimeout(timer)
  }, [])
  return arriving
}
