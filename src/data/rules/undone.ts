import type { WritingContext } from '../store/transaction'
import { stampDate } from '../values/dates'
import { isWaitingLine } from '../views/bank/bank'
import { invoiceStatus } from '../views/invoices/invoices'
import { dropSuggestionsOf } from './bank-lines'
import { restorePrepayments } from './prepayments'

/** An undo may bring back a suggestion for an invoice that was paid or cancelled meanwhile: what still holds stays. */
export function keepWhatHolds(ctx: WritingContext): void {
  const { world } = ctx
  const settled = new Set<string>()
  for (const line of world.bank.values()) {
    const { suggestion } = line
    if (!suggestion || !isWaitingLine(line)) continue
    for (const id of [...suggestion.invoiceIds, ...(suggestion.alternativeIds ?? [])]) {
      const invoice = world.invoices.get(id)
      const status = invoice && invoiceStatus(invoice, stampDate(world.now))
      if (status === 'cancelled') restorePrepayments(ctx, id)
      if (status === 'cancelled' || status === 'paid') settled.add(id)
    }
  }
  if (settled.size > 0) dropSuggestionsOf(ctx, settled)
}
