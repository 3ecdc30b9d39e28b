/*
 * Picks exactly one sign for the state of an invoice by going through the cases in a fixed order
 * and returning at the first match. Cancelled comes first, then paid, paid ahead and overdue, and
 * whatever is left counts as open.
 */
import { Sign } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { stampDate } from '../../data/values/dates'
import type { ClientInvoice } from '../../data/views/invoices/client-invoices'
import { invoicePageWords } from './invoice-page.i18n'

/** Where the invoice stands, in the client's words. */
export function InvoiceStateSign({ facts }: { readonly facts: ClientInvoice }) {
  const { t, format } = useTexts(invoicePageWords)
  const { status, cancellation, remindedAt, paidAhead } = facts
  const due = format.date(facts.dueOn)
  // The same count serves both directions: 3 reads as three days past the due date when overdue,
  // and as three days left when open.
  const days = t('nDays', { n: facts.daysFromDue })

  if (status === 'cancelled') {
    const by = t('signCancelledBy', {
      number: cancellation.number,
      date: format.date(cancellation.issuedOn, 'numeric'),
    })
    return <Sign sm s="none" word={t('signCancelled')} by={by} />
  }
  if (status === 'paid') {
    const by = t('signPaidBy', { date: format.date(facts.paidOn, 'numeric') })
    return <Sign sm s="ok" word={t('signPaid')} by={by} />
  }
  // Has to stand before the overdue check, or a client whose payment has arrived could still be
  // told that the invoice is late.
  if (paidAhead) {
    const by = t('signPaidBy', { date: format.date(paidAhead.on, 'numeric') })
    return <Sign sm s="ok" word={t('signPaidAhead')} by={by} />
  }
  if (status === 'overdue') {
    // Takes the last entry as the latest, so remindedAt must be in order of time. Without
    // reminders last is undefined and no reminder text is built; with two, n is 2 and the date is
    // that of the second.
    const last = remindedAt.at(-1)
    const reminder = last && t('reminders', { n: remindedAt.length, date: format.date(stampDate(last)) })
    return <Sign sm s="stop" word={t('signLate', { due })} by={t('signLateBy', { days, reminder })} />
  }
  return <Sign sm s="wait" word={t('signOpen', { due })} by={t('signOpenBy', { days })} />
}
