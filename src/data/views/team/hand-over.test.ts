import { expect, it } from 'vitest'
import { owner, personWith, smallWorld } from '../../store/testing'
import { coverTasks, nextMonday } from './hand-over'

it.each([
  ['2026-10-03', '2026-10-05'],
  ['2026-10-05', '2026-10-12'],
])('after %s comes Monday %s', (day, monday) => expect(nextMonday(day)).toBe(monday))

it('names whose right is missing for a task', () => {
  const world = smallWorld({ people: [owner, personWith('p-a', ['send']), personWith('p-b', ['match', 'send'])] })
  const lacking = (from: string, to: string) => coverTasks(world, from, to).map((task) => task.lacking)
  const [no, giver, recipient] = ['nobody', 'giver', 'recipient']
  expect(lacking('p-ow', 'p-b')).toEqual([no, no, no, no, no, recipient])
  expect(lacking('p-a', 'p-b')).toEqual([giver, no, no, giver, no, giver])
})
