import type { CivilDate, Stamp } from '../values/dates'
import { type Text3, text3, text3Equal } from '../values/text3'
import type { DocumentLine, TrailEntry } from './lines'
import { draftTitles } from './vocabulary'
import type { DocumentLook } from './workspace'

export const reminderSteps = ['reminder', 'first', 'second'] as const
export type ReminderStep = (typeof reminderSteps)[number]

export interface Reminder {
  readonly step: ReminderStep
  readonly state: 'prepared' | 'sent'
  readonly preparedAt?: Stamp
  readonly sentAt?: Stamp
  readonly sentBy?: string
  /** What was open when the letter went out, and so what it asks for. */
  readonly dueCents?: number
  /** The day by which the letter asks for payment. */
  readonly payBy?: CivilDate
  readonly postponedUntil?: CivilDate
}

export interface InvoicePayment {
  readonly on: CivilDate
  readonly bankLineId?: string
  readonly by?: string
  readonly at?: Stamp
  /** A small shortfall that was written off. */
  readonly differenceCents?: number
}

export interface ServicePeriod {
  readonly from: CivilDate
  readonly to: CivilDate
}

export type InvoiceKind = 'standard' | 'deposit' | 'final' | 'hours' | 'recurring' | 'cancellation'
type InvoiceState = 'draft' | 'issued' | 'cancelled'

export interface Invoice {
  readonly id: string
  /** Null while a draft. */
  readonly number: string | null
  readonly kind: InvoiceKind
  readonly state: InvoiceState
  readonly customerId: string
  readonly contactId?: string
  readonly title: Text3
  readonly subtitle?: Text3
  readonly intro?: Text3
  readonly lines: readonly DocumentLine[]
  readonly servicePeriod: ServicePeriod | null
  readonly paymentDays: number
  readonly look?: DocumentLook
  readonly issuedOn?: CivilDate
  readonly issuedAt?: Stamp
  readonly dueOn?: CivilDate
  readonly checksum?: string
  readonly sentAt?: Stamp
  readonly trail: readonly TrailEntry[]
  /** Oldest first. */
  readonly reminders: readonly Reminder[]
  readonly deposit?: { readonly shareBp: number; readonly orderNetCents: number }
  readonly offerId?: string
  readonly jobId?: string
  readonly recurringId?: string
  /** Part payments received so far. */
  readonly received?: { readonly cents: number; readonly lineIds: readonly string[] }
  readonly paid?: InvoicePayment
  readonly cancels?: string
  readonly cancelledBy?: string
  readonly replaces?: string
  readonly replacedBy?: string
  /** The assistant follows the invoice. */
  readonly follow?: boolean
}

/** What the invoice is for. One that is only called an invoice says it below its title, as a deposit does of its order. */
export function invoiceSubject({ title, subtitle }: Invoice): Text3 {
  if (!subtitle) return title
  if (text3Equal(title, draftTitles.invoice)) return subtitle
  if (!text3Equal(title, draftTitles.deposit)) return title
  return text3(`${title.de}, ${subtitle.de}`, `${title.en}, ${subtitle.en}`, `${title.tr}, ${subtitle.tr}`)
}

/** Written line by line: the lines of the others follow an order or a timesheet. */
export const isWrittenFreely = ({ kind, offerId }: Invoice): boolean => kind === 'standard' && offerId === undefined

/** Nobody owes anything for it any more: it was paid or taken back. */
export const isSettled = ({ paid, state }: Invoice): boolean => paid !== undefined || state === 'cancelled'
