/*
 * Registers the two overlays for stamping a payment and opens the same sheet in both. The payload
 * carries a line id and not the line, so OpenedSheet reads the line from the current world.
 */
import { Overlay, usePayload } from '@kavold/ui'
import { useWorld } from '../../data/react'
import { MatchSheet } from './match-sheet'
import type { MatchSheetKind } from './sheet-part-props'

/**
 * Adds both ids to the overlay types of the library, which ties each id to its payload for open
 * and usePayload.
 */
declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-match': { readonly lineId: string }
    'ov-split': { readonly lineId: string }
  }
}

/** Matches a payment to its invoice. */
export const MatchOverlay = () => (
  <Overlay id="ov-match">
    <OpenedSheet kind="match" />
  </Overlay>
)

/** Matches one payment to several invoices. */
export const SplitOverlay = () => (
  <Overlay id="ov-split">
    <OpenedSheet kind="split" />
  </Overlay>
)

function OpenedSheet({ kind }: { readonly kind: MatchSheetKind }) {
  // The kind completes the id, so the values of MatchSheetKind must stay in step with the ids
  // declared above.
  const payload = usePayload(`ov-${kind}`)
  const world = useWorld()
  const line = world.bank.get(payload?.lineId)
  // When the lookup finds no line, nothing is rendered inside the overlay.
  return line && <MatchSheet kind={kind} line={line} world={world} />
}
