/*
 * Shows the pane for an invoice that has been issued. IssuedInvoicePane looks up one suggested
 * bank line and passes it with the bucket to the subtitle, the sign and the buttons, so these
 * parts agree on whether money may have arrived. The bucket picks between paid, overdue and open
 * wording, while the presence of a payment changes the subtitle and the buttons. Only an overdue
 * invoice with a known customer also gets the facts about payment habits. Nothing here changes a
 * record: the buttons navigate, open the match or call back to the parent.
 */
import { Button, KeyValueRows, Plate, Sign, useWords } from '@kavold/ui'
import { useOpenMatch } from '../../bank/open-match'
import { useTexts } from '../../blocks/format'
import type { BankLine } from '../../data/records/bank'
import { type Invoice, invoiceSubject } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { suggestingBankLine } from '../../data/views/bank/bank'
import { matchSheetOf, suggestionKind } from '../../data/views/bank/suggestions'
import { isExplained } from '../../data/views/bank/unexplained'
import { letterInRun } from '../../data/views/invoices/dunning-letters'
import { amountDue, daysOverdue, type InvoiceBucket } from '../../data/views/invoices/invoices'
import { paymentHabits } from '../../data/views/invoices/payment-habits'
import { invoiceSums, invoiceVat, offerSums } from '../../data/views/sums'
import { invoiceWords } from '../invoice.i18n'
import { partLine } from '../invoice-state'
import { InvoiceTrail } from '../invoice-trail'
import { PaidAhead } from '../paid-ahead'
import { UnmatchedPayments } from '../unmatched-payments'

interface InvoiceProps {
  readonly invoice: Invoice
  readonly world: World
}

interface PartProps extends InvoiceProps {
  readonly bucket: InvoiceBucket
  /** The waiting payment that may be for the invoice. */
  readonly payment: BankLine | undefined
}

interface IssuedInvoiceProps extends InvoiceProps {
  readonly bucket: InvoiceBucket
  /**
   * Called with the invoice's id by the reminder button, which appears only while letterInRun
   * finds a letter for an overdue invoice.
   */
  readonly toLetter: (invoiceId: string) => void
}

/** An invoice that the client has: whether the money is here, and what to do until it is. */
export function IssuedInvoicePane({ invoice, world, bucket, toLetter }: IssuedInvoiceProps) {
  const t = useWords(invoiceWords)
  // Undefined when no bank line is suggested for this invoice. The plate for it needs more than
  // its presence: the line must also count as explained and its suggestion must not be a
  // prepayment.
  const payment = suggestingBankLine(world, invoice.id)
  const customer = world.customers.get(invoice.customerId)
  const shared = { invoice, world, bucket, payment }
  return (
    <>
      <h2>
        {invoice.number}, {customer?.name}
      </h2>
      <InvoiceSub {...shared} />
      <PaymentSign {...shared} />
      {payment && isExplained(world, payment) && !payment.suggestion?.prepayment && (
        <IncomingPayment payment={payment} world={world} />
      )}
      <PaidAhead invoice={invoice} world={world} />
      <UnmatchedPayments invoice={invoice} world={world} />
      {payment && <p className="small muted">{t('openUntilMatched')}</p>}
      <IssuedInvoiceActions {...shared} toLetter={toLetter} />
      <InvoiceTrail invoice={invoice} world={world} />
      {bucket === 'overdue' && customer && <CustomerFacts invoice={invoice} world={world} />}
      <InvoiceFigures invoice={invoice} world={world} />
    </>
  )
}

/**
 * With a suggested payment the line tells amount and payment day and leaves lateness out, even for
 * an overdue invoice. Without one it tells when the invoice was issued and, if overdue, by how
 * many days.
 */
function InvoiceSub({ invoice, world, bucket, payment }: PartProps) {
  const { t, format } = useTexts(invoiceWords)
  const today = stampDate(world.now)
  // A missing issue day falls back to today in the workspace's world, so the date formatter gets a
  // day in either case.
  const { dueOn, issuedOn = today } = invoice
  const title = format.text(invoiceSubject(invoice))
  const due = dueOn && format.date(dueOn)
  if (payment) {
    // Takes amountDue, not the gross sum that PaymentSign shows.
    const gross = format.money(amountDue(invoice))
    return <p className="sub">{t('subMoney', { title, gross, due, on: format.date(payment.date) })}</p>
  }
  // The inner call words the number of days, and its result fills the outer sentence. For any
  // other bucket this is false, which the fallback below turns into an empty text so that the
  // placeholder vanishes.
  const late = bucket === 'overdue' && t('subLate', { days: t('daysWord', { n: daysOverdue(invoice, today) }) })
  return <p className="sub">{t('subIssued', { title, issued: format.date(issuedOn), due, late: late || '' })}</p>
}

/**
 * The bucket alone picks the sign; a payment that is merely suggested does not change it.
 */
function PaymentSign({ invoice, world, bucket }: PartProps) {
  const { t, format } = useTexts(invoiceWords)
  const gross = format.money(invoiceSums(world, invoice).grossCents)
  if (bucket === 'paid') {
    // A paid invoice without a recorded payment day shows today instead.
    const date = format.date(invoice.paid?.on ?? stampDate(world.now))
    return <Sign sm s="ok" word={t('signPaid')} by={t('signPaidBy', { gross, date })} />
  }
  const facts = { gross, date: invoice.dueOn && format.date(invoice.dueOn) }
  // Stays undefined when nothing was received, and the sign then falls back to its sentence with
  // gross and due day. If something was received, the text of partLine takes that place for both
  // overdue and open.
  const part = invoice.received && partLine(invoice, t, format)
  return bucket === 'overdue' ? (
    <Sign sm s="stop" word={t('signOverdue')} by={part ?? t('signOverdueBy', facts)} />
  ) : (
    <Sign sm s="wait" word={t('signOpen')} by={part ?? t('signOpenBy', facts)} />
  )
}

