/*
 * Pins how quantities are read and written in thousandths. 0,0004 is above zero, so it rounds to
 * 0, whereas a typed 0 gives null.
 */
import { expect, it } from 'vitest'
import { parseQuantity, quantityText } from './typed-quantity'

it.each([
  ['3,25', 3250],
  ['3.25', 3250],
  [' 2 ', 2000],
  // The command refuses it in words.
  ['0,0004', 0],
  ['0', null],
  ['-1', null],
  ['', null],
  ['zwei', null],
  ['1.234,5', null],
])('reads %j as %j thousandths', (text, milli) => expect(parseQuantity(text)).toBe(milli))

it('starts the field with a comma', () => expect([quantityText(2500), quantityText(12_000)]).toEqual(['2,5', '12']))
