import type { Invoice } from '../../records/invoices'
import type { Job } from '../../records/jobs'
import type { World } from '../../records/world'

/** What bills the job, without the invoices that only take others back. */
export const invoicesOfJob = (world: World, { invoiceIds }: Job): readonly Invoice[] =>
  invoiceIds.flatMap((id) => {
    const invoice = world.invoices.get(id)
    return invoice && invoice.kind !== 'cancellation' ? [invoice] : []
  })

/** The invoice whose work is to be billed again, if one of the job's was cancelled. */
export const cancelledInvoiceOf = (world: World, job: Job): Invoice | undefined =>
  invoicesOfJob(world, job).findLast(({ state }) => state === 'cancelled')
