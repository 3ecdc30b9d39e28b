/*
 * Builds the invoice that charges a customer for visits by the hour, together with one trip a day
 * and the expenses to be passed on. Building is kept apart from storing: the preview runs the same
 * calculation as the real draft but writes nothing. Storing the draft also marks its visits and
 * receipts with the invoice's id, which is how later drafts know what has been billed. All amounts
 * come from the price book or the receipts, so a missing price item stops the draft.
 */
import type { Invoice } from '../records/invoices'
import { entryHoursMilli, type TimeEntry } from '../records/jobs'
import type { DocumentLine } from '../records/lines'
import type { Receipt } from '../records/receipts'
import { draftTitles } from '../records/vocabulary'
import type { World } from '../records/world'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { type Stamp, stampDate } from '../values/dates'
import { type Text3, text3, text3Same } from '../values/text3'
import { unbilledPassedOnReceipts, unbilledTimeEntries } from '../views/jobs/time'
import { requireRecord, requireRight } from './guards'
import { freeInvoiceId } from './ids'
import { blankDraft, invoiceIntro } from './invoice-drafts'
import { priceLine } from './price-lines'

const perTimesheet = text3('laut Stundenzettel', 'as per the timesheet', 'puantaja göre')
const withoutSurcharge = text3(
  'weiterberechnet laut Beleg, ohne Aufschlag',
  'passed on as per receipt, without surcharge',
  'fişe göre yansıtıldı, ek ücret olmadan',
)

/** The hours by the price item that bills them, in the order in which the items come up. */
function hoursByItem(world: World, entries: readonly TimeEntry[]): ReadonlyMap<string, number> {
  // A `Map` keeps the order of first insertion, and adding to an existing key doesn't move it. The
  // first visit thus decides which rate heads the invoice.
  const hours = new Map<string, number>()
  for (const entry of entries) {
    const { role } = requireRecord(world.people, entry.by, 'person')
    // Anyone who isn't the owner is billed at `pi-geselle`, whatever their role.
    const itemId = role === 'owner' ? 'pi-meister' : 'pi-geselle'
    // Each visit is turned into thousandths of an hour before it is added, so any rounding happens
    // per visit and not on the sum.
    hours.set(itemId, (hours.get(itemId) ?? 0) + entryHoursMilli(entry))
  }
  return hours
}

/** What a receipt was paid for, as far as it tells. */
function expenseOf({ supplier, document }: Receipt): Text3 {
  // A label on the document wins over anything guessed from the supplier's name.
  if (document?.label) return document.label
  // Matches anywhere in the name and in any case: `Parkhaus am Dom` becomes a parking fee, while
  // other suppliers are named as they are in all three languages.
  return /park(haus|platz|garage|ing)|tiefgarage/i.test(supplier)
    ? text3('Parkgebühr', 'parking fee', 'otopark ücreti')
    : text3Same(supplier)
}

function expenseLine(receipt: Receipt): Omit<DocumentLine, 'id'> {
  const expense = expenseOf(receipt)
  // One receipt makes one line with quantity 1, written as 1000 thousandths, at the net amount and
  // VAT rate of its document. The id is left to `buildHoursDraft`, which numbers all lines
  // together.
  return {
    text: text3(`Auslage: ${expense.de}`, `Expense: ${expense.en}`, `Masraf: ${expense.tr}`),
    note: withoutSurcharge,
    qtyMilli: 1000,
    unit: 'receipt',
    unitPriceCents: receipt.document?.netCents ?? 0,
    vatBp: receipt.document?.vatBp ?? 0,
    origin: 'receipt',
  }
}

