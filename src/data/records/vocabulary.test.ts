/*
 * Checks how a decline reason is recognised as being about the price.
 */
import { expect, test } from 'vitest'
import { text3Same } from '../values/text3'
import { declineReasons, isPriceReason } from './vocabulary'

// Case and outer spaces are ignored, but an extra word prevents the match.
test('a decline for the price is known by its words alone', () => {
  expect(declineReasons.filter(({ text }) => isPriceReason(text)).map(({ id }) => id)).toEqual(['price'])
  expect([' Zu teuer ', 'viel zu teuer'].map((reason) => isPriceReason(text3Same(reason)))).toEqual([true, false])
})
