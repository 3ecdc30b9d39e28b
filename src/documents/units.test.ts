/*
 * Pins the quantity text: thousandths become decimals, so 1500 reads "1,5", a minus goes in front,
 * and an unknown unit stays as it is.
 */
import { expect, it } from 'vitest'
import { qtyWithUnit } from './units'

it.each([
  [1000, 'trip', 'de', '1 Fahrt'],
  [1500, 'trip', 'de', '1,5 Fahrten'],
  [0, 'receipt', 'en', '0 receipts'],
  [3000, 'day', 'en', '3 day'],
  [2500, 'trip', 'tr', '2,5 yol'],
  [1_234_500, 'piece', 'de', '1.234,5 Stück'],
  [-1000, 'trip', 'de', '\u22121 Fahrt'],
  [2000, 'Rolle', 'de', '2 Rolle'],
] as const)('%i of %s in %s', (qtyMilli, unit, language, text) => {
  expect(qtyWithUnit(qtyMilli, unit, language)).toBe(text)
})
