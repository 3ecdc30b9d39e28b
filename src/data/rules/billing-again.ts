/*
 * Copies a cancelled invoice into a fresh draft and moves what was billed on it over to that
 * draft. The checks come first, then the draft is written and linked to the job, and last the time
 * entries and passed-on receipts that point at the cancelled invoice are pointed at the new one.
 * The cancelled invoice itself isn't written here; the draft refers back to it through replaces.
 */
import type { Invoice } from '../records/invoices'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { canBillAgain } from '../views/invoices/cancellations'
import { billedTimeEntries } from '../views/jobs/time'
import { requireRecord, requireRight } from './guards'
import { billedAnew } from './hours-drafts'
import { freeInvoiceId } from './ids'
import { blankDraft } from './invoice-drafts'
import { linkInvoiceToJob } from './job-stages'

/** The draft that takes a cancelled invoice's place: the same work, for the same job, to be put right. */
export function billAgain(ctx: TransactionContext, by: string, cancelledId: string): Invoice {
  requireRight(ctx.world, by, 'issue')
  const cancelled = requireRecord(ctx.world.invoices, cancelledId, 'invoice')
  const { number, kind, customerId, contactId, title, subtitle, intro, jobId, recurringId } = cancelled
  if (!canBillAgain(ctx.world, cancelled))
    throw new DomainError('state', { what: number ?? cancelledId, state: cancelled.state })

  const id = freeInvoiceId(ctx.world, `inv-draft-again-${cancelledId}`)
  // The blank draft is spread first, so the fields below it win. Lines get new ids from the
  // draft's id, counted from 1.
  const draft: Invoice = {
    ...blankDraft(ctx.world, ctx.now, by, contactId),
    id,
    // No rhythm writes it again, a person does.
    kind: kind === 'recurring' ? 'standard' : kind,
    customerId,
    title,
    ...(subtitle && { subtitle }),
    ...(intro && { intro }),
    lines: cancelled.lines.map((line, index) => ({ ...line, id: `${id}-${index + 1}` })),
    servicePeriod: cancelled.servicePeriod,
    ...(jobId !== undefined && { jobId }),
    ...(recurringId !== undefined && { recurringId }),
    replaces: cancelledId,
  }
  ctx.set('invoices', draft)
  linkInvoiceToJob(ctx, jobId, id)
  for (const entry of billedTimeEntries(ctx.world, cancelledId)) ctx.set('timeEntries', billedAnew(entry, id))
  // Receipts passed on with another invoice, or not at all, stay untouched.
  for (const { passOn, ...receipt } of ctx.world.receipts.values()) {
    if (passOn?.billedOn === cancelledId) ctx.set('receipts', { ...receipt, passOn: { ...passOn, billedOn: id } })
  }
  return draft
}
