/*
 * Accepts an invitation and renews a bank's consent, and checks that either is refused for a
 * connection of the other sort. The dates follow from the small world's clock, which stands at
 * 2026-10-05.
 */
import { expect, test } from 'vitest'
import type { Connection } from '../records/connections'
import { DomainError } from '../store/errors'
import { run, smallWorld } from '../store/testing'
import { acceptConnection, renewConnection } from './connections'

test('an invitation is accepted, and the consent of a connected bank renewed', () => {
  const bank: Connection = { id: 'cn-bank', kind: 'bank', state: 'connected' }
  const mail: Connection = { id: 'cn-mail', kind: 'mail', state: 'invitation' }
  const world = smallWorld({ connections: [bank, mail] })
  expect(run(world, (ctx) => acceptConnection(ctx, 'cn-mail')).value).toEqual({
    ...mail,
    state: 'connected',
    since: '2026-10-05',
  })
  expect(() => run(world, (ctx) => acceptConnection(ctx, 'cn-bank'))).toThrow(
    new DomainError('state', { what: 'cn-bank', state: 'connected' }),
  )
  const renewed = run(world, (ctx) => renewConnection(ctx, 'cn-bank')).world
  // That is 90 days after 2026-10-05: 26 left in October, 30 in November, 31 in December and 3 in
  // January.
  expect(renewed.account.consentUntil).toBe('2027-01-03')
  // Renewing writes to the account and leaves the connections as they were.
  expect(renewed.connections).toEqual(world.connections)
  expect(() => run(world, (ctx) => renewConnection(ctx, 'cn-mail'))).toThrow(
    new DomainError('state', { what: 'cn-mail', state: 'invitation' }),
  )
})
