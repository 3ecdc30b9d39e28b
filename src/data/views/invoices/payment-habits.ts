import type { Invoice } from '../../records/invoices'
import type { Offer } from '../../records/offers'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import { ascending } from '../../values/lists'
import { draftOffers } from '../offers/field-offers'
import { oncePerWorld } from '../once'
import { amountDue } from './invoices'
import { type OpenInvoices, unpaidInvoices } from './owed'

type Paid = Invoice & Required<Pick<Invoice, 'paid'>>

/** What to know of a customer before an overdue invoice is reminded of. */
interface PaymentHabits {
  /** How many days the customer usually takes. */
  readonly paymentDays: number | null
  /** The other invoices that wait for money. */
  readonly alsoOpen: Pick<OpenInvoices, 'count' | 'dueCents'>
  readonly draftOffer: Offer | undefined
  readonly lastPaid: Paid | undefined
}

/** Of each customer the one that was paid last. */
const lastPaidByCustomer = oncePerWorld(({ invoices }) => {
  const paid = [...invoices.values()].filter((invoice): invoice is Paid => invoice.paid !== undefined)
  return new Map(paid.toSorted(ascending((invoice) => invoice.paid.on)).map((invoice) => [invoice.customerId, invoice]))
})

export function paymentHabits(world: World, { id, customerId }: Invoice): PaymentHabits {
  const open = unpaidInvoices(world, customerId).filter((other) => other.id !== id)
  return {
    paymentDays: world.customers.get(customerId)?.paymentDays ?? null,
    alsoOpen: { count: open.length, dueCents: sum(open.map(amountDue)) },
    draftOffer: draftOffers(world).findLast((offer) => offer.customerId === customerId),
    lastPaid: lastPaidByCustomer(world).get(customerId),
  }
}
