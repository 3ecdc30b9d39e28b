/*
 * Sends offers out as numbered versions and prepares the next version while the current one stays
 * with the client. A draft goes straight through releaseVersion. A later version first waits in
 * `next`, put there by beginVersion, and becomes the current one only when it is sent. Sent
 * versions are added to a list with their lines and checksum, so earlier ones stay on record.
 */
import { mailRecipient } from '../records/customers'
import { applyVatScheme, isUntaken } from '../records/figures'
import { lookOn } from '../records/history'
import type { TrailFacts } from '../records/lines'
import type { NextVersion, Offer } from '../records/offers'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { documentChecksum } from '../values/checksum'
import { stampDate } from '../values/dates'
import { openUntil } from '../views/looks'
import { jobOfOffer } from '../views/offers/offers'
import { requireDraftOffer, requireRecord, requireRight } from './guards'
import { setJobStage } from './job-stages'

/** Fixes a version as it leaves the office: its lines, its look and the checksum over what the client reads. */
function releaseVersion(
  ctx: TransactionContext,
  by: string,
  offer: Offer,
  { version, lines, blocks, intro, validUntil, priceAsOf }: Omit<NextVersion, 'createdAt'>,
): Offer {
  const look = lookOn(ctx.world.workspace, stampDate(ctx.now))
  // Suggestions that nobody took are dropped before sending. The result also becomes the offer's
  // own lines, so they are gone from the record too.
  const sentLines = applyVatScheme(
    lines.filter((line) => !isUntaken(line)),
    look.scheme,
  )
  // An empty sheet would bind the client to nothing.
  if (sentLines.length === 0) throw new DomainError('missing', { what: 'lines' })
  // Only the blocks that are switched on enter the checksum, though the offer keeps all of them. A
  // block that is off can therefore be switched on in a later version.
  const checksum = documentChecksum({
    number: offer.number,
    version,
    lines: sentLines,
    blocks: blocks.filter((block) => block.on),
    intro,
  })
  requireRecord(ctx.world.customers, offer.customerId, 'customer')
  const { name: to, email: address } = mailRecipient(ctx.world.customers, offer)
  // The list of opens starts empty with every release, as earlier ones belong to an earlier
  // version.
  const sent: Offer = {
    ...offer,
    state: 'sent',
    version,
    lines: sentLines,
    blocks,
    intro,
    validUntil: openUntil(ctx.world, validUntil),
    look,
    sentAt: ctx.now,
    opens: [],
    trail: [...offer.trail, { at: ctx.now, kind: 'sent', by, facts: { version, checksum, to, address } }],
    versions: [...offer.versions, { version, sentAt: ctx.now, checksum, lines: sentLines, priceAsOf }],
  }
  ctx.set('offers', sent)
  return sent
}

export function sendOffer(ctx: TransactionContext, by: string, offerId: string): Offer {
  requireRight(ctx.world, by, 'send')
  const draft = requireDraftOffer(ctx, offerId)
  // The draft itself supplies the version, lines, blocks, intro and validity. Only the day of its
  // prices has to be added.
  const sent = releaseVersion(ctx, by, draft, { ...draft, priceAsOf: stampDate(ctx.now) })
  // Uses the job named in the offer, or else looks for the one that belongs to it.
  setJobStage(ctx, sent.jobId ?? jobOfOffer(ctx.world, offerId)?.id, 'offer')
  return sent
}

/**
 * Leaves the version number, lines and state of the offer alone, so the client's sheet stays in
 * force meanwhile. From version 1 it writes a `next` with version 2, and only the release moves
 * the offer itself to 2.
 */
function beginVersion(
  ctx: TransactionContext,
  offer: Offer,
  parts: Pick<NextVersion, 'lines' | 'validUntil' | 'priceAsOf'>,
  facts: TrailFacts = {},
): Offer {
  const version = offer.version + 1
  const changed: Offer = {
    ...offer,
    next: { version, createdAt: ctx.now, blocks: offer.blocks, intro: offer.intro, ...parts },
    trail: [...offer.trail, { at: ctx.now, kind: 'versionCreated', facts: { version, ...facts } }],
  }
  ctx.set('offers', changed)
  return changed
}

export function createNextOfferVersion(ctx: TransactionContext, offerId: string): Offer {
  const offer = requireRecord(ctx.world.offers, offerId, 'offer')
  if (offer.state !== 'sent') throw new DomainError('state', { what: offer.number, state: offer.state })
  // Asking again returns the version in work, so edits already made to it are not lost.
  if (offer.next) return offer
  return beginVersion(ctx, offer, {
    lines: offer.lines,
    validUntil: openUntil(ctx.world, offer.validUntil),
    priceAsOf: stampDate(ctx.now),
  })
}

/** Offers an expired offer anew, at today's prices or at those that it had. A version in work stays as it is. */
export function extendOffer(ctx: TransactionContext, offerId: string, prices: 'today' | 'kept'): Offer {
  const offer = requireRecord(ctx.world.offers, offerId, 'offer')
  const today = stampDate(ctx.now)
  // Expired means that the last day has passed: an offer valid until 2026-10-05 can be extended
  // from 2026-10-06.
  if (offer.state !== 'sent' || offer.validUntil >= today)
    throw new DomainError('state', { what: offer.number, state: offer.state })
  if (offer.next) return offer
  // Looked up for the day of its prices, which a version at kept prices carries on. If none is
  // recorded, the offer's own date stands in.
  const current = offer.versions.find((version) => version.version === offer.version)
  return beginVersion(
    ctx,
    offer,
    {
      lines: (prices === 'today' && offer.extension?.lines) || offer.lines,
      validUntil: openUntil(ctx.world, offer.validUntil),
      priceAsOf: prices === 'today' ? today : (current?.priceAsOf ?? offer.date),
    },
    { prices },
  )
}

/** Makes the version that was being written the current one. Its sheet keeps the day on which it was begun. */
export function sendNextOfferVersion(ctx: TransactionContext, by: string, offerId: string): Offer {
  requireRight(ctx.world, by, 'send')
  // Takes `next` and `extension` out of the offer. The release copies all that it is given, so
  // they would otherwise live on beside the version just sent.
  const { next, extension: _, ...offer } = requireRecord(ctx.world.offers, offerId, 'offer')
  if (!next) throw new DomainError('state', { what: offer.number, state: 'no next version' })
  if (offer.state !== 'sent') throw new DomainError('state', { what: offer.number, state: offer.state })
  // Only the sheet's date goes back to the beginning of the work. The time of sending and the look
  // are those of now: begun on 2026-10-05 and sent on 2026-10-07, it is dated the 5th and noted as
  // sent on the 7th.
  return releaseVersion(ctx, by, { ...offer, date: stampDate(next.createdAt) }, next)
}
