/*
 * Checks the price search against a small book, with a fixed word added to each name in place of
 * the kind.
 */
import { expect, it } from 'vitest'
import type { PriceItem } from '../data/records/price-book'
import { mapById } from '../data/records/world'
import { text3Same } from '../data/values/text3'
import { priceMatches } from './price-matches'

const item = (id: string, name: string, more: Partial<PriceItem> = {}): PriceItem => ({
  id,
  kind: 'article',
  name: text3Same(name),
  note: text3Same(''),
  unit: 'piece',
  priceCents: 1000,
  vatBp: 1900,
  costCents: null,
  history: [],
  ...more,
})
/**
 * The draft stands before 'pi-d' on purpose: the results must move it to the end. 'pi-d' has no
 * price either but keeps its place, since only the draft mark counts.
 */
const priceBook = mapById([
  item('pi-b', 'İnce boru'),
  item('pi-a', 'LED-Leuchte'),
  item('pi-c', 'LED-Band', { draft: true, priceCents: null }),
  item('pi-d', 'Auslage', { priceCents: null }),
])

it.each([
  ['  ', []],
  [' led ', ['pi-a', 'pi-c']],
  ['ince', ['pi-b']],
  ['ware', ['pi-b', 'pi-a', 'pi-d', 'pi-c']],
  ['led-leuchte ware', ['pi-a']],
  ['xyz', []],
])('finds by name and kind, drafts last: %j', (typed, ids) => {
  const found = priceMatches(priceBook, typed, ({ name }) => `${name.de} Ware`)
  expect(found.map(({ id }) => id)).toEqual(ids)
})
