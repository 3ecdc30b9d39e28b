/*
 * Supplies sample receipts in the different situations a receipt can be in: read, waiting for a
 * check, or missing with a candidate document at hand. A local helper turns the few facts of a
 * document into a full record, so gross amount and field readings always follow from the same net
 * and VAT figures. Receipts refer by id to bank lines, jobs, customers and people, and some carry
 * a printed slip whose amounts must agree with the document.
 */
import type { Receipt, ReceiptDocument } from '../records/receipts'
import { text3 } from '../values/text3'
import { names } from './names'
import { carParkSlip, diyStoreSlip, fillingStationSlip, wholesalerSlip } from './slips'

/**
 * Splits what a caller must state from what it may leave out. Gross amount, VAT rate and field
 * readings are absent on purpose, because `document` derives or sets them itself.
 */
type Read = Pick<ReceiptDocument, 'kindOfDocument' | 'source' | 'receivedOn' | 'date' | 'netCents' | 'vatCents'> &
  Partial<Pick<ReceiptDocument, 'label' | 'documentNumber' | 'capturedBy' | 'slip'>>

/** A document whose four fields were all read surely. */
const document = (supplier: string, read: Read): ReceiptDocument => {
  // Net and VAT are both given and only added here, which avoids a rounding step. For the till
  // receipt, 19 % of 3150 would be 598.5, while the stated 598 gives exactly the 3748 that was
  // paid.
  const grossCents = read.netCents + read.vatCents
  // `read` is spread last so that a given `slip` replaces the empty default; with the order
  // reversed, each slip would be lost.
  return {
    grossCents,
    vatBp: 1900,
    fields: {
      supplier: { value: supplier, band: 3 },
      date: { value: read.date, band: 3 },
      amount: { cents: grossCents, band: 3 },
      vat: { cents: read.vatCents, band: 3 },
    },
    slip: [],
    ...read,
  }
}

const carPark = 'Parkhaus Mühlenwinkel'
const chargingWholesaler = 'Ladewerk Technikhandel'
const fillingStation = 'Tankhof Elbe'
const diyStore = 'Baumarkt Lüttmann'

/**
 * Kept apart from the list because `rc-tank` needs a copy with one less certain field: it spreads
 * `fuel.fields` and replaces only `date` with band 2 and an alternative. Supplier, amount and VAT
 * stay at band 3.
 */
const fuel = document(fillingStation, {
  kindOfDocument: 'receipt',
  source: 'photo',
  receivedOn: '2026-09-19',
  date: '2026-09-19',
  netCents: 5151,
  vatCents: 979,
  slip: fillingStationSlip,
})

/**
 * Ordered from newest to oldest. The missing receipt has `document: null` and holds its 7076 +
 * 1344 = 8420 in `candidate`, equal to `bookedCents`. Where a booking is of kind `statement`, its
 * amount is the negative gross, such as -6130 for 5151 + 979. The receipts in state `check` have
 * no category yet, only suggestions.
 */
export const sampleReceipts: readonly Receipt[] = [
  {
    id: 'rc-park',
    supplier: carPark,
    document: document(carPark, {
      kindOfDocument: 'receipt',
      source: 'photo',
      receivedOn: '2026-10-02',
      capturedBy: 'p-ea',
      date: '2026-10-02',
      netCents: 378,
      vatCents: 72,
      slip: carParkSlip,
    }),
    category: 'cat-trips',
    booking: { kind: 'cash', date: '2026-10-02' },
    state: 'read',
    confirmed: { by: 'p-ea', at: '2026-10-02T17:05' },
    passOn: { customerId: 'c-cafe' },
    month: '2026-10',
  },
  {
    id: 'rc-funk',
    supplier: names.mobileProvider,
    document: document(names.mobileProvider, {
      kindOfDocument: 'invoice',
      label: text3('Rechnung für Oktober', 'Invoice for October', 'Ekim faturası'),
      source: 'mail',
      receivedOn: '2026-10-01',
      date: '2026-10-01',
      netCents: 3277,
      vatCents: 623,
    }),
    category: 'cat-phone',
    booking: { kind: 'line', bankLineId: 'bk-funk' },
    state: 'read',
    month: '2026-10',
  },
  {
    id: 'rc-fehlt',
    supplier: names.wholesaler,
    document: null,
    category: null,
    categorySuggestion: { category: 'cat-material' },
    booking: { kind: 'line', bankLineId: 'bk-beleg' },
    state: 'missing',
    jobId: 'j-wallbox',
    follow: true,
    candidate: document(names.wholesaler, {
      kindOfDocument: 'invoice',
      documentNumber: '88-20417',
      source: 'mail',
      receivedOn: '2026-09-30',
      date: '2026-09-29',
      netCents: 7076,
      vatCents: 1344,
      slip: wholesalerSlip,
    }),
    bookedCents: 8420,
    month: '2026-09',
  },
  {
    id: 'rc-lade',
    supplier: chargingWholesaler,
    document: document(chargingWholesaler, {
      kindOfDocument: 'invoice',
      documentNumber: '2026-4471',
      source: 'mail',
      receivedOn: '2026-09-28',
      date: '2026-09-28',
      netCents: 84200,
      vatCents: 15998,
    }),
    category: 'cat-material',
    booking: { kind: 'open', dueOn: '2026-10-28' },
    state: 'read',
    jobId: 'j-wallbox',
    month: '2026-09',
  },
  {
    id: 'rc-egn',
    supplier: names.wholesaler,
    document: document(names.wholesaler, {
      kindOfDocument: 'invoice',
      documentNumber: '88-20391',
      source: 'mail',
      receivedOn: '2026-09-24',
      date: '2026-09-24',
      netCents: 51500,
      vatCents: 9785,
    }),
    category: 'cat-material',
    booking: { kind: 'line', bankLineId: 'bk-egn' },
    state: 'read',
    confirmed: { by: 'p-rv', at: '2026-09-25T09:30' },
    jobId: 'j-0147',
    month: '2026-09',
  },
  {
    id: 'rc-tank',
    supplier: fillingStation,
    document: {
      ...fuel,
      fields: { ...fuel.fields, date: { value: '2026-09-19', band: 2, alternative: '2026-09-18' } },
    },
    category: null,
    categorySuggestion: { category: 'cat-vehicle', second: 'cat-trips' },
    booking: { kind: 'statement', date: '2026-09-21', amountCents: -6130 },
    state: 'check',
    month: '2026-09',
  },
  {
    id: 'rc-bau',
    supplier: diyStore,
    document: document(diyStore, {
      kindOfDocument: 'till',
      source: 'photo',
      receivedOn: '2026-09-12',
      capturedBy: 'p-jb',
      date: '2026-09-12',
      netCents: 3150,
      vatCents: 598,
      slip: diyStoreSlip,
    }),
    category: null,
    categorySuggestion: { category: 'cat-tools', second: 'cat-material' },
    booking: { kind: 'statement', date: '2026-09-14', amountCents: -3748 },
    state: 'check',
    month: '2026-09',
  },
]
