import type { BankLine } from '../records/bank'
import type { Customer } from '../records/customers'
import type { Invoice } from '../records/invoices'
import type { Job } from '../records/jobs'
import type { DocumentLine } from '../records/lines'
import type { Offer } from '../records/offers'
import type { PriceItem } from '../records/price-book'
import { text3Same } from '../values/text3'

/*
 * The smallest valid record of each kind for a small world; a test gives the members that matter to it. They belong
 * together: the customer `c-a` has the contact `k-a`, to whom the offer and the invoice are addressed.
 */

export const customer = (more: Partial<Customer> = {}): Customer => ({
  id: 'c-a',
  name: 'Adler GmbH',
  kind: 'company',
  street: 'Marktplatz 2',
  city: '50667 Köln',
  salutation: 'ms',
  contacts: [{ id: 'k-a', name: 'Ada Adler', initials: 'AA', role: text3Same('Leitung'), email: 'ada@adler.example' }],
  since: '2020',
  paymentDays: null,
  paymentTrend: [],
  paidInvoiceCount: 0,
  revenueNetCents: null,
  ...more,
})

/** One piece for 100.00 at 19 %. */
export const line = (more: Partial<DocumentLine> = {}): DocumentLine => ({
  id: 'l-1',
  text: text3Same('Leuchte'),
  qtyMilli: 1000,
  unit: 'piece',
  unitPriceCents: 10_000,
  vatBp: 1900,
  ...more,
})

/** An article for 90.00 at 19 % that costs the firm 50.00. */
export const priceItem = (more: Partial<PriceItem> = {}): PriceItem => ({
  id: 'pi-lamp',
  kind: 'article',
  name: text3Same('Leuchte'),
  note: text3Same(''),
  unit: 'piece',
  priceCents: 9_000,
  vatBp: 1900,
  costCents: 5_000,
  history: [{ cents: 9_000, from: '2026-01-01' }],
  ...more,
})

/** A draft with one line. */
export const offer = (more: Partial<Offer> = {}): Offer => ({
  id: 'an-0001',
  number: 'AN-2026-0001',
  customerId: 'c-a',
  contactId: 'k-a',
  title: text3Same('Beleuchtung'),
  state: 'draft',
  version: 1,
  lines: [line()],
  intro: text3Same('Guten Tag,'),
  blocks: [],
  date: '2026-10-01',
  validUntil: '2026-10-31',
  opens: [],
  trail: [],
  versions: [],
  ...more,
})

/** A free draft with one line. */
export const invoice = (more: Partial<Invoice> = {}): Invoice => ({
  id: 'inv-draft-free-c-a',
  number: null,
  kind: 'standard',
  state: 'draft',
  customerId: 'c-a',
  contactId: 'k-a',
  title: text3Same('Beleuchtung'),
  lines: [line()],
  servicePeriod: { from: '2026-09-01', to: '2026-09-30' },
  paymentDays: 14,
  trail: [],
  reminders: [],
  ...more,
})

/** Issued on 1 September 2026, due two weeks later: 119.00 gross. */
export const issuedInvoice = (more: Partial<Invoice> = {}): Invoice =>
  invoice({
    id: 'inv-0001',
    number: 'R-2026-0001',
    state: 'issued',
    issuedOn: '2026-09-01',
    issuedAt: '2026-09-01T10:00',
    dueOn: '2026-09-15',
    checksum: '0000\u20260000',
    ...more,
  })

/** 119.00 that came in and that nothing explains yet. */
export const bankLine = (more: Partial<BankLine> = {}): BankLine => ({
  id: 'bk-a',
  date: '2026-10-02',
  amountCents: 11_900,
  counterparty: 'Adler GmbH',
  reference: '',
  state: 'unknown',
  ...more,
})

export const job = (more: Partial<Job> = {}): Job => ({
  id: 'j-a',
  title: text3Same('Beleuchtung'),
  customerId: 'c-a',
  stage: 'request',
  amountCents: null,
  invoiceIds: [],
  ...more,
})
