/*
 * Pins down, in English, how an invoice's state is told as light, word and line, and which steps
 * its dunning path shows. `tell` puts the record into a small world beside two fixed invoices and
 * calls the real function; the status is passed in by each case, not worked out from the record.
 * The expected day counts rest on the small world's clock, which stands at 5 Oct 2026.
 */
import { makeTranslator } from '@kavold/ui'
import { describe, expect, it } from 'vitest'
import { makeFormat } from '../blocks/format'
import type { BankLine } from '../data/records/bank'
import type { Invoice } from '../data/records/invoices'
import { smallWorld } from '../data/store/testing'
import { bankLine, customer, invoice, issuedInvoice } from '../data/store/testing-records'
import type { InvoiceStatus } from '../data/views/invoices/invoices'
import { invoiceWords } from './invoice.i18n'
import { describeInvoiceState, dunningPathSteps } from './invoice-state'

const t = makeTranslator(invoiceWords, 'en')
const format = makeFormat('en')
/**
 * The second invoice serves as replacement or as partner in a shared payment, and its due date of
 * 20 Sep decides who leads there. The third is the cancellation, whose issue date gives "cancelled
 * 3 Sep".
 */
const others = [
  issuedInvoice({ id: 'i-2', number: 'R-2026-0002', dueOn: '2026-09-20' }),
  issuedInvoice({ id: 'i-3', number: 'R-2026-0003', kind: 'cancellation', issuedOn: '2026-09-03' }),
]

const tell = (record: Invoice, state: InvoiceStatus, bank: readonly BankLine[] = []) => {
  const world = smallWorld({ customers: [customer()], invoices: [record, ...others], bank })
  const told = describeInvoiceState(world, record, state, t, format)
  // Undefined passes through, which the case of the cancellation invoice expects. The glyph is
  // left out of the comparison.
  return told && [told.s, told.word, told.line]
}

const reminded = { step: 'reminder', state: 'sent', sentAt: '2026-09-26T10:00' } as const
/**
 * Postponed to December, yet the overdue case still expects it to be told as a draft.
 */
const prepared = { step: 'first', state: 'prepared', postponedUntil: '2026-12-01' } as const
/**
 * Only `by` varies in the cases: "p-ow" is found among the people and named, "gone" isn't, so the
 * line falls back to how early the money came, 12 Sep against 15 Sep, 3 days.
 */
const paid = (on: string, by: string) => issuedInvoice({ paid: { on, by } })

// Only the first gap is told: the draft that lacks both service period and lines names just the
// period. The draft for "c-b" lacks an address because the world holds no such customer. Overdue
// days count from the due date to 5 Oct, so 4 Oct gives 1 and 15 Sep gives 20.
it.each<[string, Invoice, InvoiceStatus, readonly string[] | undefined]>([
  [
    'a draft that lacks both',
    invoice({ servicePeriod: null, lines: [] }),
    'draft',
    ['wait', 'a required item is missing', 'Service period'],
  ],
  [
    'a draft for nobody’s address',
    invoice({ customerId: 'c-b' }),
    'draft',
    ['wait', 'a required item is missing', 'Address'],
  ],
  ['a complete draft', invoice(), 'draft', ['none', 'ready to issue', 'all required items are there']],
  ['overdue without a letter', issuedInvoice({ dueOn: '2026-10-04' }), 'overdue', ['stop', '1 day', '']],
  [
    'overdue with a letter sent',
    issuedInvoice({ reminders: [reminded] }),
    'overdue',
    ['stop', '20 days', 'Reminder sent 26 Sep'],
  ],
  [
    'overdue with the next one written',
    issuedInvoice({ reminders: [reminded, prepared] }),
    'overdue',
    ['stop', '20 days', '1st reminder as a draft'],
  ],
  [
    'open, paid in part',
    issuedInvoice({ received: { cents: 1_900, lineIds: [] } }),
    'open',
    ['wait', 'part payment', '€19.00 received, €100.00 open'],
  ],
  ['open, not sent', issuedInvoice(), 'open', ['none', 'open', 'issued 1 Sep, not sent yet']],
  ['paid, matched by a person', paid('2026-09-12', 'p-ow'), 'paid', ['ok', 'paid 12 Sep', 'matched by p-ow']],
  ['paid early', paid('2026-09-12', 'gone'), 'paid', ['ok', 'paid 12 Sep', '3 days before the due date']],
  ['cancelled', issuedInvoice({ cancelledBy: 'i-3' }), 'cancelled', ['none', 'cancelled 3 Sep', 'by R-2026-0003']],
  [
    'replaced',
    issuedInvoice({ cancelledBy: 'i-3', replacedBy: 'i-2' }),
    'cancelled',
    ['none', 'cancelled 3 Sep', 'by R-2026-0003, new as 0002'],
  ],
  ['a cancellation invoice', issuedInvoice({ kind: 'cancellation' }), 'cancellation', undefined],
])('tells %s', (_, record, state, told) => expect(tell(record, state)).toEqual(told))

