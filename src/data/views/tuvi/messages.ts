import type { TuviMessage } from '../../records/assistant'
import type { BankLine } from '../../records/bank'
import type { World } from '../../records/world'
import { stampDate } from '../../values/dates'
import { ascending, descending } from '../../values/lists'
import { bankOverview, isWaitingLine } from '../bank/bank'
import { waitingReminder } from '../invoices/dunning'
import { letterInRun } from '../invoices/dunning-letters'
import { invoiceOverview } from '../invoices/invoice-overview'
import { clientNews, offerStage } from '../offers/client-news'
import { followUpNeed } from '../offers/follow-up'
import { isWithClient } from '../offers/offers'
import { oncePerWorld } from '../once'
import { papersDue } from '../papers/papers'

export type MorningPlace =
  | { readonly kind: 'payments'; readonly count: number; readonly cents: number }
  | { readonly kind: 'reminders'; readonly count: number }
  | { readonly kind: 'opened'; readonly offerId: string; readonly times: number }

interface MorningPlaces {
  readonly places: readonly MorningPlace[]
  /** The offer that the letter proposes to follow up. */
  readonly followOffer: string | null
}

/** What the morning letter speaks of. */
export const morningPlaces = oncePerWorld((world): MorningPlaces => {
  const { suggested } = bankOverview(world)
  const { withReminder } = invoiceOverview(world).overdue
  const opened = [...world.offers.values()]
    .filter((offer) => offerStage(world, offer) === 'opened')
    .map((offer) => ({ offer, times: clientNews(world, offer).timesOpened }))
    .toSorted(
      ascending(
        ({ times }) => -times,
        ({ offer }) => offer.number,
      ),
    )
  return {
    places: [
      ...(suggested.count > 0 ? [{ kind: 'payments' as const, ...suggested }] : []),
      ...(withReminder > 0 ? [{ kind: 'reminders' as const, count: withReminder }] : []),
      ...opened.map(({ offer, times }) => ({ kind: 'opened' as const, offerId: offer.id, times })),
    ],
    followOffer: opened.find(({ offer }) => !offer.followUp)?.offer.id ?? null,
  }
})

/** Whether a written letter to the invoice's client belongs to the latest run and still makes sense. */
function awaitsReminder(world: World, invoiceId: string): boolean {
  const letter = letterInRun(world, invoiceId)
  return letter !== undefined && waitingReminder(world, letter.invoice) !== undefined
}

/** Unanswered, and about something that still needs a decision. */
export function isMessageOpen(world: World, message: TuviMessage): boolean {
  if (message.answered) return false
  const { offerId, lineId, invoiceId = '', paperId } = message.refs
  switch (message.kind) {
    case 'morning':
      return morningPlaces(world).places.length > 0
    case 'opened': {
      const offer = world.offers.get(offerId)
      return offer !== undefined && isWithClient(offer, stampDate(world.now))
    }
    case 'payment':
      return world.bank.get(lineId)?.state === 'suggested'
    case 'reminder':
      return awaitsReminder(world, invoiceId)
    case 'paper':
      return papersDue(world).some((paper) => paper.id === paperId)
  }
}

/** It waits for a person. A message to the client answers what was said of their offer, and so does a new version. */
export function asksPerson(world: World, message: TuviMessage): boolean {
  if (!isMessageOpen(world, message)) return false
  const offer = message.kind === 'opened' && world.offers.get(message.refs.offerId)
  const need = offer && followUpNeed(world, offer, message.at).kind
  return need !== 'written' && need !== 'resent'
}

/** Newest first; those of one minute in the world's order. */
export const openMessages = oncePerWorld((world): readonly TuviMessage[] =>
  [...world.messages.values()]
    .filter((message) => asksPerson(world, message))
    .toSorted(descending((message) => message.at)),
)

export const allMessages = oncePerWorld((world): readonly TuviMessage[] =>
  [...world.messages.values()].toSorted(
    descending(
      (message) => message.at,
      (message) => message.id,
    ),
  ),
)

/** The payment that the answer "put it in the round" put there, while it still waits to be matched. */
export function linePutInRound(world: World, { refs, answered }: TuviMessage): BankLine | undefined {
  const line = answered?.choice === 'round' ? world.bank.get(refs.lineId) : undefined
  return line && isWaitingLine(line) ? line : undefined
}

export const linesPutInRound = (world: World): readonly BankLine[] =>
  [...world.messages.values()].flatMap((message) => linePutInRound(world, message) ?? [])

/** The assistant has a follow-up to the offer ready, and nobody has answered that yet. */
export const isFollowUpReady = (world: World, offerId: string): boolean =>
  openMessages(world).some(({ kind, refs }) => kind === 'opened' && refs.offerId === offerId)

export const newestMorningLetter = (world: World): TuviMessage | undefined =>
  allMessages(world).find(({ kind }) => kind === 'morning')
