import type { BankLine, BankMatch } from '../records/bank'
import type { TransactionContext, WritingContext } from '../store/transaction'

/** The line as explained: a matched line carries no suggestion. */
export function asMatched(line: BankLine, match: BankMatch): BankLine {
  const { suggestion, ...rest } = line
  return { ...rest, state: 'matched', match }
}

/** The line as nothing explains it any more. */
export function asUnknown(line: BankLine): BankLine {
  const { suggestion, match, ...rest } = line
  return { ...rest, state: 'unknown' }
}

/** Payments whose invoice is gone wait again, or go back to the job that they were noted for. */
export function releaseLines(ctx: TransactionContext, lineIds: readonly string[]): void {
  const { bank } = ctx.world
  for (const id of lineIds) {
    const line = bank.get(id)
    const note = line?.match?.prepayment
    if (line) ctx.set('bank', note ? asMatched(line, note) : asUnknown(line))
  }
}

/** The line without these invoices in its suggestion; the same line when it names none of them. */
function withoutSuggested(line: BankLine, invoiceIds: ReadonlySet<string>): BankLine {
  if (!line.suggestion) return line
  const { invoiceIds: first, alternativeIds: others = [] } = line.suggestion
  if (![...first, ...others].some((id) => invoiceIds.has(id))) return line

  const firstLeft = first.filter((id) => !invoiceIds.has(id))
  const othersLeft = others.filter((id) => !invoiceIds.has(id))
  if (firstLeft.length === 0 && othersLeft.length === 0) return asUnknown(line)
  const left =
    firstLeft.length > 0
      ? { invoiceIds: firstLeft, alternativeIds: othersLeft }
      : { invoiceIds: othersLeft, alternativeIds: [] }
  return { ...line, suggestion: { ...line.suggestion, ...left } }
}

/** Invoices that ask for no money any more leave the suggestions of all lines. */
export function dropSuggestionsOf(ctx: WritingContext, invoiceIds: ReadonlySet<string>): void {
  for (const line of ctx.world.bank.values()) {
    const left = withoutSuggested(line, invoiceIds)
    if (left !== line) ctx.set('bank', left)
  }
}
