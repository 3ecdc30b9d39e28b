/*
 * Checks which month navCounts picks and what it counts with and without an open one.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { bankLine } from '../../store/testing-records'
import { month, receipt } from '../testing-records'
import { navCounts } from './nav-counts'

/**
 * Shared by both tests, so that only the months make the difference.
 */
const receipts = [receipt({ document: null, state: 'missing', month: '2026-08' })]

it('counts the open items of the oldest open month', () => {
  // The months are out of order, and the oldest is closed and must be passed over.
  const world = smallWorld({
    months: [month({ id: '2026-09' }), month({ id: '2026-08' }), month({ id: '2026-07', state: 'closed' })],
    bank: [bankLine({ date: '2026-09-02' }), bankLine({ id: 'bk-b', state: 'noReceipt', amountCents: -100 })],
    receipts,
  })
  // The payment of September counts although the month is August.
  expect(navCounts(world)).toMatchObject({ monthId: '2026-08', month: 1, receipts: 1, payments: 2 })
})

// The month is null, not 0, while the receipts drop to 0.
it('counts neither a month nor receipts when no month is open', () => {
  expect(navCounts(smallWorld({ receipts }))).toMatchObject({ monthId: null, month: null, receipts: 0 })
})
