/*
 * Offers the buttons for an offer by whether the shown version can be edited. While it can, they
 * take over suggestions and lead to sending; otherwise they lead to the client's page and the
 * history, with the next version or the invoice between them as the state allows. Changes to the
 * offer go out as commands through useRun, whereas the send button merely opens an overlay.
 */
import { Button, useOverlay, useWords } from '@kavold/ui'
import { useState } from 'react'
import { useRun, useWorld } from '../../data/react'
import type { Offer } from '../../data/records/offers'
import type { EditedOffer, ViewedVersion } from '../../data/views/offers/offer-editor'
import { offerEditorWords } from '../../offers/offer-editor.i18n'
import { OfferInvoiceButton } from '../../offers/offer-invoice-button'

interface HeaderActionsProps {
  readonly offer: Offer
  readonly edited: EditedOffer
  readonly setViewed: (viewed: ViewedVersion) => void
}

/** What can be done with the offer on the sheet; a right that is missing is told by the refusal. */
export function OfferHeaderActions(props: HeaderActionsProps) {
  // Each side is a component of its own because its hooks differ. Switching sides unmounts the
  // other one, and what it remembered, such as takenOf, is gone.
  return props.edited.isEditable ? <WritingActions {...props} /> : <SentActions {...props} />
}

function WritingActions({ offer, edited }: HeaderActionsProps) {
  const t = useWords(offerEditorWords)
  const run = useRun()
  // Holds the id of the offer and not a mere flag, so that a button kept for one offer doesn't
  // turn up on the next one.
  const [takenOf, setTakenOf] = useState<string>()
  const n = edited.suggestions.length
  const takeAll = () => {
    // Set before the command runs: once no suggestion is left n is 0, and this id alone keeps the
    // button, then disabled and without a count. The message still has the n of the press, so
    // taking 4 says 4.
    setTakenOf(offer.id)
    return run(({ commands }) => commands.offers.takeAllSuggestions(offer.id), { say: t('takenAll', { n }) })
  }
  return (
    <>
      {/* It keeps its place: the way to the client doesn't slide under the finger that pressed it. */}
      {(n > 0 || takenOf === offer.id) && (
        <Button icon="check" count={n || undefined} disabled={n === 0} onClick={takeAll}>
          {t('acceptAll')}
        </Button>
      )}
      <SendVersion offer={offer} edited={edited} />
    </>
  )
}

/** The way to the mail: of the version that is being written behind a sent one, else of the draft. */
function SendVersion({ offer, edited: { next, canSend } }: Omit<HeaderActionsProps, 'setViewed'>) {
  // The same next decides the label and what the overlay is told: with one the button names its
  // number and passes true, without one it passes false.
  const t = useWords(offerEditorWords)
  const { open } = useOverlay()
  return (
    <>
      {!canSend && <span className="small muted">{t('lineMissing')}</span>}
      <Button
        kind="primary"
        icon="send"
        disabled={!canSend}
        onClick={() => open('ov-send', { offerId: offer.id, next: next !== undefined })}
      >
        {next ? t('editVersion', { n: next.number }) : t('send')}
      </Button>
    </>
  )
}

/**
 * Any state besides 'sent' and 'confirmed' is left with the two links. While a next version
 * exists, SendVersion takes the place of the button that would create one.
 */
function SentActions({ offer, edited, setViewed }: HeaderActionsProps) {
  const t = useWords(offerEditorWords)
  const world = useWorld()
  const run = useRun()
  const createVersion = async () => {
    await run(({ commands }) => commands.offers.createNextVersion(offer.id))
    setViewed('sent')
  }
  return (
    <>
      <Button icon="eye" to={`/bestaetigung?id=${offer.id}`}>
        {t('clientPage')}
      </Button>
      {offer.state === 'sent' &&
        (edited.next ? (
          <SendVersion offer={offer} edited={edited} />
        ) : (
          <Button kind="primary" icon="copy" onClick={createVersion}>
            {t('newVersion')}
          </Button>
        ))}
      {offer.state === 'confirmed' && (
        <OfferInvoiceButton kind="primary" icon="invoice" offerId={offer.id} world={world} />
      )}
      <Button icon="offer" to={`/angebote?id=${offer.id}`}>
        {t('toHistory')}
      </Button>
    </>
  )
}
