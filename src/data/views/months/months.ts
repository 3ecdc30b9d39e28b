/*
 * Works out what still blocks a month's close and what its income, expenses and VAT come to.
 * Invoices, receipts and bank lines are grouped by month; `monthVat` sums invoices and receipts
 * with the month's baseline of older figures, and the live state adds the checks and counts.
 * `monthState` picks between that live calculation and the frozen sums of a closed month, so later
 * changes to the records don't move frozen figures. The gap check on invoice numbers reads the
 * invoice part of that state.
 */
import type { BankLine } from '../../records/bank'
import { invoiceTotals } from '../../records/figures'
import { vatSchemeOn } from '../../records/history'
import type { Invoice } from '../../records/invoices'
import type { Month } from '../../records/months'
import type { Receipt, ReceiptDocument } from '../../records/receipts'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import { endOfMonth, type MonthId, monthOf } from '../../values/dates'
import { ascending, groupBy } from '../../values/lists'
import { isWaitingLine } from '../bank/bank'
import { oncePerWorld, oncePerWorldAndId } from '../once'

/** The month in which an invoice counts as income, whenever it is paid. */
const incomeMonth = ({ state, issuedOn }: Invoice): MonthId | undefined =>
  state === 'draft' || issuedOn === undefined ? undefined : monthOf(issuedOn)

/**
 * Each month once, oldest first, since ids such as 2026-09 sort by time as text. Drafts and
 * undated invoices add none.
 */
export const incomeMonths = (invoices: readonly Invoice[]): readonly MonthId[] =>
  [...new Set(invoices.flatMap((invoice) => incomeMonth(invoice) ?? []))].toSorted()

/**
 * `incomeMonth` returns undefined for drafts, and `groupBy` leaves such items out.
 */
const invoicesByMonth = oncePerWorld((world) => groupBy(world.invoices.values(), incomeMonth))
const receiptsByMonth = oncePerWorld((world) => groupBy(world.receipts.values(), (receipt) => receipt.month))
/**
 * A bank line is placed by its own date, a receipt by the month it names.
 */
const linesByMonth = oncePerWorld((world) => groupBy(world.bank.values(), (line) => monthOf(line.date)))

/** Every invoice issued in the month. A cancelled one stays: its cancellation invoice takes it back. */
const invoicesOfMonth = (world: World, month: MonthId): readonly Invoice[] => invoicesByMonth(world).get(month) ?? []

export const receiptsOfMonth = (world: World, month: MonthId): readonly Receipt[] =>
  receiptsByMonth(world).get(month) ?? []

/**
 * Receipts without a document drop out here, so they add nothing to the sums.
 */
const documentsOf = (receipts: readonly Receipt[]): readonly ReceiptDocument[] =>
  receipts.flatMap((receipt) => receipt.document ?? [])

export const linesOfMonth = (world: World, month: MonthId): readonly BankLine[] => linesByMonth(world).get(month) ?? []

interface ExpenseSplit {
  readonly expenseNetCents: number
  readonly inputVatCents: number
}

/** A small business gets no VAT back: it is part of the expense. */
const schemeSplit = (world: World, month: MonthId, netCents: number, vatCents: number): ExpenseSplit =>
  vatSchemeOn(world.workspace, endOfMonth(`${month}-01`)) === 'small'
    ? { expenseNetCents: netCents + vatCents, inputVatCents: 0 }
    : { expenseNetCents: netCents, inputVatCents: vatCents }

interface NetAndVat {
  readonly netCents: number
  readonly vatCents: number
}

/**
 * Net and VAT are summed first and the scheme is applied once to the totals, so nothing is rounded
 * here.
 */
const splitExpenses = (world: World, month: MonthId, expenses: readonly NetAndVat[]): ExpenseSplit =>
  schemeSplit(
    world,
    month,
    sum(expenses.map((expense) => expense.netCents)),
    sum(expenses.map((expense) => expense.vatCents)),
  )

interface MonthVat extends ExpenseSplit {
  readonly incomeNetCents: number
  readonly outputVatCents: number
  /** Negative when the firm gets money back. */
  readonly payableCents: number
}

