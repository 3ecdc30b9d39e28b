import type { Invoice } from '../../records/invoices'
import type { Offer } from '../../records/offers'
import type { Paper } from '../../records/papers'
import type { Receipt } from '../../records/receipts'
import { stampDate } from '../../values/dates'
import { openInvoices } from '../invoices/invoices'
import { isWithClient } from '../offers/offers'
import { oncePerWorld } from '../once'
import { paperLight } from '../papers/papers'

/** Something open that the assistant keeps an eye on. */
export type FollowItem =
  | { readonly kind: 'offer'; readonly offer: Offer }
  | { readonly kind: 'invoice'; readonly invoice: Invoice }
  | { readonly kind: 'paper'; readonly paper: Paper }
  | { readonly kind: 'receipt'; readonly receipt: Receipt }

export const followItems = oncePerWorld((world): readonly FollowItem[] => {
  const today = stampDate(world.now)
  return [
    ...[...world.offers.values()]
      .filter((offer) => offer.followUp && isWithClient(offer, today))
      .map((offer) => ({ kind: 'offer', offer }) as const),
    ...openInvoices(world)
      .filter(({ follow }) => follow)
      .map((invoice) => ({ kind: 'invoice', invoice }) as const),
    ...[...world.papers.values()]
      .filter((paper) => paper.follow && ['wait', 'stop'].includes(paperLight(paper, today)))
      .map((paper) => ({ kind: 'paper', paper }) as const),
    ...[...world.receipts.values()]
      .filter(({ follow, state }) => follow && state === 'missing')
      .map((receipt) => ({ kind: 'receipt', receipt }) as const),
  ]
})
