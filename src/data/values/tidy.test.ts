/*
 * Checks that `tidy` drops unseen marks and outer white space but keeps line breaks and emoji
 * joiners, and gives an empty text when nothing visible is left.
 */
import { expect, test } from 'vitest'
import { tidy } from './tidy'

test.each([
  ['marks of direction', '\u202eAda\u202c \u2067Adler\u2069 ', 'Ada Adler'],
  ['a byte order mark and a blank of no width', '\ufeffAda\u200b Adler', 'Ada Adler'],
  ['an emoji whose parts are joined', ' 👩\u200d🔧\ufe0f ', '👩\u200d🔧\ufe0f'],
  ['lines', 'Eins\n\nZwei\n', 'Eins\n\nZwei'],
  ['nothing visible', ' \u200e\u2060\u202e ', ''],
  ['nothing', undefined, ''],
])('tidies %s', (_, typed, text) => expect(tidy(typed)).toBe(text))
