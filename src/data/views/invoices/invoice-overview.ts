/*
 * Adds up count and cents for each group of the board, once per world. Invoices are first sorted
 * into buckets by today's date, then each bucket is summed by the amount that fits its state.
 * Cancellation invoices have no bucket and enter no figure.
 */
import type { Invoice } from '../../records/invoices'
import { sum } from '../../values/amounts'
import { monthOf, stampDate } from '../../values/dates'
import { groupBy } from '../../values/lists'
import { hasMoneyWaiting } from '../bank/bank'
import { oncePerWorld } from '../once'
import { invoiceSums } from '../sums'
import { dueReminder } from './dunning'
import { amountDue, type InvoiceBucket, invoiceBucket, invoiceGross } from './invoices'

export interface DocumentFigures {
  readonly count: number
  readonly grossCents: number
}

interface InvoiceOverview {
  readonly draft: DocumentFigures
  /**
   * Can be lower than the count: an invoice may be open without money waiting for it.
   */
  readonly open: DocumentFigures & { readonly withMoney: number }
  readonly overdue: DocumentFigures & { readonly withReminder: number }
  /** Those paid in the month of the archive's paid invoices, with these. */
  readonly paid: DocumentFigures
  readonly cancelled: DocumentFigures
}

const figuresOf = (invoices: readonly Invoice[], centsOf: (invoice: Invoice) => number): DocumentFigures => ({
  count: invoices.length,
  grossCents: sum(invoices.map(centsOf)),
})

export const invoiceOverview = oncePerWorld((world): InvoiceOverview => {
  const today = stampDate(world.now)
  const buckets = groupBy(world.invoices.values(), (invoice) => invoiceBucket(world, invoice, today))
  const inBucket = (bucket: InvoiceBucket): readonly Invoice[] => buckets.get(bucket) ?? []
  const open = inBucket('open')
  const overdue = inBucket('overdue')
  // The archive sets the month. Invoices paid in another month stay in the paid bucket but are
  // left out of these figures, so that both parts of the total cover the same month.
  const older = world.archive.paidInMonth
  const paid = figuresOf(
    inBucket('paid').filter((invoice) => invoice.paid && monthOf(invoice.paid.on) === older.month),
    invoiceGross,
  )
  // Open and overdue sum what is still due after part payments, paid and cancelled the full gross.
  // Drafts go through invoiceSums because their VAT follows the scheme of the day.
  return {
    draft: figuresOf(inBucket('draft'), (invoice) => invoiceSums(world, invoice).grossCents),
    open: {
      ...figuresOf(open, amountDue),
      withMoney: open.filter((invoice) => hasMoneyWaiting(world, invoice.id)).length,
    },
    overdue: {
      ...figuresOf(overdue, amountDue),
      withReminder: overdue.filter((invoice) => dueReminder(world, invoice)).length,
    },
    paid: { count: paid.count + older.count, grossCents: paid.grossCents + older.grossCents },
    cancelled: figuresOf(inBucket('cancelled'), invoiceGross),
  }
})
