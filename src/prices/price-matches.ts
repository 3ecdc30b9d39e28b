import { fold } from '@kavold/ui/core'
import type { Collection } from '../data/records/collection'
import type { PriceItem } from '../data/records/price-book'

/**
 * What holds the typed text in its name or kind, in the order of the price book. New articles of the supplier that
 * nobody has set a price for come last.
 */
export function priceMatches(
  priceBook: Collection<PriceItem>,
  typed: string,
  nameAndKind: (item: PriceItem) => string,
): readonly PriceItem[] {
  const wanted = fold(typed.trim())
  if (wanted === '') return []
  const found = [...priceBook.values()].filter((item) => fold(nameAndKind(item)).includes(wanted))
  return [...found.filter(({ draft }) => !draft), ...found.filter(({ draft }) => draft)]
}
