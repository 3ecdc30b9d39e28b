import { useSyncExternalStore } from 'react'

function subscribe(listener: () => void) {
  window.addEventListener('online', listener)
  window.addEventListener('offline', listener)
  return () => {
    window.removeEventListener('online', listener)
    window.removeEventListener('offline', listener)
  }
}

/** Without a network only a copy on the device can answer. Else the browser's own error page would take the app's place. */
const canReload = (): boolean => navigator.onLine || Boolean(navigator.serviceWorker?.controller)

export const useCanReload = (): boolean => useSyncExternalStore(subscribe, canReload)
