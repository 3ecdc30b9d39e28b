import { expect, it } from 'vitest'
import type { Reminder } from '../../records/invoices'
import { smallWorld } from '../../store/testing'
import { issuedInvoice } from '../../store/testing-records'
import { callFirstUntil, lastStepAfterSending } from './dunning-letters'

const first: Reminder = { step: 'first', state: 'prepared', preparedAt: '2026-10-05T07:00' }
const world = smallWorld()

it('puts a letter off to its deadline, or by the least gap when that is over', () => {
  expect(callFirstUntil(world, { ...first, payBy: '2026-10-14' })).toBe('2026-10-14')
  expect(callFirstUntil(world, { ...first, payBy: '2026-10-05' })).toBe('2026-10-12')
  expect(callFirstUntil(world, first)).toBe('2026-10-12')
})

it.each([
  ['2026-08-01', '2026-10-12'],
  ['2026-10-01', '2026-11-05'],
])('names the day of the last step for an invoice due on %s', (dueOn, day) => {
  const invoice = issuedInvoice({ dueOn, reminders: [first] })
  expect(lastStepAfterSending(world, { invoice, reminder: first })).toBe(day)
})
