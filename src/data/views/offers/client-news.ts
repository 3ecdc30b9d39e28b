import type { Collection } from '../../records/collection'
import type { Offer } from '../../records/offers'
import type { Thread } from '../../records/threads'
import type { World } from '../../records/world'
import { type Stamp, stampDate } from '../../values/dates'
import { oncePerWorld } from '../once'
import { isFromGuest, isWaiting, threadMessages } from '../threads/threads'
import { type OfferStatus, offerStatus } from './offers'

/** By offer: lists ask about each of theirs. */
const offerThreads = oncePerWorld(
  ({ threads }): Collection<Thread> =>
    new Map([...threads.values()].flatMap((thread) => (thread.kind === 'offer' ? [[thread.about, thread]] : []))),
)

/** What the firm knows of the client since the offer went out. */
export interface ClientNews {
  /** The conversation in which a question of theirs waits for an answer. */
  readonly asksIn?: string
  readonly timesOpened: number
  readonly lastOpenedAt?: Stamp
}

/**
 * Whoever asks about an offer has opened it, even if no opening was noted. That holds for the version that was sent
 * last, or for as long as the question waits.
 */
export function clientNews(world: World, offer: Offer): ClientNews {
  const { opens, sentAt } = offer
  const thread = offerThreads(world).get(offer.id)
  const isAsked = thread !== undefined && isWaiting(world, thread)
  const asked = threadMessages(thread).findLast(
    (entry) =>
      isFromGuest(world, entry) &&
      (isAsked || (entry.via === 'offerPage' && sentAt !== undefined && entry.at >= sentAt)),
  )
  const lastOpenedAt = opens.at(-1)?.at ?? asked?.at
  return {
    ...(isAsked && { asksIn: thread.id }),
    timesOpened: opens.length || (asked ? 1 : 0),
    ...(lastOpenedAt && { lastOpenedAt }),
  }
}

/** The status of an offer, with what its conversation tells. */
export function offerStage(world: World, offer: Offer): OfferStatus {
  const status = offerStatus(offer, stampDate(world.now))
  return status === 'sent' && clientNews(world, offer).timesOpened > 0 ? 'opened' : status
}
