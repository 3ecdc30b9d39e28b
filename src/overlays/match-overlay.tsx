/*
 * Fills the ids ov-match and ov-split with ComingOverlay for the screen zahlungen; their payload
 * type names a lineId.
 */
import { ComingOverlay } from './coming-overlay'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-match': { readonly lineId: string }
    'ov-split': { readonly lineId: string }
  }
}

export const MatchOverlay = () => <ComingOverlay id="ov-match" screen="zahlungen" />

export const SplitOverlay = () => <ComingOverlay id="ov-split" screen="zahlungen" />
