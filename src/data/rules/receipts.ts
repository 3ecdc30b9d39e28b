import type { Receipt, ReceiptDocument } from '../records/receipts'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { hasCountableVat, roundDiv } from '../values/amounts'
import { type CivilDate, isCivilDate, type MonthId, monthOf, stampDate } from '../values/dates'
import { tidy } from '../values/tidy'
import { asMatched } from './bank-lines'
import { requireReceiptDocument, requireRecord, requireRight } from './guards'
import { freeNumberedId } from './ids'

/** Confirms what was read on a receipt, as corrected by the person. */
export function confirmReceipt(
  ctx: TransactionContext,
  by: string,
  receiptId: string,
  input: { readonly category?: string; readonly date?: CivilDate } = {},
): Receipt {
  requireRight(ctx.world, by, 'match')
  const { receipt, document } = requireReceiptDocument(ctx, receiptId)
  const category = input.category ?? receipt.category ?? receipt.categorySuggestion?.category
  if (!category) throw new DomainError('missing', { what: 'category' })
  requireRecord(ctx.world.categories, category, 'category')
  const date = input.date ?? document.date
  if (!isCivilDate(date)) throw new DomainError('missing', { what: 'date' })

  const { categorySuggestion, ...rest } = receipt
  const confirmed: Receipt = {
    ...rest,
    document: { ...document, date, fields: { ...document.fields, date: { value: date, band: 3 } } },
    category,
    state: 'read',
    confirmed: { by, at: ctx.now },
  }
  ctx.set('receipts', confirmed)
  return confirmed
}

/** Takes the document that was found for a missing receipt. */
export function assignReceiptCandidate(ctx: TransactionContext, by: string, receiptId: string): Receipt {
  requireRight(ctx.world, by, 'match')
  const missing = requireCandidate(ctx, receiptId)
  return documentExpense(ctx, by, missing, {
    document: missing.candidate,
    category: missing.categorySuggestion?.category ?? null,
  })
}

/** The expense has its document now, which explains its bank line. */
function documentExpense(
  ctx: TransactionContext,
  by: string,
  { candidate, bookedCents, categorySuggestion, ...expense }: Receipt,
  found: Pick<Receipt, 'document' | 'category'> & Partial<Pick<Receipt, 'supplier'>>,
): Receipt {
  const state = found.category === null ? 'check' : 'read'
  const documented: Receipt = { ...expense, ...found, state, confirmed: { by, at: ctx.now } }
  ctx.set('receipts', documented)

  if (expense.booking.kind === 'line') {
    const { id: receiptId, booking } = expense
    const line = requireRecord(ctx.world.bank, booking.bankLineId, 'bank line')
    ctx.set('bank', { ...asMatched(line, { kind: 'receipt', receiptId, by, at: ctx.now }), receiptId })
  }
  return documented
}

/** Refuses the document that was found; the receipt stays missing. */
export function rejectReceiptCandidate(ctx: TransactionContext, by: string, receiptId: string): Receipt {
  requireRight(ctx.world, by, 'match')
  const { candidate, ...missing } = requireCandidate(ctx, receiptId)
  ctx.set('receipts', missing)
  return missing
}

/** Ties a receipt to a job, or unties it with null. */
export function setReceiptJob(ctx: TransactionContext, by: string, receiptId: string, jobId: string | null): void {
  requireRight(ctx.world, by, 'match')
  const { jobId: _before, ...receipt } = requireRecord(ctx.world.receipts, receiptId, 'receipt')
  if (jobId !== null) requireRecord(ctx.world.jobs, jobId, 'job')
  ctx.set('receipts', { ...receipt, ...(jobId !== null && { jobId }) })
}

interface NewReceipt {
  readonly supplier: string
  readonly date: CivilDate
  readonly grossCents: number
  readonly vatBp: number
  readonly category: string
  /** The missing receipt that this is. Without one it is an expense of its own. */
  readonly missingId?: string
}

/** Enters a receipt by hand, from what it cost in all. */
export function addReceipt(ctx: TransactionContext, by: string, input: NewReceipt): Receipt {
  requireRight(ctx.world, by, 'match')
  const supplier = tidy(input.supplier)
  if (!supplier) throw new DomainError('missing', { what: 'supplier' })
  if (!isCivilDate(input.date)) throw new DomainError('missing', { what: 'date' })
  if (!Number.isSafeInteger(input.grossCents) || input.grossCents <= 0) {
    throw new DomainError('missing', { what: 'amount' })
  }
  if (!hasCountableVat(input.grossCents)) throw new DomainError('invalid', { what: 'amount' })
  requireRecord(ctx.world.categories, input.category, 'category')

  const document = handWritten({ ...input, supplier }, by, stampDate(ctx.now))
  if (input.missingId !== undefined) {
    const { category } = input
    return documentExpense(ctx, by, requireMissing(ctx, input.missingId), { supplier, document, category })
  }
  const receipt: Receipt = {
    id: freeNumberedId(ctx.world.receipts, (n) => `rc-manual-${n}`),
    supplier,
    document,
    category: input.category,
    booking: { kind: 'none' },
    state: 'read',
    confirmed: { by, at: ctx.now },
    month: openMonthFor(ctx, input.date),
  }
  ctx.set('receipts', receipt)
  return receipt
}

function requireMissing(ctx: TransactionContext, receiptId: string): Receipt {
  const receipt = requireRecord(ctx.world.receipts, receiptId, 'receipt')
  if (receipt.state !== 'missing') throw new DomainError('state', { what: receiptId, state: receipt.state })
  return receipt
}

function requireCandidate(
  ctx: TransactionContext,
  receiptId: string,
): Receipt & { readonly candidate: ReceiptDocument } {
  const missing = requireMissing(ctx, receiptId)
  const { candidate } = missing
  if (!candidate) throw new DomainError('state', { what: receiptId, state: missing.state })
  return { ...missing, candidate }
}

function handWritten(input: NewReceipt, capturedBy: string, today: CivilDate): ReceiptDocument {
  const { supplier, date, grossCents, vatBp } = input
  const netCents = roundDiv(grossCents * 10000, 10000 + vatBp)
  const vatCents = grossCents - netCents
  return {
    kindOfDocument: 'receipt',
    source: 'manual',
    receivedOn: today,
    capturedBy,
    date,
    grossCents,
    netCents,
    vatCents,
    vatBp,
    fields: {
      supplier: { value: supplier, band: 3 },
      date: { value: date, band: 3 },
      amount: { cents: grossCents, band: 3 },
      vat: { cents: vatCents, band: 3 },
    },
    slip: [],
  }
}

/** A closed month stays as it is, and no list has one from before the records: what comes that late counts today. */
function openMonthFor({ world, now }: TransactionContext, date: CivilDate): MonthId {
  const month = monthOf(date)
  const [oldest = month] = [...world.months.keys()].toSorted()
  return month < oldest || world.months.get(month)?.state === 'closed' ? monthOf(now) : month
}
