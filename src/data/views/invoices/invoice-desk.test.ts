/*
 * Exercises the choices offered while an invoice is built and the steps offered once it exists,
 * along with its numbering and the offer behind it. Small worlds are built in memory, each holding
 * the records that one rule depends on. Many expectations depend on order as well as content,
 * because the first period or the first matching draft is what takes precedence.
 */
import { expect, test } from 'vitest'
import { smallWorld } from '../../store/testing'
import { invoice, issuedInvoice, line, offer } from '../../store/testing-records'
import { text3Same } from '../../values/text3'
import { timeEntry } from '../testing-records'
import { cancellationOf } from './cancellations'
import { inViewOf, invoiceSteps, paymentDaysFor, periodsFor, servicePeriodChoices } from './invoice-desk'
import { lastInvoiceNumber, nextInvoiceNumber } from './invoice-numbers'
import { invoiceSource } from './invoice-source'

// Monday 5 October is ISO weekday 1, so 8 - 1 = 7 days lead to the 12th. Sunday the 4th is weekday
// 7, so a single day leads to the 5th.
test.each([
  ['a Monday', '2026-10-05', '2026-10-12'],
  ['a Sunday', '2026-10-04', '2026-10-05'],
])('on %s the next week begins on the following Monday', (_, today, monday) => {
  const [week, month, later] = servicePeriodChoices(today)
  expect(week?.from).toBe(monday)
  expect(month).toEqual({ from: '2026-10-01', to: '2026-10-31' })
  // Compares day numbers alone, which holds while both weeks start in the same month: 12 + 7 = 19
  // and 5 + 7 = 12.
  expect(later?.from.slice(-2)).toBe(String(Number(monday.slice(-2)) + 7).padStart(2, '0'))
})

test('a draft keeps a period and payment days of its own among the choices', () => {
  const world = smallWorld({ now: '2026-10-05T09:12' })
  const own = invoice({ paymentDays: 30 })
  expect(periodsFor(world, own)[0]).toEqual(own.servicePeriod)
  // Three usual choices plus the draft's own period make four. In the next check October equals
  // the month choice, so nothing is added and three remain.
  expect(periodsFor(world, own)).toHaveLength(4)
  expect(periodsFor(world, invoice({ servicePeriod: { from: '2026-10-01', to: '2026-10-31' } }))).toHaveLength(3)
  // The draft's own days go last, whereas its own period goes first.
  expect(paymentDaysFor(own)).toEqual([14, 7, 0, 30])
})

test('a draft of recorded time always offers the days that were worked', () => {
  const draft = invoice({ kind: 'hours', servicePeriod: null })
  // The dates are out of order on purpose: the period must run from the earliest to the latest
  // day, not from the first entry to the last.
  const timeEntries = ['2026-09-30', '2026-09-28', '2026-09-29'].map((date, at) =>
    timeEntry({ id: `t-${at}`, date, billedOn: draft.id }),
  )
  expect(periodsFor(smallWorld({ timeEntries }), draft)[0]).toEqual({ from: '2026-09-28', to: '2026-09-30' })
})

test('a pack goes on with what was in view of it, then with the customer’s own, then with its first draft', () => {
  // The hours invoice is issued, so it is no draft to go on with and the hours pack has to fall
  // back to customers with unbilled time. The deposit belongs to the offer pack because it has an
  // offer id, whatever its kind.
  const invoices = [
    invoice({ id: 'free-a' }),
    invoice({ id: 'free-b', customerId: 'c-b' }),
    issuedInvoice({ kind: 'hours' }),
    invoice({ id: 'deposit', kind: 'deposit', offerId: 'an-0001' }),
  ]
  const timeEntries = [timeEntry(), timeEntry({ id: 't-2', customerId: 'c-b' })]
  const world = smallWorld({ invoices, timeEntries })
  // A draft that was seen wins even over the customer in view. The id 'gone' matches nothing, so
  // the customer's own draft follows.
  expect([inViewOf(world, 'free', 'free-a', 'c-b'), inViewOf(world, 'free', 'gone', 'c-b')]).toEqual([
    'free-a',
    'free-b',
  ])
  // Neither customer has a draft in the pack asked for, so its first draft is taken.
  expect([inViewOf(world, 'offer', undefined, 'c-b'), inViewOf(world, 'free', undefined, 'c-c')]).toEqual([
    'deposit',
    'free-a',
  ])
  // With no hours drafts the result is a customer id instead of an invoice id. A customer without
  // unbilled time gets nothing.
  expect([inViewOf(world, 'hours', undefined, 'c-b'), inViewOf(world, 'hours', undefined, 'c-c')]).toEqual([
    'c-b',
    undefined,
  ])
})

