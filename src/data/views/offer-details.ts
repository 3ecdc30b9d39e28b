import { sumLines, type Totals, untakenSuggestions } from '../records/figures'
import { lookOn } from '../records/history'
import type { Invoice } from '../records/invoices'
import type { DocumentLine } from '../records/lines'
import type { Offer } from '../records/offers'
import type { World } from '../records/world'
import { sum } from '../values/amounts'
import { type CivilDate, stampDate } from '../values/dates'
import { amountDue, daysOverdue, invoiceBucket, openInvoices } from './invoices'
import { applyLook } from './looks'
import { invoicesOfOffer } from './offers'

/** The day on which the client got the offer. */
export const offerSentOn = (offer: Offer): CivilDate => (offer.sentAt ? stampDate(offer.sentAt) : offer.date)

export interface OpenInvoices {
  readonly count: number
  readonly dueCents: number
  /** Of the one that waits longest; 0 while none is overdue. */
  readonly daysOverdue: number
}

/** What a customer still owes. An invoice whose money seems to have arrived isn't overdue. */
export function openInvoicesOf(world: World, customerId: string): OpenInvoices {
  const today = stampDate(world.now)
  const open = openInvoices(world).filter((invoice) => invoice.customerId === customerId)
  const overdue = open.filter((invoice) => invoiceBucket(world, invoice, today) === 'overdue')
  return {
    count: open.length,
    dueCents: sum(open.map(amountDue)),
    daysOverdue: Math.max(0, ...overdue.map((invoice) => daysOverdue(invoice, today))),
  }
}

/** The invoice of the offer that is still being written. */
export const draftInvoiceOf = (world: World, offerId: string): Invoice | undefined =>
  invoicesOfOffer(world, offerId).find((invoice) => invoice.state === 'draft')

/** The lines of a draft that a person has put or taken into the sheet. */
export function linesInSheet({ lines }: Offer): readonly DocumentLine[] {
  const open = new Set(untakenSuggestions(lines))
  return lines.filter((line) => !open.has(line))
}

/** How many lines the client confirmed, of how many; `optional` says whether a chosen one is among them. */
export function confirmedLines({ lines, confirmation }: Offer): {
  readonly count: number
  readonly total: number
  readonly optional: boolean
} {
  const chosen = confirmation?.chosenOptionalIds.length ?? 0
  const fixed = lines.filter((line) => !line.optional).length
  return { count: fixed + chosen, total: lines.length, optional: chosen > 0 }
}

export interface PriceChange {
  readonly line: DocumentLine
  /** What a unit costs more than was offered; negative if it costs less. */
  readonly unitCents: number
}

export interface ExtensionPrices {
  readonly kept: Totals
  readonly today: Totals
  /** The first price that differs. */
  readonly change: PriceChange | undefined
}

/** What an expired offer comes to when it is offered again, under the look in which it would then go out. */
export function extensionPrices(
  world: World,
  { lines, extension }: Pick<Offer, 'lines' | 'extension'>,
): ExtensionPrices | undefined {
  if (!extension) return undefined
  const look = lookOn(world.workspace, stampDate(world.now))
  const offered = new Map(lines.map((line) => [line.id, line.unitPriceCents]))
  const changes = extension.lines.map((line) => ({
    line,
    unitCents: line.unitPriceCents - (offered.get(line.id) ?? line.unitPriceCents),
  }))
  return {
    kept: sumLines(applyLook(lines, look)),
    today: sumLines(applyLook(extension.lines, look)),
    change: changes.find(({ unitCents }) => unitCents !== 0),
  }
}
