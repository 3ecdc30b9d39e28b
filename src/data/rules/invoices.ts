/*
 * Takes an invoice from finished draft to a numbered document, notes that it was sent, or takes it
 * back by a second invoice with negated quantities. Each public function checks the person's right
 * first and the invoice's state next, then stores a changed copy of the record through the
 * transaction. Issuing and cancelling draw numbers from the same series, carry the effects on to
 * jobs, bank lines and prepayments, and seal the transaction after their last write. Sending
 * changes nothing but the time and the trail.
 */
import { mailRecipient } from '../records/customers'
import { applyVatScheme } from '../records/figures'
import { letterheadOn, lookOf, lookOn, withYearInId } from '../records/history'
import type { Invoice } from '../records/invoices'
import type { World } from '../records/world'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { documentChecksum } from '../values/checksum'
import { addDays, stampDate } from '../values/dates'
import { type Text3, text3 } from '../values/text3'
import { missingForIssue } from '../views/invoices/invoices'
import { dropSuggestionsOf, releaseLines } from './bank-lines'
import { requireDraftInvoice, requireRecord, requireRight } from './guards'
import { setJobStage } from './job-stages'
import { takeNumber } from './numbering'
import { proposePrepayments, restorePrepayments } from './prepayments'

/** Gives a complete draft its number, for good: what follows is only paid, reminded or cancelled. */
export function issueInvoice(ctx: TransactionContext, by: string, invoiceId: string): Invoice {
  requireRight(ctx.world, by, 'issue')
  const draft = requireDraftInvoice(ctx, invoiceId)
  const gaps = missingForIssue(draft)
  // Reports the first gap by name and the number of all gaps. The check stands before takeNumber,
  // so an incomplete draft uses up no number.
  if (gaps[0]) throw new DomainError('missing', { what: gaps[0], count: gaps.length })

  const today = stampDate(ctx.now)
  const look = lookOn(ctx.world.workspace, today)
  // The VAT scheme is applied before the checksum is taken, so the checksum covers the lines
  // exactly as they are stored.
  const lines = applyVatScheme(draft.lines, look.scheme)
  const { number } = takeNumber(ctx, 'invoice')
  const { servicePeriod, customerId } = draft
  const checksum = documentChecksum({ number, lines, servicePeriod, customerId, at: ctx.now })
  // The fields after the spread replace those of the draft. The due date counts from the day of
  // issue, not from when the draft was made: 14 payment days from 2026-10-05 give 2026-10-19.
  const issued: Invoice = {
    ...draft,
    lines,
    look,
    number,
    state: 'issued',
    issuedOn: today,
    issuedAt: ctx.now,
    dueOn: addDays(today, draft.paymentDays),
    checksum,
    trail: [...draft.trail, { at: ctx.now, kind: 'issued', by, facts: { checksum } }],
  }
  ctx.set('invoices', issued)
  // If this invoice replaces another one that is on record, that one gets a link back, so the pair
  // can be followed from either side.
  const replaced = ctx.world.invoices.get(issued.replaces)
  if (replaced) ctx.set('invoices', { ...replaced, replacedBy: invoiceId })
  // A deposit leaves the job's stage alone, since the work itself is not yet billed.
  if (issued.kind !== 'deposit') setJobStage(ctx, issued.jobId, 'invoiced')
  proposePrepayments(ctx, issued)
  ctx.seal()
  return issued
}

/** An invoice that went out as one: neither a draft, nor cancelled, nor itself a cancellation. */
function requireIssued(world: World, invoiceId: string): { readonly invoice: Invoice; readonly what: string } {
  const invoice = requireRecord(world.invoices, invoiceId, 'invoice')
  // Falls back to the id, so that errors here and in the callers can always name the invoice.
  const what = invoice.number ?? invoiceId
  if (invoice.state !== 'issued' || invoice.kind === 'cancellation')
    throw new DomainError('state', { what, state: invoice.state })
  return { invoice, what }
}

