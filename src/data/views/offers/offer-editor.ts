import { addresseeName } from '../../records/customers'
import { isUntaken, sumLines, untakenSuggestions } from '../../records/figures'
import { type DocumentLine, lastSending } from '../../records/lines'
import type { Offer } from '../../records/offers'
import type { World } from '../../records/world'
import { type CivilDate, stampClock, stampDate } from '../../values/dates'
import { currentVersion, type OfferSheetVersion, pendingVersion } from '../looks'
import { offerStage } from './client-news'
import { offerSentOn } from './offer-details'
import { offersNewestFirst } from './offer-list'
import { offerStatus } from './offers'

/** Which of a sent offer's two versions a person looks at, while another one is being written. */
export type ViewedVersion = 'sent' | 'next'

/** An offer as it lies on the desk. */
export interface EditedOffer {
  /** The version on the sheet. */
  readonly shown: OfferSheetVersion
  readonly sent: OfferSheetVersion
  /** The version that is being written behind a sent one. */
  readonly next: OfferSheetVersion | undefined
  readonly showsNext: boolean
  readonly isEditable: boolean
  /** What nobody has taken over yet. */
  readonly suggestions: readonly DocumentLine[]
  /** Some of its lines were suggested from the description, taken over or not. */
  readonly hasSuggested: boolean
  /** No line stands on the sheet. */
  readonly isEmpty: boolean
  /** The version that goes out next has a line, whichever is on the sheet. */
  readonly canSend: boolean
}

const hasNoLine = ({ lines }: OfferSheetVersion): boolean => lines.every(isUntaken)

export function editedOffer(world: World, offer: Offer, viewed: ViewedVersion): EditedOffer {
  const sent = currentVersion(world, offer)
  const next = pendingVersion(world, offer)
  const showsNext = viewed === 'next' && next !== undefined
  const shown = showsNext ? next : sent
  return {
    shown,
    sent,
    next,
    showsNext,
    isEditable: showsNext || offer.state === 'draft',
    suggestions: untakenSuggestions(shown.lines),
    hasSuggested: shown.lines.some((line) => line.suggestion),
    isEmpty: hasNoLine(shown),
    canSend: !hasNoLine(next ?? sent),
  }
}

/** An expired version is over: the one that is written in its place comes first. */
export const versionAtFirst = (world: World, offer: Offer): ViewedVersion =>
  offer.next && offerStatus(offer, stampDate(world.now)) === 'expired' ? 'next' : 'sent'

/** The offers that ask for work: drafts, and those that the client has read without an answer. */
export function offersInWork(world: World): readonly Offer[] {
  return offersNewestFirst(world).filter((offer) => ['draft', 'opened'].includes(offerStage(world, offer)))
}

/** What the versions come to, and by how much the next one differs. */
export function compareVersions(
  sent: OfferSheetVersion,
  next: OfferSheetVersion,
): { readonly sentCents: number; readonly nextCents: number; readonly differenceCents: number } {
  const sentCents = sumLines(sent.lines).grossCents
  const nextCents = sumLines(next.lines).grossCents
  return { sentCents, nextCents, differenceCents: nextCents - sentCents }
}

/** How the version that the client has left the office. */
interface SendingRecord {
  readonly on: CivilDate
  readonly time: string
  readonly to: string
  readonly checksum: string
}

export const sendingRecord = (world: World, offer: Offer): SendingRecord => ({
  on: offerSentOn(offer),
  time: stampClock(offer.sentAt ?? world.now),
  to: lastSending(offer.trail)?.to ?? addresseeName(world.customers, offer),
  checksum: offer.versions.find(({ version }) => version === offer.version)?.checksum ?? '',
})
