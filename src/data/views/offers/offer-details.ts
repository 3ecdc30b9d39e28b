import { sumLines, type Totals, untakenSuggestions } from '../../records/figures'
import { lookOn } from '../../records/history'
import type { Invoice } from '../../records/invoices'
import type { DocumentLine } from '../../records/lines'
import type { Offer } from '../../records/offers'
import type { World } from '../../records/world'
import { addDays, type CivilDate, daysBetween, stampDate } from '../../values/dates'
import { applyLook } from '../looks'
import { invoicesOfOffer } from './offers'

/** The day on which the client got the offer. */
export const offerSentOn = (offer: Offer): CivilDate => (offer.sentAt ? stampDate(offer.sentAt) : offer.date)

export const daysWithClient = (world: World, offer: Offer): number =>
  daysBetween(offerSentOn(offer), stampDate(world.now))

/** How long an offer may go without an answer. */
export const followUpDays = 7

/** When the assistant puts a follow-up before the firm. */
export const followUpOn = (offer: Offer): CivilDate => addDays(offerSentOn(offer), followUpDays)

/** The same, for an offer that may not have gone out. */
export const followUpDate = (offer: Offer): CivilDate | undefined => (offer.sentAt ? followUpOn(offer) : undefined)

/** Until when the assistant waits with a follow-up that was put off: its day, or tomorrow if that has come. */
export function nextFollowUpDay(offer: Offer, today: CivilDate): CivilDate {
  const date = followUpDate(offer)
  return date !== undefined && date > today ? date : addDays(today, 1)
}

/** The invoice of the offer that is still being written. */
export const draftInvoiceOf = (world: World, offerId: string): Invoice | undefined =>
  invoicesOfOffer(world, offerId).find((invoice) => invoice.state === 'draft')

/** The invoice of the offer that the client has to pay or has paid. */
export const issuedInvoiceOf = (world: World, offerId: string): Invoice | undefined =>
  invoicesOfOffer(world, offerId).find((invoice) => invoice.state === 'issued')

/** What is in a draft: the lines that a person has put or taken into it, and the suggestions that wait. */
export function draftContent({ lines }: Offer): {
  readonly count: number
  readonly netCents: number
  readonly suggested: number
} {
  const suggested = untakenSuggestions(lines).length
  return { count: lines.length - suggested, netCents: sumLines(lines).netCents, suggested }
}

/** What the offer costs without its optional lines, and the line that this is the price of, where it is only one. */
export function offeredPrice({ lines }: Offer): { readonly netCents: number; readonly only: DocumentLine | undefined } {
  const certain = lines.filter((line) => !line.optional)
  return { netCents: sumLines(lines).netCents, only: certain.length === 1 ? certain[0] : undefined }
}

/** How many lines the client confirmed, of how many; `optional` are the chosen ones among them. */
export function confirmedLines({ lines, confirmation }: Offer): {
  readonly count: number
  readonly total: number
  readonly optional: number
} {
  const optional = confirmation?.chosenOptionalIds.length ?? 0
  const fixed = lines.filter((line) => !line.optional).length
  return { count: fixed + optional, total: lines.length, optional }
}

export interface PriceChange {
  readonly line: DocumentLine
  /** What a unit costs more than was offered; negative if it costs less. */
  readonly unitCents: number
}

export interface PriceComparison {
  readonly kept: Totals
  readonly today: Totals
  /** The first price that differs. */
  readonly change: PriceChange | undefined
}

/** What an expired offer comes to when it is offered again, under the look in which it would then go out. */
export function extensionPrices(
  world: World,
  { lines, extension }: Pick<Offer, 'lines' | 'extension'>,
): PriceComparison | undefined {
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
