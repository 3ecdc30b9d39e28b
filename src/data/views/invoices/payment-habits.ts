import type { Invoice } from '../../records/invoices'
import type { Offer } from '../../records/offers'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import { ascending } from '../../values/lists'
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

export function paymentHabits(world: World, { id, customerId }: Invoice): PaymentHabits {
  const open = unpaidInvoices(world, customerId).filter((other) => other.id !== id)
  return {
    paymentDays: world.customers.get(customerId)?.paymentDays ?? null,
    alsoOpen: { count: open.length, dueCents: sum(open.map(amountDue)) },
    draftOffer: [...world.offers.values()].find((offer) => offer.customerId === customerId && offer.state === 'draft'),
    lastPaid: [...world.invoices.values()]
      .filter((other): other is Paid => other.customerId === customerId && other.paid !== undefined)
      .toSorted(ascending(({ paid }) => paid.on))
      .at(-1),
  }
}
