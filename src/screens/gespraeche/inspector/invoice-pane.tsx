/*
 * Fills the shared subject pane for a conversation about an invoice. The sign sums up its status,
 * and the plates follow the story from reminders sent, through pinned items and the payment, to a
 * reminder that waits. Each piece derives its own view from the world and the invoice. The payment
 * plate and the sign complement each other: what was received in part is told by the sign and
 * keeps the missing-payment plate away.
 */
import { Button, Plate, Sign, useWords } from '@kavold/ui'
import { type Format, useTexts } from '../../../blocks/format'
import { wasReminderHandedOver } from '../../../data/records/customers'
import type { Invoice, ReminderStep } from '../../../data/records/invoices'
import type { World } from '../../../data/records/world'
import { type Stamp, stampDate } from '../../../data/values/dates'
import { suggestingBankLine } from '../../../data/views/bank/bank'
import { isExplained, linesForInvoice } from '../../../data/views/bank/unexplained'
import { waitingReminder } from '../../../data/views/invoices/dunning'
import { amountDue, invoiceStatus, isOwed } from '../../../data/views/invoices/invoices'
import { paidAhead } from '../../../data/views/invoices/paid-ahead'
import { invoiceSums } from '../../../data/views/sums'
import { PaidAhead } from '../../../invoices/paid-ahead'
import { UnmatchedPayments } from '../../../invoices/unmatched-payments'
import { type ConversationTranslator, conversationWords } from '../../../threads/conversation.i18n'
import { PinnedPlates } from './pinned-plates'
import type { PaneProps } from './readers'
import { SubjectPane } from './subject-pane'

interface InvoiceProps {
  readonly world: World
  readonly invoice: Invoice
}

/** The invoice of a conversation, with its reminders and its payment. */
export function InvoiceThreadPane({ thread, world, invoice }: PaneProps & InvoiceProps) {
  const t = useWords(conversationWords)
  return (
    <SubjectPane
      world={world}
      thread={thread}
      title={t('docInvoice')}
      sign={<ThreadInvoiceSign world={world} invoice={invoice} />}
      platesLabel={t('platesInvoice')}
      plates={
        <>
          <SentReminders world={world} invoice={invoice} />
          <PinnedPlates world={world} thread={thread} />
          <PaymentPlate world={world} invoice={invoice} />
          <UnmatchedPayments world={world} invoice={invoice} />
          <PreparedReminder world={world} invoice={invoice} />
        </>
      }
      links={
        <>
          <Button sm to={`/rechnungen?id=${invoice.id}`}>
            {t('aOpenInvoice')}
          </Button>
          <Button sm kind="quiet" to={`/rechnungsseite?id=${invoice.id}`}>
            {t('aPage')}
          </Button>
        </>
      }
    />
  )
}

function ThreadInvoiceSign({ world, invoice }: InvoiceProps) {
  const { t, format } = useTexts(conversationWords)
  // The day of the world's now, not of the browser's clock, so the status and the fallback dates
  // follow the data being shown.
  const today = stampDate(world.now)
  const gross = format.money(invoiceSums(world, invoice).grossCents)
  // Today stands in when there is no due date, so that the formatter always gets a date.
  const due = { gross, date: format.date(invoice.dueOn ?? today) }
  // Stays undefined when nothing has been received, and the ?? in the open and overdue cases then
  // falls back to the plain due text. With a part received, the text adds the rest still due; the
  // other statuses ignore it.
  const part = invoice.received && t('signRestBy', { ...due, rest: format.money(amountDue(invoice)) })
  switch (invoiceStatus(invoice, today)) {
    case 'overdue':
      return <Sign sm s="stop" word={t('signOverdue')} by={part ?? t('signOverdueBy', due)} />
    case 'open':
      return <Sign sm s="wait" word={t('signOpen')} by={part ?? t('signOpenBy', due)} />
    case 'paid':
      return (
        <Sign
          sm
          s="ok"
          word={t('signPaid')}
          by={t('signPaidBy', { gross, date: format.date(invoice.paid?.on ?? today) })}
        />
      )
    case 'draft':
      return <Sign sm s="none" word={t('signInvoiceDraft')} by={t('signInvoiceDraftBy', { gross })} />
    // Both sides of a cancellation share one sign: the invoice that was cancelled and the document
    // that cancels it.
    case 'cancelled':
    case 'cancellation':
      return <Sign sm s="stop" word={t('signCancelled')} by={t('signCancelledBy', { gross })} />
  }
}

