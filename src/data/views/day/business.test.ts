/*
 * Checks how invoices for a confirmed offer lower what is still to be billed, and when the offer
 * counts as partly billed.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { invoice, issuedInvoice, line, offer } from '../../store/testing-records'
import { businessOverview, isPartlyBilled } from './business'

it('takes off a confirmed offer what was billed of it', () => {
  const confirmed = offer({ state: 'confirmed', lines: [line({ unitPriceCents: 30_000 })] })
  const offerId = confirmed.id
  // Builds a new world for each set of invoices around the same offer.
  const toBill = (...invoices: ReturnType<typeof invoice>[]) => {
    const world = smallWorld({ offers: [confirmed], invoices })
    const { count, grossCents } = businessOverview(world).confirmed
    return [count, grossCents, isPartlyBilled(world)]
  }
  const deposit = issuedInvoice({ offerId })
  // Neither a draft nor a cancelled invoice takes anything off.
  expect(toBill(invoice({ offerId }), issuedInvoice({ offerId, state: 'cancelled' }))).toEqual([1, 35_700, false])
  // The deposit takes 11,900 off 35,700.
  expect(toBill(deposit)).toEqual([1, 23_800, true])
  // Nothing is left, so the offer drops out of both answers.
  expect(toBill(deposit, issuedInvoice({ id: 'rest', offerId, lines: confirmed.lines }))).toEqual([0, 0, false])
})
