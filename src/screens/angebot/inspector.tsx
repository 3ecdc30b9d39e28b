/*
 * Chooses the pane that tells about the offer on the sheet. The pane asked for is checked against
 * the version shown before the switch, and one that doesn't fit is replaced for this render
 * without touching the caller's state. Whether the offer is editable changes the whole pane under
 * 'doc', while under 'line' it is merely passed on.
 */
import type { RefObject } from 'react'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import type { EditedOffer } from '../../data/views/offers/offer-editor'
import { positionNumbers } from '../../documents/position-numbers'
import type { EditorPane } from './editor-state'
import { OfferDocPane } from './pane-doc'
import { OfferLinePane } from './pane-line'
import { OfferSentPane } from './pane-sent'
import { OfferSumPane } from './pane-sum'
import { OfferTuviPane } from './pane-tuvi'

interface EditorInspectorProps {
  readonly world: World
  readonly offer: Offer
  readonly edited: EditedOffer
  readonly pane: EditorPane
  readonly search: RefObject<HTMLInputElement | null>
}

/** What only the firm sees of the offer: nothing of it ever stands on the sheet. */
export function EditorInspector({
  world,
  offer,
  edited: { shown, isEditable, isEmpty, hasSuggested },
  pane: asked,
  search,
}: EditorInspectorProps) {
  const { lines, look } = shown
  // Since asked itself stays as it was, the 'tuvi' pane comes back by itself once hasSuggested is
  // true again.
  const pane = asked.kind === 'tuvi' && !hasSuggested ? ({ kind: 'doc' } as const) : asked
  switch (pane.kind) {
    case 'doc':
      return isEditable ? (
        <OfferDocPane offer={offer} shown={shown} isEmpty={isEmpty} world={world} />
      ) : (
        <OfferSentPane offer={offer} lines={lines} world={world} />
      )
    case 'line': {
      // A line that was removed leaves the first one in view.
      const place = Math.max(
        0,
        lines.findIndex(({ id }) => id === pane.lineId),
      )
      // A missing id gives -1, which is lifted to 0; with no lines at all, line is undefined and
      // nothing is drawn. The key below starts the pane afresh for another line, so a half-typed
      // quantity isn't carried over.
      const line = lines[place]
      return (
        line && (
          <OfferLinePane
            key={line.id}
            offer={offer}
            line={line}
            number={positionNumbers(lines)[place]}
            isEditable={isEditable}
            world={world}
            scheme={look.scheme}
            next={pane.isNew ? search : undefined}
          />
        )
      )
    }
    case 'sum':
      return <OfferSumPane lines={lines} scheme={look.scheme} />
    case 'tuvi':
      return <OfferTuviPane offer={offer} lines={lines} />
  }
}
