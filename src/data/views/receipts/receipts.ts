/*
 * Sums up the receipts for the overview: by state across the whole world, and separately for one
 * month. The month's figures add the stored baseline to the receipts on record, so they can exceed
 * what the lists show. A last function picks an expense of the month that already has a candidate
 * document.
 */
import type { Receipt, ReceiptDocument } from '../../records/receipts'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import type { CivilDate, MonthId } from '../../values/dates'
import { groupBy } from '../../values/lists'
import { receiptsOfMonth } from '../months/months'
import { oncePerWorldAndId } from '../once'
import { bankLineOfReceipt } from './account'

/**
 * A receipt without a document adds nothing, even if its booked amount is known.
 */
export const receiptGross = (receipt: Receipt): number => receipt.document?.grossCents ?? 0

/** The day on which the money left. An expense that isn't paid yet counts from the day its receipt came in. */
function receiptPaidOn(world: World, receipt: Receipt): CivilDate | null {
  const { booking, document } = receipt
  // A booking whose bank line isn't found ends here with null; it doesn't fall back to the day the
  // receipt came in.
  if (booking.kind === 'line') return bankLineOfReceipt(world, receipt)?.date ?? null
  if (booking.kind === 'statement' || booking.kind === 'cash') return booking.date
  // Receipts that end up with null are skipped when the earliest day is looked for.
  return document?.receivedOn ?? null
}

interface ReceiptOverview {
  /** `since` is the earliest day on which one of them was paid. */
  readonly read: { readonly count: number; readonly grossCents: number; readonly since: CivilDate | null }
  readonly check: { readonly count: number; readonly grossCents: number }
  /**
   * An unknown booked amount counts as 0 in the sum but still adds to the count.
   */
  readonly missing: { readonly count: number; readonly bookedCents: number }
  readonly month: {
    readonly id: MonthId
    readonly count: number
    readonly grossCents: number
    /**
     * Counts the month's receipts without a document, whatever their state; the baseline plays no
     * part.
     */
    readonly missing: number
  }
}

export const receiptOverview = oncePerWorldAndId((world, month: MonthId): ReceiptOverview => {
  // Not limited to the month: the three states cover every receipt of the world. A state without
  // receipts has no group, hence the empty lists below.
  const byState = groupBy(world.receipts.values(), (receipt) => receipt.state)
  const read = byState.get('read') ?? []
  const check = byState.get('check') ?? []
  const missing = byState.get('missing') ?? []
  const ofMonth = receiptsOfMonth(world, month)
  const present = ofMonth.filter((receipt) => receipt.document)
  // A month without a record or baseline adds zeros. The baseline keeps net and VAT apart, so both
  // are added to reach a gross amount.
  const baseline = world.months.get(month)?.baseline
  return {
    read: {
      count: read.length,
      grossCents: sum(read.map(receiptGross)),
      since: read.flatMap((receipt) => receiptPaidOn(world, receipt) ?? []).toSorted()[0] ?? null,
    },
    check: { count: check.length, grossCents: sum(check.map(receiptGross)) },
    missing: { count: missing.length, bookedCents: sum(missing.map((receipt) => receipt.bookedCents ?? 0)) },
    month: {
      id: month,
      count: present.length + (baseline?.receiptsComplete ?? 0),
      grossCents:
        sum(present.map(receiptGross)) + (baseline?.receiptsNetCents ?? 0) + (baseline?.receiptsVatCents ?? 0),
      missing: ofMonth.length - present.length,
    },
  }
})

/** An expense of the month without its receipt, for which the inbox holds a document that may fit. */
export function expenseWithCandidate(
  world: World,
  month: MonthId,
): (Receipt & { readonly candidate: ReceiptDocument }) | undefined {
  for (const receipt of receiptsOfMonth(world, month)) {
    const { document, candidate } = receipt
    // The first match in the month's order wins. The result is a copy whose candidate is known to
    // be there, not the record itself, so look it up by id rather than by identity.
    if (!document && candidate) return { ...receipt, candidate }
  }
  return undefined
}
