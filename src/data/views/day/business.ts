import { type MonthId, stampDate } from '../../values/dates'
import { bankOverview, type LineFigures } from '../bank/bank'
import { type DocumentFigures, invoiceOverview } from '../invoices/invoices'
import { offerFigures } from '../offers/offer-list'
import { isOpenOffer } from '../offers/offers'
import { oncePerWorld } from '../once'

interface BusinessOverview {
  readonly offersOpen: DocumentFigures & { readonly drafts: number; readonly withClient: number }
  readonly confirmed: DocumentFigures
  readonly receivables: DocumentFigures & { readonly overdue: number }
  readonly incoming: LineFigures
  readonly paid: DocumentFigures & { readonly month: MonthId }
}

export const businessOverview = oncePerWorld((world): BusinessOverview => {
  const today = stampDate(world.now)
  const offers = [...world.offers.values()]
  const open = offers.filter((offer) => isOpenOffer(offer, today))
  const drafts = open.filter((offer) => offer.state === 'draft').length
  const invoices = invoiceOverview(world)
  return {
    offersOpen: { ...offerFigures(world, open), drafts, withClient: open.length - drafts },
    confirmed: offerFigures(
      world,
      offers.filter((offer) => offer.state === 'confirmed'),
    ),
    receivables: {
      count: invoices.open.count + invoices.overdue.count,
      grossCents: invoices.open.grossCents + invoices.overdue.grossCents,
      overdue: invoices.overdue.count,
    },
    incoming: bankOverview(world).waiting,
    paid: { ...invoices.paid, month: world.archive.paidInMonth.month },
  }
})
