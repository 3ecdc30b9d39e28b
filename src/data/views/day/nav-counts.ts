import type { World } from '../../records/world'
import type { MonthId } from '../../values/dates'
import { bankOverview } from '../bank/bank'
import { invoiceOverview } from '../invoices/invoice-overview'
import { firstOpenMonth, monthState } from '../months/months'
import { oncePerWorld } from '../once'
import { openShareRequestCount } from '../papers/papers'
import { receiptOverview } from '../receipts/receipts'
import { businessOverview } from './business'

/** What waits in each area of the office. */
export interface NavCounts {
  readonly jobs: number
  readonly offers: number
  readonly invoices: number
  readonly payments: number
  readonly receipts: number
  readonly papers: number
  /** The open items of the oldest open month; null when none is open. */
  readonly month: number | null
  readonly monthId: MonthId | null
}

/** Overdue invoices whose next letter is written and due. */
export const overdueWithReminderCount = (world: World): number => invoiceOverview(world).overdue.withReminder

export const navCounts = oncePerWorld((world): NavCounts => {
  const bank = bankOverview(world)
  const month = firstOpenMonth(world)
  const receipts = month && receiptOverview(world, month.id)
  return {
    jobs: world.jobs.size,
    offers: businessOverview(world).offersOpen.count,
    invoices: overdueWithReminderCount(world),
    payments: bank.waiting.count + bank.noReceipt.count,
    receipts: receipts ? receipts.check.count + receipts.missing.count : 0,
    papers: openShareRequestCount(world),
    month: (month && monthState(world, month.id)?.openItems) ?? null,
    monthId: month?.id ?? null,
  }
})
