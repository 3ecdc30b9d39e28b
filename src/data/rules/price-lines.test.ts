import { expect, test } from 'vitest'
import { line, priceItem } from '../store/testing-records'
import { priceLine, withQuantity } from './price-lines'

/** A phone number that was pasted into the field of the quantity. */
const pasted = 4_917_012_345_678_000

test('a quantity whose sums could not be counted never gets into a document', () => {
  const refusal = 'invalid {"what":"quantity"}'
  const sold = line()
  expect(() => withQuantity([sold], sold.id, pasted)).toThrow(refusal)
  expect(() => priceLine(priceItem(), '2026-10-05', { id: 'l', qtyMilli: pasted })).toThrow(refusal)
  expect(withQuantity([sold], sold.id, 10_000_000)[0]?.qtyMilli).toBe(10_000_000)
})
