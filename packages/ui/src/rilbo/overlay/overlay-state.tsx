import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from 'react'
import type { OverlayId, OverlayOpening, OverlayPayload } from '../app'

export interface OverlayState {
  readonly openId: OverlayId | null
  /** What the opener hands to the overlay: the invoice to issue, the light to explain. */
  readonly payload: OverlayPayload | undefined
  readonly open: (...opening: OverlayOpening) => void
  readonly close: () => void
}

const closed = { openId: null, payload: undefined }

const OverlayContext = createContext<OverlayState>({ ...closed, open: () => {}, close: () => {} })

/** At most one overlay is open in the whole application. */
export function OverlayProvider({ children }: { children?: ReactNode }) {
  const [shown, setShown] = useState<Pick<OverlayState, 'openId' | 'payload'>>(closed)
  const open = useCallback<OverlayState['open']>((...[openId, payload]) => setShown({ openId, payload }), [])
  const close = useCallback(() => setShown(closed), [])
  const state = useMemo(() => ({ ...shown, open, close }), [shown, open, close])
  return <OverlayContext value={state}>{children}</OverlayContext>
}

export const useOverlay = (): OverlayState => useContext(OverlayContext)
