import type { Invoice } from '../../records/invoices'
import type { Job } from '../../records/jobs'
import type { Offer } from '../../records/offers'
import type { World } from '../../records/world'
import type { CivilDate } from '../../values/dates'
import { ascending, groupBy } from '../../values/lists'
import { oncePerWorld } from '../once'

export type OfferStatus = 'draft' | 'sent' | 'opened' | 'expired' | 'confirmed' | 'declined'

/** An offer is still valid on its last day. */
export function offerStatus(offer: Offer, day: CivilDate): OfferStatus {
  if (offer.state !== 'sent') return offer.state
  if (offer.validUntil < day) return 'expired'
  return offer.opens.length > 0 ? 'opened' : 'sent'
}

/** The client has the offer and can still decide. */
export function isWithClient(offer: Offer, day: CivilDate): boolean {
  const status = offerStatus(offer, day)
  return status === 'sent' || status === 'opened'
}

/** Still being written, or with the client. */
export const isOpenOffer = (offer: Offer, day: CivilDate): boolean =>
  offer.state === 'draft' || isWithClient(offer, day)

const invoicesByOffer = oncePerWorld((world) => groupBy(world.invoices.values(), (invoice) => invoice.offerId))

/** Every invoice that names the offer, cancelled ones too. */
export const invoicesOfOffer = (world: World, offerId: string): readonly Invoice[] =>
  invoicesByOffer(world).get(offerId) ?? []

const jobsByOffer = oncePerWorld((world) => groupBy(world.jobs.values(), (job) => job.offerId))

export const jobOfOffer = (world: World, offerId: string): Job | undefined => jobsByOffer(world).get(offerId)?.[0]

const offersByJob = oncePerWorld((world) => groupBy(world.offers.values(), (offer) => offer.jobId))

/** What was offered for the job, also when the client declined and the job is gone. */
export const offerOfJob = (world: World, jobId: string): Offer | undefined =>
  world.offers.get(world.jobs.get(jobId)?.offerId) ?? offersByJob(world).get(jobId)?.[0]

/** Confirmed offers without an invoice that still stands, by number. */
export const offersToInvoice = oncePerWorld((world): readonly Offer[] =>
  [...world.offers.values()]
    .filter(
      (offer) =>
        offer.state === 'confirmed' &&
        invoicesOfOffer(world, offer.id).every((invoice) => invoice.state === 'cancelled'),
    )
    .toSorted(ascending((offer) => offer.number)),
)
