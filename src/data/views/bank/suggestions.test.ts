import { expect, it } from 'vitest'
import type { BankLine, Suggestion } from '../../records/bank'
import { bankLine } from '../../store/testing-records'
import { matchSheetOf, suggestionKind } from './suggestions'

const suggestion: Suggestion = { invoiceIds: ['a'], band: 3, by: 'rules', reasons: [] }
const suggested = (more: Partial<Suggestion> = {}): BankLine =>
  bankLine({ state: 'suggested', suggestion: { ...suggestion, ...more } })

it.each([
  ['one invoice', suggested({ alternativeIds: [], differenceCents: 0 }), 'single', 'ov-match'],
  [
    'two invoices and an alternative',
    suggested({ invoiceIds: ['a', 'b'], alternativeIds: ['c'] }),
    'split',
    'ov-split',
  ],
  ['an alternative and 5 cents', suggested({ alternativeIds: ['b'], differenceCents: 5 }), 'either', undefined],
  ['5 cents too little', suggested({ differenceCents: 5 }), 'partial', undefined],
  ['no suggestion', bankLine(), 'single', undefined],
  ['a suggestion that was put aside', { ...suggested(), state: 'unknown' }, 'single', undefined],
] as const)('a line with %s', (_, line, kind, sheet) => {
  expect(suggestionKind(line)).toBe(kind)
  expect(matchSheetOf(line)).toBe(sheet)
})
