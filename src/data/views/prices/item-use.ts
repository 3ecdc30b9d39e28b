import type { Customer } from '../../records/customers'
import type { Offer } from '../../records/offers'
import type { PriceItem, RecurringInvoice } from '../../records/price-book'
import type { Receipt, ReceiptDocument } from '../../records/receipts'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import { stampDate } from '../../values/dates'
import { ascending, descending, groupBy } from '../../values/lists'
import { offerStatus } from '../offers/offers'
import { oncePerWorld } from '../once'
import { invoiceSums } from '../sums'

interface ItemOffers {
  /** With the client or confirmed. */
  readonly sent: readonly Offer[]
  readonly drafts: readonly Offer[]
}

const offersByItem = oncePerWorld((world) => {
  const uses = [...world.offers.values()].flatMap((offer) =>
    [...new Set(offer.lines.map((line) => line.priceItemId))].map((itemId) => ({ itemId, offer })),
  )
  return groupBy(uses, ({ itemId }) => itemId)
})

/** The offers that hold the item, by number. Those that were declined or have expired count no longer. */
export function offersUsingItem(world: World, itemId: string): ItemOffers {
  const today = stampDate(world.now)
  const using = (offersByItem(world).get(itemId) ?? [])
    .map(({ offer }) => offer)
    .toSorted(ascending(({ number }) => number))
  const sentStatuses = ['sent', 'opened', 'confirmed']
  return {
    sent: using.filter((offer) => sentStatuses.includes(offerStatus(offer, today))),
    drafts: using.filter((offer) => offer.state === 'draft'),
  }
}

/** The price that the offers hold the item at, where they agree on one. */
export function heldPrice({ id }: PriceItem, offers: readonly Offer[]): number | undefined {
  const lines = offers.flatMap((offer) => offer.lines).filter((line) => line.priceItemId === id)
  const [held, ...others] = new Set(lines.map((line) => line.unitPriceCents))
  return others.length === 0 ? held : undefined
}

interface RecurringUse {
  readonly recurring: RecurringInvoice
  readonly customer: Customer | undefined
}

export const recurringUsingItem = (world: World, itemId: string): readonly RecurringUse[] =>
  [...world.recurring.values()]
    .filter(({ priceItemId }) => priceItemId === itemId)
    .map((recurring) => ({ recurring, customer: world.customers.get(recurring.customerId) }))

/** What the item's recurring invoices have billed this year. */
export function recurringYear(world: World, itemId: string): { readonly count: number; readonly netCents: number } {
  const ids = recurringUsingItem(world, itemId).map(({ recurring }) => recurring.id)
  const year = world.now.slice(0, 4)
  const invoices = [...world.invoices.values()].filter(
    ({ recurringId = '', state, issuedOn = '' }) =>
      ids.includes(recurringId) && state === 'issued' && issuedOn.startsWith(year),
  )
  return { count: invoices.length, netCents: sum(invoices.map((invoice) => invoiceSums(world, invoice).netCents)) }
}

interface PassedOnExpense {
  readonly receipt: Receipt
  readonly document: ReceiptDocument
  readonly customer: Customer | undefined
}

/** The newest receipt that is passed on to a customer. */
export const lastPassedOnExpense = (world: World): PassedOnExpense | undefined =>
  [...world.receipts.values()]
    .flatMap((receipt) => {
      const { document, passOn } = receipt
      return document && passOn ? [{ receipt, document, customer: world.customers.get(passOn.customerId) }] : []
    })
    .toSorted(descending(({ document }) => document.date))[0]
