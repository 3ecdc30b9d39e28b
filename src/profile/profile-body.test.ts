/*
 * Renders the profile body to text in English and checks which facts, places and papers turn up
 * for a given small world. `read` builds the whole page from three arguments, and each test varies
 * only what its own rule depends on.
 */
import { makeTranslator } from '@kavold/ui'
import { expect, it } from 'vitest'
import { makeFormat } from '../blocks/format'
import type { PriceItem } from '../data/records/price-book'
import { smallWorld } from '../data/store/testing'
import { priceItem } from '../data/store/testing-records'
import { text3Same } from '../data/values/text3'
import { paper } from '../data/views/testing-records'
import { textOf } from '../documents/testing'
import { ProfileBody } from './profile-body'
import { profilePageWords } from './profile-page.i18n'

/**
 * Both switches are on, so a fact that is absent in a test is absent because of the data.
 */
const draft = { ...smallWorld().profile.draft, showRate: true, showAnswer: true, phone: '040 1' }
/**
 * Each id equals its name, so the tests can pass place names where the page expects ids.
 */
const catalogue = {
  services: [],
  areas: ['Altona', 'Bahrenfeld', 'Wedel'].map((name) => ({ id: name, name })),
}
const hour = (id: string, priceCents: number | null, more: Partial<PriceItem> = {}) =>
  priceItem({ id, unit: 'hour', priceCents, ...more })

/**
 * The answers are counted out of 20, so `sameDay` 10 is exactly half and 11 is the first count
 * above it.
 */
const read = (sameDay: number, priceBook: readonly PriceItem[] = [], areas: readonly string[] = []) =>
  textOf(ProfileBody, {
    world: smallWorld({ priceBook, profile: { catalogue, answers: { sameDay, of: 20 } } }),
    content: { ...draft, areas },
    papers: [paper({ line: text3Same('by {issuer}'), validUntil: null, shown: 'since' })],
    t: makeTranslator(profilePageWords, 'en'),
    format: makeFormat('en'),
  })

it('promises a fast answer only when most of them were', () => {
  expect(read(10)).not.toContain('Answer')
  expect(read(11)).toContain('Answer|usually on the same working day')
})

// The draft at 9,000 is the highest price here but is passed over, and so is the item priced per
// trip. That leaves 6,800 cents, shown as €68.00.
it('names the highest hourly rate that counts', () => {
  expect(read(0, [hour('a', null)])).not.toContain('Hourly rate')
  const prices = [hour('a', 5_000), hour('b', 6_800), hour('c', 9_000, { draft: true }), priceItem({ unit: 'trip' })]
  expect(read(0, prices)).toContain('Hourly rate|€68.00 net')
})

it('lists places in the order of the catalogue, and papers with what is known of them', () => {
  expect(read(0)).not.toContain('We work in')
  expect(read(0, [], ['Wedel', 'Altona'])).toContain('We work in Altona and Wedel.')
  expect(read(0)).toContain('|Bescheinigung|by Finanzamt|since 2026|')
})
