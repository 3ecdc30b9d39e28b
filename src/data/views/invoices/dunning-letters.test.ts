/*
 * Checks how long a letter is put off when the client is called first, and which letters of a run
 * may go out together.
 */
import { expect, it } from 'vitest'
import type { Reminder } from '../../records/invoices'
import { smallWorld } from '../../store/testing'
import { bankLine, customer, issuedInvoice } from '../../store/testing-records'
import { callFirstUntil, mailableLetters } from './dunning-letters'

const first: Reminder = { step: 'first', state: 'prepared', preparedAt: '2026-10-05T07:00' }
const world = smallWorld()

it('puts a letter off to its deadline, or by the least gap when that is over', () => {
  expect(callFirstUntil(world, { ...first, payBy: '2026-10-14' })).toBe('2026-10-14')
  // A deadline of today no longer lies ahead, so the gap of 7 days counts from the 5th and gives
  // the 12th.
  expect(callFirstUntil(world, { ...first, payBy: '2026-10-05' })).toBe('2026-10-12')
  expect(callFirstUntil(world, first)).toBe('2026-10-12')
})

// The payment is noted for job j-a alone, so only that invoice's letter drops out.
it('sends no letter with the others to a client who has paid more than is open', () => {
  const match = { kind: 'prepayment', jobId: 'j-a', by: 'p-ow', at: '2026-10-01T09:00' } as const
  const invoices = ['j-a', 'j-b'].map((jobId) => issuedInvoice({ id: jobId, jobId, reminders: [first] }))
  const bank = [bankLine({ state: 'matched', match, amountCents: 20_000 })]
  const letters = mailableLetters(smallWorld({ customers: [customer()], invoices, bank }))
  expect(letters.map(({ invoice }) => invoice.id)).toEqual(['j-b'])
})
