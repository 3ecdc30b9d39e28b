import type { BankLine } from '../../records/bank'
import type { Invoice } from '../../records/invoices'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import type { CivilDate } from '../../values/dates'
import { descending, latest } from '../../values/lists'
import { partPayments, unsettledLines } from '../bank/bank'
import { oncePerWorld } from '../once'
import { amountDue, openInvoices } from './invoices'

/** Money that a person noted for an invoice's job and that no match has taken yet. */
interface PaidAhead {
  readonly lines: readonly BankLine[]
  /** What of it counts for the invoice: no more than is open. */
  readonly cents: number
}

/** No match takes such a payment, yet the client has paid. */
export const exceedsDue = ({ amountCents }: BankLine, invoice: Invoice): boolean => amountCents > amountDue(invoice)

/**
 * The open invoices that a noted payment counts for: the one that it is proposed for since that was issued, or
 * those of its job that it can't be proposed for.
 */
function notedFor(world: World, line: BankLine): readonly Invoice[] {
  const { match, suggestion } = line
  if (suggestion?.prepayment) return openInvoices(world).filter(({ id }) => suggestion.invoiceIds.includes(id))
  if (match?.kind !== 'prepayment') return []
  return openInvoices(world).filter((invoice) => invoice.jobId === match.jobId && exceedsDue(line, invoice))
}

const paidAheadByInvoice = oncePerWorld((world): ReadonlyMap<string, PaidAhead> => {
  const paid = new Map<string, PaidAhead>()
  for (const line of unsettledLines(world).toSorted(descending(({ suggestion }) => (suggestion ? 1 : 0)))) {
    let left = line.amountCents
    for (const invoice of notedFor(world, line)) {
      const { lines, cents } = paid.get(invoice.id) ?? { lines: [], cents: 0 }
      const taken = Math.min(left, amountDue(invoice) - cents)
      if (taken <= 0) continue
      paid.set(invoice.id, { lines: [...lines, line], cents: cents + taken })
      left -= taken
    }
  }
  return paid
})

/** What the client has paid ahead of an open invoice. */
export const paidAhead = (world: World, { id }: Invoice): readonly BankLine[] =>
  paidAheadByInvoice(world).get(id)?.lines ?? []

/** What the client is still asked for. The office counts the invoice as open until the money is matched: `amountDue`. */
export const askedOfClient = (world: World, invoice: Invoice): number =>
  amountDue(invoice) - (paidAheadByInvoice(world).get(invoice.id)?.cents ?? 0)

export interface CoveredAhead {
  readonly count: number
  readonly cents: number
  /** The day of the last payment. */
  readonly on: CivilDate
}

/** The payments that leave nothing to ask the client for, though no match has taken all of them yet. */
export function coveredAhead(world: World, invoice: Invoice): CoveredAhead | undefined {
  const ahead = paidAhead(world, invoice)
  if (ahead.length === 0 || askedOfClient(world, invoice) > 0) return undefined
  const lines = [...partPayments(world, invoice), ...ahead]
  return {
    count: lines.length,
    cents: sum(lines.map(({ amountCents }) => amountCents)),
    on: latest(lines.map(({ date }) => date)),
  }
}

/** A letter that goes with the invoice asks for no money. */
export const hasClientPaid = (world: World, invoice: Invoice): boolean =>
  invoice.paid !== undefined || coveredAhead(world, invoice) !== undefined
