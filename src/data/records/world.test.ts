/*
 * Checks that a repeated id is refused and named in the error.
 */
import { expect, test } from 'vitest'
import { mapById } from './world'

test('a list with two records of one id makes no collection', () => {
  expect(() => mapById([{ id: 'a' }, { id: 'a' }])).toThrow('duplicate id in the sample world: a')
})
