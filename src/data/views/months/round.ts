import type { World } from '../../records/world'
import type { MonthId } from '../../values/dates'
import { ascending } from '../../values/lists'
import { waitingLinesOf } from '../bank/bank'
import { reviewRank } from '../bank/suggestions'
import { linesPutInRound } from '../tuvi/messages'
import { receiptsOfMonth } from './months'

/** One thing that the month still needs: a line matched, a receipt's category, an expense's receipt. */
export interface RoundItem {
  readonly kind: 'line' | 'category' | 'missing'
  /** Of the bank line or the receipt. */
  readonly id: string
}

/** The open items of a month, the plainest decisions first. */
export function openItemsOf(world: World, month: MonthId): readonly RoundItem[] {
  const lines = waitingLinesOf(world, month).toSorted(
    ascending(
      (line) => reviewRank(world, line),
      (line) => line.date,
    ),
  )
  const receipts = receiptsOfMonth(world, month)
  const withoutCategory = receipts
    .filter((receipt) => receipt.document && receipt.category === null)
    .toSorted(ascending((receipt) => receipt.document?.date ?? ''))
  return [
    ...lines.map(({ id }) => ({ kind: 'line', id }) as const),
    ...withoutCategory.map(({ id }) => ({ kind: 'category', id }) as const),
    ...receipts.filter((receipt) => !receipt.document).map(({ id }) => ({ kind: 'missing', id }) as const),
  ]
}

/** What the round asks about: payments that a person has put into it, whatever their month, then the month's items. */
export function roundItems(world: World, month: MonthId): readonly RoundItem[] {
  const first = linesPutInRound(world).map(({ id }) => ({ kind: 'line', id }) as const)
  return [...first, ...openItemsOf(world, month).filter((item) => !first.some(({ id }) => id === item.id))]
}
