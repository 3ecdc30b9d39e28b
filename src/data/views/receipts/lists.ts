import type { Receipt, ReceiptDocument } from '../../records/receipts'
import type { World } from '../../records/world'
import type { CivilDate, MonthId } from '../../values/dates'
import { ascending, descending } from '../../values/lists'
import { receiptsOfMonth } from '../months/months'
import { oncePerWorld } from '../once'
import { bankLineOfReceipt } from './account'
import { receiptOverview } from './receipts'

const sortDate = (world: World, receipt: Receipt): CivilDate | '' =>
  (receipt.document ?? receipt.candidate ?? bankLineOfReceipt(world, receipt))?.date ?? ''

/** Every receipt, the newest first. */
export const receiptsNewestFirst = oncePerWorld((world): readonly Receipt[] =>
  [...world.receipts.values()].toSorted(
    descending(
      (receipt) => sortDate(world, receipt),
      (receipt) => receipt.id,
    ),
  ),
)

/** Those that lack a category or their paper, the oldest first. */
export const unfinishedReceipts = oncePerWorld((world): readonly Receipt[] =>
  receiptsNewestFirst(world)
    .filter((receipt) => receipt.state !== 'read')
    .toSorted(ascending((receipt) => sortDate(world, receipt))),
)

/** Expenses of exactly this amount that lack their receipt. */
export const missingReceiptsOf = (world: World, cents: number): readonly Receipt[] =>
  [...world.receipts.values()].filter(({ state, bookedCents }) => state === 'missing' && bookedCents === cents)

export type DocumentedReceipt = Receipt & { readonly document: ReceiptDocument }

/** Those that were read and that a person has to confirm, the latest to come in first. */
export const waitingReceipts = oncePerWorld((world): readonly DocumentedReceipt[] =>
  [...world.receipts.values()]
    .flatMap((receipt) =>
      receipt.state === 'check' && receipt.document ? { ...receipt, document: receipt.document } : [],
    )
    .toSorted(ascending(({ id }) => id))
    .toSorted(descending(({ document }) => document.receivedOn)),
)

/** The month's receipts from before the world's records, which no list can show. */
export const olderReceiptCount = (world: World, month: MonthId): number =>
  receiptOverview(world, month).month.count - receiptsOfMonth(world, month).filter(({ document }) => document).length
