/*
 * Checks the price views against small hand-made worlds, all at the same fixed moment. The cases
 * follow a price from the book into margins, into the offers that hold it and through a supplier's
 * list that changes its cost. Amounts are whole cents and margins are permille of the selling
 * price, so the expected numbers can be worked out by hand.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { line, offer, priceItem } from '../../store/testing-records'
import { heldPrice, offersUsingItem } from './item-use'
import { itemMargin, lowMarginArticles, nextPlannedPrice } from './price-book'
import { priceListChangeRows } from './supplier-list'

const now = '2026-10-05T09:12'
const today = '2026-10-05'

it('works a margin out with the price of the day', () => {
  const item = priceItem({
    costCents: 5_000,
    history: [
      { cents: 9_000, from: '2026-01-01' },
      { cents: 4_000, from: '2027-01-01' },
    ],
  })
  // The price since January 2026 applies: 9000 - 5000 = 4000, and 4000 / 9000 gives 444 permille.
  expect(itemMargin(item, today)).toEqual({ cents: 4_000, permille: 444 })
  // A price counts from its first day on. Below cost the margin turns negative: (4000 - 5000) /
  // 4000 = -250 permille.
  expect(itemMargin(item, '2027-01-01')).toEqual({ cents: -1_000, permille: -250 })
  expect(itemMargin(priceItem({ costCents: null }), today)).toBeUndefined()
})

it('plans the next price, whatever the order of the history', () => {
  const item = priceItem({
    history: [
      { cents: 3, from: '2028-01-01' },
      { cents: 2, from: '2027-01-01' },
      { cents: 1, from: today },
    ],
  })
  // The price that starts today is already in force, so only later ones count, and the earliest of
  // those wins although it stands second in the history.
  expect(nextPlannedPrice(item, today)).toEqual({ cents: 2, from: '2027-01-01' })
  expect(nextPlannedPrice(item, '2028-01-01')).toBeUndefined()
})

it('warns of articles only, and of those whose margin is known', () => {
  const items = [
    priceItem({ id: 'low', costCents: 6_310 }),
    priceItem({ id: 'at-the-limit', costCents: 6_300 }),
    priceItem({ id: 'unknown', costCents: null }),
    priceItem({ id: 'service', kind: 'flat', costCents: 8_000 }),
  ]
  const world = smallWorld({ now, priceBook: items })
  // At a price of 9000 the cost of 6300 leaves exactly 300 permille, which isn't below the limit;
  // 6310 leaves just under 299.
  expect(lowMarginArticles(world, 300).map(({ item }) => item.id)).toEqual(['low'])
})

it('names the price that the offers hold, unless they differ', () => {
  const item = priceItem()
  const holding = (id: string, unitPriceCents: number, state: 'sent' | 'declined' | 'draft' = 'sent') =>
    offer({ id, number: id, state, lines: [line({ priceItemId: item.id, unitPriceCents }), line()] })
  // The offer b stands before a to show the sorting by number. The odd price of 1 on the declined
  // offer and the draft would spoil the agreement if either slipped in among the sent ones.
  const world = smallWorld({
    now,
    priceBook: [item],
    offers: [holding('b', 8_000), holding('a', 8_000), holding('lost', 1, 'declined'), holding('new', 1, 'draft')],
  })
  const { sent, drafts } = offersUsingItem(world, item.id)
  expect([sent, drafts].map((offers) => offers.map(({ id }) => id))).toEqual([['a', 'b'], ['new']])
  expect(heldPrice(item, sent)).toBe(8_000)
  expect(heldPrice(item, [...sent, holding('c', 7_000)])).toBeUndefined()
})

it('tells what a supplier’s list does to the margins', () => {
  const world = smallWorld({
    now,
    priceBook: [priceItem(), priceItem({ id: 'pi-new', priceCents: null, costCents: null, history: [] })],
    priceList: {
      supplier: 'Elektro Groß',
      file: 'liste.csv',
      receivedOn: today,
      rows: 3,
      changes: [
        { itemId: 'pi-lamp', costCents: 4_500 },
        { itemId: 'pi-new', costCents: 100 },
        { itemId: 'pi-gone', costCents: 100 },
      ],
      unchanged: 0,
      noMatch: 0,
      newArticles: [],
    },
  })
  // The list's third change names an item that the book doesn't have, so it yields no row. Without
  // a selling price neither margin can be told, and without an old cost the direction is up.
  expect(priceListChangeRows(world)).toMatchObject([
    { direction: 'down', oldCostCents: 5_000, before: { permille: 444 }, after: { permille: 500 } },
    { direction: 'up', oldCostCents: null, priceCents: null, before: undefined, after: undefined },
  ])
})
