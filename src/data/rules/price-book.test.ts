/*
 * Checks the price book: creating items, planning prices ahead and working through a supplier's
 * list. The day is 2026-10-05 throughout, and it decides whether a price holds now or waits.
 * Worlds are passed on from step to step, so later checks rest on what earlier calls stored.
 */
import { expect, test } from 'vitest'
import type { SupplierPriceList } from '../records/price-book'
import { owner, run, smallWorld } from '../store/testing'
import { priceItem } from '../store/testing-records'
import { text3Same } from '../values/text3'
import { adoptNewArticles, applyListCosts, createPriceItem, planPrice } from './price-book'

const lamp = priceItem({ name: { de: 'Leuchte', en: 'Lamp', tr: 'Lamba' } })
const list: SupplierPriceList = {
  supplier: 'Elektro Groß',
  file: 'preise.csv',
  receivedOn: '2026-10-01',
  rows: 2,
  changes: [{ itemId: 'pi-lamp', costCents: 5_500 }],
  unchanged: 0,
  noMatch: 0,
  newArticles: ['lamp', 'lamp-2'].map((id) => ({
    id,
    name: text3Same(id),
    note: text3Same(''),
    unit: 'piece',
    costCents: 700,
  })),
}

test('an item is new in name and has a price', () => {
  const world = smallWorld({ priceBook: [lamp] })
  const create = (change: object) =>
    run(world, (ctx) =>
      createPriceItem(ctx, owner.id, {
        ...{ name: 'Café Nord', kind: 'hour', unit: 'hour', priceCents: 6_500, vatBp: 1900 },
        ...change,
      }),
    ).value
  // The é falls out of the id. A cost that isn't given is stored as null, and the price history
  // opens with today.
  expect(create({})).toMatchObject({
    id: 'pi-caf-nord',
    costCents: null,
    history: [{ cents: 6_500, from: '2026-10-05' }],
  })
  // The English name counts as well, whatever its case and the spaces around it, while the error
  // gives the German one.
  expect(() => create({ name: ' lamp ' })).toThrow('"name":"Leuchte"')
  expect(() => create({ priceCents: 0 })).toThrow('missing {"what":"price"}')
  expect(() => create({ costCents: -1 })).toThrow('missing {"what":"cost"}')
  // No sheet could work out the sums of what it stands on.
  expect(() => create({ priceCents: 99_999_999_999 })).toThrow('invalid {"what":"amount"}')
})

test('a planned price waits for its day; one for today holds at once', () => {
  const plan = (world: ReturnType<typeof smallWorld>, cents: number, from: string) =>
    run(world, (ctx) => planPrice(ctx, owner.id, 'pi-lamp', cents, from))
  const november = plan(smallWorld({ priceBook: [lamp] }), 9_900, '2026-11-01')
  expect(november.value.priceCents).toBe(9_000)
  // The second price for 2026-11-01 replaces the first, so 9900 is gone. The history stays in
  // order of days although 9500 was added last.
  const today = plan(plan(november.world, 9_800, '2026-11-01').world, 9_500, '2026-10-05')
  expect(today.value).toMatchObject({
    priceCents: 9_500,
    history: [
      { cents: 9_000, from: '2026-01-01' },
      { cents: 9_500, from: '2026-10-05' },
      { cents: 9_800, from: '2026-11-01' },
    ],
  })
  expect(() => plan(today.world, 1, '2026-10-04')).toThrow('past {"from":"2026-10-04","today":"2026-10-05"}')
  expect(() => plan(today.world, 1, 'morgen')).toThrow('missing {"what":"date"}')
})

test('the supplier list is used up in two halves, and its articles wait for a price', () => {
  const costs = run(smallWorld({ priceBook: [lamp], priceList: list }), (ctx) => applyListCosts(ctx, owner.id))
  expect(costs.value).toBe(1)
  // The cost is dated by the day it was applied, not by the 2026-10-01 on which the list came.
  expect(costs.world.priceBook.get('pi-lamp')).toMatchObject({ costCents: 5_500, costSource: { on: '2026-10-05' } })
  // The changes are used up, but the list remains because its new articles still wait. With no
  // changes left, applying again throws.
  expect(costs.world.priceList).toEqual({ ...list, changes: [] })
  expect(() => run(costs.world, (ctx) => applyListCosts(ctx, owner.id))).toThrow('state {"what":"price list"}')

  const articles = run(costs.world, (ctx) => adoptNewArticles(ctx, owner.id))
  // The lamp holds pi-lamp, so the article lamp becomes pi-lamp-2. That id is then taken when the
  // article lamp-2 comes, which ends up as pi-lamp-2-2.
  expect(articles.value).toMatchObject([{ id: 'pi-lamp-2', priceCents: null, draft: true }, { id: 'pi-lamp-2-2' }])
  expect(articles.world.priceList).toBeNull()

  // A first price holds from today even when it is planned for 2027-01-01, as there is no earlier
  // one that could hold until then. It also ends the draft.
  const priced = run(articles.world, (ctx) => planPrice(ctx, owner.id, 'pi-lamp-2', 1_200, '2027-01-01')).value
  expect(priced).toMatchObject({ priceCents: 1_200, history: [{ cents: 1_200, from: '2026-10-05' }] })
  expect(priced).not.toHaveProperty('draft')
})
