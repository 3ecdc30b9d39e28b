import { type RefObject, useEffect } from 'react'

/** How long a stamp lands, and what it lands on gives way. */
export const landingMs = 460

/** Nudges what the stamp lands on: the nearest building block that is a ground. */
export function useNudge(stamp: RefObject<HTMLElement | null>, landing: boolean): void {
  useEffect(() => {
    const ground = landing ? stamp.current?.closest<HTMLElement>('[data-ground]') : null
    if (!ground) return
    ground.classList.remove('is-nudged')
    void ground.offsetWidth // a new layout, so that the animation starts anew
    ground.classList.add('is-nudged')
    const rest = () => ground.classList.remove('is-nudged')
    const timer = setTimeout(rest, landingMs)
    return () => {
      clearTimeout(timer)
      rest()
    }
  }, [stamp, landing])
}
