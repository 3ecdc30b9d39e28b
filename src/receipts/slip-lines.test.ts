/*
 * Checks how slip lines are marked, split into columns and ruled, with one table of cases for each
 * function.
 */
import { expect, it } from 'vitest'
import { isRuled, slipColumns, slipMarks } from './slip-lines'

// Covers letter case, a value found twice in a line, and dots and brackets that must be taken
// literally.
it.each([
  ['BAUMARKT LÜTTMANN', ['Baumarkt Lüttmann'], '[BAUMARKT LÜTTMANN]'],
  ['1 x 4.50 = 4.50', ['4.50', ''], '1 x [4.50] = [4.50]'],
  ['4x50', ['4.50'], '4x50'],
  ['Summe (EUR)', ['(EUR)'], 'Summe [(EUR)]'],
  ['Summe', [], 'Summe'],
])('marks in %j what was read', (line, marks, marked) => {
  const shown = slipMarks(line, marks).map(({ text, isMarked }) => (isMarked ? `[${text}]` : text))
  expect(shown.join('')).toBe(marked)
})

it.each([
  ['Dübel 8 mm      6,50', ['Dübel 8 mm', '6,50']],
  ['Karte, Kasse 3', undefined],
  ['a  b  c', ['a', 'b  c']],
])('splits %j only where it is spaced', (line, columns) => {
  expect(slipColumns(line)).toEqual(columns)
})

// With 3 lines, `count - 3` is 0, so the first line is ruled too; with 4, both conditions meet at
// place 1.
it.each([
  [10, [1, 7]],
  [4, [1]],
  [3, [0, 1]],
])('rules a slip of %i lines', (count, ruled) => {
  expect([...Array(count).keys()].filter((place) => isRuled(place, count))).toEqual(ruled)
})
