/*
 * Covers what the morning letter speaks of, when a message still needs a decision, and how
 * messages are sorted. Each case builds its own small world, because whether a message is open
 * depends on the records it refers to.
 */
import { describe, expect, it } from 'vitest'
import type { TuviMessage } from '../../records/assistant'
import type { Offer } from '../../records/offers'
import { smallWorld } from '../../store/testing'
import { bankLine, offer } from '../../store/testing-records'
import { allMessages, isMessageOpen, morningPlaces, openMessages } from './messages'

/**
 * All openings carry the same time, so only their number can rank the offers. The fields in `more`
 * come last and override the rest.
 */
const openedOffer = (number: string, times: number, more: Partial<Offer> = {}) =>
  offer({
    id: number,
    number,
    state: 'sent',
    opens: Array.from({ length: times }, () => ({ at: '2026-10-02T10:00', device: 'phone', minutes: 1 })),
    ...more,
  })
/**
 * By default a payment message about line bk-a, which stays open while that line is suggested.
 */
const message = (id: string, more: Partial<TuviMessage> = {}): TuviMessage => ({
  id,
  kind: 'payment',
  order: 'so-payments',
  at: '2026-10-05T07:00',
  refs: { lineId: 'bk-a' },
  ...more,
})

it('puts the most opened offers first in the morning letter and proposes the first not followed yet', () => {
  // AN-3 stands before AN-2 with equal openings, so the offer number has to break the tie. AN-9
  // leads with 6 but is followed already, which leaves AN-2 as the proposal.
  const world = smallWorld({
    bank: [bankLine({ state: 'suggested' })],
    offers: [openedOffer('AN-3', 5), openedOffer('AN-2', 5), openedOffer('AN-9', 6, { followUp: true })],
  })
  // No place for reminders appears: a count of zero leaves the place out.
  expect(morningPlaces(world)).toEqual({
    places: [
      { kind: 'payments', count: 1, cents: 11_900 },
      { kind: 'opened', offerId: 'AN-9', times: 6 },
      { kind: 'opened', offerId: 'AN-2', times: 5 },
      { kind: 'opened', offerId: 'AN-3', times: 5 },
    ],
    followOffer: 'AN-2',
  })
})

describe('isMessageOpen', () => {
  // The id has to match the one that offer() gives by default, or the expired case would be false
  // merely because no offer was found.
  const opened = message('m', { kind: 'opened', refs: { offerId: 'an-0001' } })
  // Needs no refs, as a morning letter is judged by whether morningPlaces finds anything in the
  // world.
  const morning = message('m', { kind: 'morning', refs: {} })
  it.each([
    ['a payment still suggested', message('m'), { bank: [bankLine({ state: 'suggested' })] }, true],
    ['a payment dismissed', message('m'), { bank: [bankLine()] }, false],
    ['an offer with the client', opened, { offers: [offer({ state: 'sent' })] }, true],
    ['an expired offer', opened, { offers: [offer({ state: 'sent', validUntil: '2026-10-04' })] }, false],
    ['an offer that is gone', opened, {}, false],
    ['a morning with something to tell', morning, { bank: [bankLine({ state: 'suggested' })] }, true],
    ['a quiet morning', morning, {}, false],
  ])('%s', (_, record, parts, open) => expect(isMessageOpen(smallWorld(parts), record)).toBe(open))
})

it('lists messages newest first, those of one minute in two orders', () => {
  const world = smallWorld({
    bank: [bankLine({ state: 'suggested' })],
    messages: [
      message('a'),
      message('b'),
      message('c', { at: '2026-10-05T08:00' }),
      message('d', { answered: { choice: 'later', by: 'p-ow', at: '2026-10-05T08:00' } }),
    ],
  })
  // Both lists put c first. At 07:00 openMessages keeps the world's order, a before b, and drops
  // the answered d; allMessages sorts by id downwards and gives d, b, a.
  expect(openMessages(world).map(({ id }) => id)).toEqual(['c', 'a', 'b'])
  expect(allMessages(world).map(({ id }) => id)).toEqual(['c', 'd', 'b', 'a'])
})
