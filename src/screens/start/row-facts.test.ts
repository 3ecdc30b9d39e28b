/*
 * Checks the English words of the rows along their whole path: told builds a small world,
 * ringingRows picks and orders its rows, and boardRowFacts words them. The clock stands at 5
 * October 2026 unless a test sets another. Results are compared as whole lists, so the order of
 * the rows is tested too.
 */
import { makeTranslator } from '@kavold/ui/core'
import { expect, it } from 'vitest'
import { makeFormat } from '../../blocks/format'
import { smallWorld } from '../../data/store/testing'
import { bankLine, customer, invoice, issuedInvoice, offer } from '../../data/store/testing-records'
import { ringingRows } from '../../data/views/day/start-board'
import { paper } from '../../data/views/testing-records'
import { boardRowFacts } from './row-facts'
import { startWords } from './start.i18n'

/** What the rows of the day say, in their order. */
function told(parts: Parameters<typeof smallWorld>[0]) {
  // The parts are spread last, so a test can replace the clock or the customer.
  const world = smallWorld({ now: '2026-10-05T09:12', customers: [customer({ name: 'Café Marlene' })], ...parts })
  const t = makeTranslator(startWords, 'en')
  return ringingRows(world).map((row) => {
    const facts = boardRowFacts(row, { world, t, format: makeFormat('en') })
    // The separator lets a test split out one part: 0 is the title, 1 the meta, 2 the state.
    return facts && `${facts.title} | ${facts.meta} | ${facts.state}`
  })
}

/**
 * The base of each payment line; what a line brings in more is spread over it and may replace
 * invoiceIds.
 */
const suggestion = { invoiceIds: ['inv-0001'], band: 3, by: 'rules', reasons: [] } as const

it('says of a late invoice which letter went out last and whether one is ready', () => {
  // Invoice c changes only the state and keeps sentAt, yet its row must say that nothing was sent.
  // The state decides, not the stamp.
  const sent = { step: 'reminder', state: 'sent', preparedAt: '2026-09-20T08:00', sentAt: '2026-09-21T08:00' } as const
  // From 10 September to 5 October it is 20 + 5 = 25 days.
  const late = { dueOn: '2026-09-10', number: 'R-1' }
  // The three letters of d share one sentAt, and its row is expected to read like that of b.
  expect(
    told({
      invoices: [
        issuedInvoice({ id: 'a', ...late }),
        issuedInvoice({ id: 'b', ...late, reminders: [sent] }),
        issuedInvoice({ id: 'c', ...late, reminders: [{ ...sent, state: 'prepared' }] }),
        issuedInvoice({ id: 'd', ...late, reminders: [sent, { ...sent, step: 'first' }, { ...sent, step: 'second' }] }),
      ],
    }),
  ).toEqual([
    'Café Marlene is 25 days overdue | R-1, no reminder sent yet. | Due since 10 Sep',
    'Café Marlene is 25 days overdue | R-1, reminder sent on 21 Sep. | Due since 10 Sep',
    'Café Marlene is 25 days overdue | R-1, no reminder sent yet. | Reminder as a draft',
    'Café Marlene is 25 days overdue | R-1, reminder sent on 21 Sep. | Due since 10 Sep',
  ])
})

it('says of a payment what is to decide', () => {
  // Due in December, so neither invoice adds an overdue row to the five payments.
  const invoices = ['1', '2'].map((n) => issuedInvoice({ id: `inv-000${n}`, number: `R-${n}`, dueOn: '2026-12-01' }))
  const line = (id: string, more: object, amountCents: number) =>
    bankLine({ id, state: 'suggested', date: '2026-10-04', amountCents, suggestion: { ...suggestion, ...more } })
  // The invoices stand at €119.00 each: 238.00 covers both, and 200.00 is 81.00 too much for one.
  const rows = told({
    invoices,
    bank: [
      line('a', { invoiceIds: ['inv-0001', 'inv-0002'] }, 23_800),
      line('b', { alternativeIds: ['inv-0002'] }, 20_000),
      line('c', {}, 11_900),
      line('d', { alternativeIds: ['inv-0002'] }, 11_900),
      line('e', {}, 1),
    ],
  })
  // Only the meta is compared. The pattern for the last row leaves open how much the payment of
  // one cent falls short.
  expect(rows.map((row) => row?.split(' | ')[1])).toEqual([
    'Received yesterday, names 2 invoices.',
    'Received yesterday, €81.00 too much for R-1.',
    'Received yesterday, fits R-1.',
    'Received yesterday, fits R-1 or R-2.',
    expect.stringMatching(/^Received yesterday, €[\d,.]+ short for R-1\.$/),
  ])
})

it('says what a draft lacks and when a paper runs out', () => {
  // The three papers lie around the clock's date. The one valid until 5 October still runs on that
  // day, and only the one until 4 October has expired.
  expect(
    told({
      invoices: [invoice({ lines: [] })],
      offers: [offer()],
      papers: [
        paper({ id: 'a', validUntil: '2026-10-04' }),
        paper({ id: 'b', validUntil: '2026-10-05' }),
        paper({ id: 'c', validUntil: '2026-10-06' }),
      ],
    }).map((row) => row?.split(' | ')[2]),
  ).toEqual([
    'One required detail is missing',
    'Ready for the preview',
    'Expired on 4 Oct',
    'Runs out today',
    'Runs out on 6 Oct, 1 day left',
  ])
})
