/*
 * Runs lineStateText over a table of bank lines in a small world with two open invoices and one
 * job, and compares the English word and text. The helpers build suggested and matched lines, so
 * that each row names only what matters for its case.
 */
import { makeTranslator } from '@kavold/ui'
import { expect, it } from 'vitest'
import { paymentsWords } from '../../bank/payments.i18n'
import { makeFormat } from '../../blocks/format'
import type { BankMatch, Suggestion } from '../../data/records/bank'
import { smallWorld } from '../../data/store/testing'
import { bankLine, issuedInvoice, job } from '../../data/store/testing-records'
import { lineStateText } from './line-state'

// Both come to 119.00. Up to 5.00 may be given up.
const invoices = [issuedInvoice({ id: 'a', number: 'R-1' }), issuedInvoice({ id: 'b', number: 'R-2' })]
const world = smallWorld({ invoices, jobs: [job()] })

/**
 * Amounts are in cents. The alternatives are the invoices that may be meant instead of the first
 * ones.
 */
const suggested = (amountCents: number, invoiceIds: string[], alternativeIds: string[] = []) => {
  const suggestion: Suggestion = { invoiceIds, alternativeIds, band: 3, by: 'rules', reasons: [] }
  return bankLine({ state: 'suggested', amountCents, suggestion })
}
/**
 * An invoice match by default; what a row passes overrides single fields. The fixed time is where
 * "stamped 5 Oct" comes from.
 */
const matched = (match: Partial<BankMatch>) =>
  bankLine({ state: 'matched', match: { kind: 'invoice', by: 'p-ow', at: '2026-10-05T09:00', ...match } })

// Two rows hold the limit: 114.00 for 119.00 leaves exactly 5.00 and counts as cents short, while
// 113.99 leaves 5.01 and is a part payment. The row with the rule "gone" covers a rule that the
// world doesn't have.
it.each([
  [suggested(11_900, ['a']), 'Suggestion', 'R-1, 0 reasons'],
  [suggested(23_800, ['a', 'b']), 'Suggestion: split', '2 invoices, the sum is right'],
  [suggested(11_900, ['a'], ['b']), 'fits 2 invoices', 'R-1 or R-2'],
  [suggested(11_400, ['a']), '500 cents short', 'R-1 for €119.00'],
  [suggested(11_399, ['a']), 'part payment', 'R-1, €5.01 stays open'],
  [bankLine({ amountCents: 100 }), 'unknown', 'no invoice for it'],
  [bankLine(), 'unknown', '2 open invoices may be meant'],
  [bankLine({ state: 'noReceipt' }), 'receipt missing', 'expense without a receipt'],
  [matched({ invoiceIds: ['a', 'b'] }), 'matched', 'R-1 and R-2, stamped 5 Oct'],
  [matched({ kind: 'partial', invoiceIds: ['a'] }), 'part payment', 'R-1, part €119.00'],
  [matched({ kind: 'prepayment', jobId: 'j-a' }), 'noted', 'for the job Beleuchtung, waits for the invoice'],
  [matched({ kind: 'rule', ruleId: 'gone' }), 'matched', 'Rule “”'],
])('tells how a line stands (%#)', (line, word, about) => {
  // Compares word and line only, so a changed light would not fail here.
  expect(lineStateText(world, line, makeTranslator(paymentsWords, 'en'), makeFormat('en'))).toMatchObject({
    word,
    line: about,
  })
})
