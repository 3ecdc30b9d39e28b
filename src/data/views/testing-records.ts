import type { TimeEntry } from '../records/jobs'
import type { Month } from '../records/months'
import type { Paper } from '../records/papers'
import type { Receipt, ReceiptDocument } from '../records/receipts'
import { text3Same } from '../values/text3'

/*
 * The smallest valid records of expenses, months, working time and papers; a test gives the members that matter to it.
 */

/** 10.00 net and 1.90 VAT. */
export const receiptDocument: ReceiptDocument = {
  kindOfDocument: 'till',
  source: 'photo',
  receivedOn: '2026-09-12',
  date: '2026-09-10',
  grossCents: 1_190,
  netCents: 1_000,
  vatCents: 190,
  vatBp: 1900,
  fields: {
    supplier: { value: 'Elektro Groß', band: 3 },
    date: { value: '2026-09-10', band: 3 },
    amount: { cents: 1_190, band: 3 },
    vat: { cents: 190, band: 3 },
  },
  slip: [],
}

/** A complete receipt of September 2026. */
export const receipt = (more: Partial<Receipt> = {}): Receipt => ({
  id: 'rc-a',
  supplier: 'Elektro Groß',
  document: receiptDocument,
  category: 'cat-material',
  booking: { kind: 'none' },
  state: 'read',
  month: '2026-09',
  ...more,
})

export const month = (more: Partial<Month> = {}): Month => ({
  id: '2026-09',
  state: 'open',
  vatReturnDue: '2026-10-10',
  baseline: { bankMatched: 0, receiptsComplete: 0, receiptsNetCents: 0, receiptsVatCents: 0, invoices: [] },
  ...more,
})

/** Two hours on a September morning. */
export const timeEntry = (more: Partial<TimeEntry> = {}): TimeEntry => ({
  id: 'te-a',
  customerId: 'c-a',
  title: text3Same('Störung'),
  date: '2026-09-10',
  from: '08:00',
  to: '10:00',
  text: text3Same('Störung behoben'),
  note: text3Same(''),
  by: 'p-ow',
  ...more,
})

/** Confirmed, on the profile, and good until 4 November 2026. */
export const paper = (more: Partial<Paper> = {}): Paper => ({
  id: 'pp-a',
  title: text3Same('Bescheinigung'),
  line: text3Same(''),
  about: text3Same(''),
  issuer: 'Finanzamt',
  issuedOn: '2026-01-01',
  validFrom: '2026-01-01',
  validUntil: '2026-11-04',
  confirmed: { by: 'p-ow', at: '2026-01-02T10:00' },
  file: { name: 'a.pdf', pages: 1, kb: 10, checksum: '' },
  requiredBy: [],
  onProfile: true,
  ...more,
})
