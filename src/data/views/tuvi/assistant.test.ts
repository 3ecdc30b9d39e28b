/*
 * Checks the hour at which something put off comes back and the yearly numbering of commissions.
 */
import { expect, it } from 'vitest'
import type { TuviRun } from '../../records/assistant'
import { smallWorld } from '../../store/testing'
import { text3Same } from '../../values/text3'
import { laterStamp, nextRunId } from './assistant'

// Four hours are added and minutes dropped: 13:59 gives 17 and stays on the day, 14:00 gives 18
// and moves to 08:00 the next morning, here across a month end.
it.each([
  ['2026-10-05T09:12', '2026-10-05T13:00'],
  ['2026-10-05T03:12', '2026-10-05T07:00'],
  ['2026-10-05T13:59', '2026-10-05T17:00'],
  ['2026-10-31T14:00', '2026-11-01T08:00'],
])('comes back after %s at %s', (stamp, later) => expect(laterStamp(stamp)).toBe(later))

// Only numbers of the world's year count, so 93 wins over last year's 400, and run-7 fails the
// pattern.
it.each([
  [['K-2026-0093', 'K-2026-0009', 'K-2025-0400', 'run-7'], 'K-2026-0094'],
  [['K-2025-0093'], 'K-2026-0001'],
])('after %j the next commission is %s', (ids, next) => {
  const run = (id: string): TuviRun => ({
    id,
    kind: 'followUps',
    ask: text3Same(''),
    by: 'p-ow',
    at: '2026-10-01T10:00',
  })
  expect(nextRunId(smallWorld({ runs: ids.map(run) }))).toBe(next)
})
