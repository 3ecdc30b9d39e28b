/*
 * Takes a match apart again: the line loses its explanation, its invoices lose the payment or the
 * part, and a paid job goes back to invoiced. The right, the reason, the line and its invoices are
 * checked before the first write, and the jobs come last.
 */
import type { BankLine } from '../records/bank'
import type { Invoice } from '../records/invoices'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { tidy } from '../values/tidy'
import { asUnknown } from './bank-lines'
import { requireRecord, requireRight } from './guards'
import { setJobStage } from './job-stages'

/** Takes a person's match back. The matches of rules and receipts stay. */
export function unmatchBankLine(ctx: TransactionContext, by: string, lineId: string, reason: string): BankLine {
  requireRight(ctx.world, by, 'match')
  const undone = tidy(reason)
  if (!undone) throw new DomainError('missing', { what: 'reason' })
  const line = requireRecord(ctx.world.bank, lineId, 'bank line')
  const match = line.match
  if (line.state !== 'matched' || !match || match.kind === 'rule' || match.kind === 'receipt') {
    throw new DomainError('state', { what: lineId, state: line.state })
  }

  const { world } = ctx
  // A prepayment names a job and no invoices, so this list is empty and only the line changes.
  const invoices = (match.invoiceIds ?? []).map((id) => requireRecord(world.invoices, id, 'invoice'))
  const unknown = asUnknown(line)
  ctx.set('bank', unknown)
  for (const invoice of invoices) {
    const open = match.kind === 'partial' ? withoutPart(invoice, line) : withoutPayment(invoice)
    // The entry is added to the existing trail, so the record of the match stays beside that of
    // its undoing.
    ctx.set('invoices', { ...open, trail: [...invoice.trail, { at: ctx.now, kind: 'matched', by, facts: { undone } }] })
  }
  // A part doesn't mark the invoice paid, so undoing it gives no reason to move the job.
  if (match.kind !== 'partial') for (const invoice of invoices) reopenJob(ctx, invoice.jobId)
  return unknown
}

function withoutPart(invoice: Invoice, line: BankLine): Invoice {
  // The payment of the rest counted on this part, so it is undone first.
  if (invoice.paid) throw new DomainError('state', { what: invoice.number ?? invoice.id, state: 'paid' })
  const { received, ...rest } = invoice
  // If this line's 5,000 was all that came in, 0 is left and received is dropped altogether; if
  // another line brought 3,000 more, that amount and its line id stay.
  const cents = (received?.cents ?? 0) - line.amountCents
  if (!received || cents <= 0) return rest
  return { ...rest, received: { cents, lineIds: received.lineIds.filter((id) => id !== line.id) } }
}

function withoutPayment(invoice: Invoice): Invoice {
  const { paid, ...rest } = invoice
  return rest
}

/**
 * Jobs at another stage are left alone, and an invoice without a job is skipped.
 */
function reopenJob(ctx: TransactionContext, jobId: string | undefined): void {
  if (jobId !== undefined && ctx.world.jobs.get(jobId)?.stage === 'paid') setJobStage(ctx, jobId, 'invoiced')
}
