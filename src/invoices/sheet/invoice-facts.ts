/*
 * Turns an invoice record into the texts around its table of positions: heading key, meta rows,
 * opening sentence, terms and lock line. The functions are independent of each other, read the
 * records without changing them and format through the document's handle. State and kind decide
 * most cases: a draft has no number, due day or lock line yet, and a cancellation asks for no
 * money. Links to other invoices are followed by id through the world, and a link that leads
 * nowhere drops or shortens the text that needs it.
 */
import { invoiceTotals } from '../../data/records/figures'
import type { Invoice, InvoiceKind } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { stampClock, stampDate } from '../../data/values/dates'
import { fillText } from '../../data/values/text3'
import { invoiceLook } from '../../data/views/looks'
import type { MetaRow } from '../../documents/sheet/sheet-parts'
import type { DocHandle } from '../../documents/sheet/use-doc'

/**
 * The satisfies clause makes a new invoice kind fail to compile until it has a heading, while the
 * const assertion keeps the exact keys for the translator.
 */
export const headingKeys = {
  standard: 'invoice',
  hours: 'invoice',
  recurring: 'invoice',
  deposit: 'depositInvoice',
  final: 'finalInvoice',
  cancellation: 'cancellation',
} as const satisfies Record<InvoiceKind, string>

/**
 * Accepts a missing id so that links can be chained without a check at each step.
 */
const related = (world: World, id: string | undefined): Invoice | undefined =>
  id === undefined ? undefined : world.invoices.get(id)

/** The day that the invoice bears: a draft is always of today. */
const invoiceDay = ({ issuedOn }: Pick<Invoice, 'issuedOn'>, world: World) => issuedOn ?? stampDate(world.now)

/** Nothing while a draft waits for its period. */
function serviceRow({ servicePeriod }: Invoice, { t, format }: DocHandle): MetaRow | undefined {
  // One day and a span get different labels: equal ends give a single date, others a period.
  if (!servicePeriod) return undefined
  const { from, to } = servicePeriod
  return from === to ? [t('serviceDate'), format.date(from, 'numeric')] : [t('servicePeriod'), format.period(from, to)]
}

export function metaRows(invoice: Invoice, world: World, doc: DocHandle): readonly MetaRow[] {
  const { t, format } = doc
  const offer = invoice.offerId === undefined ? undefined : world.offers.get(invoice.offerId)
  const cancelled = invoice.kind === 'cancellation' ? related(world, invoice.cancels) : undefined
  // Guards the due row only. A due day stored on a draft stays hidden, since payTerms then names a
  // number of days instead.
  const isDue = invoice.state !== 'draft' && invoice.kind !== 'cancellation'
  const rows: MetaRow[] = [
    [t('invoiceNumber'), invoice.number ?? t('toBeAssigned')],
    [t('date'), format.date(invoiceDay(invoice, world), 'numeric')],
  ]
  const service = serviceRow(invoice, doc)
  if (service) rows.push(service)
  if (isDue && invoice.dueOn) rows.push([t('due'), format.date(invoice.dueOn, 'numeric')])
  if (offer) rows.push([t('toOffer'), offer.number])
  if (invoice.kind === 'hours') rows.push([t('attachment'), t('timesheet')])
  if (cancelled) {
    const date = format.date(invoiceDay(cancelled, world), 'numeric')
    // The whole sentence goes into the label and the value stays empty, because number and date
    // are already part of it.
    rows.push([t('cancelsLine', { number: cancelled.number, date }), ''])
  }
  return rows
}

/** The opening sentence, with the days that it names. */
export function introText(invoice: Invoice, world: World, doc: DocHandle): string {
  if (!invoice.intro) return ''
  const confirmedAt = invoice.offerId && world.offers.get(invoice.offerId)?.confirmation?.at
  // Takes only the value of the service row and skips its label. A draft without a period yields
  // '…', so "Arbeiten: {servicedOn}." reads "Arbeiten: …." until the period is set.
  const [, servicedOn = '…'] = serviceRow(invoice, doc) ?? []
  return fillText(doc.format.text(invoice.intro), {
    confirmedOn: confirmedAt && doc.format.date(stampDate(confirmedAt), 'numeric'),
    servicedOn,
  })
}

function payTerms({ state, dueOn, paymentDays: days }: Invoice, { t, format }: DocHandle): string {
  // An exact day needs both an issued state and a due day. Otherwise the days are named: 14 gives
  // a term of 14 days, while 0 has its own wording for immediate payment.
  if (state !== 'draft' && dueOn) return t('payUntil', { date: format.date(dueOn, 'numeric') })
  return days === 0 ? t('payNow') : t('payWithin', { days })
}

interface InvoiceTerm {
  readonly title?: string
  readonly text: string
}

/** What stands under the sums. A cancellation asks for nothing and says why it was made instead. */
export function invoiceTerms(invoice: Invoice, world: World, doc: DocHandle): readonly InvoiceTerm[] {
  const { t, format } = doc
  if (invoice.kind === 'cancellation') {
    // The reason is kept in the facts of the trail's 'issued' entry; without one the cancellation
    // has no terms at all.
    const reason = invoice.trail.find((entry) => entry.kind === 'issued')?.facts?.reason
    return reason ? [{ title: t('reason'), text: format.text(reason) }] : []
  }
  // A negative total asks for no payment, so the remaining notes are left out too. A total of
  // exactly 0 still gets them.
  if (invoiceTotals(invoice).grossCents < 0) return []
  const terms: InvoiceTerm[] = [{ title: t('payment'), text: t('payTerms', { terms: payTerms(invoice, doc) }) }]
  if (invoice.kind === 'deposit') terms.push({ title: t('finalLabel'), text: t('finalNote') })
  if (invoiceLook(world, invoice).scheme === 'small') terms.push({ text: t('smallBusiness') })
  const old = related(world, invoice.replaces)
  // Goes from the replacement to the old invoice and on to its cancellation. The note names both
  // numbers, so it is added only when both are found.
  const cancellation = related(world, old?.cancelledBy)
  if (old && cancellation) {
    const date = format.date(invoiceDay(cancellation, world), 'numeric')
    terms.push({
      title: t('note'),
      text: t('replacesNote', { old: old.number, cancellation: cancellation.number, date }),
    })
  }
  return terms
}

/** Since when and by whom the sheet is fixed; undefined for a draft. */
export function invoiceLockLine(invoice: Invoice, world: World, { t, format }: DocHandle): string | undefined {
  const { number, checksum, issuedAt } = invoice
  // Past this line issuedAt is certain, and the moments below can rely on it.
  if (invoice.state === 'draft' || issuedAt === undefined) return undefined
  const moment = (at: string) => ({ date: format.date(stampDate(at), 'numeric'), time: stampClock(at) })
  if (invoice.state === 'cancelled') {
    const cancellation = related(world, invoice.cancelledBy)
    // The time of the cancellation counts here, with the invoice's own issue time as fallback if
    // the linked record is not found.
    return t('lockCancelled', {
      ...moment(cancellation?.issuedAt ?? issuedAt),
      number: cancellation?.number,
      checksum,
    })
  }
  // The trail holds an id. The person's name is shown if the world knows it, otherwise the id
  // itself.
  const by = invoice.trail.find((entry) => entry.kind === 'issued')?.by ?? ''
  const issue = { ...moment(issuedAt), name: world.people.get(by)?.name ?? by, checksum }
  return invoice.kind === 'cancellation'
    ? t('lockCancellation', { ...issue, number: related(world, invoice.cancels)?.number })
    : t('lockIssued', { ...issue, number })
}
