import { useEffect } from 'react'
import { useSetOnline } from '../data/react'
import { useDemoState } from './demo-state'

/** Keeps the repository offline for as long as the state Offline is chosen. */
export function LensSync() {
  const offline = useDemoState() === 'offline'
  const setOnline = useSetOnline()
  useEffect(() => {
    if (!offline) return
    const stayOffline = () => void setOnline(false)
    stayOffline()
    // The provider follows the browser's network, and heard of it first.
    window.addEventListener('online', stayOffline)
    return () => {
      window.removeEventListener('online', stayOffline)
      void setOnline(navigator.onLine)
    }
  }, [offline, setOnline])
  return null
}
