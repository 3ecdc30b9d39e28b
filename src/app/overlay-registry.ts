import type { OverlayId } from '@kavold/ui'
import { type ComponentType, lazy } from 'react'

/** An overlay that is no part of the first load. */
export interface LoadedOverlay {
  readonly fetch: () => Promise<unknown>
  /**
   * The overlay itself once it is fetched. `lazy` alone would begin with its placeholder all the same, which React keeps
   * up for a third of a second.
   */
  readonly component: () => ComponentType
}

function loaded<Name extends string>(
  load: () => Promise<Readonly<Record<Name, ComponentType>>>,
  name: Name,
): LoadedOverlay {
  let ready: ComponentType | undefined
  const fetch = async () => {
    ready = (await load())[name]
    return { default: ready }
  }
  const Lazy = lazy(fetch)
  return { fetch, component: () => ready ?? Lazy }
}

const match = () => import('../bank/sheet/match-overlay')
const simple = () => import('../overlays/simple-overlays')

/**
 * The overlays that any screen, shell or key may open. Each reads what it was opened with from the overlay state. Other
 * ids belong to the screens that mount them.
 */
export const overlayRegistry: ReadonlyMap<OverlayId, LoadedOverlay> = new Map<OverlayId, LoadedOverlay>([
  ['ov-cmd', loaded(() => import('../overlays/command-overlay'), 'CommandOverlay')],
  ['ov-hints', loaded(() => import('../overlays/hints-overlay'), 'HintsOverlay')],
  ['ov-stand', loaded(() => import('../overlays/stand-overlay'), 'StandOverlay')],
  ['ov-tuvi', loaded(() => import('../overlays/tuvi-overlay'), 'TuviOverlay')],
  ['ov-match', loaded(match, 'MatchOverlay')],
  ['ov-split', loaded(match, 'SplitOverlay')],
  ['ov-antwort', loaded(() => import('../threads/answer-overlay'), 'AnswerOverlay')],
  ['ov-why', loaded(simple, 'WhyOverlay')],
  ['ov-keys', loaded(simple, 'KeysOverlay')],
  ['ov-family', loaded(simple, 'FamilyOverlay')],
  ['ov-ws', loaded(simple, 'WorkspaceOverlay')],
  ['ov-person', loaded(simple, 'PersonOverlay')],
  ['ov-sample', loaded(() => import('../overlays/sample-overlay'), 'SampleOverlay')],
])
