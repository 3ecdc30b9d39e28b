import type { Contact, Customer } from '../../data/records/customers'
import { mailContact } from '../../data/records/customers'
import type { Invoice, Reminder, ReminderStep } from '../../data/records/invoices'
import { greetingLine } from '../../data/records/letters'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { invoiceGross } from '../../data/views/invoices/invoices'
import type { DocHandle } from '../../documents/sheet/use-doc'

const templates = {
  reminder: { body: 'dunReminder', subject: 'dunSubjectReminder' },
  first: { body: 'dunFirst', subject: 'dunSubjectFirst' },
  second: { body: 'dunSecond', subject: 'dunSubjectSecond' },
} as const satisfies Record<ReminderStep, unknown>

/** Whom a letter about the invoice goes to. */
export const invoiceContact = (customer: Customer, { contactId }: Invoice): Contact | undefined =>
  mailContact(customer, contactId)

/** What a dunning letter takes from its invoice, in the language of the letter. */
export interface ReminderLetterContext {
  readonly customer: Customer
  readonly contact: Contact | undefined
  /** The last name in the greeting. */
  readonly name: string
  readonly greeting: string
  readonly fields: Readonly<Record<'number' | 'issued' | 'gross' | 'due' | 'reminderOn' | 'firstOn' | 'payBy', string>>
}

export function reminderLetterContext(
  world: World,
  { lang, format }: DocHandle,
  invoice: Invoice,
  { payBy }: Reminder,
): ReminderLetterContext | undefined {
  const customer = world.customers.get(invoice.customerId)
  if (!customer) return undefined
  const contact = invoiceContact(customer, invoice)
  const day = (date: string | undefined) => (date === undefined ? '' : format.date(date, 'numeric'))
  const sentOn = (step: ReminderStep) => {
    const at = invoice.reminders.find((reminder) => reminder.step === step && reminder.state === 'sent')?.sentAt
    return at === undefined ? '' : format.date(stampDate(at))
  }
  return {
    customer,
    contact,
    name: (contact?.name ?? customer.name).trim().split(/\s+/).at(-1) ?? '',
    greeting: greetingLine(customer, lang, contact?.name),
    fields: {
      number: invoice.number ?? '',
      issued: day(invoice.issuedOn),
      gross: format.money(invoiceGross(invoice)),
      due: day(invoice.dueOn),
      reminderOn: sentOn('reminder'),
      firstOn: sentOn('first'),
      payBy: day(payBy),
    },
  }
}

export const reminderSubject = ({ t }: DocHandle, { number }: Invoice, { step }: Reminder): string =>
  t(templates[step].subject, { number })

/** The text with its fields still open, for a letter that sets them apart. */
export const reminderTemplate = ({ t }: DocHandle, { step }: Reminder): string => t(templates[step].body)

export const reminderBodyText = (
  { t }: DocHandle,
  { greeting, fields }: ReminderLetterContext,
  { step }: Reminder,
): string => t(templates[step].body, { greeting, ...fields })