/**
 * Needs no month record: without one there is no baseline, and the figures come from the records
 * alone.
 */
export const monthVat = oncePerWorldAndId((world, month: MonthId): MonthVat => {
  const baseline = world.months.get(month)?.baseline
  const income: readonly NetAndVat[] = [
    ...invoicesOfMonth(world, month).map(invoiceTotals),
    ...(baseline?.invoices ?? []),
  ]
  const outputVatCents = sum(income.map((figures) => figures.vatCents))
  // Older receipts pass through the same split, so under the small scheme their VAT becomes
  // expense as well.
  const expenses = splitExpenses(world, month, [
    ...documentsOf(receiptsOfMonth(world, month)),
    ...(baseline ? [{ netCents: baseline.receiptsNetCents, vatCents: baseline.receiptsVatCents }] : []),
  ])
  return {
    incomeNetCents: sum(income.map((figures) => figures.netCents)),
    outputVatCents,
    ...expenses,
    payableCents: outputVatCents - expenses.inputVatCents,
  }
})

export interface MonthCheck {
  readonly done: number
  readonly total: number
  readonly open: number
  readonly openCents: number
}

export interface MonthState {
  readonly id: MonthId
  readonly state: Month['state']
  readonly checks: {
    readonly bank: MonthCheck
    readonly receipts: MonthCheck
    readonly expenses: MonthCheck
    /**
     * `open` is 0 here for live and frozen months alike, so invoices never keep a month from
     * closing.
     */
    readonly invoices: MonthCheck & {
      /** The smallest and the largest invoice number; empty without invoices. */
      readonly first: string
      readonly last: string
      readonly hasCancellation: boolean
    }
  }
  readonly sums: MonthVat & { readonly invoiceCount: number; readonly receiptCount: number }
  /** The sums as they would be with the documents found for missing receipts. */
  readonly withMissing: ExpenseSplit & { readonly payableCents: number; readonly receiptCount: number }
  /**
   * Waiting bank lines, documents without a category and missing receipts together; 0 for a frozen
   * month.
   */
  readonly openItems: number
  readonly canClose: boolean
}

const completeCheck = (count: number): MonthCheck => ({ done: count, total: count, open: 0, openCents: 0 })

/** A closed month as it was frozen, whatever happened to its records since. */
function closedMonthState(month: Month): MonthState {
  const frozen = month.frozenSums
  // `monthState` comes here only with frozen sums; the check narrows the type for the lines below
  // and stops any other caller.
  if (!frozen) throw new Error(`month ${month.id} is closed without frozen sums`)
  const { incomeNetCents, outputVatCents, expenseNetCents, inputVatCents, invoiceCount, receiptCount } = frozen
  // Derived from the frozen sums in the same way as `monthVat` does it live.
  const payableCents = outputVatCents - inputVatCents
  // A frozen month has nothing left open, so its checks are all complete and `withMissing` repeats
  // the plain sums.
  return {
    id: month.id,
    state: month.state,
    checks: {
      bank: completeCheck(frozen.bankCount),
      receipts: completeCheck(receiptCount),
      expenses: completeCheck(receiptCount),
      invoices: {
        ...completeCheck(invoiceCount),
        first: frozen.firstInvoice,
        last: frozen.lastInvoice,
        hasCancellation: false,
      },
    },
    sums: {
      incomeNetCents,
      outputVatCents,
      expenseNetCents,
      inputVatCents,
      payableCents,
      invoiceCount,
      receiptCount,
    },
    withMissing: { expenseNetCents, inputVatCents, payableCents, receiptCount },
    openItems: 0,
    canClose: false,
  }
}

