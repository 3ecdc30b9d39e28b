/*
 * Turns the state of a world into the list of what the assistant has ready. Each kind has a
 * builder that returns an empty list when there is nothing to show, so readyItems can join them
 * without further tests. Reminders and payment matches are summed up in one item each, while
 * offers give one item apiece. orderByContext works on the finished list and only moves items, so
 * what is ready does not depend on the screen.
 */
import type { Light } from '@kavold/ui/core'
import { customerName } from '../../records/customers'
import { untakenSuggestions } from '../../records/figures'
import type { Offer } from '../../records/offers'
import type { World } from '../../records/world'
import { type CivilDate, daysBetween, stampDate } from '../../values/dates'
import { bankOverview } from '../bank/bank'
import { invoiceOverview } from '../invoices/invoice-overview'
import { clientNews, offerStage } from '../offers/client-news'
import { followedUpOn } from '../offers/follow-up'
import { followUpDate } from '../offers/offer-details'
import { oncePerWorld } from '../once'
import type { Target } from '../target'
import type { ScreenContext } from './screen-context'

/** How far an offer has come: when it was sent, how long it waits, and when the assistant follows it up. */
export type OfferTrailStep =
  | { readonly kind: 'sent'; readonly s: 'ok'; readonly on: CivilDate }
  | { readonly kind: 'waiting'; readonly day: number; readonly current: true }
  | { readonly kind: 'followedUp'; readonly s: 'ok'; readonly on: CivilDate }
  | { readonly kind: 'followUp'; readonly on: CivilDate }

/**
 * The kind is the tag by which ReadyItem is narrowed, and it fixes the shape of the facts.
 */
interface Item<Kind extends string, Facts> {
  /**
   * The kind alone where one item sums up everything, with the offer's id appended where each
   * offer has its own, as in "positions:draft".
   */
  readonly id: string
  readonly kind: Kind
  readonly s: Light
  readonly facts: Facts
  readonly target: Target
}

/** Something that the assistant has prepared and nothing has sent yet. */
export type ReadyItem =
  | Item<'reminders', { readonly count: number }>
  | Item<'matches', { readonly count: number; readonly cents: number }>
  | (Item<'positions', { readonly lines: number; readonly number: string }> & { readonly offerId: string })
  | (Item<'unconfirmed', { readonly customer: string; readonly number: string; readonly times: number }> & {
      readonly offerId: string
      /** Whether the assistant stays on the offer. */
      readonly followUp: boolean
      /** When it then puts a follow-up before the person, unless one went out. */
      readonly followUpOn: CivilDate | undefined
      /**
       * Holds followedUp or followUp but not both, since followUpOn is undefined once a follow-up
       * went out.
       */
      readonly trail: readonly OfferTrailStep[]
    })

function reminders(world: World): readonly ReadyItem[] {
  const count = invoiceOverview(world).overdue.withReminder
  // Zero gives no item at all, not an item that says 0.
  if (count === 0) return []
  const target = { to: '/rechnungen', search: { tab: 'reminders' } } as const
  return [{ id: 'reminders', kind: 'reminders', s: 'sug', facts: { count }, target }]
}

function matches(world: World): readonly ReadyItem[] {
  const { suggested } = bankOverview(world)
  if (suggested.count === 0) return []
  return [{ id: 'matches', kind: 'matches', s: 'sug', facts: suggested, target: { to: '/zahlungen' } }]
}

/** Suggested lines that nobody has taken into the draft yet. */
function positions({ id, number, state, lines }: Offer): readonly ReadyItem[] {
  // An offer past the draft counts as 0, whatever suggestions its lines still carry.
  const suggested = state === 'draft' ? untakenSuggestions(lines).length : 0
  if (suggested === 0) return []
  return [
    {
      id: `positions:${id}`,
      kind: 'positions',
      s: 'sug',
      facts: { lines: suggested, number },
      target: { to: '/angebot', search: { id } },
      offerId: id,
    },
  ]
}

function unconfirmed(world: World, offer: Offer): readonly ReadyItem[] {
  const { id, number, customerId, sentAt, followUp = false } = offer
  // The trail and the days of waiting start from sentAt, so an offer without it gives no item even
  // at stage "opened".
  if (offerStage(world, offer) !== 'opened' || !sentAt) return []
  const followedOn = followedUpOn(world, offer)
  // After a follow-up went out there is no coming day to announce, and the trail shows the past
  // one instead.
  const followUpOn = followedOn ? undefined : followUpDate(offer)
  // Days are counted between dates, without the hour: sent on 2026-09-28T10:00, the offer is at
  // day 7 on 5 October.
  const sentOn = stampDate(sentAt)
  return [
    {
      id: `unconfirmed:${id}`,
      kind: 'unconfirmed',
      s: 'wait',
      facts: { customer: customerName(world, customerId), number, times: clientNews(world, offer).timesOpened },
      target: { to: '/angebote', search: { id } },
      offerId: id,
      followUp,
      followUpOn,
      trail: [
        { kind: 'sent', s: 'ok', on: sentOn },
        ...(followedOn ? [{ kind: 'followedUp', s: 'ok', on: followedOn } as const] : []),
        { kind: 'waiting', day: daysBetween(sentOn, stampDate(world.now)), current: true },
        ...(followUp && followUpOn ? [{ kind: 'followUp', on: followUpOn } as const] : []),
      ],
    },
  ]
}

export const readyItems = oncePerWorld((world): readonly ReadyItem[] => {
  // Made an array because it is walked twice; the iterator of the map would be used up after the
  // first pass.
  const offers = [...world.offers.values()]
  // This is the order shown when no record is on screen; within a group the offers keep the
  // world's order.
  return [
    ...reminders(world),
    ...matches(world),
    ...offers.flatMap(positions),
    ...offers.flatMap((offer) => unconfirmed(world, offer)),
  ]
})

/**
 * Reminders and matches have no offerId, so they are about no single record and stay behind the
 * one that matches.
 */
const isAbout = (item: ReadyItem, id: string): boolean => 'offerId' in item && item.offerId === id

/** What concerns the record on screen comes first. */
export function orderByContext(items: readonly ReadyItem[], context: ScreenContext): readonly ReadyItem[] {
  if (context.kind === 'screen') return items
  // The two filters use opposite tests, so each item appears exactly once and both halves keep
  // their order.
  return [...items.filter((item) => isAbout(item, context.id)), ...items.filter((item) => !isAbout(item, context.id))]
}
