import type { Light } from '@kavold/ui/core'
import type { Offer } from '../../records/offers'
import type { Paper, PaperShare } from '../../records/papers'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import { addDays, type CivilDate, daysBetween, type Stamp, stampDate } from '../../values/dates'
import { ascending, descending } from '../../values/lists'
import { isOpenOffer } from '../offers/offers'
import { oncePerWorld } from '../once'

/** Days before the expiry at which the renewal is brought up; the first makes it due. */
const renewalLeadDays = [21, 7, 1] as const

/** From how many days before its expiry on a paper asks for attention. */
const attentionDays = 30

/** From how many days before its expiry on a valid paper says how many are left. */
export const countedDays = 90

export type PaperLight = Extract<Light, 'unk' | 'ok' | 'wait' | 'stop'>

export const paperDaysLeft = (paper: Paper, day: CivilDate): number | null =>
  paper.validUntil === null ? null : daysBetween(day, paper.validUntil)

/** Unknown until a person has confirmed the dates; still valid on the last day. */
export function paperLight(paper: Paper, day: CivilDate): PaperLight {
  if (!paper.confirmed) return 'unk'
  const left = paperDaysLeft(paper, day)
  if (left === null) return 'ok'
  if (left < 0) return 'stop'
  return left <= attentionDays ? 'wait' : 'ok'
}

export function paperUsable(paper: Paper, day: CivilDate): boolean {
  const light = paperLight(paper, day)
  return light === 'ok' || light === 'wait'
}

/** Sorts a paper without expiry behind all others. */
const expiryKey = (paper: Paper): string => paper.validUntil ?? '9999'

export const papersByExpiry = oncePerWorld((world): readonly Paper[] =>
  [...world.papers.values()].toSorted(ascending(expiryKey)),
)

export const renewalDueOn = (paper: Paper): CivilDate | null =>
  paper.validUntil === null ? null : addDays(paper.validUntil, -renewalLeadDays[0])

/** The papers that run out or have run out. */
export const papersDue = oncePerWorld((world): readonly Paper[] => {
  const today = stampDate(world.now)
  return papersByExpiry(world).filter((paper) => {
    const light = paperLight(paper, today)
    return light === 'wait' || light === 'stop'
  })
})

/** How the folder stands. A paper whose dates nobody has confirmed counts as valid. */
export const folderFigures = oncePerWorld((world) => {
  const due = papersDue(world)
  const expired = due.filter((paper) => paperLight(paper, stampDate(world.now)) === 'stop').length
  return { valid: world.papers.size - due.length, expiring: due.length - expired, expired }
})

const shareStatuses = ['requested', 'active', 'expired', 'withdrawn'] as const
type ShareStatus = (typeof shareStatuses)[number]

/** A link ends with the start of its last day. */
export function shareStatus(share: PaperShare, day: CivilDate): ShareStatus {
  if (share.withdrawn) return 'withdrawn'
  if (!share.sent) return 'requested'
  return share.sent.validUntil <= day ? 'expired' : 'active'
}

export interface ShareSummary {
  readonly share: PaperShare
  readonly status: ShareStatus
  readonly opens: number
  readonly lastOpen: Stamp | null
  /** How many papers were loaded over all openings. */
  readonly loaded: number
}

/** By status, and the newest first within one. */
export const shareList = oncePerWorld((world): readonly ShareSummary[] => {
  const today = stampDate(world.now)
  return [...world.paperShares.values()]
    .map((share) => ({
      share,
      status: shareStatus(share, today),
      opens: share.opens.length,
      lastOpen: share.opens.at(-1)?.at ?? null,
      loaded: sum(share.opens.map((opening) => opening.loaded.length)),
    }))
    .toSorted(
      descending(
        ({ status }) => -shareStatuses.indexOf(status),
        ({ share }) => share.sent?.at ?? share.request?.at ?? '',
      ),
    )
})

/** The requests for papers that wait for an answer. */
export const shareRequests = oncePerWorld((world): readonly PaperShare[] =>
  [...world.paperShares.values()].filter((share) => share.request && !share.sent && !share.withdrawn),
)

export const openShareRequestCount = (world: World): number => shareRequests(world).length

export interface WaitingOffer {
  readonly offer: Offer
  /** The days that the paper has left. */
  readonly days: number | null
}

/** The open offers whose client has asked for the paper and waits for it. */
export function offersWaitingOnPaper(world: World, paper: Paper): readonly WaitingOffer[] {
  const today = stampDate(world.now)
  const days = paperDaysLeft(paper, today)
  return shareRequests(world).flatMap((share) => {
    const offer = share.papers.includes(paper.id) && share.offerId ? world.offers.get(share.offerId) : undefined
    return offer && isOpenOffer(offer, today) ? [{ offer, days }] : []
  })
}

export interface PaperWarning {
  readonly paper: Paper
  readonly light: Exclude<PaperLight, 'ok'>
  readonly days: number | null
}

/** What is wrong with the papers that the offer's client has asked for. */
export function offerPaperWarnings(world: World, offerId: string): readonly PaperWarning[] {
  const today = stampDate(world.now)
  return shareRequests(world)
    .filter((share) => share.offerId === offerId)
    .flatMap((share) => share.papers)
    .flatMap((id): readonly PaperWarning[] => {
      const paper = world.papers.get(id)
      const light = paper && paperLight(paper, today)
      return paper && light && light !== 'ok' ? [{ paper, light, days: paperDaysLeft(paper, today) }] : []
    })
    .toSorted(ascending(({ paper }) => expiryKey(paper)))
}
