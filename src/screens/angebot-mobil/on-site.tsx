/*
 * Shows the place on the phone where a client confirms an offer in person, and afterwards what
 * became of that offer. OnSite chooses by the offer's state and by whether it carries a
 * confirmation: a button that opens the panel, the panel itself, the stamp, or a notice for an
 * offer that was sent or declined. The panel withholds the confirm button as long as suggestions
 * are pending. Nothing here changes the offer directly; that goes through the confirmOnSite
 * command.
 */
import { Button, HoldHint, Notice, Sign, Signs, useNoOldToast, useWords, wholeCodes } from '@kavold/ui'
import { useState } from 'react'
import { codeMark, renderCodes } from '../../blocks/codes'
import { useTexts } from '../../blocks/format'
import { AmountSign } from '../../client-page/amount-sign'
import { ClientNameField, ConfirmButton, type Confirming, useConfirming } from '../../client-page/confirming'
import { addressee, addresseeName, nameWithCustomer } from '../../data/records/customers'
import { wasHandedOver } from '../../data/records/lines'
import type { Confirmation, Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { clientOffer } from '../../data/views/offers/client-offers'
import { offerSentOn } from '../../data/views/offers/offer-details'
import { isWithClient } from '../../data/views/offers/offers'
import { ConfirmationStamp } from '../../documents/confirmation-stamp'
import { offerPhoneWords } from './offer-phone.i18n'

interface OnSiteProps {
  readonly world: World
  readonly offer: Offer
  /** How many suggestions nobody has taken yet. */
  readonly pending: number
}

/** Where the client confirms on the firm's phone, and what became of the offer. */
export function OnSite({ world, offer, pending }: OnSiteProps) {
  const t = useWords(offerPhoneWords)
  // Isn't set back after the client has confirmed. The panel depends on the draft state as well,
  // so it leaves the screen as soon as the offer is no longer a draft.
  const [isOpen, setOpen] = useState(false)
  const customer = world.customers.get(offer.customerId)
  const contact = addressee(world.customers, offer)
  const client = { name: addresseeName(world.customers, offer), customer: customer?.name ?? '' }
  // Has to be called before the early return below, because hooks must run in the same order on
  // each render. The second argument is the contact's own name, which is empty when no contact is
  // found, whereas client.name comes from addresseeName.
  const confirming = useConfirming(
    offer.id,
    contact?.name ?? '',
    (name) =>
      ({ commands }) =>
        commands.offers.confirmOnSite(offer.id, name, []),
  )

  // Optional lines are chosen on the client's own page, so there is nothing to confirm here.
  const hasToChoose = offer.state === 'draft' && pending === 0 && clientOffer(world, offer).lines.length === 0
  // With 2 suggestions pending the test is false even if the client would see no lines, so the
  // panel can still be opened and tells that 2 are left.
  if (hasToChoose) return <p className="muted">{t('choosesAtHome', { name: client.name })}</p>

  // The place stays when the client has stamped, so that the focus finds the stamp in it.
  return (
    <div className="decide" data-decision="">
      {offer.state === 'draft' && !isOpen && (
        <Button block icon="stamp" onClick={() => setOpen(true)}>
          {t('onSite')}
        </Button>
      )}
      {offer.state === 'draft' && isOpen && (
        <OnSitePanel world={world} offer={offer} pending={pending} client={client} confirming={confirming} />
      )}
      {offer.confirmation && (
        <ConfirmedOnPhone
          number={offer.number}
          confirmation={offer.confirmation}
          customer={client.customer}
          landing={confirming.landing}
        />
      )}
      {(offer.state === 'sent' || offer.state === 'declined') && (
        <GoneOut world={world} offer={offer} name={client.name} />
      )}
    </div>
  )
}

interface OnSitePanelProps extends OnSiteProps {
  readonly client: { readonly name: string; readonly customer: string }
  /**
   * Made in OnSite and not in the panel, because the panel unmounts when the draft state ends,
   * while the stamp that follows still reads the landing flag from it.
   */
  readonly confirming: Confirming
}

/** The phone changes hands: whoever gets it begins here. */
const beginReading = (intro: HTMLElement | null) => {
  // The ref callback is a constant outside the component, so React calls it when the paragraph
  // mounts and with null when it goes. An inline function would run again on each render and pull
  // the focus out of the name field. preventScroll leaves the scrolling to the next call.
  intro?.focus({ preventScroll: true })
  intro?.scrollIntoView({ block: 'start' })
}

/** What the client reads and does with the phone in hand. */
function OnSitePanel({ world, offer, pending, client, confirming }: OnSitePanelProps) {
  const t = useWords(offerPhoneWords)
  // These figures feed both the amount sign and the confirm button, so the amount the client reads
  // and the one handed to the button have the same source.
  const figures = clientOffer(world, offer)
  useNoOldToast()
  return (
    <>
      <p ref={beginReading} tabIndex={-1}>
        {t('onSiteIntro', { name: client.name })}
      </p>
      <Signs>
        <Sign sm s="wait" word={t('onSiteWait')} by={nameWithCustomer(client.name, client.customer)} />
        <AmountSign totals={figures.totals} withoutVat={figures.withoutVat} />
      </Signs>
      <ClientNameField confirming={confirming} />
      {pending > 0 ? (
        <p className="muted">{t('pendingBlocks', { n: pending })}</p>
      ) : (
        <>
          <ConfirmButton confirming={confirming} figures={figures} />
          <HoldHint>{t('holdHint')}</HoldHint>
        </>
      )}
      <p className="small muted">
        {t('classNote', { firm: world.workspace.name })}{' '}
        {addressee(world.customers, offer)?.email && t('classCopy', { name: client.name })}
      </p>
    </>
  )
}

interface ConfirmedOnPhoneProps {
  readonly number: string
  readonly confirmation: Confirmation
  readonly customer: string
  readonly landing: boolean
}

function ConfirmedOnPhone({ number, confirmation, customer, landing }: ConfirmedOnPhoneProps) {
  const { t, format } = useTexts(offerPhoneWords)
  // The checksum isn't put into the translated text. That gets codeMark(0) as a placeholder, and
  // renderCodes receives the real value at index 0 of its list, so the two positions must match.
  const { by: name, at, version, checksum } = confirmation
  return (
    <>
      <ConfirmationStamp
        confirmation={confirmation}
        name={nameWithCustomer(name, customer)}
        code={renderCodes(t('stampCode', { number, version, checksum: codeMark(0) }), [checksum])}
        landing={landing}
      />
      <Notice quiet s="ok" title={t('doneHead')}>
        <p>{wholeCodes(t('doneText', { number, name, date: format.date(stampDate(at)) }))}</p>
      </Notice>
    </>
  )
}

interface GoneOutProps {
  readonly world: World
  readonly offer: Offer
  readonly name: string
}

/** Where an offer stands that went to the client and isn't confirmed. */
function GoneOut({ world, offer, name }: GoneOutProps) {
  const { t, format } = useTexts(offerPhoneWords)
  const { id, number, version, validUntil, declination } = offer
  // Measured against the day of world.now. Below, a declination is tested first, so this value
  // only separates waiting from expired in the words; the colour of the notice depends on it
  // alone.
  const isWaiting = isWithClient(offer, stampDate(world.now))
  // The order of the tests matters: an offer that was declined and whose validity has since ended
  // keeps the heading with the day of the refusal, not the one with validUntil.
  const head = () => {
    if (declination) return t('declinedHead', { date: format.date(stampDate(declination.at)) })
    if (!isWaiting) return t('expiredHead', { date: format.date(validUntil) })
    // Handed over or sent, the date is that of offerSentOn; only the wording differs.
    return t(wasHandedOver(offer) ? 'handedOverHead' : 'sentHead', { date: format.date(offerSentOn(offer)) })
  }
  const text = declination
    ? t('declinedText', { number, name: declination.by, reason: format.text(declination.reason) })
    : t(isWaiting ? 'sentText' : 'expiredText', { number, name, version })
  return (
    <Notice
      quiet
      s={isWaiting ? 'wait' : 'stop'}
      title={head()}
      actions={
        <Button sm to={`/bestaetigung?id=${id}`}>
          {t('seeClientPage')}
        </Button>
      }
    >
      <p>{wholeCodes(text)}</p>
    </Notice>
  )
}
