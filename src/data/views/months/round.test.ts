import { expect, it } from 'vitest'
import type { BankLine } from '../../records/bank'
import { sampleWorld } from '../../sample'
import { smallWorld } from '../../store/testing'
import { bankLine } from '../../store/testing-records'
import { month } from '../testing-records'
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
  const lines = (state: BankLine['state']) => [
    bankLine({ id: 'bk-old', date: '2026-09-02' }),
    bankLine({ date: '2026-10-02', state }),
  ]
  const idsWith = (state: BankLine['state']) =>
    roundItems(smallWorld({ messages: [message], bank: lines(state) }), '2026-09').map(({ id }) => id)
  expect(idsWith('suggested')).toEqual(['bk-a', 'bk-old'])
  expect(idsWith('matched')).toEqual(['bk-old'])
})

it('is about the oldest open month, or the current one', () => {
  const months = [month({ id: '2026-10' }), month({ id: '2026-09' }), month({ id: '2026-08', state: 'closed' })]
  expect(currentMonth(smallWorld({ months }))).toBe('2026-09')
  expect(currentMonth(smallWorld({ now: '2026-11-02T08:00' }))).toBe('2026-11')
})
