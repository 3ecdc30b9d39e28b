/*
 * Checks how new ids avoid taken ones, by suffix or by count.
 */
import { expect, test } from 'vitest'
import { smallWorld } from '../store/testing'
import { invoice } from '../store/testing-records'
import { freeInvoiceId, freeNumberedId } from './ids'

test('a taken id gets the first free number', () => {
  const world = smallWorld({ invoices: ['a', 'a-2', 'b'].map((id) => invoice({ id })) })
  expect(['a', 'b', 'c'].map((id) => freeInvoiceId(world, id))).toEqual(['a-3', 'b-2', 'c'])
})

test('numbered ids go on from the count and skip what is taken', () => {
  // Two records start the search at 3; `sh-3` is taken, so `sh-4` is the first free one.
  const shares = new Map(['sh-1', 'sh-3'].map((id) => [id, id]))
  expect(freeNumberedId(shares, (n) => `sh-${n}`)).toBe('sh-4')
})