/**
 * Maps a reminder step to its text key. The "as const" keeps the keys as literal types, which lets
 * the translator check them; a new step needs an entry here.
 */
const steps = { reminder: 'stepReminder', first: 'stepFirst', second: 'stepSecond' } as const
const stepWord = (t: ConversationTranslator, step: ReminderStep) => t(steps[step])
const moment = (format: Format, at: Stamp) => ({ date: format.date(stampDate(at)), time: format.time(at) })

function SentReminders({ world, invoice }: InvoiceProps) {
  const { t, format } = useTexts(conversationWords)
  return invoice.reminders.map(({ step, state, sentAt, sentBy = '' }) => {
    // Skips reminders that aren't sent or lack a time. The second check also narrows sentAt for
    // the calls below, which need a real stamp.
    if (state !== 'sent' || sentAt === undefined) return null
    // Chooses title and source text together, so a letter handed over in person isn't described as
    // one that went out the usual way.
    const byHand = wasReminderHandedOver(world, invoice, sentAt)
    return (
      <Plate
        key={step}
        s="ok"
        title={t(byHand ? 'plateReminderByHand' : 'plateReminder', { step: stepWord(t, step) })}
        src={t(byHand ? 'plateReminderSrcByHand' : 'plateReminderSrc', {
          ...moment(format, sentAt),
          name: world.people.get(sentBy)?.name,
        })}
        state={t('plateReminderState')}
      />
    )
  })
}

/** The money: matched, on the account and waiting for a match, or missing. What may be it stands below. */
function PaymentPlate({ world, invoice }: InvoiceProps) {
  const { t, format } = useTexts(conversationWords)
  // May be undefined. The line counts further down only if it is also explained, and a recorded
  // payment is answered before it is looked at.
  const line = suggestingBankLine(world, invoice.id)
  const { paid } = invoice
  // The order of these checks matters, as the first match wins: a recorded payment, then not owed,
  // paid ahead, a suggested line, and last the missing payment. A payment with an exact time shows
  // the date of that stamp, one without it the plain booking day.
  if (paid)
    return (
      <Plate
        s="ok"
        title={t('platePaid')}
        src={
          paid.at
            ? t('platePaidSrc', { date: format.date(stampDate(paid.at)) })
            : t('platePaidOn', { date: format.date(paid.on) })
        }
        state={t('platePaidState')}
      />
    )
  // Drops the plate for an invoice that isn't owed today; without this, the end of the function
  // would report a missing payment for it.
  if (!isOwed(invoice, stampDate(world.now))) return null
  if (paidAhead(world, invoice).length > 0) return <PaidAhead invoice={invoice} world={world} />
  if (line && isExplained(world, line))
    return (
      <Plate
        s="sug"
        title={t('platePayment', { amount: format.money(line.amountCents) })}
        src={t('platePaymentSrc', { date: format.date(line.date) })}
        state={t('platePaymentState')}
        to={`/zahlungen?id=${line.id}`}
      />
    )
  // The sign says what has come in part.
  if (invoice.received || linesForInvoice(world, invoice).length > 0) return null
  // Reached just when the invoice is owed and no money points to it. The time is that of the last
  // account fetch, since the statement holds no further than the data behind it.
  return (
    <Plate
      s="unk"
      title={t('plateNoPayment')}
      src={t('plateNoPaymentSrc', { time: format.time(world.account.fetchedAt) })}
      state={t('plateNoPaymentState')}
    />
  )
}

function PreparedReminder({ world, invoice }: InvoiceProps) {
  const { t, format } = useTexts(conversationWords)
  const letter = waitingReminder(world, invoice)
  // Covers both no waiting letter and one without a preparation time, which the source text needs.
  if (!letter?.preparedAt) return null
  return (
    <Plate
      s="sug"
      title={t('platePrepared', { step: stepWord(t, letter.step) })}
      src={t('platePreparedSrc', moment(format, letter.preparedAt))}
      state={t('platePreparedState')}
    />
  )
}
