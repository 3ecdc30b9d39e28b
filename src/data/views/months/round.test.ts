import { expect, it } from 'vitest'
import { sampleWorld } from '../../sample'
import { smallWorld } from '../../store/testing'
import { month } from '../testing-records'
import { roundItems, roundMonth } from './round'

it('takes the plainest decision first: lines, then categories, then missing receipts', () => {
  const world = sampleWorld()
  expect(roundItems(world, roundMonth(world)).map((item) => item.id)).toEqual([
    'bk-zwei',
    'bk-cent',
    'bk-family',
    'rc-bau',
    'rc-tank',
    'rc-fehlt',
  ])
})

it('is about the oldest open month, or the current one', () => {
  const months = [month({ id: '2026-10' }), month({ id: '2026-09' }), month({ id: '2026-08', state: 'closed' })]
  expect(roundMonth(smallWorld({ months }))).toBe('2026-09')
  expect(roundMonth(smallWorld({ now: '2026-11-02T08:00' }))).toBe('2026-11')
})
