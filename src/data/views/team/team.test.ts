/*
 * Checks the order of the team, which covers still stand, and how years of service are counted
 * from dates of differing precision.
 */
import { expect, it } from 'vitest'
import type { Cover } from '../../records/people'
import { personWith, smallWorld } from '../../store/testing'
import { peopleByRole, serviceYear, standingCovers } from './team'

it('orders people by role, then by name', () => {
  const people = [
    personWith('p-z', [], { name: 'Zoe' }),
    personWith('p-a', [], { name: 'Ärzte Anna' }),
    personWith('p-o', [], { name: 'Olga', role: 'owner' }),
  ]
  // German collation puts Ä beside A; by character codes, Ärzte would come after Zoe.
  expect(peopleByRole(smallWorld({ people })).map(({ id }) => id)).toEqual(['p-o', 'p-a', 'p-z'])
})

it('finds the covers that have not ended, the earliest first', () => {
  const cover = (start: string, end: string): Cover => ({
    id: start,
    from: 'p-ow',
    to: 'p-tr',
    start,
    end,
    items: [],
    prepared: '2026-09-01T10:00',
  })
  const covers = [
    cover('2026-11-01', '2026-11-05'),
    cover('2026-10-01', '2026-10-05'),
    cover('2026-09-01', '2026-10-04'),
  ]
  // A cover that hasn't begun counts as well; only the one that ended on 4 October drops out.
  expect(standingCovers(smallWorld({ covers }), 'p-ow').map(({ id }) => id)).toEqual(['2026-10-01', '2026-11-01'])
})

// Only months count: from 2023-10 to 2026-10 are 36, which makes year 4, and from 2023-11 are 35,
// still year 3.
it.each([
  ['2023', 4],
  ['2023-10', 4],
  ['2023-11', 3],
  ['2026-10-05', 1],
])('someone who came in %s is in year %d', (since, year) => expect(serviceYear(since, '2026-10-05')).toBe(year))
