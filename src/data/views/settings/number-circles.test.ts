/*
 * Pins the numbers shown on the last day of a year and on the first day of the next, with the same
 * stored numbering.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { numberCircleFacts } from './number-circles'

it('starts the circles anew with the year', () => {
  const numbering = {
    offer: { prefix: 'AN', year: 2026, next: 5 },
    invoice: { prefix: 'R', year: 2026, next: 1 },
  } as const
  expect(numberCircleFacts(smallWorld({ now: '2026-12-31T09:00', workspace: { numbering } }))).toMatchObject({
    offer: { last: 'AN-2026-0004', next: 'AN-2026-0005' },
    invoice: { last: undefined, next: 'R-2026-0001' },
    newYear: { date: '2027-01-01', first: 'R-2027-0001' },
  })
  // The stored year is still 2026 and `next` still 5, yet the offers begin again at 1.
  expect(numberCircleFacts(smallWorld({ now: '2027-01-01T09:00', workspace: { numbering } })).offer).toMatchObject({
    last: undefined,
    next: 'AN-2027-0001',
  })
})
