/*
 * Tests invitations, rights and guest access as the owner, with one refused call by an office
 * member. Worlds are handed from one run to the next where a test depends on what happened before.
 */
import { expect, test } from 'vitest'
import { DomainError } from '../store/errors'
import { owner, personWith, run, smallWorld } from '../store/testing'
import { invitePerson, setGuestAccess, setRight, withdrawInvitation } from './team'

/**
 * The stored address has capitals, so the invitation test below also covers how stored addresses
 * are compared.
 */
const office = personWith('p-rv', ['send', 'match', 'closeMonth'], { email: 'Rita@Weber.example' })
const colleague = personWith('p-jb', ['send'])
const guest = personWith('p-kl', ['readPackage'], { guest: { organisation: 'Kanzlei', since: '2020-01-01' } })
const people = [owner, office, colleague, guest]

test('an address is invited once, and never that of somebody who is here', () => {
  const invite = (world: ReturnType<typeof smallWorld>, email: string, by = owner.id) =>
    run(world, (ctx) => invitePerson(ctx, by, { email, role: 'office' }))
  const start = smallWorld({ people })
  const first = invite(start, ' Neu@Weber.example ')
  expect(first.value).toMatchObject({ id: 'iv-1-2026-10-05', email: 'neu@weber.example' })
  const second = invite(first.world, 'zwei@weber.example')
  const withdrawn = run(second.world, (ctx) => withdrawInvitation(ctx, owner.id, first.value.id))
  // With the first invitation withdrawn only number 2 is left, yet the next id carries 3: the
  // number of the withdrawn one is not used again here.
  expect(invite(withdrawn.world, 'drei@weber.example').value.id).toBe('iv-3-2026-10-05')

  expect(() => invite(first.world, 'NEU@weber.example')).toThrow(
    new DomainError('exists', { name: 'neu@weber.example' }),
  )
  expect(() => invite(start, 'RITA@WEBER.EXAMPLE')).toThrow(new DomainError('exists', { name: 'rita@weber.example' }))
  expect(() => invite(start, 'neu@weber')).toThrow(new DomainError('invalid', { what: 'email' }))
  // The address is empty too, but the missing right is reported, because it is checked first.
  expect(() => invite(start, '', office.id)).toThrow(new DomainError('forbidden', { by: office.id, right: 'owner' }))
})

test('rights of the owner and of guests are fixed', () => {
  const set = (id: string) => run(smallWorld({ people }), (ctx) => setRight(ctx, owner.id, id, 'issue', true))
  // One right changes and the others stay as they were.
  expect(set(office.id).value.rights).toEqual({ ...office.rights, issue: true })
  expect(() => set(owner.id)).toThrow(new DomainError('state', { what: 'owner', state: 'fixed' }))
  expect(() => set(guest.id)).toThrow(new DomainError('state', { what: 'fixed', state: 'guest' }))
})

test("a guest's access is taken away and given back", () => {
  const access = (world: ReturnType<typeof smallWorld>, id: string, revoke: boolean) =>
    run(world, (ctx) => setGuestAccess(ctx, owner.id, id, revoke))
  const revoked = access(smallWorld({ people }), guest.id, true)
  // The moment of the revocation is stored, one that lies a minute after nine in this world.
  expect(revoked.value.guest?.revoked).toBe('2026-10-05T09:01')
  // The strict comparison would notice a leftover `revoked: undefined`, which toEqual would let
  // pass.
  expect(access(revoked.world, guest.id, false).value).toStrictEqual(guest)
  expect(() => access(revoked.world, office.id, true)).toThrow(
    new DomainError('state', { what: office.id, state: 'notGuest' }),
  )
})
