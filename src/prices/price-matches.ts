import { fold } from '@kavold/ui/core'
import type { PriceItem } from '../data/records/price-book'

interface PriceMatches {
  readonly items: readonly PriceItem[]
  /** New articles of the supplier that nobody has set a price for. */
  readonly drafts: readonly PriceItem[]
}

/** What holds the typed text in its name or kind, in the order of the price book. */
export function priceMatches(
  priceBook: ReadonlyMap<string, PriceItem>,
  typed: string,
  nameAndKind: (item: PriceItem) => string,
): PriceMatches {
  const wanted = fold(typed.trim())
  if (wanted === '') return { items: [], drafts: [] }
  const found = [...priceBook.values()].filter((item) => fold(nameAndKind(item)).includes(wanted))
  return { items: found.filter(({ draft }) => !draft), drafts: found.filter(({ draft }) => draft) }
}
