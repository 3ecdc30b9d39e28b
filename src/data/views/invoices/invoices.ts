import { invoiceTotals } from '../../records/figures'
import type { Invoice } from '../../records/invoices'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import { type CivilDate, daysBetween, stampDate } from '../../values/dates'
import { suggestingBankLine } from '../bank/bank'
import { oncePerRecord, oncePerWorld } from '../once'
import { invoiceSums } from '../sums'

export type InvoiceStatus = 'draft' | 'open' | 'overdue' | 'paid' | 'cancelled' | 'cancellation'

export function invoiceStatus(invoice: Invoice, day: CivilDate): InvoiceStatus {
  if (invoice.state === 'draft') return 'draft'
  if (invoice.kind === 'cancellation') return 'cancellation'
  if (invoice.state === 'cancelled') return 'cancelled'
  if (invoice.paid) return 'paid'
  return invoice.dueOn !== undefined && invoice.dueOn < day ? 'overdue' : 'open'
}

/** Of an issued invoice. A draft's sums follow the VAT scheme of the day: `invoiceSums`. */
export const invoiceGross = oncePerRecord((invoice: Invoice) => invoiceTotals(invoice).grossCents)

export const amountDue = (invoice: Invoice): number =>
  Math.max(0, invoiceGross(invoice) - (invoice.received?.cents ?? 0))

/** The client is still asked for money. */
export function isOwed(invoice: Invoice, day: CivilDate): boolean {
  const status = invoiceStatus(invoice, day)
  return status === 'open' || status === 'overdue'
}

/** What is open of an invoice. One that isn't owed is told by what it came to. */
export const openCents = (world: World, invoice: Invoice): number =>
  isOwed(invoice, stampDate(world.now)) ? amountDue(invoice) : invoiceSums(world, invoice).grossCents

export const daysOverdue = (invoice: Invoice, day: CivilDate): number =>
  invoice.dueOn === undefined ? 0 : Math.max(0, daysBetween(invoice.dueOn, day))

type IssueGap = 'servicePeriod' | 'lines'

/** What a draft lacks before it can be issued. */
export const missingForIssue = (invoice: Invoice): readonly IssueGap[] => [
  ...(invoice.servicePeriod ? [] : (['servicePeriod'] as const)),
  ...(invoice.lines.length > 0 ? [] : (['lines'] as const)),
]

export type DraftGap = IssueGap | 'address'

/** What stands between a draft and its stamp: a sheet without an address is no invoice either. */
export function draftGaps({ customers }: World, invoice: Invoice): readonly DraftGap[] {
  const customer = customers.get(invoice.customerId)
  const hasAddress = Boolean(customer?.street && customer.city)
  return hasAddress ? missingForIssue(invoice) : [...missingForIssue(invoice), 'address']
}

export type InvoiceBucket = Exclude<InvoiceStatus, 'cancellation'>

/** The invoice's group on the board. An overdue one counts as open while its money seems to have arrived. */
export function invoiceBucket(world: World, invoice: Invoice, day: CivilDate): InvoiceBucket | undefined {
  const status = invoiceStatus(invoice, day)
  if (status === 'cancellation') return undefined
  return status === 'overdue' && suggestingBankLine(world, invoice.id) ? 'open' : status
}

/** The invoices that are open or overdue today. */
export const openInvoices = oncePerWorld((world): readonly Invoice[] => {
  const today = stampDate(world.now)
  return [...world.invoices.values()].filter((invoice) => isOwed(invoice, today))
})

export const openReceivablesCents = oncePerWorld((world) => sum(openInvoices(world).map(amountDue)))
