/*
 * Checks the entries that `buildCommandOptions` makes out of small worlds built in memory. One
 * well-filled world serves the tests about choosing between records, and the others build just
 * what they need. The expected sentences are English, because the helpers below translate and
 * format in that language only.
 */
import { makeTranslator } from '@kavold/ui/core'
import { describe, expect, it } from 'vitest'
import { makeFormat } from '../blocks/format'
import type { PriceItem } from '../data/records/price-book'
import type { World } from '../data/records/world'
import { smallWorld } from '../data/store/testing'
import { bankLine, customer, invoice, issuedInvoice, offer } from '../data/store/testing-records'
import { text3Same } from '../data/values/text3'
import { month } from '../data/views/testing-records'
import { buildCommandOptions } from './command-options'
import { systemOverlayDe } from './system.i18n.de'
import { systemOverlayEn } from './system.i18n.en'
import { systemOverlayTr } from './system.i18n.tr'

const words = { en: systemOverlayEn, de: systemOverlayDe, tr: systemOverlayTr }
const optionsOf = (world: World) => buildCommandOptions(world, makeTranslator(words, 'en'), makeFormat('en'))
/**
 * Gives undefined when no entry has the id, which is why single fields are read with `?.` below.
 */
const find = (world: World, id: string) => optionsOf(world).find((option) => option.id === id)

/**
 * Has one price before and one after the price of €68.00. The pricing test expects €68.00, not the
 * earlier €65.00 or the later €72.00.
 */
const hour: PriceItem = {
  id: 'pi-hour',
  kind: 'hour',
  name: text3Same('Stunde'),
  note: text3Same(''),
  unit: 'hour',
  priceCents: 6_800,
  vatBp: 1900,
  costCents: null,
  history: [
    { cents: 6_500, from: '2025-01-01' },
    { cents: 6_800, from: '2026-01-01' },
    { cents: 7_200, from: '2027-01-01' },
  ],
}

/**
 * Leaves open just what the choice of the best match turns on, the date and the band, along with
 * the id and the invoice to tell the lines apart.
 */
const suggested = (id: string, date: string, band: 2 | 3, invoiceId: string) =>
  bankLine({ id, date, state: 'suggested', suggestion: { invoiceIds: [invoiceId], band, by: 'rules', reasons: [] } })

/**
 * The bank lines are set up so that each simple rule would pick wrongly. `bk-unsure` is the oldest
 * but has only band 2, and `bk-late` comes first in the list but is a day younger than `bk-first`.
 * So `bk-first` has to win.
 */
const busy = smallWorld({
  customers: [customer(), customer({ id: 'c-b', name: 'Bauer' })],
  invoices: [issuedInvoice(), issuedInvoice({ id: 'inv-0002', number: 'R-2026-0002' }), invoice()],
  offers: [
    offer({ id: 'an-0002', customerId: 'c-b' }),
    offer({ state: 'sent', opens: [{ at: '2026-10-02T10:00', device: 'phone', minutes: 2 }] }),
  ],
  bank: [
    suggested('bk-late', '2026-10-02', 3, 'inv-0001'),
    suggested('bk-first', '2026-10-01', 3, 'inv-0002'),
    suggested('bk-unsure', '2026-09-01', 2, 'inv-0001'),
  ],
  priceBook: [hour],
  months: [month()],
})

describe('the palette', () => {
  it('has the one record of each kind at hand that matters now', () => {
    // Entries marked `typing` wait until someone types; what is left is the list shown at the
    // start.
    const atHand = optionsOf(busy).filter((option) => !option.typing)
    // Five areas are fixed, and the sixth is the month, which is there because this world has one.
    expect(atHand.filter((option) => option.group === 'go')).toHaveLength(6)
    expect(atHand.filter((option) => option.group === 'do').map((option) => option.id)).toEqual([
      'act-offer',
      'act-invoice',
      'act-states',
      'act-match',
      'act-round',
    ])
    // The invoice is `inv-0002`, the one that `bk-first` would pay, although `inv-0001` stands
    // before it.
    expect(atHand.filter((option) => option.group === 'find').map((option) => option.id)).toEqual([
      'find-inv-0002',
      'find-an-0001',
      'find-c-a',
      'find-pi-hour',
    ])
  })

  it('leaves out what a new workspace has no use for, and every draft invoice', () => {
    const ids = optionsOf(smallWorld({ invoices: [invoice()] })).map((option) => option.id)
    // The pattern covers records as well as the entries for the month, the match and the round.
    // The draft invoice in this world must not bring in a `find-` entry either.
    expect(ids.filter((id) => /^find-|month|match|round/.test(id))).toEqual([])
  })

  it('matches the surest payment that waits longest', () => {
    expect(find(busy, 'act-match')).toMatchObject({
      search: { id: 'bk-first' },
      preview: 'Payment of €119.00 from 1 Oct fits R-2026-0002. It is matched with the stamp.',
    })
  })

  it('counts only what is still open with a customer', () => {
    // There are two offers, but only 1 is expected in the count, since the validity of this one
    // has run out.
    const expired = offer({ id: 'an-0003', state: 'sent', validUntil: '2026-10-04' })
    const world = smallWorld({ customers: [customer()], offers: [offer(), expired], invoices: [issuedInvoice()] })
    expect(find(world, 'find-c-a')?.preview).toBe('Ada Adler, Leitung. Open offers: 1, open invoices: 1')
  })

  it('numbers the first offer of a new year from 1', () => {
    // The counter stands at 32 for 2026 while the world's clock is in 2027. The number must start
    // again at 0001 and not go on as 0032.
    const numbering = {
      offer: { prefix: 'AN', year: 2026, next: 32 },
      invoice: { prefix: 'R', year: 2026, next: 9 },
    } as const
    const world = smallWorld({ now: '2027-01-02T08:00', workspace: { numbering } })
    expect(find(world, 'act-offer')?.sub).toBe('Next number AN-2027-0001')
  })

  // Covers an item with a price, a draft without one, and a finished item without one. Only the
  // last is said to be charged by the receipt; the draft shows nothing but its kind.
  it.each([
    { item: hour, sub: 'Hourly rate, €68.00', preview: '€68.00 net, price list of 1 Jan.' },
    {
      item: { ...hour, kind: 'article', priceCents: null, history: [], draft: true },
      sub: 'Article',
      preview: 'Article',
    },
    {
      item: { ...hour, kind: 'trip', priceCents: null, history: [] },
      sub: 'Trip, Charged at the amount of the receipt',
      preview: 'Charged at the amount of the receipt',
    },
  ] as const)('prices an item as of today: $preview', ({ item, sub, preview }) => {
    expect(find(smallWorld({ priceBook: [item] }), 'find-pi-hour')).toMatchObject({ sub, preview })
  })
})
