/*
 * Joins the changes of the supplier's list with the price book, so that each cost change shows the
 * margin before and after it. Both margins use the selling price of the world's current day; only
 * the cost differs between them. Without a price list there are no rows.
 */
import { priceOn } from '../../records/history'
import type { PriceItem } from '../../records/price-book'
import type { World } from '../../records/world'
import { stampDate } from '../../values/dates'
import { type ItemMargin, priceMargin } from './price-book'

/** What the supplier's list changes about an article of the price book. */
export interface PriceListChangeRow {
  readonly item: PriceItem
  readonly oldCostCents: number | null
  readonly newCostCents: number
  /** Today's selling price. */
  readonly priceCents: number | null
  /**
   * Undefined when the old cost or the selling price is unknown.
   */
  readonly before: ItemMargin | undefined
  readonly after: ItemMargin | undefined
  /**
   * Down only if a known old cost was higher; an equal or unknown one gives up.
   */
  readonly direction: 'up' | 'down'
}

export const priceListChangeRows = (world: World): readonly PriceListChangeRow[] =>
  (world.priceList?.changes ?? []).flatMap(({ itemId, costCents: newCostCents }): readonly PriceListChangeRow[] => {
    const item = world.priceBook.get(itemId)
    // A change whose item isn't in the book is dropped.
    if (!item) return []
    const { costCents: oldCostCents } = item
    const priceCents = priceOn(item, stampDate(world.now))
    return [
      {
        item,
        oldCostCents,
        newCostCents,
        priceCents,
        before: priceMargin(priceCents, oldCostCents),
        after: priceMargin(priceCents, newCostCents),
        direction: oldCostCents !== null && newCostCents < oldCostCents ? 'down' : 'up',
      },
    ]
  })