/** The draft that bills the visits, without storing it: a person sees it before it is made. */
export function buildHoursDraft(
  world: World,
  now: Stamp,
  by: string,
  customerId: string,
  entryIds: readonly string[],
): Invoice {
  const customer = requireRecord(world.customers, customerId, 'customer')
  // One unknown id stops the whole draft; no visit is dropped silently.
  const entries = entryIds.map((id) => requireRecord(world.timeEntries, id, 'time entry'))
  // Dates are ISO strings, so sorting them as text sorts them by day. Each day is kept once, which
  // serves both the number of trips and the service period.
  const days = [...new Set(entries.map((entry) => entry.date))].toSorted()
  const [first] = entries
  const [from] = days
  const to = days.at(-1)
  // All three are missing when no visits are passed. The check also narrows their types for the
  // code below.
  if (!first || !from || !to) throw new DomainError('missing', { what: 'time' })

  // Prices are those of the day the draft is made, not of the day of the visit.
  const itemLine = (itemId: string, qtyMilli: number): DocumentLine =>
    priceLine(requireRecord(world.priceBook, itemId, 'price item'), stampDate(now), {
      id: '',
      qtyMilli,
      origin: 'hours',
    })
  // Work comes first, then trips, then expenses. Three visits on two days give a trip quantity of
  // 2000. The note about the timesheet goes on the hours alone.
  const lines = [
    ...[...hoursByItem(world, entries)].map(([itemId, qty]) => ({ ...itemLine(itemId, qty), note: perTimesheet })),
    itemLine('pi-anfahrt', days.length * 1000),
    ...unbilledPassedOnReceipts(world, customerId).map(expenseLine),
  ]
  // The shared beginnings are spread first, and a customer without contacts simply gets no
  // `contactId`. The subtitle is the title of the first visit passed, which needn't be the
  // earliest.
  return {
    ...blankDraft(world, now, by, customer.contacts[0]?.id, { source: 'hours' }),
    id: freeInvoiceId(world, `inv-draft-hours-${customerId}`),
    kind: 'hours',
    customerId,
    title: draftTitles.invoice,
    subtitle: first.title,
    intro: invoiceIntro(
      customer,
      text3(
        'für unsere Arbeit ({servicedOn}) berechnen wir nach Aufwand. Die Zeiten stehen im Stundenzettel in der Anlage.',
        'for our work ({servicedOn}) we charge by effort. The times are in the timesheet attached.',
        'yaptığımız iş ({servicedOn}) için emek üzerinden faturalandırıyoruz. Süreler ekteki puantajda.',
      ),
    ),
    lines: lines.map((line, index) => ({ ...line, id: `hours-${index + 1}` })),
    servicePeriod: { from, to },
  }
}

/** What the customer's recorded time would be billed with; nothing when there is none, or when the price book can't bill it. */
export function previewHoursDraft(world: World, by: string, customerId: string): Invoice | undefined {
  const entries = unbilledTimeEntries(world, customerId)
  if (entries.length === 0) return undefined
  // A refusal, such as a rate that the price book lacks, only means that there is nothing to show.
  // Other errors are passed on so that defects don't look like an empty preview.
  try {
    const ids = entries.map(({ id }) => id)
    return buildHoursDraft(world, world.now, by, customerId, ids)
  } catch (error) {
    if (error instanceof DomainError) return undefined
    throw error
  }
}

/** A sheet that was cancelled keeps its entries. */
export const billedAnew = (
  { billedOn: before, billedBefore = [], ...entry }: TimeEntry,
  billedOn: string,
): TimeEntry => ({
  ...entry,
  billedOn,
  ...(before !== undefined && { billedBefore: [...billedBefore, before] }),
})

/** Bills the visits and the expenses passed on, each once. */
export function createHoursDraft(
  ctx: TransactionContext,
  by: string,
  customerId: string,
  entryIds: readonly string[],
): Invoice {
  requireRight(ctx.world, by, 'issue')
  // Building comes before the writes, so a missing visit, customer or price item throws with
  // nothing set yet.
  const draft = buildHoursDraft(ctx.world, ctx.now, by, customerId, entryIds)
  const billedOn = draft.id
  const entries = entryIds.map((id) => requireRecord(ctx.world.timeEntries, id, 'time entry'))
  // Read from the same unchanged world as the draft, so exactly the receipts that became lines are
  // marked. Looking them up after marking would no longer find them.
  const receipts = unbilledPassedOnReceipts(ctx.world, customerId)
  ctx.set('invoices', draft)
  // A visit billed on A and now on B ends with `billedOn` B and A added to `billedBefore`, which
  // lets the timesheet of A still list it.
  for (const entry of entries) ctx.set('timeEntries', billedAnew(entry, billedOn))
  // The mark goes inside `passOn`, next to the customer who is charged.
  for (const receipt of receipts) ctx.set('receipts', { ...receipt, passOn: { customerId, billedOn } })
  return draft
}
