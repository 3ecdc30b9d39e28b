/*
 * Pins where `letterLines` cuts a letter and when it leaves a text whole.
 */
import { describe, expect, it } from 'vitest'
import { letterLines } from './letter-lines'
import { documentWords } from './sheet/document.i18n'

it('parts a letter where its lines begin', () => {
  // Commas inside the text must not cut it: only the first comma and the one after the closing
  // words count. Each part keeps its blank.
  expect(letterLines('Dear Ms Fuchs, invoice 7, due today, is open. Kind regards, Elif Aydın')).toEqual([
    'Dear Ms Fuchs, ',
    'invoice 7, due today, is open. ',
    'Kind regards, ',
    'Elif Aydın',
  ])
  expect(letterLines('Sehr geehrte Damen und Herren, es eilt. Mit freundlichen Grüßen, Elif')).toHaveLength(4)
  // There is a comma, but no closing that the pattern knows, so the list has one entry.
  expect(letterLines('See you, Elif')).toEqual(['See you, Elif'])
})

describe('each letter of the office', () => {
  const letters = Object.entries(documentWords).flatMap(([lang, words]) =>
    Object.entries(words).flatMap(([key, text]) =>
      typeof text === 'string' && text.startsWith('{greeting} ') ? [[lang, key, text] as const] : [],
    ),
  )
  it.each(letters)('has its four lines: %s %s', (_lang, _key, text) => expect(letterLines(text)).toHaveLength(4))
})
