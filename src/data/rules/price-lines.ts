import { priceOn } from '../records/history'
import type { DocumentLine } from '../records/lines'
import type { PriceItem } from '../records/price-book'
import type { World } from '../records/world'
import { DomainError } from '../store/errors'
import { hasCountableVat } from '../values/amounts'
import type { CivilDate } from '../values/dates'
import { requireRecord } from './guards'

/** An item that can be sold: drafts in the price book have no price yet. */
export function requirePricedItem(world: World, itemId: string): PriceItem {
  const item = requireRecord(world.priceBook, itemId, 'price item')
  if (item.priceCents === null) throw new DomainError('missing', { what: 'price', item: itemId })
  return item
}

export function requireQuantity(qtyMilli: number): void {
  if (!Number.isSafeInteger(qtyMilli) || qtyMilli <= 0) throw new DomainError('missing', { what: 'quantity' })
}

/** A line whose sums are past counting in whole cents would break every sheet that shows it. */
function requireCountable(line: DocumentLine): DocumentLine {
  const dearest = Math.max(line.unitPriceCents, line.costUnitCents ?? 0)
  if (!hasCountableVat((line.qtyMilli * dearest) / 1000)) throw new DomainError('invalid', { what: 'quantity' })
  return line
}

/** A document line at the price that the item has on the day. */
export const priceLine = (
  item: PriceItem,
  day: CivilDate,
  line: Pick<DocumentLine, 'id' | 'qtyMilli' | 'origin'>,
): DocumentLine =>
  requireCountable({
    ...line,
    text: item.name,
    note: item.note,
    priceItemId: item.id,
    unit: item.unit,
    unitPriceCents: priceOn(item, day) ?? 0,
    vatBp: item.vatBp,
    ...(item.costCents !== null && { costUnitCents: item.costCents }),
  })

/** The id of a line that a person adds: `<document>-n<k>`, one above the highest number in use. */
export function nextLineId(documentId: string, lines: readonly DocumentLine[]): string {
  const numbers = lines.map(({ id }) => Number(id.slice(id.lastIndexOf('-') + 1).replace(/^n/, '')) || 0)
  return `${documentId}-n${Math.max(0, ...numbers) + 1}`
}

export const withQuantity = (lines: readonly DocumentLine[], lineId: string, qtyMilli: number): DocumentLine[] =>
  lines.map((line) => (line.id === lineId ? requireCountable({ ...line, qtyMilli }) : line))

export const withoutLine = (lines: readonly DocumentLine[], lineId: string): DocumentLine[] =>
  lines.filter((line) => line.id !== lineId)
