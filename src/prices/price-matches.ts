import { fold } from '@kavold/ui/core'
import type { PriceItem } from '../data/records/price-book'

/** The items whose name or kind holds what was typed, in the order of the price book. */
export function priceMatches(
  priceBook: ReadonlyMap<string, PriceItem>,
  typed: string,
  nameAndKind: (item: PriceItem) => string,
): readonly PriceItem[] {
  const wanted = fold(typed.trim())
  if (wanted === '') return []
  return [...priceBook.values()].filter((item) => !item.draft && fold(nameAndKind(item)).includes(wanted))
}
