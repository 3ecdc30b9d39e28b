/*
 * Checks how far a reading can be relied on: which field a person should look at first, and how
 * well a found document fits an expense without a receipt.
 */
import { describe, expect, it } from 'vitest'
import type { Band } from '../../records/bank'
import { smallWorld } from '../../store/testing'
import { bankLine } from '../../store/testing-records'
import { receipt, receiptDocument } from '../testing-records'
import { candidateFit, weakestField } from './reading'

// Any band below 3 counts as weak, and the order of the fields decides, not the lowest band: with
// 2 and 1 the supplier still comes before the date.
it.each<[Band, Band, ReturnType<typeof weakestField>]>([
  [3, 3, undefined],
  [3, 1, 'date'],
  [2, 1, 'supplier'],
])('with the bands %i and %i a person looks first at the field that comes first: %s', (supplier, date, weakest) => {
  const { fields } = receiptDocument
  const read = {
    ...fields,
    supplier: { ...fields.supplier, band: supplier },
    date: { ...fields.date, band: date },
  }
  expect(weakestField({ ...receiptDocument, fields: read })).toBe(weakest)
})

describe('candidateFit', () => {
  const world = smallWorld({ bank: [bankLine({ id: 'bk-a', date: '2026-09-11' })] })
  // The payment is on the 11th, so a mail of the 8th gives -3 days.
  const missing = receipt({ document: null, bookedCents: 1_190, booking: { kind: 'line', bankLineId: 'bk-a' } })
  // The band follows the amount alone: another supplier keeps 3 but isn't alike. Names are
  // normalized first, so case and spacing don't matter. Without a bank line the days are 0.
  it.each([
    ['another supplier', { supplier: 'Elektro Klein' }, {}, { isAlike: false, band: 3, daysAfter: 1 }],
    ['amount and supplier', { supplier: ' elektro  groß' }, {}, { isAlike: true, band: 3, daysAfter: 1 }],
    ['another amount', { bookedCents: 1_200 }, {}, { isAlike: false, band: 1, daysAfter: 1 }],
    ['a mail before the payment', {}, { receivedOn: '2026-09-08' }, { isAlike: true, band: 3, daysAfter: -3 }],
    ['no line', { booking: { kind: 'none' } }, {}, { isAlike: true, band: 3, daysAfter: 0 }],
  ] as const)('compares %s', (_, expense, paper, fit) => {
    expect(candidateFit(world, { ...missing, ...expense }, { ...receiptDocument, ...paper })).toEqual(fit)
  })
})
