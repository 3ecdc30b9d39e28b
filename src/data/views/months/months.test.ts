/*
 * Tests the month's checks, sums and closing rule, the VAT split per scheme, the receipt overview
 * and the gap check on invoice numbers. The shared records hold September entries beside October
 * ones that must stay out, and `baseline` adds figures from before the records, so the expected
 * numbers mix both sources.
 */
import { describe, expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { bankLine, issuedInvoice, line } from '../../store/testing-records'
import { receiptOverview } from '../receipts/receipts'
import { month, receipt, receiptDocument } from '../testing-records'
import { hasNumberGap, monthState, monthVat } from './months'

const baseline = {
  bankMatched: 10,
  receiptsComplete: 5,
  receiptsNetCents: 20_000,
  receiptsVatCents: 3_800,
  invoices: [{ month: '2026-09', count: 3, netCents: 100_000, vatCents: 19_000, paid: true }],
}
/**
 * Has no document but a found `candidate`, so it is open in the checks and enters only the
 * `withMissing` sums.
 */
const missing = receipt({
  id: 'rc-missing',
  document: null,
  category: null,
  state: 'missing',
  bookedCents: 1_190,
  candidate: receiptDocument,
})
/**
 * Invoice `c` takes back one of the others with its negative quantity, so `a`, `b` and `c`
 * together add 10,000 net. `d`, `rc-oct` and `bk-c` belong to October.
 */
const records = {
  invoices: [
    issuedInvoice({ id: 'a', number: 'R-2026-0011', state: 'cancelled' }),
    issuedInvoice({ id: 'b', number: 'R-2026-0009' }),
    issuedInvoice({ id: 'c', number: 'R-2026-0012', kind: 'cancellation', lines: [line({ qtyMilli: -1000 })] }),
    issuedInvoice({ id: 'd', number: 'R-2026-0013', issuedOn: '2026-10-01' }),
  ],
  receipts: [
    receipt(),
    receipt({ id: 'rc-open', category: null }),
    missing,
    receipt({ id: 'rc-oct', month: '2026-10' }),
  ],
  bank: [
    bankLine({ id: 'bk-a', date: '2026-09-30' }),
    bankLine({ id: 'bk-b', date: '2026-09-30', state: 'matched' }),
    bankLine({ id: 'bk-c', date: '2026-10-01' }),
  ],
}

describe('monthState', () => {
  it('checks the month and sums it with the figures from before the records', () => {
    // Bank: 10 older lines plus 2 make 12, one still waiting. Receipts: 5 older plus 3, less the
    // missing one, make 7, of which `rc-open` lacks a category. Invoices: 3 older plus 3. VAT
    // payable is 20,900 - 4,180 = 16,720, and with the candidate's 190 it falls to 16,530.
    expect(monthState(smallWorld({ ...records, months: [month({ baseline })] }), '2026-09')).toEqual({
      id: '2026-09',
      state: 'open',
      checks: {
        bank: { done: 11, total: 12, open: 1, openCents: 11_900 },
        receipts: { done: 6, total: 7, open: 1, openCents: 1_190 },
        expenses: { done: 7, total: 8, open: 1, openCents: 1_190 },
        invoices: {
          done: 6,
          total: 6,
          open: 0,
          openCents: 0,
          first: 'R-2026-0009',
          last: 'R-2026-0012',
          hasCancellation: true,
        },
      },
      sums: {
        incomeNetCents: 110_000,
        outputVatCents: 20_900,
        expenseNetCents: 22_000,
        inputVatCents: 4_180,
        payableCents: 16_720,
        invoiceCount: 6,
        receiptCount: 7,
      },
      withMissing: { expenseNetCents: 23_000, inputVatCents: 4_370, payableCents: 16_530, receiptCount: 8 },
      openItems: 3,
      canClose: false,
    })
  })

  it('can close once nothing is open, and only once', () => {
    const closable = (...months: Parameters<typeof month>) =>
      monthState(smallWorld({ receipts: [receipt()], months: [month(...months)] }), '2026-09')?.canClose
    expect(closable()).toBe(true)
    expect(closable({ state: 'closed' })).toBe(false)
    // Without a month record the result is undefined, not an empty state.
    expect(monthState(smallWorld(), '2026-09')).toBeUndefined()
  })

  it('shows a closed month as it was frozen', () => {
    const frozenSums = {
      incomeNetCents: 1_000,
      outputVatCents: 190,
      expenseNetCents: 500,
      inputVatCents: 95,
      invoiceCount: 1,
      receiptCount: 2,
      bankCount: 3,
      firstInvoice: 'R-2026-0001',
      lastInvoice: 'R-2026-0001',
    }
    // The live `records` would give other counts; the frozen sums win, and the payable VAT comes
    // out as 190 - 95 = 95.
    const state = monthState(smallWorld({ ...records, months: [month({ state: 'closed', frozenSums })] }), '2026-09')
    expect(state).toMatchObject({
      state: 'closed',
      checks: { bank: { done: 3, total: 3, open: 0 }, expenses: { total: 2 }, invoices: { total: 1 } },
      sums: { payableCents: 95 },
      withMissing: { payableCents: 95, receiptCount: 2 },
      openItems: 0,
    })
  })
})

it('gives a small business no VAT back, from the month in which the scheme applies', () => {
  const world = smallWorld({
    workspace: {
      vat: {
        history: [
          { from: '2015-01-01', scheme: 'regular' },
          { from: '2026-10-01', scheme: 'small' },
        ],
      },
    },
    receipts: [receipt(), receipt({ id: 'rc-oct', month: '2026-10' })],
  })
  // The scheme is read at the month's end, so September is still regular. October's 190 of VAT
  // moves into the expense: 1,000 + 190 = 1,190.
  expect(monthVat(world, '2026-09')).toMatchObject({ expenseNetCents: 1_000, inputVatCents: 190 })
  expect(monthVat(world, '2026-10')).toMatchObject({ expenseNetCents: 1_190, inputVatCents: 0 })
})

it('sums receipts by state, and those of one month with the older ones', () => {
  const paidByLine = receipt({ id: 'rc-line', booking: { kind: 'line', bankLineId: 'bk-a' } })
  // Its bank line isn't in the world, yet the receipt still counts among the read ones.
  const lineGone = receipt({ id: 'rc-gone', booking: { kind: 'line', bankLineId: 'bk-gone' } })
  const world = smallWorld({
    receipts: [paidByLine, lineGone, receipt({ state: 'check' }), missing],
    bank: [bankLine({ date: '2026-09-30' })],
    months: [month({ baseline })],
  })
  // The month's count is 5 older receipts plus 3 with a document, and its gross is 20,000 + 3,800
  // + 3 × 1,190 = 27,370. The missing receipt is told separately.
  expect(receiptOverview(world, '2026-09')).toEqual({
    read: { count: 2, grossCents: 2_380, since: '2026-09-30' },
    check: { count: 1, grossCents: 1_190 },
    missing: { count: 1, bookedCents: 1_190 },
    month: { id: '2026-09', count: 8, grossCents: 27_370, missing: 1 },
  })
})

// From 131 to 147 are 17 numbers, so 16 invoices leave a gap. Text without digits at its end can't
// be compared and counts as no gap.
it.each([
  ['R-2026-0131', 'R-2026-0147', 17, false],
  ['R-2026-0131', 'R-2026-0147', 16, true],
  ['', '', 0, false],
  ['R-2026-0131', 'Storno', 2, false],
])('the numbers %j to %j of %i invoices', (first, last, total, isGap) => {
  const check = { first, last, total, done: total, open: 0, openCents: 0, hasCancellation: false }
  expect(hasNumberGap(check)).toBe(isGap)
})
