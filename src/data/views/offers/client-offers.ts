import { lineCounts, lineTotals, sumLines, type Totals } from '../../records/figures'
import type { DocumentLine } from '../../records/lines'
import type { Offer } from '../../records/offers'
import type { World } from '../../records/world'
import { confirmedChoice, currentVersion } from '../looks'

/** An optional line with what it alone would change. */
interface OfferOption {
  readonly line: DocumentLine
  readonly isChosen: boolean
  readonly netCents: number
  /** What the offer comes to with this line and no other optional one. */
  readonly withGrossCents: number
}

/** An offer as the client decides on it. */
export interface ClientOffer {
  /** What the client would confirm, or has confirmed. */
  readonly totals: Totals
  /** Those that count, chosen ones too. Without any there is nothing to confirm. */
  readonly lines: readonly DocumentLine[]
  /** Without any optional line. */
  readonly plainGrossCents: number
  /** The VAT isn't shown: the firm works under the small-business scheme. */
  readonly withoutVat: boolean
  readonly chosen: ReadonlySet<string>
  readonly options: readonly OfferOption[]
}

/** `picked` are the optional lines that the client is choosing. A confirmation has the last word on them. */
export function clientOffer(world: World, offer: Offer, picked: ReadonlySet<string> = new Set()): ClientOffer {
  const { lines, look } = currentVersion(world, offer)
  const chosen = confirmedChoice(offer) ?? picked
  const plainGrossCents = sumLines(lines).grossCents
  return {
    totals: sumLines(lines, { chosen }),
    lines: lines.filter((line) => lineCounts(line, { chosen })),
    plainGrossCents,
    withoutVat: look.scheme === 'small',
    chosen,
    options: lines
      .filter((line) => line.optional)
      .map((line) => {
        const { netCents, grossCents } = lineTotals(line)
        return { line, isChosen: chosen.has(line.id), netCents, withGrossCents: plainGrossCents + grossCents }
      }),
  }
}
