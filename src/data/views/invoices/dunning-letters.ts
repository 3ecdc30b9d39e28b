import { mailRecipient } from '../../records/customers'
import type { Invoice, Reminder } from '../../records/invoices'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import { addDays, type CivilDate, daysBetween, stampDate } from '../../values/dates'
import { partPayments } from '../bank/bank'
import { currentDunningRun, type DunningLetter, type DunningRun, dueReminders, reminderDue } from './dunning'
import { invoiceGross } from './invoices'
import { askedOfClient } from './paid-ahead'

/** The letter to the invoice in the current dunning run. */
export const letterInRun = (world: World, invoiceId: string): DunningLetter | undefined =>
  currentDunningRun(world)?.letters.find(({ invoice }) => invoice.id === invoiceId)

/** When the run was written, and whether some of its letters went out already. */
export const dunningProgress = ({ letters }: DunningRun) => ({
  preparedAt: letters[0]?.reminder.preparedAt,
  isBegun: letters.some(({ reminder }) => reminder.state === 'sent'),
})

/** The letters of the run that go out together today. Those to customers without an address are handed over one by one. */
export function mailableLetters(world: World): readonly DunningLetter[] {
  const due = new Set(dueReminders(world).map(({ reminder }) => reminder))
  const letters = currentDunningRun(world)?.letters ?? []
  return letters.filter(
    ({ invoice, reminder }) => due.has(reminder) && mailRecipient(world.customers, invoice).email !== '',
  )
}

/** How long ago the friendly reminder went out. */
export function daysSinceReminder({ now }: World, { reminders }: Invoice): number | undefined {
  const at = reminders.find(({ step, state }) => step === 'reminder' && state === 'sent')?.sentAt
  return at === undefined ? undefined : daysBetween(stampDate(at), stampDate(now))
}

type LetterStand = 'sent' | 'postponed' | 'waiting'

export function letterStand(reminder: Reminder, day: CivilDate): LetterStand {
  if (reminder.state === 'sent') return 'sent'
  return reminderDue(reminder, day) ? 'waiting' : 'postponed'
}

/** Until when a letter waits if the client is called first: its own deadline while that lies ahead. */
export function callFirstUntil({ now, workspace }: World, { payBy = '' }: Reminder): CivilDate {
  const today = stampDate(now)
  return payBy > today ? payBy : addDays(today, workspace.dunning.minGap)
}

/** What the letter asks for. One that went out keeps to what was open then; where it doesn't say, the bank lines do. */
export function dueInLetter(world: World, invoice: Invoice, { sentAt, dueCents }: Reminder): number {
  if (dueCents !== undefined) return dueCents
  if (sentAt === undefined) return askedOfClient(world, invoice)
  const paidBefore = partPayments(world, invoice).filter(({ match }) => match && match.at < sentAt)
  return invoiceGross(invoice) - sum(paidBefore.map(({ amountCents }) => amountCents))
}
