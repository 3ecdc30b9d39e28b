import type { Offer } from '../../records/offers'
import { adviserOf, type Person } from '../../records/people'
import type { World } from '../../records/world'
import { type MonthId, previousMonth, type Stamp, stampDate } from '../../values/dates'
import { ascending } from '../../values/lists'
import { amountDue, invoiceBucket } from '../invoices/invoices'
import { invoicesOfOffer, isWithClient } from '../offers/offers'
import { oncePerWorld } from '../once'
import { papersDue } from '../papers/papers'
import { inquiriesInMonth, isPublished } from '../profile/profile'
import { invoiceSums, offerSums } from '../sums'
import { accountSplit } from './results'

/** What needs the person now, in the order of the start board. */
const ringingKinds = ['confirmed', 'payment', 'overdue', 'invoiceDraft', 'offerDraft', 'paper'] as const
type RingingKind = (typeof ringingKinds)[number]

export interface RingingRow {
  readonly id: string
  readonly kind: RingingKind
  readonly recordId: string
  readonly cents: number | null
}

const row = (kind: RingingKind, recordId: string, cents: number | null): RingingRow => ({
  id: `${kind}:${recordId}`,
  kind,
  recordId,
  cents,
})

/** Confirmed, never invoiced, and its job not begun. */
function awaitsInvoice(world: World, offer: Offer): boolean {
  const job = offer.jobId === undefined ? undefined : world.jobs.get(offer.jobId)
  return (
    offer.state === 'confirmed' &&
    invoicesOfOffer(world, offer.id).length === 0 &&
    (job === undefined || job.stage === 'confirmed')
  )
}

function offerRows(world: World): readonly RingingRow[] {
  return [...world.offers.values()].flatMap((offer) => {
    const kind = offer.state === 'draft' ? 'offerDraft' : awaitsInvoice(world, offer) ? 'confirmed' : undefined
    return kind ? [row(kind, offer.id, offerSums(world, offer).grossCents)] : []
  })
}

function invoiceRows(world: World): readonly RingingRow[] {
  const today = stampDate(world.now)
  return [...world.invoices.values()].flatMap((invoice) => {
    const bucket = invoiceBucket(world, invoice, today)
    if (bucket === 'overdue') return [row('overdue', invoice.id, amountDue(invoice))]
    return bucket === 'draft' ? [row('invoiceDraft', invoice.id, invoiceSums(world, invoice).grossCents)] : []
  })
}

export const ringingRows = oncePerWorld((world): readonly RingingRow[] =>
  [
    ...offerRows(world),
    ...invoiceRows(world),
    ...[...world.bank.values()]
      .filter((line) => line.state === 'suggested' && line.amountCents > 0)
      .map((line) => row('payment', line.id, line.amountCents)),
    ...papersDue(world).map((paper) => row('paper', paper.id, null)),
  ].toSorted(
    ascending(
      ({ kind }) => ringingKinds.indexOf(kind),
      ({ cents }) => -(cents ?? -1),
      ({ id }) => id,
    ),
  ),
)

/** The offers whose client hasn't decided yet, the largest first. */
export const offersWaitingOnCustomers = oncePerWorld((world): readonly Offer[] => {
  const today = stampDate(world.now)
  return [...world.offers.values()]
    .filter((offer) => isWithClient(offer, today))
    .toSorted(
      ascending(
        (offer) => -offerSums(world, offer).grossCents,
        (offer) => offer.number,
      ),
    )
})

/** What the start screen's jump links say. */
interface JumpFacts {
  readonly ownCents: number
  readonly profile: {
    readonly live: boolean
    /** The month before today's, and the inquiries that came in it. */
    readonly month: MonthId
    readonly requests: number
  }
  readonly fetchedAt: Stamp
  readonly adviser: Person | null
}

export const jumpFacts = oncePerWorld((world): JumpFacts => {
  const month = previousMonth(stampDate(world.now))
  return {
    ownCents: accountSplit(world).ownCents,
    profile: { live: isPublished(world.profile), month, requests: inquiriesInMonth(world.profile, month) },
    fetchedAt: world.account.fetchedAt,
    adviser: adviserOf(world) ?? null,
  }
})
