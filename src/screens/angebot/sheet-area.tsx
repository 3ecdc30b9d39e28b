/*
 * Puts together the middle of the editor: the sheet, and around it what serves the firm. If the
 * version shown is editable, the description, the text blocks and the field for a new line
 * surround it; otherwise the sheet carries a lock line. Clicks on a line or a link go out through
 * setPane, and the pane comes back as a prop to mark what is picked. The version notice does the
 * same through setViewed.
 */
import { useWords } from '@kavold/ui'
import type { RefObject } from 'react'
import { useTexts } from '../../blocks/format'
import { wasHandedOver } from '../../data/records/lines'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { type EditedOffer, sendingRecord, type ViewedVersion } from '../../data/views/offers/offer-editor'
import { LockLine } from '../../documents/sheet/sheet-parts'
import { offerEditorWords } from '../../offers/offer-editor.i18n'
import { OfferSheet } from '../../offers/offer-sheet'
import { useSuggestionActions } from '../../offers/suggestion-actions'
import { AddLine } from './add-line'
import { DescriptionQuote } from './description-quote'
import { DocBar } from './doc-bar'
import type { EditorPane } from './editor-state'
import { TextBlockChips } from './text-blocks'
import { VersionNotice } from './version-notice'

interface SheetAreaProps {
  readonly world: World
  readonly offer: Offer
  readonly edited: EditedOffer
  /**
   * Also tells AddLine which line was just added: only a 'line' pane with isNew counts, and its
   * line must be among those shown. Picking a line on the sheet sets no isNew, so that link ends
   * there.
   */
  readonly pane: EditorPane
  readonly setPane: (pane: EditorPane) => void
  readonly setViewed: (viewed: ViewedVersion) => void
  /**
   * Handed to AddLine as its field. The inspector passes it on as next for a new line, which
   * brings the focus back here after the quantity.
   */
  readonly search: RefObject<HTMLInputElement | null>
}

/** The offer as the client gets it, and around it what only the firm sees. */
export function OfferSheetArea({ world, offer, edited, pane, setPane, setViewed, search }: SheetAreaProps) {
  const t = useWords(offerEditorWords)
  // Called even when the sheet is locked, because a hook can't be skipped; the sheet gets the
  // actions only while isEditable.
  const suggestionActions = useSuggestionActions(offer.id)
  // The notice appears as soon as next exists, and showsNext only marks which version is picked.
  // So looking back at the sent version doesn't lose the way to the one being written.
  const { shown, sent, next, showsNext, isEditable, hasSuggested, suggestions } = edited
  return (
    <>
      {isEditable && (
        <DescriptionQuote
          offer={offer}
          world={world}
          hasSuggested={hasSuggested}
          missing={suggestions.length}
          isRead={pane.kind === 'tuvi'}
          onRead={() => setPane({ kind: 'tuvi' })}
        />
      )}
      <DocBar world={world} offer={offer} shown={shown} />
      {next && (
        <VersionNotice
          world={world}
          offer={offer}
          sent={sent}
          next={next}
          picked={showsNext ? 'next' : 'sent'}
          onPick={setViewed}
        />
      )}
      <OfferSheet
        offer={offer}
        world={world}
        version={shown}
        draft={isEditable}
        positionsLabel={t('positions')}
        selected={pane.kind === 'line' ? pane.lineId : null}
        onSelect={(line) => setPane({ kind: 'line', lineId: line.id })}
        suggestions={isEditable ? suggestionActions : undefined}
        lock={!isEditable && <SentLock world={world} offer={offer} canChange={offer.state === 'sent' && !next} />}
      />
      {isEditable && (
        <>
          <p className="docnote">
            {suggestions.length > 0 && `${t('hatched')} `}
            <button
              type="button"
              className="linkbtn"
              aria-current={pane.kind === 'sum'}
              onClick={() => setPane({ kind: 'sum' })}
            >
              {t('howCounted')}
            </button>
          </p>
          <TextBlockChips offerId={offer.id} blocks={shown.blocks} />
          <AddLine
            key={offer.id}
            offerId={offer.id}
            added={pane.kind === 'line' && pane.isNew ? shown.lines.find(({ id }) => id === pane.lineId) : undefined}
            field={search}
            isStart={shown.lines.length === 0}
          />
        </>
      )}
    </>
  )
}

/** Why the sheet can't be written on, and what a change would do. */
function SentLock({ world, offer, canChange }: Pick<SheetAreaProps, 'world' | 'offer'> & { canChange: boolean }) {
  const { t, format } = useTexts(offerEditorWords)
  const { on, time, to, checksum } = sendingRecord(world, offer)
  const byHand = wasHandedOver(offer)
  // The version is the offer's own. Where a change is still possible, the text also names what it
  // would create: with offer.version 2, next is 3. That needs the state 'sent' and no next version
  // yet; in other cases the line only tells how the offer went out.
  const values = { date: format.date(on, 'numeric'), time, to, checksum, n: offer.version }
  return (
    <LockLine>
      {canChange
        ? t(byHand ? 'lockAfterHandOver' : 'lockAfterSend', { ...values, next: offer.version + 1 })
        : t(byHand ? 'lockHandedOver' : 'lockSent', values)}
    </LockLine>
  )
}
