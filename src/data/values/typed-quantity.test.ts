/*
 * Checks how typed quantities are read in each language, and that what `formatQuantity` writes is
 * read back unchanged.
 */
import { expect, it } from 'vitest'
import { formatQuantity } from './format'
import { parseQuantity } from './typed-quantity'

// "1.000" is a thousand in German but one in English, where the dot divides. "0.125" can't be
// grouped because it starts with zero. "0,0004" rounds to no thousandths, hence null.
it.each([
  ['3,25', 3250, 3250],
  ['3.25', 3250, 3250],
  [' 2 ', 2000, 2000],
  ['1.000', 1_000_000, 1000],
  ['1,000', 1000, 1_000_000],
  ['0.125', 125, 125],
  ['1.234,5', 1_234_500, null],
  ['1,234.5', null, 1_234_500],
  ['12.34.5', null, null],
  ['0,0004', null, null],
  ['0', null, null],
  ['-1', null, null],
  ['', null, null],
  ['zwei', null, null],
  ['9999999999999999', null, null],
])('reads %j as %j thousandths in German, as %j in English', (text, german, english) => {
  expect([parseQuantity(text, 'de'), parseQuantity(text, 'tr'), parseQuantity(text, 'en')]).toEqual([
    german,
    german,
    english,
  ])
})

// 1125 is the risky one: its three decimals look like a group, and only the language's own mark
// tells them apart.
it('reads what the field starts with', () => {
  for (const language of ['de', 'en', 'tr'] as const)
    for (const milli of [125, 1125, 2500, 1_000_000, 1_234_567])
      expect(parseQuantity(formatQuantity(milli, language), language)).toBe(milli)
})
