/*
 * Checks the rounding of bar widths to steps of 5 percent.
 */
import { describe, expect, it } from 'vitest'
import { barWidth, splitWidths } from './bars'

describe('bars', () => {
  // 1 of 8 is 2.5 steps, rounded to 3.
  it.each([
    [1, 8, 15],
    [1, 1000, 5],
    [5, 4, 100],
    [0, 10, 0],
    [1, 40, 5],
    [1, 0, 0],
  ])('%d of %d is %d percent wide', (value, total, width) => expect(barWidth(value, total)).toBe(width))

  // Three equal values get 6 steps each, and the two left over go to the first two. With 22 values
  // the steps run out, so the first two lose theirs.
  it.each([
    [
      [1, 1, 1],
      [35, 35, 30],
    ],
    [
      [100, 1],
      [95, 5],
    ],
    [
      [1000, 1, 1],
      [90, 5, 5],
    ],
    [
      [-5, 10],
      [0, 100],
    ],
    [
      [0, 0],
      [0, 0],
    ],
    [Array(22).fill(1), [0, 0, ...Array(20).fill(5)]],
  ])('%j is split into %j', (values, widths) => expect(splitWidths(values)).toEqual(widths))
})
