/*
 * Checks the editing of an offer that may have a sent version and a next one side by side: which
 * is shown, whether it can be changed or sent, and how their prices compare. It also covers the
 * list of offers in work and the record of a sending. Most tests start from the same sent offer
 * with a pending second version.
 */
import { expect, test } from 'vitest'
import type { NextVersion } from '../../records/offers'
import { smallWorld } from '../../store/testing'
import { line, offer } from '../../store/testing-records'
import { text3Same } from '../../values/text3'
import { compareVersions, editedOffer, offersInWork, sendingRecord } from './offer-editor'

/**
 * One ordinary line and one suggestion not taken over: the suggestion is listed for the editor,
 * but counts neither as content to send nor in the price.
 */
const next: NextVersion = {
  version: 2,
  createdAt: '2026-10-04T08:00',
  lines: [line(), line({ id: 'l-2', suggestion: { source: text3Same(''), taken: false } })],
  blocks: [],
  intro: text3Same(''),
  validUntil: '2026-11-03',
  priceAsOf: '2026-10-04',
}
const sent = offer({ state: 'sent', next })

test('the next version can be written on only while the client has not decided', () => {
  const world = smallWorld({})
  // The first and last rows ask for a next version and get version 1: the draft has none, and the
  // confirmed offer no longer shows its own.
  const states = [
    [offer(), 'next'],
    [sent, 'sent'],
    [sent, 'next'],
    [{ ...sent, state: 'confirmed' as const }, 'next'],
  ] as const
  const seen = states.map(([record, viewed]) => {
    const { shown, isEditable, suggestions } = editedOffer(world, record, viewed)
    return [shown.number, isEditable, suggestions.length]
  })
  expect(seen).toEqual([
    [1, true, 0],
    [1, false, 0],
    [2, true, 1],
    [1, false, 0],
  ])
})

test('a next version without lines is not sent, whichever of the two is on the sheet', () => {
  // Dropping the first line leaves only the suggestion that nobody took over, which isn't enough
  // to send.
  const emptied = { ...sent, next: { ...next, lines: next.lines.slice(1) } }
  const canSend = (record: typeof sent) => editedOffer(smallWorld({}), record, 'sent').canSend
  expect([canSend(sent), canSend(emptied)]).toEqual([true, false])
})

test('a version written after the change to the small-business scheme costs less by its VAT', () => {
  // The scheme changes on 3 October, between the sent version of the 1st and the next one of the
  // 4th, so each is priced under its own.
  const history = [
    { from: '2026-01-01', scheme: 'regular' as const },
    { from: '2026-10-03', scheme: 'small' as const },
  ]
  const { sent: old, next: pending } = editedOffer(smallWorld({ workspace: { vat: { history } } }), sent, 'sent')
  expect(pending && compareVersions(old, pending)).toEqual({
    sentCents: 11_900,
    nextCents: 10_000,
    differenceCents: -1_900,
  })
})

test('drafts and opened offers are in work, the newest first', () => {
  const opens = [{ at: '2026-10-02T10:00', device: 'phone' as const, minutes: 2 }]
  const numbered = (number: string, more: Parameters<typeof offer>[0]) => offer({ id: number, number, ...more })
  const world = smallWorld({
    offers: [
      numbered('AN-1', {}),
      numbered('AN-2', { state: 'sent' }),
      numbered('AN-3', { state: 'sent', opens }),
      numbered('AN-4', { state: 'sent', opens, validUntil: '2026-10-01' }),
      numbered('AN-5', { state: 'confirmed', opens }),
    ],
  })
  // AN-2 was never opened, AN-4 ran out on 1 October despite its opening, and AN-5 is decided, so
  // those three drop out.
  expect(offersInWork(world).map(({ id }) => id)).toEqual(['AN-3', 'AN-1'])
})

test('a sending without record names its day and leaves out what is not known', () => {
  expect(sendingRecord(smallWorld({}), sent)).toMatchObject({ on: '2026-10-01', to: '', checksum: '' })
})
