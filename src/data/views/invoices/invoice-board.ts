import type { Invoice } from '../../records/invoices'
import type { World } from '../../records/world'
import { stampDate } from '../../values/dates'
import { ascending, descending, groupBy } from '../../values/lists'
import { oncePerWorld } from '../once'
import { invoiceOverview } from './invoice-overview'
import { type InvoiceBucket, invoiceBucket } from './invoices'

const invoiceGroups = ['draft', 'overdue', 'open', 'paid', 'cancelled'] as const satisfies readonly InvoiceBucket[]

export interface InvoiceGroup {
  readonly group: InvoiceBucket
  readonly invoices: readonly Invoice[]
}

const longestDueFirst = ascending<Invoice>(({ dueOn }) => dueOn ?? '')
const newestFirst = descending<Invoice>(({ number, id }) => number ?? id)

/** The groups of the board that have invoices. A cancellation invoice stands in none. */
export const sortInvoiceBoard = oncePerWorld((world): readonly InvoiceGroup[] => {
  const today = stampDate(world.now)
  const buckets = groupBy(world.invoices.values(), (invoice) => invoiceBucket(world, invoice, today))
  return invoiceGroups.flatMap((group) => {
    const invoices = buckets.get(group)
    return invoices ? [{ group, invoices: invoices.toSorted(group === 'overdue' ? longestDueFirst : newestFirst) }] : []
  })
})

/** How many of the month's paid invoices the board still shows; the others are in the archive. */
export const listedPaidCount = (world: World): number =>
  invoiceOverview(world).paid.count - world.archive.paidInMonth.count

/** The ids of the invoices on the board, from top to bottom. */
export const listedInvoiceIds = oncePerWorld(
  (world): ReadonlySet<string> =>
    new Set(sortInvoiceBoard(world).flatMap(({ invoices }) => invoices.map(({ id }) => id))),
)
