/*
 * Provides the sample bank account, its booked lines and the rules that sort recurring payments.
 * The lines cover the states a booking can show here: suggested, matched, unknown and without a
 * receipt. They lean on other sample records by id, so amounts, dates and codes have to agree with
 * the invoices they name. Rules are described in three languages, with amounts formatted once per
 * language before the list is built.
 */
import type { BankLine, BankRule, BusinessAccount } from '../records/bank'
import { text3 } from '../values/text3'
import { names } from './names'
import { moneyText } from './words'

/**
 * Newest first; incoming money is positive, outgoing negative. Reasons repeat facts of their line,
 * so a changed amount, reference or account must be changed in both places. Worked sums: bk-split
 * pays inv-0141 and inv-0145, net 38000 + 20000 = 58000, which with 19 percent on top gives 69020.
 * In bk-zwei two invoices of the same amount fit, so one is suggested and the other is the
 * alternative. In bk-cent 119000 is due and 118999 came in, hence differenceCents 1. The stamp and
 * code of bk-kita also appear in inv-0146.
 */
export const sampleBank: readonly BankLine[] = [
  {
    id: 'bk-split',
    date: '2026-10-05',
    time: '08:57',
    amountCents: 69020,
    counterparty: names.officePayer,
    reference: 'RE 0141 und 0145',
    state: 'suggested',
    account: '3306',
    suggestion: {
      invoiceIds: ['inv-0141', 'inv-0145'],
      band: 3,
      by: 'rules',
      reasons: [
        { kind: 'sum', state: 'ok', facts: { cents: 69020, n: 2 } },
        { kind: 'reference', state: 'ok', facts: { text: 'RE 0141 und 0145' } },
        { kind: 'payer', state: 'ok', facts: { account: '3306', earlier: 11 } },
      ],
    },
  },
  {
    id: 'bk-0147',
    date: '2026-10-02',
    amountCents: 128401,
    counterparty: names.practicePayer,
    reference: 'R-2026-0147 Notlicht',
    state: 'suggested',
    account: '4417',
    suggestion: {
      invoiceIds: ['inv-0147'],
      band: 3,
      by: 'rules',
      reasons: [
        { kind: 'amount', state: 'ok', facts: { cents: 128401 } },
        { kind: 'reference', state: 'ok', facts: { text: 'R-2026-0147 Notlicht' } },
        { kind: 'payer', state: 'ok', facts: { account: '4417', earlier: 6 } },
      ],
    },
  },
  {
    id: 'bk-funk',
    date: '2026-10-01',
    amountCents: -3900,
    counterparty: names.mobileProvider,
    reference: 'Mobilfunk Oktober',
    state: 'matched',
    receiptId: 'rc-funk',
    match: { kind: 'rule', ruleId: 'r-funk', by: 'p-rv', at: '2026-10-01T08:30' },
  },
  {
    id: 'bk-kita',
    date: '2026-09-30',
    amountCents: 238000,
    counterparty: names.kitaPayer,
    reference: 'Rechnung 0146',
    state: 'matched',
    account: '5521',
    match: { kind: 'invoice', invoiceIds: ['inv-0146'], by: 'p-rv', at: '2026-09-30T14:02', code: 'TS-4K7M-Q2' },
  },
  {
    id: 'bk-family',
    date: '2026-09-30',
    amountCents: 50000,
    counterparty: names.family,
    reference: 'Yıldız Anzahlung',
    state: 'unknown',
  },
  {
    id: 'bk-beleg',
    date: '2026-09-29',
    amountCents: -8420,
    counterparty: names.wholesaler,
    reference: 'Kartenzahlung Filiale Ottensen',
    state: 'noReceipt',
    receiptId: 'rc-fehlt',
  },
  {
    id: 'bk-zwei',
    date: '2026-09-28',
    amountCents: 35700,
    counterparty: names.estate,
    reference: 'Wartung Treppenhausbeleuchtung',
    state: 'suggested',
    account: '2290',
    suggestion: {
      invoiceIds: ['inv-0131'],
      alternativeIds: ['inv-0142'],
      band: 2,
      by: 'rules',
      reasons: [
        { kind: 'amount', state: 'ok', facts: { cents: 35700, fits: 2 } },
        { kind: 'payer', state: 'ok', facts: { account: '2290', earlier: 12 } },
        { kind: 'oldest', state: 'sug', facts: {} },
      ],
    },
  },
  {
    id: 'bk-egn',
    date: '2026-09-26',
    amountCents: -61285,
    counterparty: names.wholesaler,
    reference: 'RG 88-20391',
    state: 'matched',
    receiptId: 'rc-egn',
    match: { kind: 'receipt', receiptId: 'rc-egn', by: 'p-rv', at: '2026-09-26T09:30' },
  },
  {
    id: 'bk-cent',
    date: '2026-09-24',
    amountCents: 118999,
    counterparty: names.lawFirm,
    reference: 'Rechnung R-2026-0138',
    state: 'suggested',
    account: '7782',
    suggestion: {
      invoiceIds: ['inv-0138'],
      band: 2,
      by: 'rules',
      differenceCents: 1,
      reasons: [
        { kind: 'partial', state: 'wait', facts: { paid: 118999, due: 119000, missing: 1 } },
        { kind: 'reference', state: 'ok', facts: { text: 'Rechnung R-2026-0138' } },
        { kind: 'payer', state: 'ok', facts: { account: '7782', earlier: 3 } },
      ],
    },
  },
]

