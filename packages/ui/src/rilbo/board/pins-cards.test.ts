/*
 * Checks the rule for cards on plain objects, since `showsPinsCards` reads nothing of an element
 * but its class list and its children.
 */
import { expect, test } from 'vitest'
import { type Box, showsPinsCards } from './pins-cards'

/**
 * Each box carries exactly one class. The same `row` may stand in several boxes, as nothing
 * changes it.
 */
const box = (name: string, ...children: Box[]): Box => ({
  classList: { contains: (wanted) => wanted === name },
  children,
})
const head = box('rilbo-head')
const row = box('np')

test.each([
  ['a head and two rows', [head, box('rilbo-rows', row, row)], true],
  ['a footnote too', [head, box('rilbo-rows', row), box('rilbo-more')], true],
  ['four rows', [box('rilbo-rows', row, row, row, row)], false],
  ['no row', [head, box('rilbo-rows')], false],
  ['a table beside the rows', [box('rilbo-rows', row), box('gridwrap')], false],
  ['a paragraph among the rows', [box('rilbo-rows', row, box('meta'))], false],
  ['two boxes of rows', [box('rilbo-rows', row), box('rilbo-rows', row)], false],
])('%s', (_, parts, cards) => {
  expect(showsPinsCards(box('rilbo', ...parts))).toBe(cards)
})
