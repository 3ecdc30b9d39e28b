/*
 * Checks that withPaidSince adds to a customer's recorded figures only what changed after their
 * day, and that agreedDays keeps to the earliest invoice.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { customer, issuedInvoice } from '../../store/testing-records'
import { agreedDays, withPaidSince } from './paid-since'

/**
 * The moment up to which the customer's record already counts payments; `before` and `since` lie
 * on either side of it.
 */
const figuresOf = '2026-10-01T09:00'
const before = { on: '2026-09-20', at: '2026-09-20T10:00' }
const since = { on: '2026-10-02', at: '2026-10-03T10:00' }
const paidBefore = { at: before.at, kind: 'paid' } as const

// The record says 3 invoices and 50,000 cents, and the invoice nets 10,000. In the last row it was
// counted before and is paid again, so nothing changes.
it.each([
  ['paid before', { paid: before }, 3, 50_000],
  ['paid since', { paid: since }, 4, 60_000],
  ['paid before, taken back', { trail: [paidBefore] }, 2, 40_000],
  ['paid before, taken back and paid since', { trail: [paidBefore], paid: since }, 3, 50_000],
])('counts an invoice that was %s', (_, change, paidInvoiceCount, revenueNetCents) => {
  const known = customer({ figuresOf, paidInvoiceCount: 3, revenueNetCents: 50_000 })
  const world = smallWorld({ customers: [known], invoices: [issuedInvoice(change)] })
  expect(withPaidSince(world, known)).toMatchObject({ paidInvoiceCount, revenueNetCents })
})

it('keeps to the term of the first invoices when the firm changes its own', () => {
  const early = issuedInvoice({ issuedOn: '2026-08-01', paymentDays: 14 })
  const late = issuedInvoice({ id: 'late', issuedOn: '2026-10-01', paymentDays: 30 })
  // The later invoice is given first, so that only sorting by issue date can yield 14.
  const world = smallWorld({ invoices: [late, early] })
  expect(agreedDays(world, early.customerId)).toBe(14)
  expect(agreedDays(world, 'c-new')).toBe(world.workspace.paymentDays)
})
