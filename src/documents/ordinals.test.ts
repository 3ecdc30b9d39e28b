/*
 * Checks `ordinalEn` where the last digit misleads: 11 and 111 take "th", 21 takes "st".
 */
import { expect, it } from 'vitest'
import { ordinalEn } from './ordinals'

it('knows the endings', () => {
  expect([1, 2, 3, 4, 11, 12, 13, 21, 110, 111].map(ordinalEn)).toEqual([
    '1st',
    '2nd',
    '3rd',
    '4th',
    '11th',
    '12th',
    '13th',
    '21st',
    '110th',
    '111th',
  ])
})
