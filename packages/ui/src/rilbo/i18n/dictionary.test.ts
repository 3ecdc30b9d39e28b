import { describe, expect, it } from 'vitest'
import { defineWords, makeTranslator, oneOr } from './dictionary'
import { dictionaryOf, registerWords } from './registry'

const words = defineWords({
  en: { typing: '{who} is typing', due: 'Due on {date}.', lines: oneOr('1 line waits', '{n} lines wait') },
  de: { typing: '{who} schreibt', due: 'Fällig am {date}.', lines: oneOr('1 Zeile wartet', '{n} Zeilen warten') },
  tr: { typing: '{who} yazıyor', due: 'Vadesi {date}.', lines: ({ n }: { n: number }) => `${n} satır bekliyor` },
})
const en = makeTranslator(words, 'en')

describe('a translator', () => {
  it('fills placeholders only when it is given values', () => {
    expect(en('typing')).toBe('{who} is typing')
    expect(en('typing', { who: null })).toBe(' is typing')
    expect(en('typing', { who: 0 })).toBe('0 is typing')
  })

  it('keeps a name as it stands, whatever it holds', () => {
    expect(en('typing', { who: "$& {who} $'" })).toBe("$& {who} $' is typing")
  })

  it('ends a sentence that ends in an ordinal with one full stop', () => {
    const de = makeTranslator(words, 'de')
    expect(de('due', { date: '5.10.' })).toBe('Fällig am 5.10.')
    expect(de('due', { date: '5..' })).toBe('Fällig am 5...')
  })

  it('writes a Turkish month small inside a sentence, and large in a date and at the start', () => {
    const sentences = { month: '{month} ayı açık, {month} ayında gelir.', date: 'Gönderim {month} 2026.' }
    const tr = makeTranslator(defineWords({ en: sentences, de: sentences, tr: sentences }), 'tr')
    expect(tr('month', { month: 'Ağustos' })).toBe('Ağustos ayı açık, ağustos ayında gelir.')
    expect(tr('date', { month: '5 Ekim' })).toBe('Gönderim 5 Ekim 2026.')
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
    registerWords('src/a#0', 'en', { hello: 'Hello' })
    expect(t('hello')).toBe('Hallo')
  })
})
