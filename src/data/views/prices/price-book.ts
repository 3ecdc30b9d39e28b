import { priceOn } from '../../records/history'
import { type DatedPrice, type PriceItem, type PriceItemKind, priceItemKinds } from '../../records/price-book'
import type { World } from '../../records/world'
import { marginPermille } from '../../values/amounts'
import { type CivilDate, stampDate } from '../../values/dates'
import { ascending, groupBy } from '../../values/lists'
import { oncePerRecord } from '../once'

interface PriceItemGroup {
  readonly kind: PriceItemKind
  readonly items: readonly PriceItem[]
}

const grouped = oncePerRecord((priceBook: World['priceBook']): readonly PriceItemGroup[] => {
  const byKind = groupBy(priceBook.values(), (item) => item.kind)
  return priceItemKinds.flatMap((kind) => {
    const items = byKind.get(kind)
    return items ? [{ kind, items }] : []
  })
})

/** The price book by kind of price. Kinds without items are left out. */
export const groupByKind = ({ priceBook }: World): readonly PriceItemGroup[] => grouped(priceBook)

/** An expense that is passed on: it is charged at what its receipt says. */
export const isReceiptPriced = ({ unit, priceCents, draft }: PriceItem): boolean =>
  unit === 'receipt' && priceCents === null && !draft

export interface ItemMargin {
  readonly cents: number
  readonly permille: number
}

/** What stays of a price after the cost. */
export function priceMargin(priceCents: number | null, costCents: number | null): ItemMargin | undefined {
  if (priceCents === null || costCents === null) return undefined
  const permille = marginPermille(priceCents, costCents)
  return permille === null ? undefined : { cents: priceCents - costCents, permille }
}

/** The margin at the price of a day. */
export const itemMargin = (item: PriceItem, day: CivilDate): ItemMargin | undefined =>
  priceMargin(priceOn(item, day), item.costCents)

interface ArticleMargin extends ItemMargin {
  readonly item: PriceItem
}

/** The articles whose margin lies below the limit. */
export const lowMarginArticles = (world: World, limitPermille: number): readonly ArticleMargin[] =>
  [...world.priceBook.values()].flatMap((item) => {
    const margin = item.kind === 'article' ? itemMargin(item, stampDate(world.now)) : undefined
    return margin && margin.permille < limitPermille ? [{ item, ...margin }] : []
  })

/** The next price that is noted for after the day. */
export const nextPlannedPrice = ({ history }: PriceItem, day: CivilDate): DatedPrice | undefined =>
  history.filter(({ from }) => from > day).toSorted(ascending(({ from }) => from))[0]

/** A new price usually begins with a year. */
export const defaultValidFrom = (day: CivilDate): CivilDate => `${Number(day.slice(0, 4)) + 1}-01-01`
