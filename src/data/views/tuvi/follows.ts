/*
 * Gathers what the assistant keeps an eye on across four kinds of record. A record gets in only if
 * its own flag is set and the rule of its kind still calls it open: an offer with the client, an
 * invoice among the open ones, a paper that is due, a receipt in state missing. It drops out as
 * soon as that rule no longer holds, even if the flag stays set.
 */
import type { Invoice } from '../../records/invoices'
import type { Offer } from '../../records/offers'
import type { Paper } from '../../records/papers'
import type { Receipt } from '../../records/receipts'
import type { World } from '../../records/world'
import { stampDate } from '../../values/dates'
import { openInvoices } from '../invoices/invoices'
import { isWithClient } from '../offers/offers'
import { oncePerWorld } from '../once'
import { papersDue } from '../papers/papers'

/** Something open that the assistant keeps an eye on. */
export type FollowItem =
  | { readonly kind: 'offer'; readonly offer: Offer }
  | { readonly kind: 'invoice'; readonly invoice: Invoice }
  | { readonly kind: 'paper'; readonly paper: Paper }
  | { readonly kind: 'receipt'; readonly receipt: Receipt }

/** It keeps an eye on an offer until the client has decided, and on a paper until there is a new one. */
export const staysOnOffer = (world: World, offer: Offer): boolean =>
  offer.followUp === true && isWithClient(offer, stampDate(world.now))

/**
 * The search compares by identity, so the paper must be the very object that papersDue lists; a
 * copy with the same id would not be found.
 */
export const staysOnPaper = (world: World, paper: Paper): boolean =>
  paper.follow === true && papersDue(world).includes(paper)

export const followItems = oncePerWorld((world): readonly FollowItem[] => {
  // The kinds come in this fixed order, and within a kind the order of the source is kept.
  return [
    ...[...world.offers.values()]
      .filter((offer) => staysOnOffer(world, offer))
      .map((offer) => ({ kind: 'offer', offer }) as const),
    ...openInvoices(world)
      .filter(({ follow }) => follow)
      .map((invoice) => ({ kind: 'invoice', invoice }) as const),
    ...[...world.papers.values()]
      .filter((paper) => staysOnPaper(world, paper))
      .map((paper) => ({ kind: 'paper', paper }) as const),
    ...[...world.receipts.values()]
      .filter(({ follow, state }) => follow && state === 'missing')
      .map((receipt) => ({ kind: 'receipt', receipt }) as const),
  ]
})