/**
 * moneyText yields one text per language, so each sentence below can pick its own: de, en or tr.
 * The limit of 4500 lies above the 3900 booked in bk-funk, which this rule matched.
 */
const phoneLimit = moneyText(4500)
const rent = moneyText(78000)
const feeLimit = moneyText(2000)

/**
 * The condition in when is only a sentence for the reader; the entries carry no numeric limit or
 * interval beside it. Category ids must exist in sampleCategories, and r-funk is named by the
 * match of bk-funk, whose date is also the rule's lastHit.
 */
export const sampleBankRules: readonly BankRule[] = [
  {
    id: 'r-funk',
    name: text3('Mobilfunk, monatlich', 'Mobile phone, monthly', 'Cep telefonu, aylık'),
    when: text3(
      `Empfänger enthält „${names.mobileProvider}“, Betrag unter ${phoneLimit.de}`,
      `Payee contains “${names.mobileProvider}”, amount under ${phoneLimit.en}`,
      `Alıcıda “${names.mobileProvider}” geçiyor, tutar ${phoneLimit.tr} altında`,
    ),
    category: 'cat-phone',
    createdOn: '2026-03-03',
    createdBy: 'p-rv',
    hits: 7,
    lastHit: '2026-10-01',
    active: true,
  },
  {
    id: 'r-miete',
    name: text3('Miete der Werkstatt', 'Workshop rent', 'Atölye kirası'),
    when: text3(`monatlich, ${rent.de}`, `monthly, ${rent.en}`, `aylık, ${rent.tr}`),
    category: 'cat-rent',
    createdOn: '2025-11-03',
    createdBy: 'p-rv',
    hits: 9,
    lastHit: '2026-10-01',
    active: true,
  },
  {
    id: 'r-haftpflicht',
    name: text3('Betriebshaftpflicht', 'Business liability insurance', 'İşletme sorumluluk sigortası'),
    when: text3('vierteljährlich', 'quarterly', 'üç aylık'),
    category: 'cat-insurance',
    createdOn: '2025-12-15',
    createdBy: 'p-rv',
    hits: 3,
    lastHit: '2026-07-01',
    active: true,
  },
  {
    id: 'r-konto',
    name: text3('Kontogebühren', 'Account fees', 'Hesap ücretleri'),
    when: text3(`monatlich, unter ${feeLimit.de}`, `monthly, under ${feeLimit.en}`, `aylık, ${feeLimit.tr} altında`),
    category: 'cat-bank',
    createdOn: '2025-11-03',
    createdBy: 'p-rv',
    hits: 9,
    lastHit: '2026-10-01',
    active: true,
  },
]

/**
 * fetchedAt and readOnlySince equal lastAt and since of the cn-bank connection, so move them
 * together. The consent ends 28 days after the last fetch, and the fetch at 09:05 comes after the
 * newest line, booked at 08:57.
 */
export const sampleAccount: BusinessAccount = {
  name: text3('Geschäftskonto', 'Business account', 'İşletme hesabı'),
  bank: names.bank,
  endsOn: '0000',
  balanceCents: 1428055,
  fetchedAt: '2026-10-05T09:05',
  readOnlySince: '2026-02-14',
  consentUntil: '2026-11-02',
}
