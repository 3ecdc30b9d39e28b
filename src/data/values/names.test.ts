/*
 * Pins down how names become slugs and initials, and where a text is cut to make a title.
 */
import { expect, test } from 'vitest'
import { firstSentence, initialsOf, plainSlug, slugOf } from './names'

// "é" splits into "e" and an accent that `slugOf` drops, but "ø" doesn't split, so it falls into
// the hyphen. `plainSlug` loses both letters.
test.each([
  ['Müller & Söhne GmbH', 'mueller-soehne-gmbh', 'mueller-soehne-gmbh'],
  ['Café Ørsted', 'cafe-rsted', 'caf-rsted'],
  ['Prüfung mit Protokoll', 'pruefung-mit-protokoll', 'pruefung-mit-protokoll'],
  ['!!!', 'kunde', ''],
])('the slugs of %s', (name, customer, plain) => {
  expect([slugOf(name), plainSlug(name)]).toEqual([customer, plain])
})

test('initials are those of the first and the last word', () => {
  expect([' Anna Maria  weber ', 'Cem', ''].map(initialsOf)).toEqual(['AW', 'C', ''])
})

test('the first sentence ends where white space follows its mark', () => {
  expect(firstSentence(' Bitte anrufen. Danke. ')).toBe('Bitte anrufen.')
  expect(firstSentence('Anschluss für 3.5 kW')).toBe('Anschluss für 3.5 kW')
  // Of these 87 characters the first 77 are kept; the last of them is the blank, which goes before
  // the dots are added.
  expect(firstSentence(`${'a'.repeat(76)} ${'b'.repeat(10)}`)).toBe(`${'a'.repeat(76)}...`)
  expect(firstSentence('a'.repeat(80))).toBe('a'.repeat(80))
})
