import type { ReactNode } from 'react'
import { fillFigures } from '../../blocks/figures'
import { type Format, useTexts } from '../../blocks/format'
import { useWorld } from '../../data/react'
import type { TuviMessage } from '../../data/records/assistant'
import { customerName } from '../../data/records/customers'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { followedUpOn } from '../../data/views/offers/follow-up'
import { followUpDate } from '../../data/views/offers/offer-details'
import { staysOnOffer } from '../../data/views/tuvi/follows'
import { type MorningPlace, morningPlaces } from '../../data/views/tuvi/messages'
import { type MessageTranslator, messageWords } from '../messages.i18n'
import { laterNow, laterSaid } from './later'
import { useAnswer } from './use-answer'

interface MorningLetterData {
  readonly text: ReactNode
  readonly places: readonly MorningPlace[]
  /** Stays on the most opened offer that isn't followed yet. */
  readonly follow: Answer | undefined
  /** Brings the letter back later. */
  readonly remind: Answer
  /** What came of the answer; empty until there is one. */
  readonly line: string
}

interface Answer {
  readonly label: string
  readonly run: () => void
}

/** What the morning letter says today, at the desk and on the phone. */
export function useMorningLetter(message: TuviMessage): MorningLetterData {
  const { t, format } = useTexts(messageWords)
  const world = useWorld()
  const answer = useAnswer(message)
  const { places, followOffer } = morningPlaces(world)
  const offer = world.offers.get(followOffer)
  const later = laterNow(world, t)
  return {
    text:
      places.length === 0
        ? t('morningNone')
        : fillFigures(t('morningText'), { places: t('nPlaces', { n: places.length }) }),
    places,
    follow: offer && {
      label: t('quickFollow', { customer: customerName(world, offer.customerId) }),
      run: () => answer('follow', followSaid(world, offer, t, format), { offerId: offer.id }),
    },
    remind: { label: later.label, run: () => answer('later', later.said) },
    line: answerLine(world, message, t, format),
  }
}

function followSaid(world: World, offer: Offer, t: MessageTranslator, format: Format): string {
  const { number } = offer
  const date = followUpDate(offer)
  return date && !followedUpOn(world, offer)
    ? t('ansFollow', { number, date: format.date(date) })
    : t('ansFollowSent', { number })
}

/** It stays on the offer until it is told to leave it, or the client has decided. */
function answerLine(world: World, message: TuviMessage, t: MessageTranslator, format: Format): string {
  if (message.answered?.choice !== 'follow') return laterSaid(message, t)
  const offer = world.offers.get(message.answered.offerId)
  return offer && staysOnOffer(world, offer) ? followSaid(world, offer, t, format) : ''
}
