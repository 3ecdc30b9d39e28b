import { lineCounts, type Margin, marginOf, sumLines, type Totals } from '../../records/figures'
import type { DocumentLine } from '../../records/lines'

/** While an offer is being written, the open suggestions are reckoned as if they were taken. */
const asWritten = { withSuggestions: true } as const

/** What a draft would earn, and on how many lines. */
export const draftMargin = (lines: readonly DocumentLine[]): Margin & { readonly count: number } => ({
  ...marginOf(lines, asWritten),
  count: lines.filter((line) => lineCounts(line, asWritten)).length,
})

interface SentMargins {
  readonly fixed: Margin
  /** With every optional line, if that changes anything. */
  readonly withOptional: Margin | undefined
}

export function sentMargins(lines: readonly DocumentLine[]): SentMargins {
  const fixed = marginOf(lines)
  const withOptional = marginOf(lines, { withOptional: true })
  return { fixed, withOptional: withOptional.revenueCents === fixed.revenueCents ? undefined : withOptional }
}

/** How the sums of an offer come about. */
interface Reckoning {
  readonly lines: readonly DocumentLine[]
  readonly sums: Totals
  /** The rate that stands for all of them. */
  readonly vatBp: number
}

const regularVatBp = 1900

export function reckoning(lines: readonly DocumentLine[]): Reckoning {
  const counted = lines.filter((line) => lineCounts(line, asWritten))
  return { lines: counted, sums: sumLines(counted, asWritten), vatBp: counted[0]?.vatBp ?? regularVatBp }
}
