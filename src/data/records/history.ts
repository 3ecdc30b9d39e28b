import type { CivilDate } from '../values/dates'
import type { PriceItem } from './price-book'
import type { DocumentLook, LetterheadEntry, Numbering, VatScheme, Workspace } from './workspace'

interface Dated {
  readonly from: CivilDate
}

/** The latest entry that has begun by the day; of two from one day, the later in the list. */
function latestOn<Entry extends Dated>(history: readonly Entry[], day: CivilDate): Entry | undefined {
  let latest: Entry | undefined
  for (const entry of history) {
    if (entry.from <= day && (!latest || entry.from >= latest.from)) latest = entry
  }
  return latest
}

/** The entry in force on a day; before the first one began, the first. */
export function inForceOn<Entry extends Dated>(history: readonly Entry[], day: CivilDate): Entry {
  const entry = latestOn(history, day) ?? history[0]
  if (!entry) throw new RangeError('a dated history needs an entry')
  return entry
}

export const letterheadOn = (workspace: Workspace, day: CivilDate): LetterheadEntry =>
  inForceOn(workspace.letterhead, day)

export const vatSchemeOn = (workspace: Workspace, day: CivilDate): VatScheme =>
  inForceOn(workspace.vat.history, day).scheme

export const lookOn = (workspace: Workspace, day: CivilDate): DocumentLook => ({
  head: letterheadOn(workspace, day),
  scheme: vatSchemeOn(workspace, day),
})

/** The look that a document left the office with, else that of the day. */
export const lookOf = (
  workspace: Workspace,
  document: { readonly look?: DocumentLook },
  day: CivilDate,
): DocumentLook => document.look ?? lookOn(workspace, day)

/** The unit price on a day; null while the item is a draft. */
export const priceOn = (item: Pick<PriceItem, 'history' | 'priceCents'>, day: CivilDate): number | null =>
  latestOn(item.history, day)?.cents ?? item.priceCents

/** Since when the price of that day has applied. */
export const priceSince = ({ history }: Pick<PriceItem, 'history'>, day: CivilDate): CivilDate | undefined =>
  latestOn(history, day)?.from

/** The day of the price list that a document took the price from; none where that was replaced on the same day. */
export const priceListDay = ({ history }: Pick<PriceItem, 'history'>, cents: number, today: CivilDate) =>
  latestOn(
    history.filter((price) => price.cents === cents),
    today,
  )?.from

export const documentNumber = ({ prefix, year, next }: Numbering): string =>
  `${prefix}-${year}-${String(next).padStart(4, '0')}`

/** The series to number a document of that day with: each year starts at 1. */
export function numberingFor(numbering: Numbering, day: CivilDate): Numbering {
  const year = Number(day.slice(0, 4))
  return year === numbering.year ? numbering : { ...numbering, year, next: 1 }
}

/** Keeps a new year's ids, which start over, apart from those of the last. */
export const withYearInId = (collection: ReadonlyMap<string, unknown>, id: string, year: number): string =>
  collection.has(id) ? id.replace('-', `-${year}-`) : id
