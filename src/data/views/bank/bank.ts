import type { BankLine, BankMatch } from '../../records/bank'
import type { Invoice } from '../../records/invoices'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import { type CivilDate, type MonthId, monthOf } from '../../values/dates'
import { descending, groupBy, latest } from '../../values/lists'
import { oncePerWorld } from '../once'

/** A line that a person still has to match or explain. */
export const isWaitingLine = (line: BankLine): boolean => line.state === 'suggested' || line.state === 'unknown'

/** The lines that no invoice explains: they wait for a person, or are noted for a job. They stay few. */
export const unsettledLines = oncePerWorld((world): readonly BankLine[] =>
  [...world.bank.values()].filter((line) => isWaitingLine(line) || line.match?.kind === 'prepayment'),
)

const waitingLinesByMonth = oncePerWorld((world) =>
  groupBy(unsettledLines(world).filter(isWaitingLine), (line) => monthOf(line.date)),
)

export const waitingLinesOf = (world: World, month: MonthId): readonly BankLine[] =>
  waitingLinesByMonth(world).get(month) ?? []

export const suggestedInvoiceIds = (line: BankLine): readonly string[] => line.suggestion?.invoiceIds ?? []

/** What the waiting lines say about invoices: the first line that names one at all, and those named as paid. */
const waitingMoney = oncePerWorld((world) => {
  const lineByInvoice = new Map<string, BankLine>()
  const paidIds = new Set<string>()
  for (const line of unsettledLines(world).filter(isWaitingLine)) {
    const ids = suggestedInvoiceIds(line)
    for (const id of ids) paidIds.add(id)
    for (const id of [...ids, ...(line.suggestion?.alternativeIds ?? [])]) {
      if (!lineByInvoice.has(id)) lineByInvoice.set(id, line)
    }
  }
  return { lineByInvoice, paidIds }
})

/** The waiting line that may pay the invoice, as its first guess or as an alternative. */
export const suggestingBankLine = (world: World, invoiceId: string): BankLine | undefined =>
  waitingMoney(world).lineByInvoice.get(invoiceId)

/** A waiting line names the invoice as the one it pays, not just as an alternative. */
export const hasMoneyWaiting = (world: World, invoiceId: string): boolean => waitingMoney(world).paidIds.has(invoiceId)

/** What has come in for an invoice that isn't paid in full. */
export const partPayments = ({ bank }: World, { received }: Invoice): readonly BankLine[] =>
  (received?.lineIds ?? []).flatMap((id) => bank.get(id) ?? [])

/** The day on which the invoice counts as paid with the line: the rest may come before a part that was matched first. */
export const payDay = (world: World, line: BankLine, invoice: Invoice): CivilDate =>
  latest([line, ...partPayments(world, invoice)].map(({ date }) => date))

export const payDays = (world: World, line: BankLine, invoices: readonly Invoice[]): readonly CivilDate[] =>
  [...new Set(invoices.map((invoice) => payDay(world, line, invoice)))].toSorted()

/** How many invoices ask for money again once the match is undone. A cancelled one never does. */
export const openAfterUndo = (world: World, { invoiceIds = [] }: BankMatch): number =>
  invoiceIds.filter((id) => world.invoices.get(id)?.state === 'issued').length

/** The payment of the rest, once that has come: it counted on this part, so its match is undone first. */
export function restPaidBy(world: World, { kind, invoiceIds = [] }: BankMatch): BankLine | undefined {
  const invoice = kind === 'partial' ? world.invoices.get(invoiceIds[0]) : undefined
  return world.bank.get(invoice?.paid?.bankLineId)
}

/** The account as a statement reads: the newest line first. Of one day, those whose time isn't known come last. */
export const linesNewestFirst = oncePerWorld((world): readonly BankLine[] =>
  [...world.bank.values()].toSorted(
    descending(
      (line) => line.date,
      (line) => line.time ?? '',
    ),
  ),
)

export interface LineFigures {
  readonly count: number
  readonly cents: number
}

interface BankOverview {
  readonly suggested: LineFigures
  readonly unknown: LineFigures
  readonly noReceipt: LineFigures
  readonly matched: { readonly count: number }
  /** The suggested and the unknown lines together. */
  readonly waiting: LineFigures
}

const figuresOf = (lines: readonly BankLine[]): LineFigures => ({
  count: lines.length,
  cents: sum(lines.map((line) => line.amountCents)),
})

export const bankOverview = oncePerWorld((world): BankOverview => {
  const byState = groupBy(world.bank.values(), (line) => line.state)
  const suggested = figuresOf(byState.get('suggested') ?? [])
  const unknown = figuresOf(byState.get('unknown') ?? [])
  const noReceipt = byState.get('noReceipt') ?? []
  return {
    suggested,
    unknown,
    noReceipt: { count: noReceipt.length, cents: sum(noReceipt.map((line) => Math.abs(line.amountCents))) },
    matched: { count: byState.get('matched')?.length ?? 0 },
    waiting: { count: suggested.count + unknown.count, cents: suggested.cents + unknown.cents },
  }
})

/** How many expenses of the month wait for their receipt. */
export const expensesWithoutReceipt = (world: World, month: MonthId): number =>
  [...world.bank.values()].filter((line) => line.state === 'noReceipt' && monthOf(line.date) === month).length
