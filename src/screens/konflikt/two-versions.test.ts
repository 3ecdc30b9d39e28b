/*
 * Checks on a tiny offer, where rounding shows, how twoVersions filters and prices the lines.
 */
import { expect, it } from 'vitest'
import { line, offer } from '../../data/store/testing-records'
import { text3Same } from '../../data/values/text3'
import { twoVersions } from './two-versions'

it('raises only the first price on the phone, half cents upwards, and leaves suggestions out of both', () => {
  const suggestion = { source: text3Same(''), taken: true }
  // The suggestion stands first on purpose: if it were not left out, it would take the raise in
  // place of l-1.
  const lines = [
    line({ id: 'l-0', suggestion }),
    line({ id: 'l-1', unitPriceCents: 4 }),
    line({ id: 'l-2', unitPriceCents: 1 }),
  ]
  const { office, phone } = twoVersions(offer({ lines }))
  // The office has 4 + 1 = 5. On the phone 4 × 1.125 = 4.5 goes up to 5, which makes 5 + 1 = 6.
  expect([office.netCents, phone.netCents]).toEqual([5, 6])
  expect(phone.lines.map((record) => record.unitPriceCents)).toEqual([5, 1])
})
