/*
 * Tests the texts around a paper in English: the filling of placeholders, the sentence for its
 * state, and the steps of its renewal. The cases are tables of a record and the expected text,
 * built by changing a few fields of a sample paper. They share one fixed today, so the results do
 * not depend on the day of the run.
 */
import { makeTranslator } from '@kavold/ui'
import { describe, expect, it } from 'vitest'
import { makeFormat } from '../blocks/format'
import type { Paper, PaperRenewal } from '../data/records/papers'
import { text3Same } from '../data/values/text3'
import { paperLight } from '../data/views/papers/papers'
import { paper } from '../data/views/testing-records'
import { fillPaperText } from './fill-paper-text'
import { folderWords } from './folder.i18n'
import { renewalTrailSteps } from './renewal-steps'
import { stateText } from './state-text'

/**
 * The expected texts below are counted from this day. Changing it shifts the expiry cases and the
 * reminder cases.
 */
const today = '2026-10-05'
const t = makeTranslator(folderWords, 'en')
const format = makeFormat('en')

const renewal: PaperRenewal = { stage: 'draft', draftedOn: '2026-10-02', to: 'The office', letter: text3Same('') }
/**
 * Builds on the draft, so the two differ in stage and sending date alone.
 */
const applied: PaperRenewal = { ...renewal, stage: 'applied', appliedOn: '2026-10-04' }
/**
 * Takes the key out altogether, which gives a paper that nobody has confirmed.
 */
const { confirmed: _, ...unconfirmed } = paper()

// A known field without a value and an unknown name such as `other` both become nothing, so
// '[{draftedOn}{other}]' ends as '[]' and no braces reach the reader.
it('fills the days that a paper has, and leaves nothing in place of the others', () => {
  const text = '{issuer}, {validUntil}, [{draftedOn}{other}]'
  const forever = paper({ issuer: 'The chamber', validUntil: null })
  expect(fillPaperText(text, forever, format)).toBe('The chamber, , []')
  expect(fillPaperText('{draftedOn}', paper({ renewal }), format)).toBe('2 Oct 2026')
})

describe('the state of a paper', () => {
  const note = text3Same('renews on {validFrom}')
  // Expiry on the day before today is expired, while expiry today still runs out. The case with a
  // note but no `validFrom` ends in 'renews on ' with its space, as the placeholder becomes
  // nothing.
  it.each<[Paper, string]>([
    [paper({ validUntil: '2026-10-04' }), 'Expired, is no longer shared'],
    [unconfirmed, 'Date read, confirmed by nobody'],
    [paper({ validUntil: today }), 'Runs out, no application yet'],
    [paper({ validUntil: today, renewal }), 'Runs out, the application is ready as a draft'],
    [paper({ validUntil: today, renewal: applied }), 'Runs out, the application is made'],
    [paper({ validUntil: null }), ''],
    [paper({ validUntil: null, validFrom: null, note }), 'renews on '],
    [paper({ validUntil: '2027-01-31' }), 'Valid until 31 Jan 2027'],
    [paper({ validUntil: '2027-01-31', validFrom: '2026-01-31', note }), 'Valid, renews on 31 Jan 2026'],
  ])('case %#', (record, text) => expect(stateText(record, paperLight(record, today), t, format)).toBe(text))
})

describe('the path of a renewal', () => {
  // The reminder falls 21 days before the end. An end on 27 October puts it on the 6th, still
  // ahead; one on the 26th puts it on the 5th, which is today and counts as done. An end on 20
  // October would put it on 29 September, before this paper was issued, so that step is left out.
  const from = { issuedOn: '2025-10-20', validFrom: null } as const
  it.each<[string, Partial<Paper>, readonly string[]]>([
    ['without an expiry', { validUntil: null }, ['ok valid since 20 Oct 2025']],
    [
      'before the reminder',
      { validUntil: '2026-10-27' },
      ['ok valid since 20 Oct 2025', 'now reminder on 6 Oct', 'the new one is in'],
    ],
    [
      'from the day of the reminder',
      { validUntil: '2026-10-26' },
      ['ok valid since 20 Oct 2025', 'ok reminder on 5 Oct', 'now the new one is in'],
    ],
    [
      'when it came after the day of the reminder',
      { issuedOn: today, validUntil: '2026-10-20' },
      ['ok valid since 5 Oct 2026', 'now the new one is in'],
    ],
    [
      'with an application written',
      { renewal },
      ['ok valid since 20 Oct 2025', 'now application as a draft', 'applied for', 'the new one is in'],
    ],
    [
      'with an application sent',
      { renewal: applied },
      ['ok valid since 20 Oct 2025', 'ok application as a draft', 'now applied for on 4 Oct 2026', 'the new one is in'],
    ],
  ])('%s', (_name, changes, steps) => {
    const shown = renewalTrailSteps(paper({ ...from, ...changes }), today, t, format)
    // Flattens each step to one line: its sign if it has one, 'now' for the current step, then the
    // label. A step still ahead has neither and shows its label alone.
    expect(shown.map(({ s, current, label }) => [s, current && 'now', label].filter(Boolean).join(' '))).toEqual(steps)
  })
})
