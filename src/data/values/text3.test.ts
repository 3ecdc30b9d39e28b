/*
 * Checks the filling of placeholders, the fallback to German and the type guard for texts in three
 * languages.
 */
import { expect, test } from 'vitest'
import { fillText, isText3, text3, text3Same, trimText3, withoutCopies } from './text3'

test('fills placeholders and leaves the rest of the text alone', () => {
  expect(fillText('Gültig bis {validUntil}')).toBe('Gültig bis ')
  // Zero is a value and shows, while a missing one becomes empty. `{a-b}` isn't made of word
  // characters alone, so it is no placeholder.
  expect(fillText('{n}{n} {zero} {a-b} {', { n: 1, zero: 0 })).toBe('11 0 {a-b} {')
})

test('a text written only in German shows in every language', () => {
  expect(trimText3(text3('Termin ', '', '  '))).toEqual(text3Same('Termin'))
  expect(trimText3(text3('Termin', ' Date ', 'Tarih'))).toEqual(text3('Termin', 'Date', 'Tarih'))
})

test('a translation that only repeats the German follows it', () => {
  // The Turkish copy is emptied before the German changes, so `trimText3` fills it with "Frist";
  // "Date" is a translation of its own and stays.
  const changed = { ...withoutCopies(text3('Termin', 'Date', 'Termin')), de: 'Frist' }
  expect(trimText3(changed)).toEqual(text3('Frist', 'Date', 'Frist'))
})

test('isText3 needs all three languages', () => {
  expect(isText3(text3Same('a'))).toBe(true)
  expect([isText3({ de: 'a', en: 'a' }), isText3(null), isText3('a')]).toEqual([false, false, false])
})
