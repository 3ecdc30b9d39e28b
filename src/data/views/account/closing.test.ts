/*
 * Checks what is reported as still open when an account closes, and who is told of it. Each test
 * builds a small world and changes only the records that matter to it.
 */
import { expect, test } from 'vitest'
import { owner, personWith, smallWorld } from '../../store/testing'
import { month } from '../testing-records'
import { closeFacts, closeNoticeRecipients } from './closing'

test('last month is named only while it is open, also without an open item', () => {
  const lastMonth = (months: Parameters<typeof month>[0][]) =>
    closeFacts(smallWorld({ months: months.map(month) })).month
  expect(lastMonth([{}])).toEqual({ id: '2026-09', open: 0 })
  // A closed last month gives null, and so does a world whose only month is an older one.
  expect([lastMonth([{ state: 'closed' }]), lastMonth([{ id: '2026-08' }])]).toEqual([null, null])
})

test('colleagues are told by role and name, and a guest only with access', () => {
  const recipients = (revoked?: string) =>
    closeNoticeRecipients(
      smallWorld({
        people: [
          personWith('p-z', [], { role: 'journeyman', name: 'Zoe' }),
          owner,
          personWith('p-b', [], { role: 'journeyman', name: 'Ben' }),
          personWith('p-g', [], {
            role: 'adviser',
            guest: { organisation: 'Kanzlei', since: '2026-01-01', ...(revoked && { revoked }) },
          }),
          personWith('p-o', [], { name: 'Ina' }),
        ],
      }),
    )
  // Ina comes first although Ben precedes her by name, since role counts before name. The owner is
  // left out, and the guest shows only as a flag, not among the names.
  expect(recipients()).toEqual({ names: ['Ina', 'Ben', 'Zoe'], guest: true })
  expect(recipients('2026-10-01T08:00').guest).toBe(false)
})
