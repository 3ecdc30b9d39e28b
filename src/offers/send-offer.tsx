/*
 * Opens a dialog that lets a person look over an offer and its mail, then sends it. The overlay
 * payload carries only an id, so the offer and its customer are looked up in the current world on
 * each render. The dialog settles on one version and hands that same version to the suggestion
 * check and to the mail preview, so both speak of the same lines and sums. Sending runs through a
 * command, and the dialog closes only once that command has reported success.
 */
import {
  ActionsAtHand,
  Button,
  Dialog,
  DialogHead,
  Link,
  Overlay,
  Plate,
  Plates,
  productHosts,
  useOverlay,
  usePayload,
  useWords,
} from '@kavold/ui'
import { useTexts } from '../blocks/format'
import { useGo } from '../browser/links'
import { useRun, useWorld } from '../data/react'
import { type Customer, mailRecipient, type Recipient } from '../data/records/customers'
import { lineCounts, untakenSuggestions } from '../data/records/figures'
import { formalSalutation } from '../data/records/letters'
import { isUntitled, type Offer } from '../data/records/offers'
import { ownerOf } from '../data/records/people'
import type { World } from '../data/records/world'
import { currentVersion, type OfferSheetVersion, pendingVersion } from '../data/views/looks'
import { sheetFigures } from '../data/views/offers/offer-sheet'
import { offerPaperWarnings, type PaperWarning } from '../data/views/papers/papers'
import { MailPreview } from '../documents/mail-preview'
import { MailTo } from '../documents/mail-to'
import { mailToWords } from '../documents/mail-to.i18n'
import { SendButton } from '../documents/send-button'
import { useDoc } from '../documents/sheet/use-doc'
import { offerEditorWords } from './offer-editor.i18n'

/**
 * Ties the overlay id to the type of its payload, which is what gives `usePayload` and the openers
 * of this overlay their types.
 */
declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-send': { readonly offerId: string; readonly next?: boolean }
  }
}

/**
 * The look at the mail before an offer goes out. It is opened as `ov-send` with the `offerId`, and with `next` for the
 * version that is being written behind a sent one.
 */
export function SendOfferOverlay() {
  const sending = usePayload('ov-send')
  const world = useWorld()
  // Without a payload the id is undefined, and so may be both records. The markup below checks for
  // the two of them, so the dialog can take its props as present and needs no checks of its own.
  const offer = world.offers.get(sending?.offerId)
  const customer = world.customers.get(offer?.customerId)
  return (
    <Overlay id="ov-send">
      {offer && customer && (
        <SendOfferDialog world={world} offer={offer} customer={customer} sendsNext={sending?.next === true} />
      )}
    </Overlay>
  )
}

interface SendOfferProps {
  readonly world: World
  readonly offer: Offer
  readonly customer: Customer
  /**
   * Steers the version shown, the title and the command that `send` runs. These three have to
   * change together.
   */
  readonly sendsNext: boolean
}

function SendOfferDialog({ world, offer, customer, sendsNext }: SendOfferProps) {
  const t = useWords(offerEditorWords)
  const mailT = useWords(mailToWords)
  const { close } = useOverlay()
  const run = useRun()
  const go = useGo()
  // The pending version is looked up only when the next one is to be sent. If there is none, the
  // current version takes its place, so the rest of the dialog has one version to work with in
  // either case.
  const version = (sendsNext ? pendingVersion(world, offer) : undefined) ?? currentVersion(world, offer)
  const n = version.number
  const recipient = mailRecipient(world.customers, offer)
  // An empty `email` means the offer is handed over by hand. That one value changes the subtitle,
  // the `byHand` look of the button and the sentence said after sending, so all three must test it
  // alike.
  const { name, email } = recipient

  // The sentence to say is put together before the command runs, from the recipient, offer number
  // and version number of this render. If the result is falsy the dialog stays open, and the
  // person still has the mail in view.
  const send = async () => {
    const sent = await run(
      ({ commands }) => (sendsNext ? commands.offers.sendNextVersion(offer.id) : commands.offers.send(offer.id)),
      { say: t(email ? 'sentSaid' : 'handedOverSaid', { name, number: offer.number, n }) },
    )
    if (sent) close()
  }
  // The overlay is closed before the page changes, so that it doesn't stay open over the
  // confirmation page.
  const seePage = () => {
    close()
    go({ to: '/bestaetigung', search: { id: offer.id } })
  }
  return (
    <Dialog wide>
      <DialogHead
        title={sendsNext ? t('sendNext', { n }) : t('sendTitle')}
        sub={email ? t('sendSub', { name }) : mailT('passOn', { name })}
      />
      <Checks customer={customer} version={version} papers={offerPaperWarnings(world, offer.id)} />
      <OfferMail world={world} offer={offer} customer={customer} recipient={recipient} version={version} />
      <p className="small muted">{t('sendTemplate')}</p>
      <ActionsAtHand>
        <SendButton label={t('sendNow')} byHand={email === ''} data-autofocus="" onClick={send} />
        {/* The page comes with the first sending. */}
        {offer.state !== 'draft' && <Button onClick={seePage}>{t('sendPage')}</Button>}
        <Button kind="quiet" onClick={close}>
          {t('sendBack')}
        </Button>
      </ActionsAtHand>
    </Dialog>
  )
}

