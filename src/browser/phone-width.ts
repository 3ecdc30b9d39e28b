import { useSyncExternalStore } from 'react'

const phoneWide = '(max-width: 43.75em)'

/** Whether the window is as narrow as a phone, which has screens of its own. */
export const isPhoneWide = (): boolean => typeof window !== 'undefined' && window.matchMedia(phoneWide).matches

const subscribe = (onChange: () => void) => {
  const width = window.matchMedia(phoneWide)
  width.addEventListener('change', onChange)
  return () => width.removeEventListener('change', onChange)
}

export const useIsPhoneWide = (): boolean => useSyncExternalStore(subscribe, isPhoneWide)
