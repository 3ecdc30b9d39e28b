/*
 * Checks the invoice cell against the real English words and the real formatter, so a change in
 * the choice of phrase or in its wording shows here.
 */
import { makeTranslator } from '@kavold/ui/core'
import { expect, it } from 'vitest'
import { makeFormat } from '../../blocks/format'
import { customersWords } from '../../customers/customers.i18n'
import type { InvoiceSummary } from '../../data/views/customers/ledger'
import { invoiceCellText } from './invoice-cell-text'

/**
 * Nothing open and no drafts; a case below overrides just the fields it is about.
 */
const settled: InvoiceSummary = {
  open: 0,
  overdue: 0,
  oldestDays: 0,
  withMoney: 0,
  shortCents: null,
  onlyDue: null,
  drafts: 0,
  draftCents: 0,
  outstandingCents: 0,
}

// Some cases pin which fact wins: 42 days overdue beats money that waits for two invoices, and a
// payment that is in beats the due date. A shortfall of 1 has words of its own, while 2,000 cents
// become €20.00.
it.each<[Partial<InvoiceSummary>, string]>([
  [{}, 'none'],
  [{ drafts: 2 }, 'none, 2 drafts'],
  [{ open: 1, overdue: 1, oldestDays: 1 }, '1 for 1 day'],
  [{ open: 3, overdue: 1, oldestDays: 42, withMoney: 2 }, '3, one for 42 days'],
  [{ open: 3, overdue: 2, oldestDays: 42 }, '3, 2 overdue, the oldest for 42 days'],
  [{ open: 1, withMoney: 1, onlyDue: '2026-10-20' }, '1, the payment is in'],
  [{ open: 1, withMoney: 1, shortCents: 1 }, '1, one cent is missing'],
  [{ open: 1, withMoney: 1, shortCents: 2_000 }, '1, €20.00 missing'],
  [{ open: 2, withMoney: 2 }, '2, money for all waits'],
  [{ open: 3, withMoney: 2 }, '3, money for 2 waits'],
  [{ open: 1, onlyDue: '2026-10-20' }, '1, due 20 Oct'],
  [{ open: 2 }, '2'],
])('sums up the open invoices (%#)', (summary, text) => {
  expect(invoiceCellText({ ...settled, ...summary }, makeTranslator(customersWords, 'en'), makeFormat('en'))).toBe(text)
})
