/*
 * Checks the finished sentences of `hintText` in three languages, mostly at the edges where the
 * wording changes, such as the last valid day or a missing time.
 */
import { type Language, makeTranslator } from '@kavold/ui/core'
import { expect, it } from 'vitest'
import { makeFormat } from '../blocks/format'
import { text3 } from '../data/values/text3'
import type { Hint } from '../data/views/hints/hint-kinds'
import { hintText } from './hint-text'
import { hintWords } from './hints.i18n'

/**
 * Fields that each hint must have but that play no part in its wording.
 */
const rest = { key: 'x', group: 'wait', s: 'wait', target: { to: '/start' } } as const
/**
 * Today is fixed at 5 October 2026, so the word 'today' and the expected sentences don't depend on
 * the clock.
 */
const inWords = (hint: Hint, language: Language = 'en') =>
  hintText(hint, makeTranslator(hintWords, language), makeFormat(language), '2026-10-05')

const payment = { cents: 11_900, payer: 'Adler', on: '2026-10-05', time: '08:44' }
const insurance = text3('Haftpflicht', 'Insurance', 'Sigorta')

// The sentences are worked out while this table is built, before any test runs, so an exception in
// one row stops the whole table. For papers the days 0, 1 and -1 stand for the last day, the
// singular and the expired title; for payments the rows go through 0, 1 and 2 references.
it.each([
  [
    inWords({ ...rest, kind: 'incomingPayment', facts: { ...payment, refs: 0 } }).meta,
    'Adler, today 08:44, no invoice number',
  ],
  [
    inWords({ ...rest, kind: 'incomingPayment', facts: { ...payment, time: '', refs: 1 } }).meta,
    'Adler, today, names one invoice',
  ],
  [inWords({ ...rest, kind: 'incomingPayment', facts: { ...payment, refs: 2 } }).action, 'Split'],
  [
    inWords({ ...rest, kind: 'paperExpires', facts: { title: insurance, until: '2026-10-05', days: 0 } }).meta,
    'Valid until 5 Oct 2026, today is the last day',
  ],
  [
    inWords({ ...rest, kind: 'paperExpires', facts: { title: insurance, until: '2026-10-06', days: 1 } }, 'de').meta,
    'Gültig bis 6.10.2026, noch 1 Tag',
  ],
  [
    inWords({ ...rest, kind: 'paperExpires', facts: { title: insurance, until: '2026-10-04', days: -1 } }, 'tr').title,
    'Sigorta: süresi doldu',
  ],
  [
    inWords({ ...rest, kind: 'closeMonth', facts: { month: '2026-09-01', open: 3, bank: 1, receipts: 0, expenses: 2 } })
      .meta,
    '3 open items: 1 bank line, 0 receipts, 2 expenses without a receipt',
  ],
  [inWords({ ...rest, kind: 'reminders', facts: { count: 1, names: 'Adler' } }, 'tr').title, '1 ihtar taslağı'],
])('%s', (said, expected) => expect(said).toBe(expected))
