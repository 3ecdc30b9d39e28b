/*
 * Checks the date that follows a hand-over, the reason why a task can't be handed over, and the
 * choice of a recipient from rights, absences and roles.
 */
import { expect, it } from 'vitest'
import { owner, personWith, smallWorld } from '../../store/testing'
import { coverTasks, likelyRecipient, nextMonday } from './hand-over'

// A Monday leads to the one after it: 8 minus weekday 1 adds 7 days, while Saturday adds 2.
it.each([
  ['2026-10-03', '2026-10-05'],
  ['2026-10-05', '2026-10-12'],
])('after %s comes Monday %s', (day, monday) => expect(nextMonday(day)).toBe(monday))

it('names whose right is missing for a task', () => {
  const world = smallWorld({ people: [owner, personWith('p-a', ['send']), personWith('p-b', ['match', 'send'])] })
  const lacking = (from: string, to: string) => coverTasks(world, from, to).map((task) => task.lacking)
  const [no, giver, recipient] = ['nobody', 'giver', 'recipient']
  expect(lacking('p-ow', 'p-b')).toEqual([no, no, no, no, no, recipient])
  // The giver is looked at first, so the last task names the giver although `p-b` lacks that right
  // too.
  expect(lacking('p-a', 'p-b')).toEqual([giver, no, no, giver, no, giver])
})

it('prefers somebody who is there and may do something, then the office', () => {
  const office = personWith('p-of', ['send', 'match'])
  const people = [
    owner,
    personWith('p-tr', [], { role: 'trainee' }),
    personWith('p-jo', ['send'], { role: 'journeyman' }),
    office,
  ]
  const holiday = {
    id: 'cv-a',
    from: office.id,
    to: owner.id,
    start: '2026-10-07',
    end: '2026-10-16',
    items: [],
    prepared: '2026-10-01T10:00',
  }
  const world = smallWorld({ people, covers: [holiday] })
  // The last day of an absence still counts: the office is away through the 16th, and the trainee
  // has no rights.
  expect(likelyRecipient(world, owner.id, '2026-10-16', '2026-10-17')?.id).toBe('p-jo')
  expect(likelyRecipient(world, owner.id, '2026-10-17', '2026-10-18')?.id).toBe(office.id)
})
