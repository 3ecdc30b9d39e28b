/*
 * Pins the rounding and the reading of typed amounts at their edges: halves, signs, zero revenue,
 * mixed separators and numbers too large to count. Results are whole cents or permille, and null
 * means that there is no amount or no share.
 */
import { expect, test } from 'vitest'
import { isCountablePrice, marginPermille, parseMoney, roundDiv, typedMoney } from './amounts'

// Halves go away from zero on both sides: for -5 and 2 the rest 1 doubled reaches 2, so 2 becomes
// 3 and then -3. The result for -1 and 3 must be a plain 0, because `toBe` tells it from -0.
test.each([
  [5, 2, 3],
  [-5, 2, -3],
  [5, -2, -3],
  [7, 3, 2],
  [-1, 3, 0],
  // The plain quotient of these would already round up to a whole number.
  [9_007_199_254_739_999, 10_000, 900_719_925_474],
])('roundDiv(%i, %i) is %i', (numerator, denominator, expected) => {
  expect(roundDiv(numerator, denominator)).toBe(expected)
})

test('roundDiv refuses what it could not divide exactly', () => {
  expect(() => roundDiv(1.5, 2)).toThrow(new RangeError('numerator must be an integer, got 1.5'))
  expect(() => roundDiv(1, 0)).toThrow(new RangeError('division by zero'))
})

test('a margin needs revenue', () => {
  expect([marginPermille(0, 100), marginPermille(1000, 1500)]).toEqual([null, -500])
})

// A lone full stop is a decimal mark with at most two digits after it, so 12.30 is 1230 cents
// while 1.234 is 1234 euros.
test.each([
  ['1.234,50', 123_450],
  ['1234,5', 123_450],
  ['12.30', 1230],
  ['12,3', 1230],
  ['1.234', 123_400],
  ['1.234.567', 123_456_700],
  ['1,180.00', 118_000],
  ['1,234,567.8', 123_456_780],
  [',5', 50],
  ['5,', 500],
  ['+5', 500],
  ['12\u00a0€', 1200],
  [' 1\u202f234,50 € ', 123_450],
  ['-5', null],
  ['12,345', null],
  ['1,2,3', null],
  ['0.125', null],
  ['0,125.00', null],
  ['12.34.5', null],
  ['1,18.00', null],
  ['.', null],
  ['', null],
  ['12 Euro', null],
  ['99999999999999999', null],
])('parseMoney(%j) is %j', (text, expected) => {
  expect(parseMoney(text)).toBe(expected)
})

test('only English groups thousands with a comma alone', () => {
  expect([parseMoney('1,250', 'en'), parseMoney('1,250', 'de'), parseMoney('1,25', 'en')]).toEqual([125_000, null, 125])
  expect(parseMoney('0,005', 'en')).toBeNull()
})

// Times 100 this passes the largest safe integer and is capped there. It is still an integer, but
// too large for a price.
test('an amount beyond counting is typed for the rules to refuse, while a text stays no amount', () => {
  const cents = typedMoney('99999999999999')
  expect([Number.isSafeInteger(cents), isCountablePrice(cents ?? 0), typedMoney('much')]).toEqual([true, false, null])
})
