/*
 * Compares the whole list that statementDays returns, so an extra day or a wrong order fails too.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { bankLine } from '../../store/testing-records'
import { statementDays } from './statement-days'

it('tells the days that were read from those that are missing', () => {
  const world = smallWorld({
    now: '2026-10-04T09:00',
    bank: [bankLine({ date: '2026-10-02' }), bankLine({ id: 'bk-b', date: '2026-10-02', state: 'matched' })],
  })
  // October 1 counts as read with 0 lines, since it lies before the limit. Of the two lines on
  // October 2, the matched one isn't waiting.
  expect(statementDays(world, '2026-10-02')).toEqual([
    { date: '2026-10-01', kind: 'read', lines: 0, waiting: 0 },
    { date: '2026-10-02', kind: 'read', lines: 2, waiting: 1 },
    { date: '2026-10-03', kind: 'missing' },
    { date: '2026-10-04', kind: 'today' },
  ])
})

it('has only today on the first of a month', () => {
  expect(statementDays(smallWorld({ now: '2026-10-01T09:00' }), '2026-09-28')).toEqual([
    { date: '2026-10-01', kind: 'today' },
  ])
})
