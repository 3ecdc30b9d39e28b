import type { Invoice, ServicePeriod } from '../../records/invoices'
import type { World } from '../../records/world'
import { addDays, type CivilDate, endOfMonth, isoWeekday, monthOf, stampDate } from '../../values/dates'
import { billedTimeEntries, customersWithUnbilledTime } from '../jobs/time'

/** What an invoice is built from. */
export const invoicePacks = ['offer', 'hours', 'free'] as const
export type InvoicePack = (typeof invoicePacks)[number]

export function invoicePack({ offerId, kind }: Invoice): InvoicePack {
  if (offerId !== undefined) return 'offer'
  return kind === 'hours' ? 'hours' : 'free'
}

const draftsOf = ({ invoices }: World, pack: InvoicePack): readonly Invoice[] =>
  [...invoices.values()].filter((invoice) => invoice.state === 'draft' && invoicePack(invoice) === pack)

/** The draft to go on with before another one is built from the same pack: the customer's own, if there is one. */
export function draftToGoOnWith(world: World, pack: InvoicePack, customerId?: string): Invoice | undefined {
  const drafts = draftsOf(world, pack)
  return drafts.find((draft) => draft.customerId === customerId) ?? drafts[0]
}

/** What the desk shows of a pack that is chosen: what was last seen of it, else what concerns the customer in view. */
export function inViewOf(world: World, pack: InvoicePack, seen: string | undefined, customerId: string | undefined) {
  const withTime = pack === 'hours' ? customersWithUnbilledTime(world) : []
  const known = [...draftsOf(world, pack).map(({ id }) => id), ...withTime]
  return (
    known.find((id) => id === seen) ??
    draftToGoOnWith(world, pack, customerId)?.id ??
    withTime.find((id) => id === customerId)
  )
}

/** A free draft for the customer on which nothing stands yet. */
export const blankFreeDraft = (world: World, customerId: string): Invoice | undefined =>
  draftsOf(world, 'free').find((draft) => draft.customerId === customerId && draft.lines.length === 0)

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

/** From the first to the last day of the time that the draft bills. */
function workedPeriod(world: World, { id, kind }: Invoice): ServicePeriod | undefined {
  if (kind !== 'hours') return undefined
  const days = billedTimeEntries(world, id)
    .map(({ date }) => date)
    .toSorted()
  const [from] = days
  const to = days.at(-1)
  return from && to ? { from, to } : undefined
}

const withPeriod = (choices: readonly ServicePeriod[], period: ServicePeriod | null | undefined) =>
  period && !choices.some((choice) => samePeriod(choice, period)) ? [period, ...choices] : choices

/** The usual choices, and before them that of the recorded time and the draft's own where they are others. */
export const periodsFor = (world: World, invoice: Invoice): readonly ServicePeriod[] =>
  withPeriod(
    withPeriod(servicePeriodChoices(stampDate(world.now)), workedPeriod(world, invoice)),
    invoice.servicePeriod,
  )

const earliestDay: CivilDate = '2000-01-01'

/** Two typed days as a period, or null where they are none. A year that is still being typed is none either. */
export const typedPeriod = ({ from, to }: ServicePeriod): ServicePeriod | null =>
  earliestDay <= from && from <= to ? { from, to } : null

const usualPaymentDays = [14, 7, 0]

/** The choices, and after them the draft's own days when they are others. */
export const paymentDaysFor = ({ paymentDays }: Invoice): readonly number[] => [
  ...new Set([...usualPaymentDays, paymentDays]),
]
