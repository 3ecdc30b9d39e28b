/*
 * Holds two months of bookkeeping state, one open and one closed, as fixed records. The closed one
 * carries the handover and the frozen sums on top of its baseline.
 */
import type { Month } from '../records/months'
import { names } from './names'

/**
 * The closed month's frozen sums must agree with its baseline: 690400 and 131176 cents appear in
 * both, as do 24 receipts and 36 bank entries. R-2026-0116 to R-2026-0130 makes the 15 invoices.
 */
export const sampleMonths: readonly Month[] = [
  {
    id: '2026-09',
    state: 'open',
    vatReturnDue: '2026-11-10',
    baseline: {
      bankMatched: 35,
      receiptsComplete: 21,
      receiptsNetCents: 647599,
      receiptsVatCents: 123044,
      invoices: [{ month: '2026-09', count: 5, netCents: 1229700, vatCents: 233643, paid: true }],
    },
  },
  {
    id: '2026-08',
    state: 'closed',
    vatReturnDue: '2026-10-12',
    baseline: {
      bankMatched: 36,
      receiptsComplete: 24,
      receiptsNetCents: 690400,
      receiptsVatCents: 131176,
      invoices: [],
    },
    closed: { by: 'p-ea', at: '2026-09-04T08:15', checksum: '9d47…13ce' },
    handedOver: {
      to: names.adviser,
      at: '2026-09-04T08:20',
      files: 24,
      bookings: 58,
      pages: 3,
      opened: ['2026-09-05T10:12', '2026-09-09T16:40'],
    },
    frozenSums: {
      incomeNetCents: 1624000,
      outputVatCents: 308560,
      expenseNetCents: 690400,
      inputVatCents: 131176,
      invoiceCount: 15,
      receiptCount: 24,
      bankCount: 36,
      firstInvoice: 'R-2026-0116',
      lastInvoice: 'R-2026-0130',
    },
  },
]
