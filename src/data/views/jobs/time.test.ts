/*
 * Tests which time entries and passed-on receipts count as unbilled in a small world with a draft,
 * a cancelled invoice by effort and another cancelled invoice. One set of records feeds all three
 * lookups.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { invoice } from '../../store/testing-records'
import { receipt, timeEntry } from '../testing-records'
import { customersWithUnbilledTime, unbilledPassedOnReceipts, unbilledTimeEntries } from './time'

it('bills time and passed-on expenses once, and again after their invoice by effort was cancelled', () => {
  const passOn = (billedOn?: string) => ({ passOn: { customerId: 'c-a', ...(billedOn && { billedOn }) } })
  const world = smallWorld({
    invoices: [
      invoice({ id: 'draft' }),
      invoice({ id: 'cancelled', kind: 'hours', state: 'cancelled' }),
      invoice({ id: 'with-material', state: 'cancelled' }),
    ],
    timeEntries: [
      timeEntry({ id: 'billed', customerId: 'c-b', billedOn: 'draft' }),
      timeEntry({ id: 'with-material', billedOn: 'with-material' }),
      timeEntry({ id: 'again', billedOn: 'cancelled' }),
      timeEntry({ id: 'new' }),
    ],
    receipts: [
      receipt({ id: 'billed', ...passOn('draft') }),
      receipt({ id: 'again', ...passOn('cancelled') }),
      receipt({ id: 'new', ...passOn() }),
      receipt({ id: 'missing', ...passOn(), document: null }),
    ],
  })
  // The entry on `with-material` stays out although its invoice is cancelled, because only a
  // cancelled invoice of kind `hours` frees its time.
  expect(unbilledTimeEntries(world, 'c-a').map((entry) => entry.id)).toEqual(['again', 'new'])
  // The only entry of c-b sits on the draft, so c-b isn't listed.
  expect(customersWithUnbilledTime(world)).toEqual(['c-a'])
  // `missing` is unbilled too, but a receipt without a document is left out.
  expect(unbilledPassedOnReceipts(world, 'c-a').map((record) => record.id)).toEqual(['again', 'new'])
})
