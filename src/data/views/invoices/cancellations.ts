import { type LineTotals, lineTotals } from '../../records/figures'
import type { Invoice } from '../../records/invoices'
import type { DocumentLine } from '../../records/lines'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import { type Stamp, stampDate } from '../../values/dates'
import type { Text3 } from '../../values/text3'
import { partPayments } from '../bank/bank'
import { billedTimeEntries } from '../jobs/time'
import { applyLook, invoiceLook } from '../looks'
import { invoiceSums } from '../sums'
import { nextInvoiceNumber } from './invoice-numbers'
import { isOwed } from './invoices'

/** The cancellation invoice of an invoice: as it was made, or as it would be made now. */
export interface CancellationView {
  readonly number: string
  readonly at: Stamp
  /** The number that the right invoice takes afterwards. */
  readonly nextNumber: string
  readonly lines: readonly { readonly line: DocumentLine; readonly totals: LineTotals }[]
  readonly grossCents: number
}

export function cancellationOf(world: World, invoice: Invoice): CancellationView {
  const made = world.invoices.get(invoice.cancelledBy)
  return {
    number: made?.number ?? nextInvoiceNumber(world),
    at: made?.issuedAt ?? world.now,
    nextNumber: nextInvoiceNumber(world, made ? 0 : 1),
    lines: applyLook(invoice.lines, invoiceLook(world, invoice)).map((line) => ({
      line,
      totals: lineTotals({ ...line, qtyMilli: -line.qtyMilli }),
    })),
    grossCents: -invoiceSums(world, invoice).grossCents,
  }
}

/** The part payments that cancelling the invoice sets free. */
interface ReleasedCents {
  readonly waiting: number
  /** Noted as a prepayment before: they go back to their job. */
  readonly noted: number
}

export function releasedByCancelling(world: World, invoice: Invoice): ReleasedCents {
  const lines = partPayments(world, invoice)
  const cents = (isNoted: boolean) =>
    sum(lines.map(({ match, amountCents }) => ((match?.prepayment !== undefined) === isNoted ? amountCents : 0)))
  return { waiting: cents(false), noted: cents(true) }
}

/** The invoice that bills a cancelled one's work again: made in its place, or from its recorded time. */
export function billedAgainBy(world: World, { id }: Invoice): Invoice | undefined {
  for (const invoice of world.invoices.values()) if (invoice.replaces === id) return invoice
  const entry = billedTimeEntries(world, id).find(({ billedOn }) => billedOn !== id)
  return world.invoices.get(entry?.billedOn)
}

/** A deposit is billed again from its offer. */
export const canBillAgain = (world: World, invoice: Invoice): boolean =>
  invoice.state === 'cancelled' && invoice.offerId === undefined && !billedAgainBy(world, invoice)

/** How an invoice was taken back. */
export interface TakenBack {
  readonly old: Invoice
  readonly cancellation: Invoice
  readonly reason: Text3 | undefined
}

export function takenBack(world: World, old: Invoice): TakenBack | undefined {
  const cancellation = world.invoices.get(old.cancelledBy)
  if (!cancellation) return undefined
  return { old, cancellation, reason: old.trail.find((event) => event.kind === 'cancellation')?.facts?.reason }
}

/** The cancelled invoice in whose place another stands. */
export function replacementBy(world: World, invoice: Invoice): TakenBack | undefined {
  const old = world.invoices.get(invoice.replaces)
  return old && takenBack(world, old)
}

/** The invoice that counts today: itself, or the last one that was issued in its place. None while that is missing. */
export function countingInvoice(world: World, invoice: Invoice): Invoice | undefined {
  if (invoice.state !== 'cancelled') return invoice.state === 'issued' ? invoice : undefined
  const next = billedAgainBy(world, invoice)
  return next && countingInvoice(world, next)
}

/** Which of two invoices a client has to pay, and what became of the other. Nothing while neither asks for money. */
export function replacedAndOwed(world: World, asked: Invoice): (TakenBack & { readonly invoice: Invoice }) | undefined {
  const invoice = countingInvoice(world, asked)
  const replaced = invoice && isOwed(invoice, stampDate(world.now)) && replacementBy(world, invoice)
  return replaced ? { ...replaced, invoice } : undefined
}
