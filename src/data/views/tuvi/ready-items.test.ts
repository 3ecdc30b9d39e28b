/*
 * Builds one world with a suggested payment and offers at different stages, then checks which
 * become ready items, how a trail reads and how the screen in view changes their order. The last
 * table tests the next follow-up day without that world.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { bankLine, customer, line, offer } from '../../store/testing-records'
import { text3Same } from '../../values/text3'
import { nextFollowUpDay } from '../offers/offer-details'
import { orderByContext, readyItems } from './ready-items'
import { screenContext } from './screen-context'

/**
 * The flag `taken` alone decides whether the suggestion still counts as open.
 */
const suggested = (taken: boolean) => [line({ suggestion: { source: text3Same('Leuchte'), taken } })]
/**
 * Sent and opened once; offers that spread this change single fields to leave or keep that stage.
 */
const opened = {
  state: 'sent',
  sentAt: '2026-09-28T10:00',
  opens: [{ at: '2026-10-02T10:00', device: 'phone', minutes: 1 }],
} as const

/**
 * Three offers must stay out: unread has no opening, taken has no suggestion left, and expired ran
 * out the day before the world's date.
 */
const world = smallWorld({
  customers: [customer()],
  bank: [bankLine({ state: 'suggested' })],
  offers: [
    offer({ id: 'followed', ...opened, followUp: true }),
    offer({ id: 'unread', ...opened, opens: [] }),
    offer({ id: 'draft', lines: suggested(false) }),
    offer({ id: 'taken', lines: suggested(true) }),
    offer({ id: 'expired', ...opened, validUntil: '2026-10-04' }),
  ],
})

it('lists what is prepared, and the path of each offer that waits', () => {
  const items = readyItems(world)
  expect(items.map(({ id }) => id)).toEqual(['matches', 'positions:draft', 'unconfirmed:followed'])
  // From 28 September to 5 October is 7 days. The followUp step shows because the offer is
  // followed and no follow-up has gone out.
  expect(items[2]).toMatchObject({
    trail: [
      { kind: 'sent', on: '2026-09-28' },
      { kind: 'waiting', day: 7 },
      { kind: 'followUp', on: '2026-10-05' },
    ],
  })
})

// A bank line is a record too, but no item carries its id as offerId, so the order stays as built
// and matches leads. In the last two rows the context is just the screen.
it.each([
  ['angebote', 'followed', 'AN-2026-0001, Adler GmbH', 'unconfirmed:followed'],
  ['zahlungen', 'bk-a', 'Adler GmbH', 'matches'],
  ['angebot', 'inv-0001', 'angebot', 'matches'],
  ['start', '', 'start', 'matches'],
])('on %s with %j the person stands at %s and sees %s first', (screen, id, place, first) => {
  const context = screenContext(screen, id, world, 'en')
  const shown = context.kind === 'screen' ? context.screen : [context.label, context.who].filter(Boolean).join(', ')
  expect(shown).toBe(place)
  expect(orderByContext(readyItems(world), context)[0]?.id).toBe(first)
})

// The result lies after today in each row: asked on the 5th, it gives the 6th.
it.each([
  ['2026-10-04', '2026-10-05'],
  ['2026-10-05', '2026-10-06'],
  ['2026-10-20', '2026-10-21'],
])('on %s the next follow-up is on %s', (today, next) => {
  expect(nextFollowUpDay(offer(opened), today)).toBe(next)
  // ISO dates compare as text in the order of time.
  expect(nextFollowUpDay(offer(), today) > today).toBe(true)
})
