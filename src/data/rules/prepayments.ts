import { invoiceTotals } from '../records/figures'
import type { Invoice } from '../records/invoices'
import type { TransactionContext, WritingContext } from '../store/transaction'
import { asMatched } from './bank-lines'

/** Money that came before any invoice of its job is now proposed for this one, as far as it fits into it. */
export function proposePrepayments(ctx: TransactionContext, invoice: Invoice): void {
  const { jobId } = invoice
  if (jobId === undefined) return
  const due = invoiceTotals(invoice).grossCents
  const job = ctx.world.jobs.get(jobId)?.title ?? ''
  for (const { match, ...line } of ctx.world.bank.values()) {
    const paid = line.amountCents
    if (match?.kind !== 'prepayment' || match.jobId !== jobId || paid > due) continue
    const missing = due - paid
    ctx.set('bank', {
      ...line,
      state: 'suggested',
      suggestion: {
        invoiceIds: [invoice.id],
        band: 2,
        by: 'rules',
        differenceCents: missing,
        reasons: [
          { kind: 'prepayment', state: 'ok', facts: { job, on: match.at } },
          { kind: 'partial', state: missing === 0 ? 'ok' : 'wait', facts: { paid, due, missing } },
        ],
        prepayment: match,
      },
    })
  }
}

/** What was proposed for an invoice that is cancelled waits for the next one of its job, as it did before. */
export function restorePrepayments(ctx: WritingContext, invoiceId: string): void {
  for (const line of ctx.world.bank.values()) {
    const { prepayment, invoiceIds } = line.suggestion ?? {}
    if (prepayment && invoiceIds?.includes(invoiceId)) ctx.set('bank', asMatched(line, prepayment))
  }
}
