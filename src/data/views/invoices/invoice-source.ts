/*
 * Gathers the offer behind an invoice, marks which of its lines were ordered, and adds the
 * handovers of the same job and customer. Ordered work and handovers are summed separately and
 * never netted against each other.
 */
import { lineCounts, lineTotals } from '../../records/figures'
import type { Invoice } from '../../records/invoices'
import type { Handover } from '../../records/jobs'
import type { DocumentLine } from '../../records/lines'
import type { Offer } from '../../records/offers'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'

/** A line of the offer; `counts` when the client ordered it. */
export interface SourceLine {
  readonly line: DocumentLine
  readonly counts: boolean
  readonly netCents: number
}

/** What stands behind an invoice from an offer: what was ordered, and what was done on site since. */
interface InvoiceSource {
  readonly offer: Offer
  readonly lines: readonly SourceLine[]
  readonly ordered: { readonly count: number; readonly netCents: number }
  readonly handovers: readonly Handover[]
  readonly handoverNetCents: number
}

export function invoiceSource(world: World, { offerId, jobId, customerId }: Invoice): InvoiceSource | undefined {
  const offer = world.offers.get(offerId)
  // An invoice that comes from no offer, or whose offer isn't in the world, has no source.
  if (!offer) return undefined
  // Without a confirmation no option counts as chosen.
  const chosen = offer.confirmation?.chosenOptionalIds ?? []
  // Lines that weren't ordered stay in the list with their own net amount; the ordered total below
  // leaves them out.
  const lines = offer.lines.map((line) => ({
    line,
    counts: lineCounts(line, { chosen }),
    netCents: lineTotals(line).netCents,
  }))
  const ordered = lines.filter(({ counts }) => counts)
  const handovers = [...world.handovers.values()].filter(
    (handover) => handover.jobId === jobId && handover.customerId === customerId,
  )
  return {
    offer,
    lines,
    ordered: { count: ordered.length, netCents: sum(ordered.map(({ netCents }) => netCents)) },
    handovers,
    handoverNetCents: sum(handovers.map(({ netCents }) => netCents)),
  }
}
