/*
 * Checks which items the round asks about, in which order, and which month counts as the current
 * one. The first test reads the sample world, while the others build small worlds with just the
 * records that decide the case. Ids are compared as ordered lists, so a change in sorting fails
 * here as surely as a lost item.
 */
import { expect, it } from 'vitest'
import type { BankLine } from '../../records/bank'
import { sampleWorld } from '../../sample'
import { smallWorld } from '../../store/testing'
import { bankLine } from '../../store/testing-records'
import { month } from '../testing-records'
import { linesChangedSince } from './close'
import { currentMonth } from './months'
import { roundItems } from './round'

it('takes the plainest decision first: lines, then categories, then missing receipts', () => {
  const world = sampleWorld()
  expect(roundItems(world, currentMonth(world)).map((item) => item.id)).toEqual([
    'bk-zwei',
    'bk-cent',
    'bk-family',
    'rc-bau',
    'rc-tank',
    'rc-fehlt',
  ])
})

it('begins with a payment that was put into it, of whatever month, until it is matched', () => {
  const answered = { choice: 'round', by: 'p-ow', at: '2026-10-05T09:00' } as const
  const message = {
    id: 'm',
    kind: 'payment',
    order: 'so',
    at: '2026-10-05T08:00',
    refs: { lineId: 'bk-a' },
    answered,
  } as const
  // The second line keeps the builder's default id, which has to be the bk-a that the message
  // refers to.
  const lines = (state: BankLine['state']) => [
    bankLine({ id: 'bk-old', date: '2026-09-02' }),
    bankLine({ date: '2026-10-02', state }),
  ]
  const idsWith = (state: BankLine['state']) =>
    roundItems(smallWorld({ messages: [message], bank: lines(state) }), '2026-09').map(({ id }) => id)
  // The October payment isn't among September's items. It gets in through the answered message
  // alone, and therefore stands ahead of bk-old.
  expect(idsWith('suggested')).toEqual(['bk-a', 'bk-old'])
  expect(idsWith('matched')).toEqual(['bk-old'])
})

it('takes a payment that waits again though its month is closed', () => {
  const closed = { by: 'p-ow', at: '2026-09-04T08:00', checksum: '' }
  const match = { kind: 'invoice', by: 'p-ow' } as const
  const august = { date: '2026-08-20' } as const
  const world = smallWorld({
    months: [month({ id: '2026-09' }), month({ id: '2026-08', state: 'closed', closed })],
    bank: [
      bankLine({ id: 'now', date: '2026-09-02' }),
      bankLine({ id: 'late', ...august }),
      bankLine({ id: 'anew', ...august, state: 'matched', match: { ...match, at: '2026-09-05T08:00' } }),
      bankLine({ id: 'before', ...august, state: 'matched', match: { ...match, at: '2026-09-01T08:00' } }),
    ],
  })
  // The line matched anew did change after the closing, but the round keeps only lines that still
  // wait. Late ones come before the month's own.
  expect(roundItems(world, '2026-09').map(({ id }) => id)).toEqual(['late', 'now'])
  // The open September is asked too and adds nothing, although its line waits.
  const changed = [...world.months.values()].flatMap((each) => linesChangedSince(world, each))
  // The closing on 4 September at 08:00 divides the two matches: the one of the 5th counts as a
  // change, the one of the 1st doesn't.
  expect(changed.map(({ id }) => id)).toEqual(['late', 'anew'])
})

it('is about the oldest open month, or the current one', () => {
  const months = [month({ id: '2026-10' }), month({ id: '2026-09' }), month({ id: '2026-08', state: 'closed' })]
  // The months are listed newest first, so taking the first open one would wrongly give October.
  expect(currentMonth(smallWorld({ months }))).toBe('2026-09')
  expect(currentMonth(smallWorld({ now: '2026-11-02T08:00' }))).toBe('2026-11')
})
