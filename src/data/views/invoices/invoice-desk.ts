import type { Invoice, ServicePeriod } from '../../records/invoices'
import type { World } from '../../records/world'
import { addDays, type CivilDate, endOfMonth, isoWeekday, monthOf } from '../../values/dates'

/** What an invoice is built from. */
export const invoicePacks = ['offer', 'hours', 'free'] as const
export type InvoicePack = (typeof invoicePacks)[number]

export function invoicePack({ offerId, kind }: Invoice): InvoicePack {
  if (offerId !== undefined) return 'offer'
  return kind === 'hours' ? 'hours' : 'free'
}

/** The draft to go on with before another one is built from the same pack. */
export function firstDraftOf(world: World, pack: InvoicePack): Invoice | undefined {
  for (const invoice of world.invoices.values()) {
    if (invoice.state === 'draft' && invoicePack(invoice) === pack) return invoice
  }
  return undefined
}

export type InvoiceStep = 'issue' | 'send' | 'cancel'

/** What comes next for an invoice. A cancellation invoice is finished when it is made. */
export function invoiceSteps({ state, kind, sentAt, paid }: Invoice): readonly InvoiceStep[] {
  if (state === 'draft') return ['issue']
  if (state === 'cancelled' || kind === 'cancellation') return []
  return [...(sentAt === undefined ? (['send'] as const) : []), ...(paid ? [] : (['cancel'] as const))]
}

/** The periods that most work falls into: next week, this month, the week after. Weeks are Monday to Friday. */
export function servicePeriodChoices(today: CivilDate): readonly ServicePeriod[] {
  const monday = addDays(today, 8 - isoWeekday(today))
  const week = (from: CivilDate): ServicePeriod => ({ from, to: addDays(from, 4) })
  return [week(monday), { from: `${monthOf(today)}-01`, to: endOfMonth(today) }, week(addDays(monday, 7))]
}

const samePeriod = (a: ServicePeriod, b: ServicePeriod) => a.from === b.from && a.to === b.to

/** The choices, and before them the draft's own period when it is another. */
export function periodsFor({ servicePeriod }: Invoice, today: CivilDate): readonly ServicePeriod[] {
  const choices = servicePeriodChoices(today)
  const isOther = servicePeriod && !choices.some((choice) => samePeriod(choice, servicePeriod))
  return isOther ? [servicePeriod, ...choices] : choices
}

const usualPaymentDays = [14, 7, 0]

/** The choices, and after them the draft's own days when they are others. */
export const paymentDaysFor = ({ paymentDays }: Invoice): readonly number[] => [
  ...new Set([...usualPaymentDays, paymentDays]),
]
