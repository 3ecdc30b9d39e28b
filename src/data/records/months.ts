/*
 * Describes the record of one bookkeeping month: its state, the figures it starts from, and what
 * is added once it is closed or handed over. Apart from the page size at the end these are
 * readonly types, so a change means building a new `Month`.
 */
import type { CivilDate, MonthId, Stamp } from '../values/dates'

interface FrozenSums {
  readonly incomeNetCents: number
  readonly outputVatCents: number
  readonly expenseNetCents: number
  readonly inputVatCents: number
  readonly invoiceCount: number
  readonly receiptCount: number
  readonly bankCount: number
  readonly firstInvoice: string
  readonly lastInvoice: string
}

/** The month's figures from before the world's records. */
interface MonthBaseline {
  readonly bankMatched: number
  readonly receiptsComplete: number
  readonly receiptsNetCents: number
  readonly receiptsVatCents: number
  readonly invoices: readonly {
    /**
     * Each row names its own month, which need not be the `id` of the month holding the baseline.
     */
    readonly month: MonthId
    readonly count: number
    readonly netCents: number
    readonly vatCents: number
    readonly paid: boolean
  }[]
}

export interface MonthHandover {
  /** The adviser's name. */
  readonly to: string
  readonly at: Stamp
  readonly files: number
  readonly bookings: number
  readonly pages: number
  /**
   * Required even before anybody has opened the hand-over; the list is then empty.
   */
  readonly opened: readonly Stamp[]
}

export interface Month {
  readonly id: MonthId
  readonly state: 'open' | 'closed'
  readonly vatReturnDue: CivilDate
  readonly baseline: MonthBaseline
  readonly closed?: { readonly by: string; readonly at: Stamp; readonly checksum: string; readonly code?: string }
  readonly handedOver?: MonthHandover
  readonly frozenSums?: FrozenSums
}

/** Rows on a page of the hand-over list. */
export const bookingsPerPage = 20
