/*
 * Tells in one word how each offer stands and groups a customer's offers by it. Billed offers drop
 * out first, in currentOffers; offerStageWord then names the rest, and offerGroups counts and sums
 * them per word. The order of offerWordOrder is the order of the groups.
 */
import type { Offer } from '../../records/offers'
import type { World } from '../../records/world'
import { groupBy } from '../../values/lists'
import { offerStage } from '../offers/client-news'
import { offerFigures } from '../offers/offer-list'
import type { OfferStatus } from '../offers/offers'
import { oncePerWorld } from '../once'

/** How an offer stands for its customer, in the order in which that matters. */
export const offerWordOrder = [
  'confirmed',
  'opened',
  'sent',
  'draft',
  'inWork',
  'expired',
  'declined',
] as const satisfies readonly (OfferStatus | 'inWork')[]
export type OfferWord = (typeof offerWordOrder)[number]

/**
 * Undefined when the offer's job isn't found; such an offer is neither in work nor billed.
 */
const jobStage = (world: World, offer: Offer) => world.jobs.get(offer.jobId)?.stage

export function offerStageWord(world: World, offer: Offer): OfferWord {
  const status = offerStage(world, offer)
  // The job matters to a confirmed offer alone; any other status stands, even while the job is in
  // work.
  return status === 'confirmed' && jobStage(world, offer) === 'inWork' ? 'inWork' : status
}

/** The work is done and has its invoice: the offer is history. */
function isOfferBilled(world: World, offer: Offer): boolean {
  // The job's stage isn't enough: a declined offer of a job that was invoiced stays among the
  // unbilled ones.
  const stage = jobStage(world, offer)
  return offer.state === 'confirmed' && (stage === 'invoiced' || stage === 'paid')
}

const currentOffers = oncePerWorld((world) =>
  groupBy(world.offers.values(), (offer) => (isOfferBilled(world, offer) ? undefined : offer.customerId)),
)

/** The customer's offers that haven't become an invoice. */
export const unbilledOffers = (world: World, customerId: string): readonly Offer[] =>
  currentOffers(world).get(customerId) ?? []

export interface OfferGroup {
  readonly word: OfferWord
  readonly count: number
  readonly grossCents: number
}

export function offerGroups(world: World, customerId: string): readonly OfferGroup[] {
  const byWord = groupBy(unbilledOffers(world, customerId), (offer) => offerStageWord(world, offer))
  // Walks the fixed order instead of the map's, and a word without offers yields no group.
  return offerWordOrder.flatMap((word) => {
    const offers = byWord.get(word)
    return offers ? { word, ...offerFigures(world, offers) } : []
  })
}
