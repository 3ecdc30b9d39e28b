/*
 * Checks how far a toast rises when it may not go above 450.
 */
import { expect, test } from 'vitest'
import { riseClear, type Span } from './rise-clear'

const toast: Span = { top: 820, bottom: 876 }
const at = (top: number, height = 44): Span => ({ top, bottom: top + height })

// The button at 830 asks for 876 - 830 + 12 = 58. Risen so far, the toast covers the one at 770:
// 876 - 770 + 12 = 118.
test.each([
  ['stays over text', [], 0],
  ['stays where buttons are above it', [at(700)], 0],
  ['rises over a button', [at(830)], 58],
  ['rises on until nothing is left under it', [at(770), at(830)], 118],
  ['finds the room between two buttons', [at(690), at(830)], 58],
  ['stays where it would rise too high', [at(400, 480)], 0],
])('a toast %s', (_, others, rise) => {
  expect(riseClear(toast, others, 450)).toBe(rise)
})
