import { marginPermille, mulMilli, roundDiv, sum, vatOf } from '../values/amounts'
import type { Text3 } from '../values/text3'
import type { Invoice } from './invoices'
import type { DocumentLine } from './lines'
import type { Offer } from './offers'
import type { VatScheme } from './workspace'

/** The VAT rates that a person can choose, in basis points. */
export const vatRates = [1900, 700, 0] as const

export interface LineTotals {
  readonly netCents: number
  readonly vatCents: number
  readonly grossCents: number
  /** Null when the line's cost isn't known. */
  readonly costCents: number | null
}

export interface VatGroup {
  readonly vatBp: number
  readonly netCents: number
  readonly vatCents: number
}

export interface Totals {
  readonly netCents: number
  readonly vatCents: number
  readonly grossCents: number
  /** One for each VAT rate, the lowest first. */
  readonly groups: readonly VatGroup[]
}

export interface Margin {
  readonly revenueCents: number
  readonly costCents: number
  readonly marginCents: number
  readonly permille: number | null
  /** False when lines were left out because their cost isn't known. */
  readonly complete: boolean
}

/** Which of the lines that a person or the client decides about count. */
export interface LineOptions {
  /** Suggestions that aren't taken yet count too. */
  readonly withSuggestions?: boolean
  /** Every optional line counts. */
  readonly withOptional?: boolean
  /** The optional lines with these ids count. */
  readonly chosen?: readonly string[] | ReadonlySet<string>
}

/** VAT is rounded once a line, from the rounded net. */
export function lineTotals(line: DocumentLine): LineTotals {
  const netCents = mulMilli(line.qtyMilli, line.unitPriceCents)
  const vatCents = vatOf(netCents, line.vatBp)
  const costCents = line.costUnitCents === undefined ? null : mulMilli(line.qtyMilli, line.costUnitCents)
  return { netCents, vatCents, grossCents: netCents + vatCents, costCents }
}

export const isUntaken = (line: DocumentLine) => line.suggestion?.taken === false

export const untakenSuggestions = (lines: readonly DocumentLine[]): readonly DocumentLine[] => lines.filter(isUntaken)

export function lineCounts(line: DocumentLine, options: LineOptions = {}): boolean {
  if (isUntaken(line) && !options.withSuggestions) return false
  if (!line.optional || options.withOptional) return true
  const { chosen = [] } = options
  return 'has' in chosen ? chosen.has(line.id) : chosen.includes(line.id)
}

/** The totals of the lines that count: always the sum of the rounded lines, never worked out from the total net. */
export function sumLines(lines: readonly DocumentLine[], options?: LineOptions): Totals {
  const byRate = new Map<number, VatGroup>()
  for (const line of lines) {
    if (!lineCounts(line, options)) continue
    const { netCents, vatCents } = lineTotals(line)
    const group = byRate.get(line.vatBp)
    byRate.set(line.vatBp, {
      vatBp: line.vatBp,
      netCents: netCents + (group?.netCents ?? 0),
      vatCents: vatCents + (group?.vatCents ?? 0),
    })
  }
  const groups = [...byRate.values()].sort((a, b) => a.vatBp - b.vatBp)
  const netCents = sum(groups.map((group) => group.netCents))
  const vatCents = sum(groups.map((group) => group.vatCents))
  return { netCents, vatCents, grossCents: netCents + vatCents, groups }
}

const chosenLines = (offer: Offer): LineOptions => ({ chosen: offer.confirmation?.chosenOptionalIds ?? [] })

/** What the offer shows: a draft counts its open suggestions, as the person who writes it sees them. */
export const offerTotals = (offer: Offer): Totals =>
  sumLines(offer.lines, { ...chosenLines(offer), withSuggestions: offer.state === 'draft' })

/** The order value that a confirmation makes. */
export const confirmedOfferTotals = (offer: Offer): Totals => sumLines(offer.lines, chosenLines(offer))

export const invoiceTotals = (invoice: Invoice): Totals => sumLines(invoice.lines)

/** The lines as they are written under a VAT scheme. Switching there and back restores every rate. */
export const applyVatScheme = (lines: readonly DocumentLine[], scheme: VatScheme): readonly DocumentLine[] =>
  lines.map((line) => (scheme === 'small' ? withoutVat(line) : withRegularVat(line)))

const withoutVat = (line: DocumentLine): DocumentLine =>
  line.vatBp === 0 ? line : { ...line, regularBp: line.regularBp ?? line.vatBp, vatBp: 0 }

function withRegularVat(line: DocumentLine): DocumentLine {
  const { regularBp, ...rest } = line
  return regularBp === undefined ? line : { ...rest, vatBp: regularBp }
}

/** The margin of the lines that count and whose cost is known. */
export function marginOf(lines: readonly DocumentLine[], options?: LineOptions): Margin {
  let revenueCents = 0
  let costCents = 0
  let complete = true
  for (const line of lines) {
    if (!lineCounts(line, options)) continue
    const totals = lineTotals(line)
    if (totals.costCents === null) {
      complete = false
    } else {
      revenueCents += totals.netCents
      costCents += totals.costCents
    }
  }
  return {
    revenueCents,
    costCents,
    marginCents: revenueCents - costCents,
    permille: marginPermille(revenueCents, costCents),
    complete,
  }
}

export function lineMargin(line: DocumentLine): Pick<Margin, 'marginCents' | 'permille'> | null {
  const { netCents, costCents } = lineTotals(line)
  return costCents === null
    ? null
    : { marginCents: netCents - costCents, permille: marginPermille(netCents, costCents) }
}

/** The line of a deposit invoice: a share of what was ordered. */
export const depositLine = (
  id: string,
  shareBp: number,
  orderNetCents: number,
  vatBp: number,
  text: Text3,
  note: Text3,
): DocumentLine => ({
  id,
  text,
  note,
  qtyMilli: 1000,
  unit: 'flat',
  unitPriceCents: roundDiv(orderNetCents * shareBp, 10_000),
  vatBp,
  origin: 'offer',
})
