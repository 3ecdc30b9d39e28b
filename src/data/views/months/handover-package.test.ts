/*
 * Tests both sources of the handover package: the newest month already handed over, and last
 * month's live figures when there is none.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { issuedInvoice } from '../../store/testing-records'
import { month, receipt } from '../testing-records'
import { handoverPackage } from './handover-package'

const handedOver = { to: 'Lenz', at: '2026-09-05T10:00', files: 4, bookings: 9, pages: 1, opened: [] }

it('is the last one that was handed over, else what last month’s would hold', () => {
  const records = { invoices: [issuedInvoice()], receipts: [receipt()] }
  // 2026-09 is newer but not handed over, so 2026-08 wins.
  const months = [month({ id: '2026-08', handedOver }), month({ id: '2026-07', handedOver }), month()]
  expect(handoverPackage(smallWorld({ ...records, months }))).toEqual({ month: '2026-08', files: 4, bookings: 9 })
  // One receipt is one file; with the one invoice it makes two bookings.
  expect(handoverPackage(smallWorld({ ...records, months: [month()] }))).toEqual({
    month: '2026-09',
    files: 1,
    bookings: 2,
  })
  // Without a record of the month both counts are 0, though the world holds an invoice and a
  // receipt.
  expect(handoverPackage(smallWorld(records))).toEqual({ month: '2026-09', files: 0, bookings: 0 })
})