/**
 * The source note appears only for a suggestion of the kind 'single'; for other kinds the prop is
 * false.
 */
function IncomingPayment({ payment, world }: { readonly payment: BankLine; readonly world: World }) {
  const { t, format } = useTexts(invoiceWords)
  return (
    <Plate
      s="sug"
      title={t('plateIncoming', { amount: format.money(payment.amountCents), date: format.date(payment.date) })}
      src={suggestionKind(world, payment) === 'single' && t('plateIncomingSrc')}
      state={t('plateSuggestion')}
    />
  )
}

/**
 * The conditions overlap on purpose of state: a suggested payment offers the match, a letter
 * offers the reminder, and overdue without a prepared letter offers to write to the customer. The
 * general link to the payments shows only when the invoice is not overdue and no payment is
 * suggested. The client page and the invoice itself can be opened in every state.
 */
function IssuedInvoiceActions({
  invoice,
  world,
  bucket,
  payment,
  toLetter,
}: PartProps & Pick<IssuedInvoiceProps, 'toLetter'>) {
  const t = useWords(invoiceWords)
  const openMatch = useOpenMatch()
  const isOverdue = bucket === 'overdue'
  // Looked up for overdue invoices only, so an open or paid one never shows the reminder button.
  const letter = isOverdue ? letterInRun(world, invoice.id) : undefined
  // False both without a letter and for a letter in another state. In the second case the reminder
  // button and the one for writing to the customer stand side by side.
  const isLetterReady = letter?.reminder.state === 'prepared'
  // The bank line that paid the invoice. If there is one, the payments link opens it directly;
  // otherwise it leads to the whole list.
  const line = world.bank.get(invoice.paid?.bankLineId)
  return (
    <div className="actions">
      {payment && (
        <Button sm icon="stamp" onClick={() => openMatch(payment, invoice.id)}>
          {t(matchSheetOf(world, payment, invoice.id) ? 'matchOpen' : 'seePayments')}
        </Button>
      )}
      {letter && (
        <Button sm onClick={() => toLetter(invoice.id)}>
          {t('toReminder')}
        </Button>
      )}
      {isOverdue && !isLetterReady && (
        <Button sm to={`/gespraeche?id=${invoice.id}`}>
          {t('writeCustomer')}
        </Button>
      )}
      {!isOverdue && !payment && (
        <Button sm to={line ? `/zahlungen?id=${line.id}` : '/zahlungen'}>
          {t('seePayments')}
        </Button>
      )}
      <Button sm kind="quiet" to={`/rechnungsseite?id=${invoice.id}`}>
        {t('clientPage')}
      </Button>
      <Button sm kind="quiet" to={`/rechnung?id=${invoice.id}`}>
        {t('openInvoice')}
      </Button>
      {isLetterReady && (
        <Button sm kind="quiet" to={`/kunden?id=${invoice.customerId}`}>
          {t('seeCustomer')}
        </Button>
      )}
    </div>
  )
}

/** What helps to decide between a letter and a call. */
function CustomerFacts({ invoice, world }: InvoiceProps) {
  const { t, format } = useTexts(invoiceWords)
  // The day count is compared with null below, not tested for truth, so a customer who pays after
  // 0 days still gets a row.
  const { paymentDays, alsoOpen, draftOffer, lastPaid } = paymentHabits(world, invoice)
  const amount = (record: Invoice) => format.money(invoiceSums(world, record).grossCents)
  // Each entry is a row or a falsy value, which keeps the order fixed while rows come and go. The
  // filter then drops what is not an object.
  const rows = [
    paymentDays !== null && { dt: t('kvPaysUsually'), dd: t('kvPaysUsuallyValue', { days: paymentDays }) },
    alsoOpen.count > 0 && {
      dt: t('kvAlsoOpen'),
      dd: t('kvAlsoOpenValue', {
        n: t('nInvoices', { n: alsoOpen.count }),
        sum: format.money(alsoOpen.dueCents),
      }),
    },
    draftOffer && {
      dt: t('kvNewDraft'),
      dd: t('kvNewDraftValue', {
        number: draftOffer.number,
        gross: format.money(offerSums(world, draftOffer).grossCents),
      }),
    },
    lastPaid && {
      dt: t('kvLastPaid'),
      dd: t('kvLastPaidValue', { amount: amount(lastPaid), date: format.date(lastPaid.paid.on) }),
    },
  ].filter((row) => typeof row === 'object')
  // Without rows this is false, which React renders as nothing, so no empty list is left behind.
  return rows.length > 0 && <KeyValueRows rows={rows} />
}

/**
 * Spreads one VAT row for each entry of invoiceVat between net and formats, so an invoice with two
 * entries gets four rows.
 */
function InvoiceFigures({ invoice, world }: InvoiceProps) {
  const { t, format } = useTexts(invoiceWords)
  return (
    <KeyValueRows
      rows={[
        { dt: t('kvNet'), dd: format.money(invoiceSums(world, invoice).netCents), num: true },
        ...invoiceVat(world, invoice).map(({ vatBp, vatCents }) => ({
          dt: t('kvVat'),
          dd: t('kvVatValue', { rate: format.rate(vatBp), amount: format.money(vatCents) }),
          num: true,
        })),
        { dt: t('kvFormats'), dd: t('kvFormatsValue') },
      ]}
    />
  )
}
