/*
 * Fills the shared subject pane for a conversation with a customer: a sign with the most pressing
 * state, plates for the offer, money and extras, and links onward. The small components below look
 * up their own data from the same world and customer, so the pane passes no results down. A plate
 * component with nothing to show renders nothing.
 */
import { Button, Plate, Sign, useWords } from '@kavold/ui'
import { useTexts } from '../../../blocks/format'
import { errorWords } from '../../../data/errors.i18n'
import type { Customer } from '../../../data/records/customers'
import type { World } from '../../../data/records/world'
import { stampDate } from '../../../data/values/dates'
import { invoiceDrafts } from '../../../data/views/customers/ledger'
import { draftGaps } from '../../../data/views/invoices/invoices'
import { unpaidInvoices } from '../../../data/views/invoices/owed'
import { invoiceSums, offerSums } from '../../../data/views/sums'
import { extrasOf, lastConfirmedOffer, unexplainedLines } from '../../../data/views/threads/subjects'
import { conversationWords } from '../../../threads/conversation.i18n'
import { PinnedPlates } from './pinned-plates'
import type { PaneProps } from './readers'
import { SubjectPane } from './subject-pane'

interface CustomerProps {
  readonly world: World
  readonly customer: Customer
}

/** What is open with the customer of a conversation. */
export function CustomerThreadPane({ thread, world, customer }: PaneProps & CustomerProps) {
  const t = useWords(conversationWords)
  // CustomerSign makes the same call and also takes the first entry, so the button opens the very
  // draft that the sign describes. Change both together.
  const [draft] = invoiceDrafts(world, customer.id)
  // The first unexplained line decides where the bank button leads, while UnexplainedLines below
  // shows a plate for each of them. With no such line the button is absent.
  const [money] = unexplainedLines(world, thread)
  return (
    <SubjectPane
      world={world}
      thread={thread}
      title={t('docCustomer')}
      sign={<CustomerSign world={world} customer={customer} />}
      platesLabel={t('platesCustomer')}
      plates={
        <>
          <ConfirmedOffer world={world} customer={customer} />
          <UnexplainedLines world={world} thread={thread} />
          <PinnedPlates world={world} thread={thread} />
          <Extras world={world} customer={customer} />
        </>
      }
      links={
        <>
          {draft && (
            <Button sm to={`/rechnung?id=${draft.id}`}>
              {t(draft.kind === 'deposit' ? 'aInvoiceDraft' : 'aOpenInvoice')}
            </Button>
          )}
          {money && (
            <Button sm kind="quiet" to={`/zahlungen?id=${money.line.id}`}>
              {t('aBank')}
            </Button>
          )}
          <Button sm kind="quiet" to={`/kunden?id=${customer.id}`}>
            {t('aCustomer')}
          </Button>
        </>
      }
    />
  )
}

/**
 * Picks one sign by precedence: a draft comes before unpaid invoices, and those before the
 * all-clear. A customer with one draft and two unpaid invoices therefore gets the draft sign, and
 * the two are not mentioned here.
 */
function CustomerSign({ world, customer }: CustomerProps) {
  const { t, format } = useTexts(conversationWords)
  const tError = useWords(errorWords)
  const [draft] = invoiceDrafts(world, customer.id)
  const unpaid = unpaidInvoices(world, customer.id)
  if (draft) {
    // Names just the first gap, even if the draft has several. The gap becomes part of a key in
    // the error words, so a new kind of gap needs a matching "what_" entry there; without a gap
    // the sign says that the draft is ready to issue.
    const [gap] = draftGaps(world, draft)
    const gross = format.money(invoiceSums(world, draft).grossCents)
    return (
      <Sign
        sm
        s="wait"
        word={t(draft.kind === 'deposit' ? 'signCustomerDraft' : 'signCustomerInvoice')}
        by={t('signCustomerDraftBy', { gross, missing: gap ? tError(`what_${gap}`) : t('readyToIssue') })}
      />
    )
  }
  const n = unpaid.length
  return n > 0 ? (
    <Sign sm s="wait" word={t('signCustomerOpen', { n })} by={t('signCustomerOpenBy', { n })} />
  ) : (
    <Sign sm s="ok" word={t('signCustomerNone')} />
  )
}

function ConfirmedOffer({ world, customer }: CustomerProps) {
  const { t, format } = useTexts(conversationWords)
  const offer = lastConfirmedOffer(world, customer.id)
  // Without a confirmed offer the plate is dropped; the confirmation read next depends on this
  // check.
  if (!offer) return null
  const { by, at, evidenceClass } = offer.confirmation
  return (
    <Plate
      s="sign"
      title={t('plateOfferConfirmed', { gross: format.money(offerSums(world, offer).grossCents) })}
      src={t('plateOfferConfirmedSrc', { by, date: format.date(stampDate(at)), class: evidenceClass })}
      state={t('plateOfferConfirmedState')}
    />
  )
}

function UnexplainedLines({ world, thread }: PaneProps) {
  const { t, format } = useTexts(conversationWords)
  // An invoice paired with the line changes the source text to a likely match that names its
  // number; otherwise the text carries the reference alone. The amount keeps its sign, so money in
  // and money out stay distinguishable. An empty list renders nothing.
  return unexplainedLines(world, thread).map(({ line: { id, amountCents, date, reference }, invoice }) => (
    <Plate
      key={id}
      s="unk"
      title={t('plateBankUnknown', { amount: format.moneySigned(amountCents), date: format.date(date) })}
      src={
        invoice
          ? t('plateBankLikelySrc', { reference, number: invoice.number })
          : t('plateBankUnknownSrc', { reference })
      }
      state={t('plateBankUnknownState')}
      to={`/zahlungen?id=${id}`}
    />
  ))
}

function Extras({ world, customer }: CustomerProps) {
  const { t, format } = useTexts(conversationWords)
  // These amounts are net, unlike the gross total on the confirmed offer's plate, so the two
  // figures can't simply be added up.
  return extrasOf(world, customer.id).map(({ id, title, netCents, on }) => (
    <Plate
      key={id}
      s="sign"
      title={t('plateExtra', { title: format.text(title), amount: format.money(netCents) })}
      src={t('plateExtraSrc', { date: format.date(on) })}
      state={t('plateExtraState')}
    />
  ))
}
