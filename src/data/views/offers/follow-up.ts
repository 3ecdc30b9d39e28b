import type { Offer } from '../../records/offers'
import { findThread } from '../../records/threads'
import type { World } from '../../records/world'
import { type CivilDate, type Stamp, stampDate } from '../../values/dates'
import { isFromGuest, lastWrittenAt, threadMessages } from '../threads/threads'
import { clientNews, offerStage } from './client-news'

/** Whether an offer still asks to be followed up, and if not, what has come in between. */
export type FollowUpNeed =
  | { readonly kind: 'opened' }
  | { readonly kind: 'unread' | 'expired' | 'decided' }
  /** A question of the client waits for its answer, in that conversation. */
  | { readonly kind: 'asked'; readonly threadId: string }
  | { readonly kind: 'written'; readonly at: Stamp }
  /** A new version went out: its time with the client has just begun. */
  | { readonly kind: 'resent'; readonly at: Stamp }

/** `since` is when the assistant spoke of it. */
export function followUpNeed(world: World, offer: Offer, since: Stamp): FollowUpNeed {
  const status = offerStage(world, offer)
  if (status === 'expired') return { kind: 'expired' }
  if (status !== 'sent' && status !== 'opened') return { kind: 'decided' }
  const { asksIn } = clientNews(world, offer)
  if (asksIn) return { kind: 'asked', threadId: asksIn }
  const at = lastWrittenAt(findThread(world.threads, 'offer', offer.id), since)
  if (at !== undefined) return { kind: 'written', at }
  if (offer.sentAt !== undefined && offer.sentAt > since) return { kind: 'resent', at: offer.sentAt }
  return status === 'opened' ? { kind: 'opened' } : { kind: 'unread' }
}

/** The follow-up that the assistant speaks of is still to be sent. */
export const isFollowUpDue = ({ kind }: FollowUpNeed): boolean => kind === 'opened' || kind === 'unread'

/** The day on which the firm followed the offer up. Answering a question of the client isn't that. */
export function followedUpOn(world: World, { id, sentAt = '' }: Offer): CivilDate | undefined {
  const messages = threadMessages(findThread(world.threads, 'offer', id))
  const last = messages.findLast((message, place) => {
    const before = messages[place - 1]
    return message.sent && message.at > sentAt && !(before && isFromGuest(world, before))
  })
  return last && stampDate(last.at)
}
