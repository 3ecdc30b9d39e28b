import type { Offer } from '../../records/offers'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import { type CivilDate, stampDate } from '../../values/dates'
import { descending } from '../../values/lists'
import type { DocumentFigures } from '../invoices/invoice-overview'
import { oncePerRecord, oncePerWorld, oncePerWorldAndId } from '../once'
import { invoiceSums, offerSums } from '../sums'
import { offerStage } from './client-news'
import { invoicesOfOffer, type OfferStatus } from './offers'

const newestFirst = oncePerRecord((offers: World['offers']): readonly Offer[] =>
  [...offers.values()].toSorted(descending((offer) => offer.number)),
)

/** Every offer, the highest number first. */
export const offersNewestFirst = ({ offers }: World): readonly Offer[] => newestFirst(offers)

/** How many offers these are, and what they come to. */
export const offerFigures = (world: World, offers: readonly Offer[]): DocumentFigures => ({
  count: offers.length,
  grossCents: sum(offers.map((offer) => offerSums(world, offer).grossCents)),
})

/** What of a confirmed offer no invoice has asked for yet. */
export function unbilledCents(world: World, offer: Offer): number {
  const issued = invoicesOfOffer(world, offer.id).filter(({ state }) => state === 'issued')
  const billed = sum(issued.map((invoice) => invoiceSums(world, invoice).grossCents))
  return Math.max(0, offerSums(world, offer).grossCents - billed)
}

/** The ids of the customers who have an offer. */
export const offeredCustomers = oncePerWorld((world): readonly string[] => [
  ...new Set(offersNewestFirst(world).map((offer) => offer.customerId)),
])

/** One customer's offers, or everybody's when the id is empty. */
export const offersOfCustomer = oncePerWorldAndId((world, customerId): readonly Offer[] =>
  offersNewestFirst(world).filter((offer) => customerId === '' || offer.customerId === customerId),
)

/** How many of these stand at each stage, and what they come to. */
export const figuresByStage = oncePerWorldAndId((world, customerId): Readonly<Record<OfferStatus, DocumentFigures>> => {
  const none: DocumentFigures = { count: 0, grossCents: 0 }
  const figures = { draft: none, sent: none, opened: none, confirmed: none, declined: none, expired: none }
  for (const offer of offersOfCustomer(world, customerId)) {
    const stage = offerStage(world, offer)
    const { count, grossCents } = figures[stage]
    figures[stage] = { count: count + 1, grossCents: grossCents + offerSums(world, offer).grossCents }
  }
  return figures
})

/** The day of the earliest offer, or today if all are dated later. */
export function offersSince(world: World): CivilDate {
  let first = stampDate(world.now)
  for (const { date } of world.offers.values()) {
    if (date < first) first = date
  }
  return first
}
