/*
 * Edits the lines and text blocks of an offer as long as they are open to change. Each function
 * gets the editable parts from editableOfferLines, makes new lists from them and hands these to
 * writeOfferLines, so none of them needs to know whether a draft or a next version is being
 * written. Quantities are checked before the offer is touched.
 */
import { untakenSuggestions } from '../records/figures'
import type { DocumentLine } from '../records/lines'
import type { TransactionContext } from '../store/transaction'
import { stampDate } from '../values/dates'
import { editableOfferLines, writeOfferLines } from './guards'
import { nextLineId, priceLine, requirePricedItem, requireQuantity, withoutLine, withQuantity } from './price-lines'

/** Changes the lines that may still be changed: those of a draft, or of the version being written. */
function editLines(
  ctx: TransactionContext,
  offerId: string,
  change: (lines: readonly DocumentLine[]) => readonly DocumentLine[],
): void {
  const { offer, lines } = editableOfferLines(ctx, offerId)
  writeOfferLines(ctx, offer, { lines: change(lines) })
}

/**
 * A line without a suggestion comes back as it is, so this can be run over a whole list.
 */
const taken = (line: DocumentLine): DocumentLine =>
  line.suggestion ? { ...line, suggestion: { ...line.suggestion, taken: true } } : line

export function addOfferLineFromPrice(
  ctx: TransactionContext,
  offerId: string,
  priceItemId: string,
  { qtyMilli = 1000, optional = false }: { readonly qtyMilli?: number; readonly optional?: boolean } = {},
): DocumentLine {
  // The default of 1000 thousandths stands for a quantity of one.
  requireQuantity(qtyMilli)
  const { offer, lines } = editableOfferLines(ctx, offerId)
  const item = requirePricedItem(ctx.world, priceItemId)
  // Takes the price as of today. The id is worked out from the lines already there, so they have
  // to be read first. The field `optional` is added only when it is true, and ordinary lines go
  // without it.
  const line: DocumentLine = {
    ...priceLine(item, stampDate(ctx.now), { id: nextLineId(offerId, lines), qtyMilli, origin: 'offer' }),
    ...(optional && { optional }),
  }
  writeOfferLines(ctx, offer, { lines: [...lines, line] })
  return line
}

export function setOfferLineQuantity(ctx: TransactionContext, offerId: string, lineId: string, qtyMilli: number): void {
  requireQuantity(qtyMilli)
  editLines(ctx, offerId, (lines) => withQuantity(lines, lineId, qtyMilli))
}

export function setOfferLineOptional(
  ctx: TransactionContext,
  offerId: string,
  lineId: string,
  optional: boolean,
): void {
  // An id that matches no line leaves every line as it was and raises no error.
  editLines(ctx, offerId, (lines) => lines.map((line) => (line.id === lineId ? { ...line, optional } : line)))
}

export function removeOfferLine(ctx: TransactionContext, offerId: string, lineId: string): void {
  editLines(ctx, offerId, (lines) => withoutLine(lines, lineId))
}

export function takeOfferSuggestion(ctx: TransactionContext, offerId: string, lineId: string): void {
  // Marks the suggestion as taken instead of removing the mark, so the line still shows where it
  // came from.
  editLines(ctx, offerId, (lines) => lines.map((line) => (line.id === lineId ? taken(line) : line)))
}

/** Tells how many were still waiting. */
export function takeAllOfferSuggestions(ctx: TransactionContext, offerId: string): number {
  const { offer, lines } = editableOfferLines(ctx, offerId)
  writeOfferLines(ctx, offer, { lines: lines.map(taken) })
  // Counts in the list as it was read, which the mapping above has not changed. Counting the
  // written lines would miss the ones just taken.
  return untakenSuggestions(lines).length
}

/**
 * Flips the block, so a second call undoes the first. Only the blocks are handed on, not the
 * lines.
 */
export function toggleOfferBlock(ctx: TransactionContext, offerId: string, blockId: string): void {
  const { offer, blocks } = editableOfferLines(ctx, offerId)
  writeOfferLines(ctx, offer, {
    blocks: blocks.map((block) => (block.id === blockId ? { ...block, on: !block.on } : block)),
  })
}
