/*
 * Pins down what the customer ledger tells: how invoices and offers stand, in which order
 * customers are listed, and which of them a search finds. Each case builds a small world with just
 * the records it needs. The facts are matched in part, so a case names only the fields that matter
 * to it, while offers and order are compared in full.
 */
import { expect, it } from 'vitest'
import type { BankLine } from '../../records/bank'
import { smallWorld } from '../../store/testing'
import { bankLine, customer, invoice, issuedInvoice, job, line, offer } from '../../store/testing-records'
import { customerFacts, customersInLedgerOrder, findCustomers } from './ledger'

/**
 * The default invoice is due on 2026-09-15, which makes it 20 days late on this day.
 */
const now = '2026-10-05T09:12'
const payment = (amountCents: number, invoiceIds: readonly string[], alternativeIds?: readonly string[]): BankLine =>
  bankLine({
    amountCents,
    state: 'suggested',
    suggestion: { invoiceIds, band: 3, by: 'rules', reasons: [], ...(alternativeIds && { alternativeIds }) },
  })

// A suggested payment takes the invoice out of the overdue ones, even when it is a cent short.
// Named only as an alternative, the invoice doesn't count as having money, but the light still
// changes from `stop` to `sug`.
it.each([
  ['overdue', [], 'stop', { open: 1, overdue: 1, oldestDays: 20, withMoney: 0, onlyDue: null }],
  ['money that seems to be in', [payment(11_900, ['inv-0001'])], 'sug', { open: 1, overdue: 0, withMoney: 1 }],
  ['a cent short', [payment(11_899, ['inv-0001'])], 'sug', { withMoney: 1, shortCents: 1 }],
  // The payment is for one of the two: it counts for the one that it names itself.
  ['only an alternative', [payment(11_900, ['other'], ['inv-0001'])], 'sug', { withMoney: 0, onlyDue: '2026-09-15' }],
] as const)('tells how an invoice stands: %s', (_, bank, light, invoices) => {
  const world = smallWorld({ now, customers: [customer()], invoices: [issuedInvoice()], bank })
  expect(customerFacts(world, customer())).toMatchObject({ light, invoices })
})

it('groups the offers that have no invoice yet', () => {
  const confirmed = (id: string) => offer({ id, state: 'confirmed', jobId: `j-${id}` })
  const world = smallWorld({
    now,
    customers: [customer()],
    offers: [offer({ id: 'a' }), offer({ id: 'b' }), confirmed('work'), confirmed('paid'), confirmed('new')],
    jobs: [job({ id: 'j-work', stage: 'inWork' }), job({ id: 'j-paid', stage: 'paid' })],
  })
  // An offer with a job goes by the stage of that job, and the one whose job is paid drops out.
  // j-new isn't in the world, so that offer keeps its own state. The two drafts add up to 23_800.
  expect(customerFacts(world, customer()).offers).toEqual([
    { word: 'confirmed', count: 1, grossCents: 11_900 },
    { word: 'draft', count: 2, grossCents: 23_800 },
    { word: 'inWork', count: 1, grossCents: 11_900 },
  ])
})

it('puts first what presses most, then what is worth most', () => {
  const named = (id: string, revenueNetCents: number | null = null) => customer({ id, name: id, revenueNetCents })
  const due = (customerId: string, cents: number) =>
    issuedInvoice({ id: customerId, customerId, lines: [line({ unitPriceCents: cents })] })
  const world = smallWorld({
    now,
    customers: [named('Öztürk'), named('Peters'), named('Revenue', 1), named('Draft'), named('Small'), named('Large')],
    invoices: [due('Small', 100), due('Large', 200), invoice({ customerId: 'Draft' })],
  })
  const names = customersInLedgerOrder(world).map((facts) => facts.customer.name)
  // Issued invoices come first, the larger sum ahead, then a draft, then a single cent of revenue.
  // The last two have none of these and go by name, with Ö before P, which a plain comparison of
  // character codes would reverse.
  expect(names).toEqual(['Large', 'Small', 'Draft', 'Revenue', 'Öztürk', 'Peters'])
})

// An empty query finds everyone. Accents, ß and double spaces make no difference, and the words
// may come from different fields, but one word without a hit is enough to rule the customer out.
it.each([
  ['', true],
  ['hauptstrasse', true],
  ['cafe  koln', true],
  ['ada cafe', true],
  ['cafe berlin', false],
])('finds a customer by words in any field: %j', (query, found) => {
  const cafe = customer({ name: 'Café Nord', street: 'Hauptstraße 1' })
  expect(findCustomers(smallWorld({ customers: [cafe] }), query)).toHaveLength(found ? 1 : 0)
})
