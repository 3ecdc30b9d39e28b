import { useOverlay } from '@kavold/ui'
import { CatchBoundary, useLocation } from '@tanstack/react-router'
import { Suspense, useDeferredValue, useEffect, useLayoutEffect, useRef } from 'react'
import { LensSync } from '../states/lens-sync'
import { OverlayLoadFailed } from './overlay-load-failed'
import { overlayChunks, overlayRegistry } from './overlay-registry'

/** Shows the open overlay, if it is one that the whole app shares. */
export function OverlayHost() {
  const { openId } = useOverlay()
  useClosedByNavigation()
  useIdlePreload()
  // Deferred, and in a boundary that is always there: React would hold back a placeholder's successor for 300 ms.
  const readyId = useDeferredValue(openId)
  const Open = openId !== null && openId === readyId ? overlayRegistry.get(openId) : undefined
  return (
    <>
      <Suspense>
        {Open && (
          <CatchBoundary getResetKey={() => openId ?? ''} errorComponent={OverlayLoadFailed}>
            <Open />
          </CatchBoundary>
        )}
      </Suspense>
      <LensSync />
    </>
  )
}

/** An overlay stays while only the selection changes, and goes with its screen. */
function useClosedByNavigation() {
  const { close } = useOverlay()
  const path = useLocation({ select: (location) => location.pathname })
  const shownPath = useRef(path)
  // Before the effects of the new screen: one that opens an overlay on arrival keeps it.
  useLayoutEffect(() => {
    if (shownPath.current === path) return
    shownPath.current = path
    close()
  }, [path, close])
}

/** Fetches the overlays once the browser has nothing else to do, so that the first opening rarely waits. */
function useIdlePreload() {
  useEffect(() => {
    const preload = () => {
      // One that fails here is asked for again when it is opened, and says so then.
      for (const load of Object.values(overlayChunks)) void load().catch(() => {})
    }
    if (!('requestIdleCallback' in window)) {
      const timer = setTimeout(preload, 1500)
      return () => clearTimeout(timer)
    }
    const request = window.requestIdleCallback(preload, { timeout: 4000 })
    return () => window.cancelIdleCallback(request)
  }, [])
}
