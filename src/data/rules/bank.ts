/*
 * Explains bank lines as payment for invoices or as a prepayment for a job, and turns down
 * suggestions that don't fit. Matching checks the right, the line and the invoices, compares the
 * amount due with the amount paid, and only then writes the line, the invoices, the suggestions of
 * other lines and the jobs, in that order. The job step reads the invoices just stored, so it has
 * to come after them.
 */
import type { BankLine, BankMatch, MatchOptions } from '../records/bank'
import { type Invoice, type InvoicePayment, isSettled } from '../records/invoices'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { sum } from '../values/amounts'
import { proofCode } from '../values/checksum'
import { type CivilDate, stampDate } from '../values/dates'
import { payDay } from '../views/bank/bank'
import { amountDue, invoiceStatus } from '../views/invoices/invoices'
import { asMatched, asUnknown, dropSuggestionsOf } from './bank-lines'
import { requireMatchableLine, requireRecord, requireRight } from './guards'
import { setJobStage } from './job-stages'

/** Takes a payment for one or several invoices. */
export function matchBankLine(
  ctx: TransactionContext,
  by: string,
  lineId: string,
  invoiceIds: readonly string[],
  options: MatchOptions = {},
): BankLine {
  requireRight(ctx.world, by, 'match')
  const line = requireMatchableLine(ctx, lineId)
  // An invoice named twice would be due twice.
  const ids = [...new Set(invoiceIds)]
  const invoices = ids.map((id) => requireRecord(ctx.world.invoices, id, 'invoice'))
  if (invoices.length === 0) throw new DomainError('missing', { what: 'invoice' })
  // All invoices are checked before the first write, so one paid invoice among several refuses the
  // whole match.
  for (const invoice of invoices) requireUnpaid(invoice, stampDate(ctx.now))

  const due = sum(invoices.map(amountDue))
  // Positive when the payment falls short, negative when it is too much: 11,900 due and 11,400
  // paid give 500.
  const difference = due - line.amountCents
  const kind = matchKind(ids.length, difference, ctx.world.workspace.smallAmountCents, options)
  if (!kind) throw new DomainError('mismatch', { due, paid: line.amountCents, difference })

  const code = proofCode({ line: lineId, invoices: ids, at: ctx.now })
  // asMatched drops the suggestion, so a prepayment noted in it is carried over into the match,
  // from which releaseLines can bring it back.
  const prepayment = line.suggestion?.prepayment
  const matched = asMatched(line, { kind, invoiceIds: ids, by, at: ctx.now, code, ...(prepayment && { prepayment }) })
  ctx.set('bank', matched)

  if (kind === 'partial') {
    // Only a single invoice can be matched in part. It is still owed money, so it stays in other
    // suggestions and its job isn't settled.
    for (const invoice of invoices) ctx.set('invoices', withPart(invoice, line, { by, at: ctx.now, code }))
    return matched
  }

  // A difference above 0 gets this far only as a small amount written off.
  const payment: Omit<InvoicePayment, 'on'> = {
    bankLineId: lineId,
    by,
    at: ctx.now,
    ...(difference > 0 && { differenceCents: difference }),
  }
  for (const invoice of invoices) {
    ctx.set('invoices', {
      ...invoice,
      paid: { ...payment, on: payDay(ctx.world, line, invoice) },
      trail: [...invoice.trail, { at: ctx.now, kind: 'paid', by, facts: { code } }],
    })
  }
  dropSuggestionsOf(ctx, new Set(ids))
  for (const invoice of invoices) settleJob(ctx, invoice.jobId)
  return matched
}

/** Notes a payment that came before its invoice. */
export function recordPrepayment(ctx: TransactionContext, by: string, lineId: string, jobId: string): BankLine {
  requireRight(ctx.world, by, 'match')
  const line = requireMatchableLine(ctx, lineId)
  requireRecord(ctx.world.jobs, jobId, 'job')
  const code = proofCode({ line: lineId, job: jobId, at: ctx.now })
  const matched = asMatched(line, { kind: 'prepayment', jobId, by, at: ctx.now, code })
  ctx.set('bank', matched)
  return matched
}

/** Puts a suggestion aside that doesn't fit. */
export function dismissSuggestion(ctx: TransactionContext, by: string, lineId: string): BankLine {
  requireRight(ctx.world, by, 'match')
  const line = requireMatchableLine(ctx, lineId)
  // A line can be matchable without having a suggestion, so this is checked separately.
  if (line.state !== 'suggested') throw new DomainError('state', { what: lineId, state: line.state })
  const unknown = asUnknown(line)
  ctx.set('bank', unknown)
  return unknown
}

function requireUnpaid(invoice: Invoice, today: CivilDate): void {
  const status = invoiceStatus(invoice, today)
  if (status !== 'open' && status !== 'overdue') {
    throw new DomainError('state', { what: invoice.number ?? invoice.id, state: status })
  }
}

/** What kind of match the amounts allow, or null when they don't fit. An overpayment never does. */
function matchKind(
  invoiceCount: number,
  differenceCents: number,
  smallAmountCents: number,
  { partial, writeOffSmall }: MatchOptions,
): BankMatch['kind'] | null {
  const whole = invoiceCount > 1 ? 'split' : 'invoice'
  // Tested before the options, so an exact payment is whole even when partial is set.
  if (differenceCents === 0) return whole
  if (differenceCents < 0) return null
  // Wins over a write-off: with both options on, 11,400 of 11,900 becomes a part and the invoice
  // stays unpaid.
  if (partial && invoiceCount === 1) return 'partial'
  // The limit itself still counts as small: at 500, a difference of 500 passes and 501 doesn't.
  if (!writeOffSmall || differenceCents > smallAmountCents) return null
  return whole === 'split' ? 'split' : 'smallAmount'
}

function withPart(
  invoice: Invoice,
  line: BankLine,
  { by, at, code }: { readonly by: string; readonly at: string; readonly code: string },
): Invoice {
  // Parts add up across lines: 5,000 first and 2,000 later give 7,000 with both line ids.
  const { cents, lineIds } = invoice.received ?? { cents: 0, lineIds: [] }
  return {
    ...invoice,
    received: { cents: cents + line.amountCents, lineIds: [...lineIds, line.id] },
    trail: [...invoice.trail, { at, kind: 'matched', by, facts: { part: line.amountCents, code } }],
  }
}

/** An invoiced job is paid once all its invoices are; a cancelled one asks for no money. */
function settleJob(ctx: TransactionContext, jobId: string | undefined): void {
  const job = jobId === undefined ? undefined : ctx.world.jobs.get(jobId)
  // Covers a missing job too, and makes a second call for the same job do nothing once it is paid.
  if (job?.stage !== 'invoiced') return
  const settled = job.invoiceIds.every((id) => {
    const invoice = ctx.world.invoices.get(id)
    // An id without a stored invoice counts as unsettled and keeps the job from being paid.
    return invoice !== undefined && isSettled(invoice)
  })
  if (settled) setJobStage(ctx, job.id, 'paid')
}
