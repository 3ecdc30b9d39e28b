/*
 * Checks who may close and reopen an account or sign out a device, and until when. Each rule runs
 * through `run` on a small world, and its value or the exact `DomainError` is compared. Later
 * steps start from the world that an earlier run returned.
 */
import { expect, test } from 'vitest'
import type { Device } from '../records/people'
import { DomainError } from '../store/errors'
import { owner, personWith, run, smallWorld, trainee } from '../store/testing'
import { text3Same } from '../values/text3'
import { closeAccount, reopenAccount, signOutDevice } from './account'

test('notice of the account can be taken back until the last day', () => {
  const closed = run(smallWorld(), (ctx) => closeAccount(ctx, owner.id))
  const { closing } = closed.value
  // Reading stays possible for 90 days after the last day: 30 in November, 31 in December and 29
  // in January.
  expect(closing).toMatchObject({ lastDay: '2026-10-31', readUntil: '2027-01-29', at: '2026-10-05T09:01' })
  expect(closing?.code).toMatch(/^TS-/)
  expect(() => run(closed.world, (ctx) => closeAccount(ctx, owner.id))).toThrow(
    new DomainError('exists', { what: 'closing' }),
  )

  const reopenOn = (day: string) =>
    run({ ...closed.world, now: `${day}T12:00` }, (ctx) => reopenAccount(ctx, owner.id)).value
  // The last day itself still counts. The strict comparison also fails if a `closing` key is left
  // behind holding undefined.
  expect(reopenOn('2026-10-31')).toStrictEqual(smallWorld().workspace)
  expect(() => reopenOn('2026-11-01')).toThrow(new DomainError('limit', { what: 'closing', validUntil: '2026-10-31' }))
  expect(() => run(smallWorld(), (ctx) => reopenAccount(ctx, owner.id))).toThrow(
    new DomainError('state', { what: 'closing' }),
  )
})

test('a device is signed out by its person or the owner', () => {
  const colleague = personWith('p-jb', [])
  const device: Device = {
    id: 'dv-tr',
    kind: 'phone',
    name: text3Same('Telefon'),
    person: trainee.id,
    pairedOn: '2026-01-01',
    lastAt: '2026-10-05T08:00',
    state: 'signedIn',
  }
  const world = smallWorld({ people: [owner, trainee, colleague], devices: [device] })
  const signOut = (by: string) => run(world, (ctx) => signOutDevice(ctx, by, device.id)).value.state
  expect([signOut(owner.id), signOut(trainee.id)]).toEqual(['signedOut', 'signedOut'])
  // The colleague has no rights and isn't the person of this device, so neither ground applies.
  expect(() => signOut(colleague.id)).toThrow(new DomainError('forbidden', { by: colleague.id, right: 'device' }))
})
