import { createContext, type ReactNode, useContext, useMemo, useState } from 'react'
import type { AppOverlays, OverlayId, OverlayOpening } from '../app'

interface OpenOverlay {
  readonly openId: OverlayId | null
  readonly payload: AppOverlays[OverlayId] | undefined
}

interface OverlayActions {
  readonly open: (...opening: OverlayOpening) => void
  /** A detour: closing it leads back to the overlay that is open now. */
  readonly openAbove: (...opening: OverlayOpening) => void
  readonly close: () => void
  /** Closes the overlay that a detour began in, too. */
  readonly closeAll: () => void
}

interface ShownOverlay extends OpenOverlay {
  /** Where closing leads. */
  readonly back?: ShownOverlay
}

const closed: ShownOverlay = { openId: null, payload: undefined }

// Apart, so that a button which only opens one isn't drawn anew whenever one opens.
const OpenOverlayContext = createContext(closed)
const OverlayActionsContext = createContext<OverlayActions>({
  open: () => {},
  openAbove: () => {},
  close: () => {},
  closeAll: () => {},
})

/** At most one overlay is open in the whole application. */
export function OverlayProvider({ children }: { children?: ReactNode }) {
  const [shown, setShown] = useState(closed)
  const actions = useMemo<OverlayActions>(
    () => ({
      open: (...[openId, payload]) => setShown({ openId, payload }),
      openAbove: (...[openId, payload]) => setShown((back) => ({ openId, payload, back })),
      close: () => setShown(({ back = closed }) => back),
      closeAll: () => setShown(closed),
    }),
    [],
  )
  return (
    <OverlayActionsContext value={actions}>
      <OpenOverlayContext value={shown}>{children}</OpenOverlayContext>
    </OverlayActionsContext>
  )
}

/** Opens an overlay, or closes the open one. */
export const useOverlay = (): OverlayActions => useContext(OverlayActionsContext)

/** Which overlay is open. */
export const useOpenOverlay = (): OpenOverlay => useContext(OpenOverlayContext)

const isOf = <Id extends OverlayId>(shown: OpenOverlay, id: Id): shown is OpenOverlay & { payload: AppOverlays[Id] } =>
  shown.openId === id

/** What the opener handed to an overlay: the invoice to issue, the light to explain. Nothing while it isn't open. */
export function usePayload<Id extends OverlayId>(id: Id): AppOverlays[Id] | undefined {
  const shown = useOpenOverlay()
  return isOf(shown, id) ? shown.payload : undefined
}

/** The id of the heading that names the open overlay. */
export const useHeadingId = () => useOpenOverlay().openId?.replace('ov-', 'h-')
