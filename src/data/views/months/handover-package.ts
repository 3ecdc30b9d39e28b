/*
 * Gives the month, file count and booking count of the package for the tax adviser. A month
 * already handed over supplies its recorded counts; otherwise they come from last month's state.
 */
import type { World } from '../../records/world'
import { type MonthId, previousMonth, stampDate } from '../../values/dates'
import { descending } from '../../values/lists'
import { monthState } from './months'

interface HandoverPackage {
  readonly month: MonthId
  readonly files: number
  readonly bookings: number
}

/** The package that went to the tax adviser last, or what last month's would hold. */
export function handoverPackage(world: World): HandoverPackage {
  // Month ids such as 2026-08 sort by time as text, so the first after a descending sort is the
  // newest.
  const [latest] = [...world.months.values()]
    .flatMap(({ id, handedOver }) => (handedOver ? { id, handedOver } : []))
    .toSorted(descending(({ id }) => id))
  if (latest) return { month: latest.id, files: latest.handedOver.files, bookings: latest.handedOver.bookings }

  const month = previousMonth(stampDate(world.now))
  // `monthState` is undefined for a month that the world doesn't hold; the empty object then lets
  // both counts default to 0.
  const { receiptCount = 0, invoiceCount = 0 } = monthState(world, month)?.sums ?? {}
  return { month, files: receiptCount, bookings: invoiceCount + receiptCount }
}
