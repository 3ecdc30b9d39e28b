/*
 * Checks an invoice's status and amount due on single records, then its bucket and the totals in
 * one shared world. That world sets invoices against bank lines, reminders and an archived month,
 * so changing one record there can shift several expected sums.
 */
import { describe, expect, it } from 'vitest'
import type { Suggestion } from '../../records/bank'
import { smallWorld } from '../../store/testing'
import { bankLine, invoice, issuedInvoice } from '../../store/testing-records'
import { businessOverview } from '../day/business'
import { invoiceOverview } from './invoice-overview'
import { amountDue, daysOverdue, invoiceBucket, invoiceStatus, missingForIssue } from './invoices'

const today = '2026-10-05'

describe('invoiceStatus', () => {
  // Due one day before today, and reused with one change per case to show that paid, cancelled and
  // cancellation each take precedence over overdue. An invoice due today is still open.
  const overdue = issuedInvoice({ dueOn: '2026-10-04' })
  it.each([
    [issuedInvoice({ dueOn: today }), 'open'],
    [overdue, 'overdue'],
    [issuedInvoice({ ...overdue, paid: { on: today } }), 'paid'],
    [issuedInvoice({ ...overdue, state: 'cancelled' }), 'cancelled'],
    [issuedInvoice({ ...overdue, kind: 'cancellation' }), 'cancellation'],
  ])('case %#', (record, status) => expect(invoiceStatus(record, today)).toBe(status))

  it('counts the days since the due day', () => {
    expect(daysOverdue(overdue, today)).toBe(1)
    // Before the due day the count stays at zero instead of going negative.
    expect(daysOverdue(overdue, '2026-10-01')).toBe(0)
  })
})

it('takes part payments off what is due, down to nothing', () => {
  const due = (cents: number) => amountDue(issuedInvoice({ received: { cents, lineIds: [] } }))
  // From a gross of 11,900, a payment of 4,000 leaves 7,900. One of 12,000 would give -100, which
  // is raised to 0.
  expect([due(4_000), due(12_000)]).toEqual([7_900, 0])
})

it('names what a draft lacks', () => {
  // The gaps come in a fixed order, period before lines.
  expect(missingForIssue(invoice({ servicePeriod: null, lines: [] }))).toEqual(['servicePeriod', 'lines'])
  expect(missingForIssue(invoice())).toEqual([])
})

describe('the board and its overview', () => {
  const suggestion = (more: Partial<Suggestion>): Suggestion => ({
    invoiceIds: [],
    band: 3,
    by: 'rules',
    reasons: [],
    ...more,
  })
  const reminder = { step: 'reminder', state: 'prepared' } as const
  // The bank lines differ in how they point to an invoice: bk-1 names it, bk-2 lists it as an
  // alternative, and bk-3 is already matched and so no longer holds 'late' back from overdue.
  const world = smallWorld({
    archive: { paidInMonth: { month: '2026-09', count: 2, grossCents: 100 } },
    bank: [
      bankLine({ id: 'bk-1', state: 'suggested', suggestion: suggestion({ invoiceIds: ['named'] }) }),
      bankLine({ id: 'bk-2', suggestion: suggestion({ alternativeIds: ['alternative'] }) }),
      bankLine({ id: 'bk-3', state: 'matched', suggestion: suggestion({ invoiceIds: ['late'] }) }),
    ],
    invoices: [
      issuedInvoice({ id: 'named' }),
      issuedInvoice({ id: 'alternative', received: { cents: 1_900, lineIds: [] } }),
      issuedInvoice({ id: 'late', reminders: [reminder] }),
      issuedInvoice({ id: 'postponed', reminders: [{ ...reminder, postponedUntil: '2026-10-06' }] }),
      issuedInvoice({ id: 'paid-then', paid: { on: '2026-09-30' } }),
      issuedInvoice({ id: 'paid-now', paid: { on: '2026-10-01' } }),
      issuedInvoice({ id: 'taken-back', state: 'cancelled' }),
      issuedInvoice({ id: 'taking-back', kind: 'cancellation' }),
      invoice({ id: 'draft' }),
    ],
  })

  it('keeps an overdue invoice open while a waiting bank line names it', () => {
    const buckets = [...world.invoices.values()].map((record) => invoiceBucket(world, record, today))
    // Follows the order of the invoices above. The undefined is 'taking-back', which has no place
    // on the board.
    expect(buckets).toEqual(['open', 'open', 'overdue', 'overdue', 'paid', 'paid', 'cancelled', undefined, 'draft'])
  })

  it('sums what is due, and counts as paid what was paid in the month that the archive tells of', () => {
    // Open is 11,900 + (11,900 - 1,900) = 21,900; the alternative keeps its invoice open but
    // doesn't count as money waiting. The postponed letter isn't due, so one reminder remains.
    // Paid is the archive's 2 plus 'paid-then', 100 + 11,900 = 12,000; 'paid-now' falls in October
    // and is left out.
    expect(invoiceOverview(world)).toEqual({
      draft: { count: 1, grossCents: 11_900 },
      open: { count: 2, grossCents: 21_900, withMoney: 1 },
      overdue: { count: 2, grossCents: 23_800, withReminder: 1 },
      paid: { count: 3, grossCents: 12_000 },
      cancelled: { count: 1, grossCents: 11_900 },
    })
    // Receivables join both groups: 21,900 + 23,800 = 45,700 over four invoices.
    expect(businessOverview(world).receivables).toEqual({ count: 4, grossCents: 45_700, overdue: 2 })
  })
})
