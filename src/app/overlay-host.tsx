import { useOpenOverlay, useOverlay } from '@kavold/ui'
import { useLocation } from '@tanstack/react-router'
import { Suspense, useEffect, useLayoutEffect, useRef } from 'react'
import { Later } from '../browser/load-later'
import { LensSync } from '../states/lens-sync'
import { useLanguageLoader } from './language-loader'
import { loadFailedId, OverlayLoadFailed } from './overlay-load-failed'
import { overlayRegistry } from './overlay-registry'

/** Shows the open overlay, if it is one that the whole app shares. */
export function OverlayHost() {
  const { openId } = useOpenOverlay()
  useClosedByNavigation()
  useIdlePreload()
  useLanguageLoader()
  const overlay = openId === null ? undefined : overlayRegistry.get(openId)
  return (
    <>
      {overlay && (
        <Suspense>
          <Later key={openId} of={overlay} props={{}} failed={OverlayLoadFailed} />
        </Suspense>
      )}
      {openId === loadFailedId && <OverlayLoadFailed />}
      <LensSync />
    </>
  )
}

/** An overlay stays while only the selection changes, and goes with its screen. */
function useClosedByNavigation() {
  const { closeAll } = useOverlay()
  const path = useLocation({ select: (location) => location.pathname })
  const shownPath = useRef(path)
  // Before the effects of the new screen: one that opens an overlay on arrival keeps it.
  useLayoutEffect(() => {
    if (shownPath.current === path) return
    shownPath.current = path
    closeAll()
  }, [path, closeAll])
}

/** Fetches the overlays once the browser has nothing else to do, so that the first opening rarely waits. */
function useIdlePreload() {
  useEffect(() => {
    const preload = () => {
      // One that fails here is asked for again when it is opened, and says so then.
      for (const { fetch } of overlayRegistry.values()) void fetch().catch(() => {})
    }
    if (!('requestIdleCallback' in window)) {
      const timer = setTimeout(preload, 1500)
      return () => clearTimeout(timer)
    }
    const request = window.requestIdleCallback(preload, { timeout: 4000 })
    return () => window.cancelIdleCallback(request)
  }, [])
}
