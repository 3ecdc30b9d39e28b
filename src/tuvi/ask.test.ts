/*
 * Checks the words a person sees against the code that has to understand them, then the naming of
 * records inside a question. The sample questions and ideas are taken from the real translations,
 * so a reworded text that the detectors no longer recognise fails here. The mention tests first
 * cut a trigger and its query out of the text, then look the query up in a small world.
 */
import { makeTranslator } from '@kavold/ui'
import { describe, expect, it } from 'vitest'
import { smallWorld } from '../data/store/testing'
import { customer, invoice, issuedInvoice, offer } from '../data/store/testing-records'
import { languages } from '../data/values/text3'
import { paper } from '../data/views/testing-records'
import { detectCommission, detectIntent, questionIntents } from '../data/views/tuvi/questions'
import { askWords } from './ask.i18n'
import { findMention, mentionOptions } from './mentions'
import { tuviPageWords } from './page.i18n'

// Makes one test for each pair of language and intent, so a failure names both.
it.each(languages.flatMap((language) => questionIntents.map((intent) => [language, intent] as const)))(
  'the %s sample question about %s is understood',
  (language, intent) => expect(detectIntent(makeTranslator(askWords, language)(`q_${intent}`))).toBe(intent),
)

it.each(languages)('the ideas in %s are understood', (language) => {
  const t = makeTranslator(tuviPageWords, language)
  const prepare = t('ideaMonth', { month: '' })
  expect(detectIntent(t('ideaOverdue'))).toBe('overdue')
  // One sentence must satisfy both detectors: it is a commission to prepare the month and also a
  // question about what the month lacks.
  expect([detectCommission(prepare), detectIntent(prepare)]).toEqual(['monthPrepare', 'monthOpen'])
})

it.each([
  ['@', '@', '', ''],
  ['open at @prax', '@', 'prax', 'open at '],
  ['#tax', '#', 'tax', ''],
  ['mail@adler', undefined, undefined, undefined],
  ['@@', undefined, undefined, undefined],
  ['@adler and', undefined, undefined, undefined],
])('in %j the trigger is %s', (text, trigger, query, before) => {
  const mention = findMention(text)
  expect([mention?.trigger, mention?.query, mention?.before]).toEqual([trigger, query, before])
})

describe('what can be named', () => {
  const world = smallWorld({
    customers: [customer(), customer({ id: 'c-y', name: 'Yıldız Bau', contacts: [] })],
    invoices: [invoice(), ...[1, 2, 3, 4].map((n) => issuedInvoice({ id: `inv-${n}`, number: `R-${n}` }))],
    offers: [offer()],
    papers: [paper()],
  })
  // An empty query lists invoices, then the offer, then a customer. `YILDIZ` has to find the name
  // with dotless letters even when the language is German. `finanz` finds the paper after `#` and
  // nothing after `@`, since the two triggers search different records.
  it.each([
    ['', '@', ['R-1', 'R-2', 'R-3', 'R-4', 'AN-2026-0001', 'Adler GmbH']],
    ['ada', '@', ['Ada Adler']],
    ['YILDIZ', '@', ['Yıldız Bau']],
    ['beleuchtung', '@', ['AN-2026-0001']],
    ['finanz', '#', ['Bescheinigung']],
    ['finanz', '@', []],
  ] as const)('%j after %s', (query, trigger, labels) => {
    expect(mentionOptions(world, query, 'de', trigger).map(({ label }) => label)).toEqual(labels)
  })
})
