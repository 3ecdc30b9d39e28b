import type { BankLine } from '../../records/bank'
import type { World } from '../../records/world'
import type { MonthId } from '../../values/dates'
import { ascending } from '../../values/lists'
import { isWaitingLine, waitingLinesOf } from '../bank/bank'
import { reviewRank } from '../bank/suggestions'
import { linesPutInRound } from '../tuvi/messages'
import { linesChangedSince } from './close'
import { receiptsOfMonth } from './months'

/** One thing that the month still needs: a line matched, a receipt's category, an expense's receipt. */
export interface RoundItem {
  readonly kind: 'line' | 'category' | 'missing'
  /** Of the bank line or the receipt. */
  readonly id: string
}

const lineItems = (world: World, lines: readonly BankLine[]): readonly RoundItem[] =>
  lines
    .toSorted(
      ascending(
        (line) => reviewRank(world, line),
        (line) => line.date,
      ),
    )
    .map(({ id }) => ({ kind: 'line', id }))

/** The open items of a month, the plainest decisions first. */
export function openItemsOf(world: World, month: MonthId): readonly RoundItem[] {
  const receipts = receiptsOfMonth(world, month)
  const withoutCategory = receipts
    .filter((receipt) => receipt.document && receipt.category === null)
    .toSorted(ascending((receipt) => receipt.document?.date ?? ''))
  return [
    ...lineItems(world, waitingLinesOf(world, month)),
    ...withoutCategory.map(({ id }) => ({ kind: 'category', id }) as const),
    ...receipts.filter((receipt) => !receipt.document).map(({ id }) => ({ kind: 'missing', id }) as const),
  ]
}

/** Payments that wait again though their month is closed: nobody else asks about them any more. */
export const lateLines = (world: World): readonly BankLine[] =>
  [...world.months.values()].flatMap((month) => linesChangedSince(world, month).filter(isWaitingLine))

/**
 * What the round asks about: payments that a person has put into it and those of closed months, whatever their month,
 * then the month's items.
 */
export function roundItems(world: World, month: MonthId): readonly RoundItem[] {
  const items = [
    ...linesPutInRound(world).map(({ id }) => ({ kind: 'line', id }) as const),
    ...lineItems(world, lateLines(world)),
    ...openItemsOf(world, month),
  ]
  return [...new Map(items.map((item) => [item.id, item])).values()]
}
