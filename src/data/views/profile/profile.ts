import type { Offer } from '../../records/offers'
import type { Paper } from '../../records/papers'
import type { Profile, ProfileInquiry, ProfileLive } from '../../records/profile'
import type { World } from '../../records/world'
import { type MonthId, monthOf, stampDate } from '../../values/dates'
import { offerOfJob } from '../offers/offers'
import { paperUsable } from '../papers/papers'

export const isPublished = (profile: Profile): profile is Profile & { readonly live: ProfileLive } =>
  profile.live !== null

/** The papers that the next publishing shows. */
export const profilePapers = (world: World): readonly Paper[] =>
  [...world.papers.values()].filter((paper) => paper.onProfile)

/** The papers that the public page shows today: none that has run out since it was published. */
export function livePapers(world: World): readonly Paper[] {
  const today = stampDate(world.now)
  return (world.profile.live?.papers ?? []).flatMap((id) => {
    const paper = world.papers.get(id)
    return paper && paperUsable(paper, today) ? [paper] : []
  })
}

/** How a paper stands on the public page: what is switched shows there with the next publishing. */
export type PaperOnPage = 'off' | 'leaving' | 'waiting' | 'public' | 'expired'

export function paperOnPage(world: World, paper: Paper): PaperOnPage {
  const isPublic = livePapers(world).includes(paper)
  if (!paper.onProfile) return isPublic ? 'leaving' : 'off'
  if (!paperUsable(paper, stampDate(world.now))) return 'expired'
  return isPublic ? 'public' : 'waiting'
}

interface ListChange<Kind extends string> {
  readonly kind: Kind
  readonly id: string
  readonly added: boolean
}

/** What was added, then what was removed. */
export const listChanges = <Kind extends string>(
  newIds: readonly string[],
  oldIds: readonly string[],
  kind: Kind,
): readonly ListChange<Kind>[] => [
  ...newIds.filter((id) => !oldIds.includes(id)).map((id) => ({ kind, id, added: true })),
  ...oldIds.filter((id) => !newIds.includes(id)).map((id) => ({ kind, id, added: false })),
]

export const inquiriesInMonth = (profile: Profile, month: MonthId): number =>
  profile.inquiries.filter((inquiry) => monthOf(inquiry.on) === month).length

/** The offer that a request has become. */
export const offerOfInquiry = (world: World, { offerId, jobId = '' }: ProfileInquiry): Offer | undefined =>
  world.offers.get(offerId) ?? offerOfJob(world, jobId)

/** More than half of the inquiries were answered on their day. */
export const answersSameDay = ({ answers }: Profile): boolean => 2 * answers.sameDay > answers.of
