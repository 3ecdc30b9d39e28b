/*
 * Sends or postpones the prepared dunning letter of an invoice within a transaction. Both ways in
 * check the 'send' right first, find the letter through preparedReminder and write the whole
 * invoice back with that one reminder replaced. Sending also fixes the amount due and adds to the
 * trail; postponing moves the letter's date and, where needed, its payment deadline.
 */
import type { Invoice, Reminder } from '../records/invoices'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { addDays, type CivilDate, daysBetween, stampDate } from '../values/dates'
import { preparedReminder } from '../views/invoices/dunning'
import { dueInLetter } from '../views/invoices/dunning-letters'
import { invoiceStatus } from '../views/invoices/invoices'
import { requireRecord, requireRight } from './guards'

/**
 * Compares by object identity, so `old` must be the very object from invoice.reminders. An equal
 * copy would match nothing and the change would be lost without an error.
 */
const withReminder = (invoice: Invoice, old: Reminder, changed: Reminder): Invoice => ({
  ...invoice,
  reminders: invoice.reminders.map((reminder) => (reminder === old ? changed : reminder)),
})

/** Sends the waiting letter of each invoice that is still overdue, and tells how many went out. */
export function sendReminders(ctx: TransactionContext, by: string, invoiceIds: readonly string[]): number {
  requireRight(ctx.world, by, 'send')
  const today = stampDate(ctx.now)
  const { invoices } = ctx.world
  let sent = 0
  // An invoice named twice has one letter to send.
  for (const id of new Set(invoiceIds)) {
    const invoice = requireRecord(invoices, id, 'invoice')
    const reminder = preparedReminder(invoice)
    // An invoice with no waiting letter, or one that is no longer overdue, is passed over without
    // an error and is not counted.
    if (!reminder || invoiceStatus(invoice, today) !== 'overdue') continue
    const dueCents = dueInLetter(ctx.world, invoice, reminder)
    ctx.set('invoices', {
      ...withReminder(invoice, reminder, { ...reminder, state: 'sent', sentAt: ctx.now, sentBy: by, dueCents }),
      trail: [...invoice.trail, { at: ctx.now, kind: 'reminderSent', by, facts: { step: reminder.step, preview: by } }],
    })
    sent += 1
  }
  return sent
}

/** A letter that is put off to its own deadline or beyond gives the same time again. */
function deadlineAfter({ payBy, preparedAt, postponedUntil }: Reminder, until: CivilDate): Pick<Reminder, 'payBy'> {
  // Before the deadline nothing moves: the empty object spreads to nothing and the old payBy
  // stays.
  if (payBy === undefined || until < payBy) return {}
  // Prepared on 1 October, payable by 11 October and put off to 15 October, the letter keeps its
  // 10 days and becomes payable by 25 October. A later postponement counts from the last postponed
  // date.
  const from = postponedUntil ?? stampDate(preparedAt ?? payBy)
  return { payBy: addDays(until, daysBetween(from, payBy)) }
}

export function postponeReminder(ctx: TransactionContext, by: string, invoiceId: string, until: CivilDate): void {
  requireRight(ctx.world, by, 'send')
  const invoice = requireRecord(ctx.world.invoices, invoiceId, 'invoice')
  const reminder = preparedReminder(invoice)
  if (!reminder) throw new DomainError('state', { what: invoice.number ?? invoiceId, state: 'sent' })
  ctx.set(
    'invoices',
    withReminder(invoice, reminder, { ...reminder, ...deadlineAfter(reminder, until), postponedUntil: until }),
  )
}