// Sending depends on sentAt and cancelling on paid, each independently. A part payment of 100
// cents therefore still leaves the invoice cancellable, and a paid invoice that was never sent can
// still be sent.
test.each([
  [invoice(), ['issue']],
  [issuedInvoice(), ['send', 'cancel']],
  [issuedInvoice({ sentAt: '2026-09-01T11:00', received: { cents: 100, lineIds: [] } }), ['cancel']],
  [issuedInvoice({ paid: { on: '2026-09-02' } }), ['send']],
  [issuedInvoice({ state: 'cancelled' }), []],
  [issuedInvoice({ kind: 'cancellation' }), []],
])('case %#: an invoice offers what can still be done with it', (shown, steps) => {
  expect(invoiceSteps(shown)).toEqual(steps)
})

test('numbers are told as they will be given, also in a new year', () => {
  const numbering = {
    offer: { prefix: 'AN', year: 2026, next: 1 },
    invoice: { prefix: 'R', year: 2026, next: 149 },
  } as const
  // The counter holds the next number to give, so 149 means that 148 was the last. In the new year
  // the next number restarts at 1, while the last one is still read from the stored series of
  // 2026.
  const old = smallWorld({ workspace: { numbering } })
  expect([lastInvoiceNumber(old), nextInvoiceNumber(old)]).toEqual(['R-2026-0148', 'R-2026-0149'])
  const later = smallWorld({ now: '2027-01-02T08:00', workspace: { numbering } })
  expect([lastInvoiceNumber(later), nextInvoiceNumber(later)]).toEqual(['R-2026-0148', 'R-2027-0001'])

  const wrong = issuedInvoice()
  // Before the cancellation exists, it is shown with the number it would take and with negated
  // amounts: -10,000 - 1,900 = -11,900.
  expect(cancellationOf(old, wrong)).toMatchObject({
    number: 'R-2026-0149',
    nextNumber: 'R-2026-0150',
    grossCents: -11_900,
    lines: [{ totals: { netCents: -10_000, vatCents: -1_900 } }],
  })
  const made = issuedInvoice({ id: 'inv-0148', number: 'R-2026-0148', kind: 'cancellation' })
  const cancelled = { ...wrong, cancelledBy: made.id }
  // Once made, it keeps its own number, and the following one is the counter's 149, not one
  // further.
  expect(cancellationOf(smallWorld({ workspace: { numbering }, invoices: [made] }), cancelled)).toMatchObject({
    number: 'R-2026-0148',
    nextNumber: 'R-2026-0149',
  })
})

test('a deposit counts the options that the client chose, and what was done on its own job', () => {
  const lines = [line(), line({ id: 'w-1', optional: true }), line({ id: 'w-2', optional: true })]
  const confirmation = {
    by: 'Ada Adler',
    at: '2026-10-02T10:00',
    evidenceClass: 'B',
    means: 'link-code',
    version: 1,
    checksum: '',
    chosenOptionalIds: ['w-2'],
  } as const
  const done = (id: string, jobId: string) =>
    ({ id, jobId, customerId: 'c-a', kind: 'work', title: text3Same(''), on: '2026-10-02', netCents: 700 }) as const
  // Both handovers have the same customer, so the job alone decides that h-2 is left out.
  const world = smallWorld({
    offers: [offer({ state: 'confirmed', lines, confirmation })],
    handovers: [done('h-1', 'j-a'), done('h-2', 'j-b')],
  })
  // The option that wasn't chosen keeps its net amount but stays out of the order: two lines of
  // 10,000 give 20,000.
  expect(invoiceSource(world, invoice({ offerId: 'an-0001', jobId: 'j-a' }))).toMatchObject({
    lines: [{ counts: true }, { counts: false, netCents: 10_000 }, { counts: true }],
    ordered: { count: 2, netCents: 20_000 },
    handovers: [{ id: 'h-1' }],
    handoverNetCents: 700,
  })
})
