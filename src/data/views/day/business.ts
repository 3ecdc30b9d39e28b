/*
 * Gathers the figures of the business, from offers through receivables to payments. Offers are
 * counted here; the invoice and bank figures come from their own overviews and are only put
 * together. offersToBill decides which confirmed offers still matter, for the overview as well as
 * for isPartlyBilled, so the two can't disagree about them.
 */
import type { Offer } from '../../records/offers'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import { type MonthId, stampDate } from '../../values/dates'
import { bankOverview, type LineFigures } from '../bank/bank'
import { type DocumentFigures, invoiceOverview } from '../invoices/invoice-overview'
import { offerFigures, unbilledCents } from '../offers/offer-list'
import { isOpenOffer } from '../offers/offers'
import { oncePerWorld } from '../once'
import { offerSums } from '../sums'

interface BusinessOverview {
  /**
   * The drafts and those with the client add up to the count.
   */
  readonly offersOpen: DocumentFigures & { readonly drafts: number; readonly withClient: number }
  /** What is still to be billed. */
  readonly confirmed: DocumentFigures
  /**
   * The overdue ones are part of the count and the amount, not on top of them.
   */
  readonly receivables: DocumentFigures & { readonly overdue: number }
  readonly incoming: LineFigures
  readonly paid: DocumentFigures & { readonly month: MonthId }
}

/** Confirmed, and not all of it billed. */
const offersToBill = oncePerWorld((world): readonly Offer[] =>
  [...world.offers.values()].filter((offer) => offer.state === 'confirmed' && unbilledCents(world, offer) > 0),
)

/** Some of what is to be billed has an invoice for a part of it. */
export const isPartlyBilled = (world: World): boolean =>
  offersToBill(world).some((offer) => unbilledCents(world, offer) < offerSums(world, offer).grossCents)

/**
 * The same `today` decides for all offers whether they are open.
 */
export const businessOverview = oncePerWorld((world): BusinessOverview => {
  const today = stampDate(world.now)
  const offers = [...world.offers.values()]
  const open = offers.filter((offer) => isOpenOffer(offer, today))
  const drafts = open.filter((offer) => offer.state === 'draft').length
  // Counted as whole offers, but summed by what is left: an offer of 35,700 with 11,900 billed
  // adds 1 and 23,800.
  const toBill = offersToBill(world)
  const invoices = invoiceOverview(world)
  // With 3 invoices open and 2 overdue, the receivables count 5, of which 2 are overdue.
  return {
    offersOpen: { ...offerFigures(world, open), drafts, withClient: open.length - drafts },
    confirmed: { count: toBill.length, grossCents: sum(toBill.map((offer) => unbilledCents(world, offer))) },
    receivables: {
      count: invoices.open.count + invoices.overdue.count,
      grossCents: invoices.open.grossCents + invoices.overdue.grossCents,
      overdue: invoices.overdue.count,
    },
    incoming: bankOverview(world).waiting,
    paid: { ...invoices.paid, month: world.archive.paidInMonth.month },
  }
})
