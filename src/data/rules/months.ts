/*
 * Closes a month and afterwards hands it to a tax adviser. Both steps read the stored month
 * together with the figures reckoned from the world, refuse if the state does not fit, and store a
 * changed copy. Closing has to come first, because only a closed month can be handed over.
 */
import { bookingsPerPage, type Month } from '../records/months'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { documentChecksum, proofCode } from '../values/checksum'
import type { MonthId } from '../values/dates'
import { type MonthState, monthState } from '../views/months/months'
import { requireRecord, requireRight } from './guards'

/** Closes a month without open items and freezes its figures. */
export function closeMonth(ctx: TransactionContext, by: string, monthId: MonthId): Month {
  requireRight(ctx.world, by, 'closeMonth')
  const { month, figures } = requireMonth(ctx, monthId)
  // Tested before the open items, so a month that is already closed is reported as closed whatever
  // its figures say.
  if (month.state === 'closed') throw new DomainError('state', { what: monthId, state: 'closed' })
  if (figures.openItems > 0) throw new DomainError('state', { what: monthId, open: figures.openItems })

  const { sums, checks } = figures
  // The checksum depends on the month and its sums alone, while the code also takes in the time of
  // closing. The frozen figures are copied one by one, because the bank count and the first and
  // last invoice numbers come from the checks and not from the sums.
  const closed: Month = {
    ...month,
    state: 'closed',
    closed: {
      by,
      at: ctx.now,
      checksum: documentChecksum({ month: monthId, sums }),
      code: proofCode({ month: monthId, at: ctx.now }),
    },
    frozenSums: {
      incomeNetCents: sums.incomeNetCents,
      outputVatCents: sums.outputVatCents,
      expenseNetCents: sums.expenseNetCents,
      inputVatCents: sums.inputVatCents,
      invoiceCount: sums.invoiceCount,
      receiptCount: sums.receiptCount,
      bankCount: checks.bank.total,
      firstInvoice: checks.invoices.first,
      lastInvoice: checks.invoices.last,
    },
  }
  ctx.set('months', closed)
  return closed
}

/** Hands a closed month to the tax adviser, once. */
export function handOverMonth(ctx: TransactionContext, by: string, monthId: MonthId, adviserId: string): Month {
  requireRight(ctx.world, by, 'send')
  const { month, figures } = requireMonth(ctx, monthId)
  if (month.state !== 'closed') throw new DomainError('state', { what: monthId, state: month.state })
  // Handing over leaves the state at `closed`, so this field is the only thing that bars a second
  // time.
  if (month.handedOver) throw new DomainError('state', { what: monthId, state: 'handedOver' })
  const adviser = requireRecord(ctx.world.people, adviserId, 'person')
  if (adviser.role !== 'adviser') throw new DomainError('state', { what: adviser.name, state: adviser.role })
  if (adviser.guest?.revoked) throw new DomainError('state', { what: adviser.name, state: 'revoked' })

  const { invoiceCount, receiptCount } = figures.sums
  // Receipts count as files and bookings but not as rows: 25 invoices, 4 receipts and 16 bank
  // lines make 41 rows, 29 bookings and 4 files.
  const rows = invoiceCount + figures.checks.bank.total
  // Keeps the adviser's name, not the id, so the note still shows the name as it was on that day.
  const handedOver: Month = {
    ...month,
    handedOver: {
      to: adviser.name,
      at: ctx.now,
      files: receiptCount,
      bookings: invoiceCount + receiptCount,
      pages: Math.max(1, Math.ceil(rows / bookingsPerPage)),
      opened: [],
    },
  }
  ctx.set('months', handedOver)
  return handedOver
}

/**
 * Gives the record and its figures from the same world, and fails if either of them is lacking.
 */
function requireMonth(ctx: TransactionContext, id: MonthId): { readonly month: Month; readonly figures: MonthState } {
  const month = ctx.world.months.get(id)
  const figures = monthState(ctx.world, id)
  if (!month || !figures) throw new DomainError('notFound', { what: 'month', id })
  return { month, figures }
}
