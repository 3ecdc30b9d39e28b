/*
 * Turns an invoice and one of its reminders into the subject and body of a dunning letter.
 * `reminderLetterContext` first gathers everything that depends on the world, already formatted in
 * the letter's language; the text functions then work from that context and the reminder's step
 * without looking at the world again. The step picks the templates, and an empty or filled `rest`
 * decides whether the open part is named.
 */
import { fillWords } from '@kavold/ui/core'
import { type Contact, type Customer, customerAsOf, mailContact } from '../../data/records/customers'
import type { Invoice, Reminder, ReminderStep } from '../../data/records/invoices'
import { greetingLine } from '../../data/records/letters'
import { ownerOf } from '../../data/records/people'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { dueInLetter } from '../../data/views/invoices/dunning-letters'
import { invoiceGross } from '../../data/views/invoices/invoices'
import { namingTheRest } from '../../documents/invoice-letter'
import type { DocHandle } from '../../documents/sheet/use-doc'

/**
 * `satisfies` makes a step without its templates a compile error, and `as const` keeps the keys
 * literal for the translator.
 */
const templates = {
  reminder: { body: 'dunReminder', subject: 'dunSubjectReminder' },
  first: { body: 'dunFirst', subject: 'dunSubjectFirst' },
  second: { body: 'dunSecond', subject: 'dunSubjectSecond' },
} as const satisfies Record<ReminderStep, unknown>

/** What a dunning letter takes from its invoice, in the language of the letter. */
export interface ReminderLetterContext {
  readonly customer: Customer
  /**
   * When undefined, `name` is taken from the customer's own name instead.
   */
  readonly contact: Contact | undefined
  /** The last name in the greeting. */
  readonly name: string
  readonly greeting: string
  /** Who signs. */
  readonly owner: string
  /** `rest` is empty unless a part was paid. */
  readonly fields: Readonly<
    Record<'number' | 'issued' | 'gross' | 'rest' | 'due' | 'reminderOn' | 'firstOn' | 'payBy', string>
  >
}

export function reminderLetterContext(
  world: World,
  { lang, format }: DocHandle,
  invoice: Invoice,
  reminder: Reminder,
): ReminderLetterContext | undefined {
  const known = world.customers.get(invoice.customerId)
  // No customer, no letter: callers have to handle undefined before they ask for a body.
  if (!known) return undefined
  // A sent letter is tied to its sending time, so it is built from the customer as of then and not
  // from later changes. An unsent one passes undefined.
  const customer = customerAsOf(known, reminder.sentAt)
  const contact = mailContact(customer, invoice.contactId)
  const grossCents = invoiceGross(invoice)
  // Depends on the letter, not just the invoice: with €50.00 of €119.00 received, a prepared
  // letter has €69.00 due, but one sent before the money came still has €119.00. Only a due amount
  // below the gross fills `rest`.
  const dueCents = dueInLetter(world, invoice, reminder)
  // Gives the year too, as in "1 Sept 2026", where `sentOn` gives just "26 Sept".
  const day = (date: string | undefined) => (date === undefined ? '' : format.date(date, 'numeric'))
  const sentOn = (step: ReminderStep) => {
    // Only a step that was sent counts, so a prepared first letter leaves `firstOn` empty. The
    // inner `reminder` hides the parameter: the search runs over the invoice's list, not the
    // letter being written.
    const at = invoice.reminders.find((reminder) => reminder.step === step && reminder.state === 'sent')?.sentAt
    return at === undefined ? '' : format.date(stampDate(at))
  }
  return {
    customer,
    contact,
    name: (contact?.name ?? customer.name).trim().split(/\s+/).at(-1) ?? '',
    greeting: greetingLine(customer, lang, contact?.name),
    owner: ownerOf(world)?.name ?? '',
    fields: {
      number: invoice.number ?? '',
      issued: day(invoice.issuedOn),
      gross: format.money(grossCents),
      rest: dueCents < grossCents ? format.money(dueCents) : '',
      due: day(invoice.dueOn),
      reminderOn: sentOn('reminder'),
      firstOn: sentOn('first'),
      payBy: day(reminder.payBy),
    },
  }
}

/**
 * Needs no context, so a subject can be had from the invoice and the step alone.
 */
export const reminderSubject = ({ t }: DocHandle, { number }: Invoice, { step }: Reminder): string =>
  t(templates[step].subject, { number })

/** The text with its fields still open, for a letter that sets them apart. */
export const reminderTemplate = (doc: DocHandle, { fields }: ReminderLetterContext, { step }: Reminder): string =>
  namingTheRest(doc, doc.t(templates[step].body), fields.rest !== '')

/**
 * Fills the very text that `reminderTemplate` hands out, so a letter that sets its fields apart
 * and a plain one can't differ in wording. The choice about the rest has to come before the
 * filling, since it changes the template itself.
 */
export const reminderBodyText = (doc: DocHandle, context: ReminderLetterContext, reminder: Reminder): string =>
  fillWords(reminderTemplate(doc, context, reminder), {
    greeting: context.greeting,
    owner: context.owner,
    ...context.fields,
  })