interface ChecksProps {
  readonly customer: Customer
  readonly version: OfferSheetVersion
  /**
   * Each warning becomes one plate, red only for the light `stop` and waiting for the others. The
   * days left are shown from 0 upwards: 0 still gets its count, while -1 and null show none.
   */
  readonly papers: readonly PaperWarning[]
}

/** What a person may want to settle first. None of it stands in the way. */
function Checks({ customer, version, papers }: ChecksProps) {
  const { t, format } = useTexts(offerEditorWords)
  // Counts the suggestions left in the version about to go out, not those of another version of
  // the same offer.
  const n = untakenSuggestions(version.lines).length
  // Returns nothing when both lists are empty, so no labelled group stands there without a plate.
  // One warning with no suggestions is enough to show it.
  if (n === 0 && papers.length === 0) return null
  return (
    <Plates label={t('sendChecks')}>
      {n > 0 && (
        <Plate s="sug" title={t('sendSuggestions', { n })} src={t('sendSuggestionsSrc')} state={t('sendOpen')} />
      )}
      {papers.map(({ paper, light, days }) => (
        <Plate
          key={paper.id}
          s={light === 'stop' ? 'stop' : 'wait'}
          title={t('sendPaperTitle', { customer: customer.name, paper: format.text(paper.title) })}
          src={<PaperState paper={paper} light={light} />}
          state={days !== null && days >= 0 ? t('sendPaperDays', { n: days }) : undefined}
        />
      ))}
    </Plates>
  )
}

function PaperState({ paper, light }: Pick<PaperWarning, 'paper' | 'light'>) {
  const { t, format } = useTexts(offerEditorWords)
  const { close } = useOverlay()
  // The table below builds all three sentences before one is picked, so a date is needed even for
  // a paper without an end. Such a paper gets an empty string here instead of a null passed to the
  // formatter.
  const date = paper.validUntil === null ? '' : format.date(paper.validUntil, 'numeric')
  // Each `light` has its sentence under its own key. A further light needs an entry here, or the
  // lookup finds no text.
  const state = {
    stop: t('sendPaperExpired', { date }),
    unk: t('sendPaperUnconfirmed'),
    wait: t('sendPaperSoon', { date }),
  }[light]
  return (
    <>
      {state}{' '}
      <Link className="linkbtn" to={`/mappe?id=${paper.id}`} onClick={close}>
        {t('sendPaperLink')}
      </Link>
    </>
  )
}

interface MailProps extends Pick<SendOfferProps, 'world' | 'offer' | 'customer'> {
  readonly recipient: Recipient
  readonly version: OfferSheetVersion
}

function OfferMail({ world, offer, customer, recipient, version }: MailProps) {
  const t = useWords(offerEditorWords)
  // Two sets of words are at work here. `t` speaks to the person sending, as in the sender line,
  // while `doc` words and formats the mail itself in `doc.lang`. Mixing them would put the
  // sender's language into the customer's mail.
  const doc = useDoc(world)
  const { workspace } = world
  // The sums come from the version passed in, so the amounts in the mail belong to the version
  // named in the dialog.
  const { lines, sums, withoutVat } = sheetFigures(version)
  const hasSum = lines.some((line) => lineCounts(line))
  // Whether a line counts is decided first, and VAT matters only after that. One counting line
  // with `withoutVat` gives `mailOfferBodySmall`, without it `mailOfferBody`. With no counting
  // line, or no lines at all, it is `mailOfferBodyOptional`, whatever `withoutVat` says.
  const body = hasSum ? (withoutVat ? 'mailOfferBodySmall' : 'mailOfferBody') : 'mailOfferBodyOptional'
  const { number } = offer
  // Formatted once and used in both the body and the attachment line, so the two show the same
  // date.
  const until = doc.format.date(version.validUntil, 'numeric')
  return (
    <MailPreview
      envelope={[
        <MailTo key="to" recipient={recipient} customerId={customer.id} />,
        t('sendFrom', { name: workspace.name, address: workspace.firm.email }),
      ]}
      doc={doc}
      subject={doc.t('mailOfferSubject', { number })}
      foot={
        <>
          {doc.t('mailOfferAttachment', { number, until })} <span className="mono">{productHosts.parvi}/b/…</span>
        </>
      }
      nodes={{
        greeting: formalSalutation(customer, doc.lang, recipient.name),
        about: isUntitled(offer) ? '' : doc.t('mailOfferAbout', { title: doc.format.text(offer.title) }),
        gross: <b>{doc.format.money(sums.grossCents)}</b>,
        net: doc.format.money(sums.netCents),
        until,
        owner: ownerOf(world)?.name,
      }}
    >
      {doc.t(body)}
    </MailPreview>
  )
}
