/*
 * Puts suggested bank lines through the decision on what a payment settles, and checks the kind,
 * the sheet, the reasons and the review order that follow from it. The first cases share one world
 * with three untouched invoices and one half paid. The tests of noted payments and of the order
 * build their own worlds, because there the result depends on the bank lines that the world holds.
 */
import { expect, it } from 'vitest'
import type { BankLine, Suggestion } from '../../records/bank'
import { smallWorld } from '../../store/testing'
import { bankLine, issuedInvoice } from '../../store/testing-records'
import {
  matchDecision,
  matchSheetOf,
  reasonTally,
  suggestionReasons,
  suggestionsInReviewOrder,
  toldPayment,
} from './suggestions'

// Each comes to 119.00. The workspace gives up to 5.00 up.
const invoices = ['a', 'b', 'c'].map((id) => issuedInvoice({ id }))
/**
 * 6_000 of 11_900 have come in, so 5_900 is still due.
 */
const halfPaid = issuedInvoice({ id: 'half', received: { cents: 6_000, lineIds: ['bk-first'] } })
const world = smallWorld({ invoices: [...invoices, halfPaid] })

const suggested = (amountCents: number, invoiceIds: string[], more: Partial<Suggestion> = {}): BankLine =>
  bankLine({
    amountCents,
    state: 'suggested',
    suggestion: { invoiceIds, band: 3, by: 'rules', reasons: [], ...more },
  })

// The limits are exact: 11_400 leaves 500, which may just be written off, while 11_399 leaves 501
// and can only be a part payment. 11_895 is short as well, but an open alternative outranks that.
// 20_000 stays `single` with a rest of -8_100, so it doesn't fit and opens no sheet.
it.each([
  ['one invoice', suggested(11_900, ['a']), 'single', 'ov-match', {}],
  [
    'two invoices and an alternative',
    suggested(23_800, ['a', 'b'], { alternativeIds: ['c'] }),
    'split',
    'ov-split',
    {},
  ],
  ['an alternative and 5 cents', suggested(11_895, ['a'], { alternativeIds: ['b'] }), 'either', undefined, {}],
  ['all of the small amount missing', suggested(11_400, ['a']), 'partial', undefined, { writeOffSmall: true }],
  ['a cent more missing', suggested(11_399, ['a']), 'partial', undefined, { partial: true }],
  ['the rest of a half paid invoice', suggested(5_900, ['half'], { differenceCents: 6_000 }), 'single', 'ov-match', {}],
  [
    'an alternative that asks for less by now',
    suggested(11_900, ['a'], { alternativeIds: ['half'] }),
    'single',
    'ov-match',
    {},
  ],
  ['more than is due', suggested(20_000, ['a']), 'single', undefined, {}],
] as const)('a line with %s', (_, line, kind, sheet, options) => {
  expect(matchDecision(world, line)).toMatchObject({
    kind,
    match: { invoiceIds: line.suggestion?.invoiceIds, options },
  })
  expect(matchSheetOf(world, line)).toBe(sheet)
  // The suggestion is still on the line here: the state alone keeps the sheet shut.
  expect(matchSheetOf(world, { ...line, state: 'unknown' })).toBeUndefined()
})

it('tells the amounts as they are today, not as they were when the line came in', () => {
  const line = suggested(5_900, ['half'], {
    reasons: [
      { kind: 'partial', state: 'wait', facts: { paid: 5_900, due: 11_900, missing: 6_000 } },
      { kind: 'oldest', state: 'sug', facts: {} },
    ],
  })
  // The stored facts are out of date. 5_900 now covers the rest to the cent, so the partial reason
  // turns into an amount reason, and `oldest` drops out because there is no choice between
  // invoices.
  expect(suggestionReasons(world, line)).toEqual([{ kind: 'amount', state: 'ok', facts: { cents: 5_900, fits: 1 } }])
  expect(reasonTally(world, line)).toEqual({ ok: 1, total: 1 })
})

it.each([
  ['together less than the invoice', [5_000, 4_000], { kind: 'partial', restCents: 2_900 }],
  ['together the whole invoice', [5_000, 6_900], { kind: 'together', restCents: 0 }],
] as const)('tells of noted payments that are %s, and matches each alone', (_, amounts, told) => {
  // The prepayment on the suggestion tells toldPayment not to subtract the line's own amount a
  // second time.
  const prepayment = { kind: 'prepayment', jobId: 'j-a', by: 'p-ow', at: '2026-09-12T09:00' } as const
  const bank = amounts.map((cents, at) => ({ ...suggested(cents, ['a'], { prepayment }), id: `bk-${at}` }))
  const noted = smallWorld({ invoices, bank })
  for (const line of bank) {
    expect(toldPayment(noted, line)).toMatchObject(told)
    // The match ignores the other noted line: 5_000 alone leaves 6_900, even where both together
    // cover the invoice.
    expect(matchDecision(noted, line)).toMatchObject({ kind: 'partial', restCents: 11_900 - line.amountCents })
  }
})

it('reviews the plainest suggestions first, then the oldest', () => {
  // The split has the earliest date and still comes after the single ones, because the kind is
  // compared before the date. The two single lines share a date, so their ids decide.
  const lines = [
    { ...suggested(100, ['a']), id: 'part' },
    { ...suggested(23_800, ['a', 'b']), id: 'split', date: '2026-01-01' },
    { ...suggested(11_900, ['a']), id: 'one-b' },
    { ...suggested(11_900, ['a']), id: 'one-a' },
    { ...suggested(11_900, ['a']), id: 'aside', state: 'unknown' as const },
  ]
  const order = suggestionsInReviewOrder(smallWorld({ invoices, bank: lines }))
  expect(order.map((line) => line.id)).toEqual(['one-a', 'one-b', 'split', 'part'])
})
