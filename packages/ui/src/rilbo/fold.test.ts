/*
 * Pins down which spellings a search treats as equal.
 */
import { expect, it } from 'vitest'
import { fold } from './fold'

// Lowercasing 'İ' leaves an i with a combining dot, which goes with the accents; 'ı' doesn't
// decompose and needs its own replacement.
it('finds Turkish words however their i is written', () => {
  expect(['İstanbul', 'ISTANBUL', 'ıstanbul', 'istanbul'].map(fold)).toEqual(Array(4).fill('istanbul'))
})

it.each([
  ['Kabelkanäle für die Küche', 'kabelkanale fur die kuche'],
  ['Café, Straße', 'cafe, strasse'],
])('finds %s without its accents', (text, folded) => {
  expect(fold(text)).toBe(folded)
})

it('finds a word that may be broken', () => {
  expect(fold('Treppenhaus\u00adbeleuchtung')).toBe('treppenhausbeleuchtung')
})
