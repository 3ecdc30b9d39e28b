/*
 * Pins how addresses are read and written: a query comes back the same after parsing and
 * stringifying, and a key without a text value leaves nothing behind.
 */
import { expect, it } from 'vitest'
import { keptOnScreens, parseSearch, pickSearch, splitAddress, stringifySearch } from './search'

it('keeps every value of a query as the text that it is', () => {
  const search = parseSearch('?embed=1&frage=42&id=inv-0147&name=%C3%A4+b')
  expect(search).toEqual({ embed: '1', frage: '42', id: 'inv-0147', name: 'ä b' })
  expect(stringifySearch(search)).toBe('?embed=1&frage=42&id=inv-0147&name=%C3%A4+b')
  expect(stringifySearch({ id: undefined })).toBe('')
})

it('takes the first of a part that stands twice', () => {
  expect(parseSearch('?lang=de&id=a&lang=en')).toEqual({ lang: 'de', id: 'a' })
})

it('picks only known keys that have a text', () => {
  // `id` is blank, `frage` is a number and `other` isn't among the keys asked for, so `tab` alone
  // is left.
  expect(pickSearch(keptOnScreens, { id: '', tab: 'list', frage: 7, other: 'x' })).toEqual({ tab: 'list' })
})

it('splits a path from its query', () => {
  expect(splitAddress('/rechnung?id=inv-0147')).toEqual({ path: '/rechnung', search: { id: 'inv-0147' } })
})
