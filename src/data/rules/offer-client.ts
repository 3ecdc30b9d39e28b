/*
 * Records the client's answer to a sent offer, yes or no, and carries it over to the job. Both
 * answers need the state `sent` and leave it, so an offer is answered once. Confirming on the spot
 * first sends the draft and then takes the ordinary path, marked with another class of evidence.
 */
import { lineCounts } from '../records/figures'
import type { Confirmation, Offer } from '../records/offers'
import type { World } from '../records/world'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { documentChecksum } from '../values/checksum'
import { stampDate } from '../values/dates'
import type { Text3 } from '../values/text3'
import { tidy } from '../values/tidy'
import { jobOfOffer } from '../views/offers/offers'
import { requireRecord } from './guards'
import { setJobStage } from './job-stages'
import { sendOffer } from './offer-versions'

/**
 * The common gate for both answers. It does not look at the validity date, which matters for a
 * confirmation only.
 */
function requireSentOffer(world: World, offerId: string): Offer {
  const offer = requireRecord(world.offers, offerId, 'offer')
  if (offer.state !== 'sent') throw new DomainError('state', { what: offer.number, state: offer.state })
  return offer
}

/** The client's binding yes. It asks for no right: it comes from the public page. */
export function confirmOffer(
  ctx: TransactionContext,
  offerId: string,
  clientName: string,
  chosenOptionalIds: readonly string[],
  { onSite = false }: { readonly onSite?: boolean } = {},
): Offer {
  const offer = requireSentOffer(ctx.world, offerId)
  const { number, version, validUntil } = offer
  const by = tidy(clientName)
  // The last day still counts: an offer valid until 2026-10-05 can be confirmed on that day and is
  // refused from the next.
  if (validUntil < stampDate(ctx.now)) throw new DomainError('limit', { what: number, validUntil })
  // The chosen options are taken into account here, so a yes that would leave no line in force is
  // refused.
  if (!offer.lines.some((line) => lineCounts(line, { chosen: chosenOptionalIds })))
    throw new DomainError('missing', { what: 'lines' })
  // The checksum is the one stored when this version was sent, which ties the yes to the sheet
  // that the client was given. Only if no such version is found is one made from the lines. The
  // chosen ids are copied, so a later change to the caller's list does not reach the record.
  const confirmation: Confirmation = {
    by,
    at: ctx.now,
    ...(onSite ? { evidenceClass: 'C', means: 'on-site' } : { evidenceClass: 'B', means: 'link-code' }),
    version,
    checksum: offer.versions.find((sent) => sent.version === version)?.checksum ?? documentChecksum(offer.lines),
    chosenOptionalIds: [...chosenOptionalIds],
  }
  const { evidenceClass } = confirmation
  const confirmed: Offer = {
    ...offer,
    state: 'confirmed',
    confirmation,
    trail: [...offer.trail, { at: ctx.now, kind: 'confirmed', by, facts: { version, evidenceClass } }],
  }
  ctx.set('offers', confirmed)
  setJobStage(ctx, jobOfOffer(ctx.world, offerId)?.id, 'confirmed')
  return confirmed
}

/** Sends a draft and has it confirmed in one step, with the client standing beside. */
export function confirmOfferOnSite(
  ctx: TransactionContext,
  by: string,
  offerId: string,
  clientName: string,
  chosenOptionalIds: readonly string[],
): Offer {
  // The order matters: sending checks the right and puts the offer into the state `sent`, without
  // which confirmOffer would refuse it.
  sendOffer(ctx, by, offerId)
  return confirmOffer(ctx, offerId, clientName, chosenOptionalIds, { onSite: true })
}

/** The client's no, which an expired offer can still get. */
export function declineOffer(ctx: TransactionContext, offerId: string, clientName: string, reason: Text3): Offer {
  const offer = requireSentOffer(ctx.world, offerId)
  const by = tidy(clientName)
  const declined: Offer = {
    ...offer,
    state: 'declined',
    declination: { by, at: ctx.now, reason },
    trail: [...offer.trail, { at: ctx.now, kind: 'declined', by, facts: { reason } }],
  }
  ctx.set('offers', declined)
  const job = jobOfOffer(ctx.world, offerId)
  // The job goes, while the offer stays on record as declined with its reason.
  if (job) ctx.remove('jobs', job.id)
  return declined
}
