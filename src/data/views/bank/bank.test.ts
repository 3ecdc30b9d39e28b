/*
 * Checks the totals that `bankOverview` gives for each state of a bank line.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { bankLine } from '../../store/testing-records'
import { bankOverview } from './bank'

it('sums the lines by state, money without a receipt as a positive amount', () => {
  const world = smallWorld({
    bank: [
      bankLine({ id: 'a', state: 'suggested', amountCents: 500 }),
      bankLine({ id: 'b', state: 'unknown', amountCents: -200 }),
      bankLine({ id: 'c', state: 'noReceipt', amountCents: -300 }),
      bankLine({ id: 'd', state: 'matched' }),
    ],
  })
  // Waiting joins suggested and unknown with their signs kept: 500 and -200 make 300. Only
  // `noReceipt` turns its -300 positive, and matched lines are counted without a sum.
  expect(bankOverview(world)).toEqual({
    suggested: { count: 1, cents: 500 },
    unknown: { count: 1, cents: -200 },
    noReceipt: { count: 1, cents: 300 },
    matched: { count: 1 },
    waiting: { count: 2, cents: 300 },
  })
})
