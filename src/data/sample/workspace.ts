/*
 * Holds the sample's fixed moment and its single records: the firm with its rules, the settings
 * and the totals of older business. The other sample records are dated around `sampleNow`, so
 * moving it changes what counts as overdue, past or still to come.
 */
import { defaultTextBlocks } from '../records/vocabulary'
import type { Archive, Settings, Workspace } from '../records/workspace'
import type { Stamp } from '../values/dates'
import { names } from './names'
import { sampleWords } from './words'

/** A Monday morning. */
export const sampleNow: Stamp = '2026-10-05T09:12'

/**
 * `ownerId` and the consent name the same person. Each `next` must stay above the numbers already
 * in use: the threads speak of invoice 0139, and 149 comes next. The dunning steps count up in
 * days, 7, 14 and 28, so they lie at least `minGap` apart.
 */
export const sampleWorkspace: Workspace = {
  id: 'ws-firm',
  name: names.firm,
  size: 'team',
  template: 'craft',
  country: 'DE',
  ownerId: 'p-ea',
  firm: {
    legalName: names.firm,
    tagline: sampleWords.tagline,
    place: 'Ottensen',
    street: 'Bahrenfelder Straße 118',
    city: '22765 Hamburg',
    phone: names.phone,
    email: 'buero@muster-elektro.example',
    bank: names.bank,
    iban: 'DE00 0000 0000 0000 0000 00',
    bic: 'MUSTDEHHXXX',
    taxNumber: '00/000/00000',
    chamber: 'Handwerkskammer Hamburg',
  },
  vat: { history: [{ from: '2015-01-01', scheme: 'regular' }] },
  letterhead: [{ from: '2015-01-01', layout: 'left', color: 'black', tagline: sampleWords.tagline }],
  paymentDays: 14,
  offerValidDays: 30,
  smallAmountCents: 100,
  hourCostCents: 3400,
  dunning: { reminderAfter: 7, firstAfter: 14, secondAfter: 28, minGap: 7 },
  documentLanguage: 'de',
  numbering: {
    offer: { prefix: 'AN', year: 2026, next: 33 },
    invoice: { prefix: 'R', year: 2026, next: 149 },
  },
  assist: {
    level: 'tuvi',
    consent: { by: 'p-ea', at: '2026-10-01T08:30', code: 'TS-8D3W-K5' },
    may: {
      offers: { read: true, prepare: true, execute: true },
      followUps: { read: true, prepare: true, execute: false },
      receipts: { read: true, prepare: true, execute: false },
      stamps: { read: true, prepare: false, execute: false },
    },
  },
  tuviLimitCents: 1000,
}

/**
 * Points to the shared default blocks without copying them; `sampleWorld` makes the copy.
 */
export const sampleSettings: Settings = { textBlocks: defaultTextBlocks }

/**
 * The month is the one before `sampleNow`; 1804493 cents are 18,044.93.
 */
export const sampleArchive: Archive = {
  olderOffers: 24,
  declined: { byPrice: 3 },
  olderByState: { confirmed: 17, declined: 6, expired: 2 },
  paidInMonth: { month: '2026-09', count: 9, grossCents: 1804493 },
}
