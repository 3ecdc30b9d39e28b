/*
 * Specifies how dictionary entries become text: when placeholders are filled, how full stops and
 * Turkish months are treated, and when a dictionary's words have to be present. The first group
 * runs translators over a small dictionary declared here, while the second goes through the
 * registry, whose map is shared by the whole module.
 */
import { describe, expect, it } from 'vitest'
import { defineWords, makeTranslator, monthInside, oneOr } from './dictionary'
import { dictionaryOf, registerWords } from './registry'

const words = defineWords({
  en: { typing: '{who} is typing', due: 'Due on {date}.', lines: oneOr('1 line waits', '{n} lines wait') },
  de: { typing: '{who} schreibt', due: 'Fällig am {date}.', lines: oneOr('1 Zeile wartet', '{n} Zeilen warten') },
  tr: { typing: '{who} yazıyor', due: 'Vadesi {date}.', lines: ({ n }: { n: number }) => `${n} satır bekliyor` },
})
const en = makeTranslator(words, 'en')

describe('a translator', () => {
  it('fills placeholders only when it is given values', () => {
    // Without a values argument the entry comes back untouched, braces included.
    expect(en('typing')).toBe('{who} is typing')
    expect(en('typing', { who: null })).toBe(' is typing')
    // Only null and undefined become empty text, so a zero is still written.
    expect(en('typing', { who: 0 })).toBe('0 is typing')
  })

  it('keeps a name as it stands, whatever it holds', () => {
    // The value is inserted by a replacer function, so `$&` has no special meaning, and inserted
    // text isn't searched for placeholders again.
    expect(en('typing', { who: "$& {who} $'" })).toBe("$& {who} $' is typing")
  })

  it('ends a sentence that ends in an ordinal with one full stop', () => {
    const de = makeTranslator(words, 'de')
    expect(de('due', { date: '5.10.' })).toBe('Fällig am 5.10.')
    // Filling gives "5...", which stays: the two stops after the digit are followed by a third,
    // not by a space or the end.
    expect(de('due', { date: '5..' })).toBe('Fällig am 5...')
  })

  it('writes a month small where a Turkish sentence has it inside, and leaves alone what people typed', () => {
    const entry = monthInside('{who}, {done} ve {month} ayını görür.', 'done')
    expect(entry({ who: 'Bakım, Mayıs ayı', done: 'Ağustos', month: 'Ekim' })).toBe(
      'Bakım, Mayıs ayı, ağustos ve ekim ayını görür.',
    )
  })

  it('has a form for one', () => {
    expect([0, 1, 2].map((n) => en('lines', { n }))).toEqual(['0 lines wait', '1 line waits', '2 lines wait'])
  })
})

describe('a registered dictionary', () => {
  it('needs its words only when one is looked up, and then names what is missing', () => {
    const t = makeTranslator(dictionaryOf<{ hello: string }>('src/a#0'), 'de')
    expect(() => t('hello')).toThrow('The words of src/a#0 in de are not loaded yet: loadLanguage("de") comes first.')
    registerWords('src/a#0', 'de', { hello: 'Hallo' })
    // Adding English merges into the key's record, so the German words registered before it
    // remain.
    registerWords('src/a#0', 'en', { hello: 'Hello' })
    expect(t('hello')).toBe('Hallo')
  })
})