describe('an open invoice whose money seems to be here', () => {
  const record = issuedInvoice()
  // `more` is spread last, so a case can replace the suggested invoices; without it the bank line
  // suggests this record alone.
  const suggested = (more: Partial<NonNullable<BankLine['suggestion']>>, date = '2026-10-02') =>
    bankLine({ date, suggestion: { invoiceIds: [record.id], band: 3, by: 'rules', reasons: [], ...more } })

  // The amounts sit on the edges around €119.00: €114.00 is 500 cents short and still told as
  // missing cents, €113.99 is 501 short and becomes a part payment, €119.01 is already too much.
  // In the case of several, the record is listed second but leads, since it is due on 15 Sep,
  // before the 20 Sep of its partner.
  it.each<[string, BankLine, string, string]>([
    [
      'an alternative',
      suggested({ invoiceIds: ['i-2'], alternativeIds: [record.id] }),
      'payment fits two',
      '€119.00 of 2 Oct, also fits 0002',
    ],
    ['the first choice', suggested({ alternativeIds: ['i-2'] }), 'or to 0002', '€119.00 of 2 Oct'],
    [
      'the first of several',
      suggested({ invoiceIds: ['i-2', record.id] }),
      'to be split',
      '€119.00 of 2 Oct, with 0002',
    ],
    ['short by cents', { ...suggested({}), amountCents: 11_400 }, '500 cents are missing', '€114.00 of 2 Oct'],
    [
      'short by more',
      { ...suggested({}), amountCents: 11_399 },
      'part payment waits',
      '€113.99 of 2 Oct, €5.01 stays open',
    ],
    ['more than is due', { ...suggested({}), amountCents: 11_901 }, 'more than is due', '€119.01 of 2 Oct'],
    ['exact', suggested({}), 'payment waits', '€119.00 of 2 Oct, suggestion'],
  ])('as %s', (_, line, word, facts) => expect(tell(record, 'open', [line])).toEqual(['sug', word, facts]))

  it('follows the one that is due first', () => {
    // Due on 25 Sep, so the partner with 20 Sep leads and this invoice is told as the mere part,
    // although it is listed first.
    const later = issuedInvoice({ dueOn: '2026-09-25' })
    // The small world's own day, hence "of today" in place of a date.
    const today = suggested({ invoiceIds: [later.id, 'i-2'] }, '2026-10-05')
    expect(tell(later, 'open', [today])).toEqual(['sug', 'part of a payment', '€119.00 of today, with 0002'])
  })
})

it('shows what has passed and what waits, but no letter that nobody can write or that has become moot', () => {
  const record = issuedInvoice({ jobId: 'j-a', reminders: [reminded, prepared] })
  const match = { kind: 'prepayment', jobId: 'j-a', by: 'p-ow', at: '2026-10-01T09:00' } as const
  // €200.00 paid ahead for the same job is more than the €119.00 of the invoice.
  const ahead = bankLine({ date: '2026-10-01', state: 'matched', match, amountCents: 20_000 })
  const steps = (bank: readonly BankLine[]) =>
    dunningPathSteps(smallWorld({ invoices: [record], bank }), record, t, format)
  const passed = [
    { label: 'due 15 Sep', s: 'ok' },
    { label: 'Reminder 26 Sep', s: 'ok' },
  ]
  // The prepared letter is the current step; the second letter, which could only come later, is
  // missing from the path.
  expect(steps([])).toEqual([...passed, { label: '1st reminder', current: true }])
  // Once the job's prepayment covers the invoice, the prepared letter drops out, and the steps
  // that have passed stay.
  expect(steps([ahead])).toEqual(passed)
  // The overdue line turns as well: with the draft moot, the prepayment is named before the
  // reminder of 26 Sep.
  expect(tell(record, 'overdue', [ahead])).toEqual(['stop', '20 days', 'paid ahead on 1 Oct'])
})
