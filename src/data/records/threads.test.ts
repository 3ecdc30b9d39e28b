/*
 * Checks which members of a thread count as outside the firm.
 */
import { expect, test } from 'vitest'
import { owner, personWith, smallWorld } from '../store/testing'
import { isExternalMember } from './threads'

// The `customer` key alone decides for a contact. The unknown id `p-?` finds no person and counts
// as inside, like the owner.
test('contacts and guests are outside the firm', () => {
  const guest = personWith('p-gu', [], { guest: { organisation: 'Kanzlei', since: '2026-01-01' } })
  const { people } = smallWorld({ people: [owner, guest] })
  const members = [{ customer: 'c-a', contact: 'k-a' }, { person: 'p-gu' }, { person: owner.id }, { person: 'p-?' }]
  expect(members.map((member) => isExternalMember(people, member))).toEqual([true, true, false, false])
})
