import type { OverlayId } from '@kavold/ui'
import { type LaterComponent, loadLater } from '../browser/load-later'

const match = () => import('../bank/sheet/match-overlay')
const simple = () => import('../overlays/simple-overlays')

/**
 * The overlays that any screen, shell or key may open. Each reads what it was opened with from the overlay state. Other
 * ids belong to the screens that mount them.
 */
export const overlayRegistry: ReadonlyMap<OverlayId, LaterComponent<object>> = new Map<
  OverlayId,
  LaterComponent<object>
>([
  ['ov-cmd', loadLater(() => import('../overlays/command-overlay'), 'CommandOverlay')],
  ['ov-hints', loadLater(() => import('../overlays/hints-overlay'), 'HintsOverlay')],
  ['ov-stand', loadLater(() => import('../overlays/stand-overlay'), 'StandOverlay')],
  ['ov-tuvi', loadLater(() => import('../overlays/tuvi-overlay'), 'TuviOverlay')],
  ['ov-match', loadLater(match, 'MatchOverlay')],
  ['ov-split', loadLater(match, 'SplitOverlay')],
  ['ov-new-offer', loadLater(() => import('../offers/new-offer'), 'NewOfferOverlay')],
  ['ov-antwort', loadLater(() => import('../threads/answer-overlay'), 'AnswerOverlay')],
  ['ov-kunde-details', loadLater(() => import('../customers/customer-details'), 'CustomerDetailsOverlay')],
  ['ov-why', loadLater(simple, 'WhyOverlay')],
  ['ov-keys', loadLater(simple, 'KeysOverlay')],
  ['ov-family', loadLater(simple, 'FamilyOverlay')],
  ['ov-ws', loadLater(simple, 'WorkspaceOverlay')],
  ['ov-person', loadLater(simple, 'PersonOverlay')],
  ['ov-sample', loadLater(() => import('../overlays/sample-overlay'), 'SampleOverlay')],
])