function liveMonthState(world: World, month: Month): MonthState {
  const { id, baseline } = month

  // Older matched lines count as done: 10 of them plus 2 lines, 1 of which waits, give 11 of 12.
  const lines = linesOfMonth(world, id)
  const waiting = lines.filter(isWaitingLine)
  const lineCount = baseline.bankMatched + lines.length

  // A receipt without a document counts only as missing, even if its category is null too, because
  // `documentsOf` drops it. So no receipt is open twice.
  const receipts = receiptsOfMonth(world, id)
  const missing = receipts.filter((receipt) => !receipt.document)
  const uncategorized = documentsOf(receipts.filter((receipt) => receipt.category === null))
  const receiptCount = baseline.receiptsComplete + receipts.length - missing.length

  // Numbers are sorted as text, which is their numeric order while prefix and padded width are the
  // same: R-2026-0009 comes before R-2026-0012.
  const invoices = invoicesOfMonth(world, id)
  const numbers = invoices.flatMap((invoice) => invoice.number ?? []).toSorted()
  const invoiceCount = invoices.length + sum(baseline.invoices.map((older) => older.count))

  // Candidates of missing receipts go through the same split on their own and are then added on
  // top. With 4,180 of input VAT and a candidate's 190, `inputVatCents` is 4,370, while `sums`
  // keeps 4,180.
  const vat = monthVat(world, id)
  const found = missing.flatMap((receipt) => receipt.candidate ?? [])
  const extra = splitExpenses(world, id, found)
  const inputVatCents = vat.inputVatCents + extra.inputVatCents

  const openItems = waiting.length + uncategorized.length + missing.length
  return {
    id,
    state: month.state,
    checks: {
      bank: {
        done: lineCount - waiting.length,
        total: lineCount,
        open: waiting.length,
        openCents: sum(waiting.map((line) => line.amountCents)),
      },
      receipts: {
        done: receiptCount - uncategorized.length,
        total: receiptCount,
        open: uncategorized.length,
        openCents: sum(uncategorized.map((document) => document.grossCents)),
      },
      expenses: {
        done: receiptCount,
        total: receiptCount + missing.length,
        open: missing.length,
        openCents: sum(missing.map((receipt) => receipt.bookedCents ?? 0)),
      },
      invoices: {
        ...completeCheck(invoiceCount),
        first: numbers[0] ?? '',
        last: numbers.at(-1) ?? '',
        hasCancellation: invoices.some((invoice) => invoice.kind === 'cancellation'),
      },
    },
    sums: { ...vat, invoiceCount, receiptCount },
    withMissing: {
      expenseNetCents: vat.expenseNetCents + extra.expenseNetCents,
      inputVatCents,
      payableCents: vat.outputVatCents - inputVatCents,
      receiptCount: receiptCount + found.length,
    },
    openItems,
    canClose: openItems === 0 && month.state === 'open',
  }
}

/** What the month's close still needs, and its sums. A month that the world doesn't hold has none. */
export const monthState = oncePerWorldAndId((world, id: MonthId): MonthState | undefined => {
  const month = world.months.get(id)
  if (!month) return undefined
  // Both conditions count: a closed month without frozen sums is calculated live, and its state
  // alone keeps `canClose` false.
  return month.state === 'closed' && month.frozenSums ? closedMonthState(month) : liveMonthState(world, month)
})

/** The oldest month that isn't closed yet. */
export const firstOpenMonth = (world: World): Month | undefined =>
  [...world.months.values()].filter((month) => month.state === 'open').toSorted(ascending((month) => month.id))[0]

/** The month that the office works on: the oldest open one, or today's when none is open. */
export const currentMonth = (world: World): MonthId => firstOpenMonth(world)?.id ?? monthOf(world.now)

/**
 * Reads only the digits at the very end: R-2026-0131 gives 131, while an empty text or Storno
 * gives undefined.
 */
const trailingNumber = (text: string): number | undefined => {
  const digits = /\d+$/.exec(text)?.[0]
  return digits === undefined ? undefined : Number(digits)
}

/** Numbers are missing between the month's first and last invoice. Older invoices count with them though no list has them. */
export function hasNumberGap({ first, last, total }: MonthState['checks']['invoices']): boolean {
  const from = trailingNumber(first)
  const to = trailingNumber(last)
  // Both ends belong to the range, hence the + 1: 147 - 131 + 1 = 17. An end without a number, as
  // in a month without invoices, means no gap.
  return from !== undefined && to !== undefined && to - from + 1 !== total
}