/** Takes an issued invoice back by a second one with the same lines, negated. What was paid of it waits again. */
export function cancelInvoice(
  ctx: TransactionContext,
  by: string,
  invoiceId: string,
  reason: Text3,
): { readonly cancelled: Invoice; readonly cancellation: Invoice } {
  requireRight(ctx.world, by, 'issue')
  const { invoice, what } = requireIssued(ctx.world, invoiceId)
  // Only an invoice marked as paid is refused. One that has received money without that mark goes
  // on, and its bank lines are released below.
  if (invoice.paid) throw new DomainError('state', { what, state: 'paid' })

  const today = stampDate(ctx.now)
  const { workspace, invoices } = ctx.world
  const { number, year, running } = takeNumber(ctx, 'invoice')
  const old = invoice.number ?? ''
  // Only the quantity changes sign, the rest of the line is copied: 2000 becomes -2000. The ids
  // are built from the new number, so the lines of R-2026-0007 are R-2026-0007-1, R-2026-0007-2
  // and so on.
  const lines = invoice.lines.map((line, index) => ({
    ...line,
    id: `${number}-${index + 1}`,
    qtyMilli: -line.qtyMilli,
  }))
  const checksum = documentChecksum({ number, lines, cancels: invoiceId })
  // The letterhead is today's, but the VAT scheme is the one of the day on which the original was
  // issued, so that both documents reckon alike. The running number is padded to four digits for
  // the id: 7 gives inv-0007 before withYearInId sees it.
  const cancellation: Invoice = {
    id: withYearInId(invoices, `inv-${String(running).padStart(4, '0')}`, year),
    number,
    kind: 'cancellation',
    state: 'issued',
    customerId: invoice.customerId,
    ...(invoice.contactId !== undefined && { contactId: invoice.contactId }),
    title: text3(`Stornorechnung zu ${old}`, `Cancellation invoice for ${old}`, `${old} için iptal faturası`),
    lines,
    servicePeriod: invoice.servicePeriod,
    paymentDays: 0,
    look: {
      head: letterheadOn(workspace, today),
      scheme: lookOf(workspace, invoice, invoice.issuedOn ?? today).scheme,
    },
    issuedOn: today,
    issuedAt: ctx.now,
    checksum,
    cancels: invoiceId,
    trail: [{ at: ctx.now, kind: 'issued', by, facts: { checksum, cancels: old, reason } }],
    reminders: [],
  }
  // Leaves `received` out of the cancelled record, which then no longer lays claim to the money,
  // and keeps it at hand for releasing the bank lines.
  const { received, ...owed } = invoice
  const cancelled: Invoice = {
    ...owed,
    state: 'cancelled',
    cancelledBy: cancellation.id,
    trail: [...invoice.trail, { at: ctx.now, kind: 'cancellation', by, facts: { number, reason } }],
  }
  ctx.set('invoices', cancelled)
  ctx.set('invoices', cancellation)
  if (received) releaseLines(ctx, received.lineIds)
  restorePrepayments(ctx, invoiceId)
  dropSuggestionsOf(ctx, new Set([invoiceId]))
  ctx.seal()
  return { cancelled, cancellation }
}

/** Notes that the invoice went to the client, and to which address. */
export function sendInvoice(ctx: TransactionContext, by: string, invoiceId: string): Invoice {
  requireRight(ctx.world, by, 'send')
  const { invoice, what } = requireIssued(ctx.world, invoiceId)
  // An invoice is noted as sent once. A second call fails instead of overwriting the first time.
  if (invoice.sentAt !== undefined) throw new DomainError('state', { what, state: 'sent' })
  const { name: to, email: address } = mailRecipient(ctx.world.customers, invoice)
  // The state stays `issued` and only `sentAt` tells that it went out, so a sent invoice still
  // passes requireIssued and can be cancelled.
  const sent: Invoice = {
    ...invoice,
    sentAt: ctx.now,
    trail: [
      ...invoice.trail,
      { at: ctx.now, kind: 'sent', by, facts: { to, address, checksum: invoice.checksum ?? '', invoice: 1 } },
    ],
  }
  ctx.set('invoices', sent)
  return sent
}
