import {
  type LineOptions,
  lineCounts,
  lineTotals,
  type Margin,
  marginOf,
  sumLines,
  type Totals,
} from '../../records/figures'
import type { DocumentLine } from '../../records/lines'

/** While an offer is being written, the open suggestions are reckoned as if they were taken. */
const asWritten = { withSuggestions: true } as const

/** What the lines that count would earn. */
export interface OfferMargin extends Pick<Margin, 'costCents' | 'marginCents' | 'permille'> {
  readonly netCents: number
  readonly count: number
  /** Of how many the cost isn't known. As long as there are any, the margin isn't either. */
  readonly withoutCost: number
}

function offerMargin(lines: readonly DocumentLine[], options: LineOptions): OfferMargin {
  const counted = lines.filter((line) => lineCounts(line, options))
  const { costCents, marginCents, permille } = marginOf(lines, options)
  return {
    costCents,
    marginCents,
    permille,
    netCents: sumLines(lines, options).netCents,
    count: counted.length,
    withoutCost: counted.filter((line) => lineTotals(line).costCents === null).length,
  }
}

export interface OfferMargins {
  readonly certain: OfferMargin
  /** How many optional lines the client can still choose, and what the offer earns with all of them. */
  readonly open?: { readonly options: number; readonly margin: OfferMargin }
}

function offerMargins(lines: readonly DocumentLine[], counting: LineOptions): OfferMargins {
  const certain = offerMargin(lines, counting)
  const options = lines.filter((line) => line.optional).length
  if (options === 0 || counting.chosen) return { certain }
  return { certain, open: { options, margin: offerMargin(lines, { ...counting, withOptional: true }) } }
}

export const draftMargins = (lines: readonly DocumentLine[]): OfferMargins => offerMargins(lines, asWritten)

/** `chosen` are the optional lines that the client confirmed. */
export const sentMargins = (lines: readonly DocumentLine[], chosen?: ReadonlySet<string>): OfferMargins =>
  offerMargins(lines, chosen ? { chosen } : {})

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
