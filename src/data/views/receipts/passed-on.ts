import type { Customer } from '../../records/customers'
import { type Invoice, invoiceSubject } from '../../records/invoices'
import type { PriceItem } from '../../records/price-book'
import type { Receipt, ReceiptDocument } from '../../records/receipts'
import type { World } from '../../records/world'
import type { Text3 } from '../../values/text3'
import { unbilledTimeEntries } from '../jobs/time'

interface PassedOn {
  readonly customer: Customer
  /** The work that the expense is billed with. */
  readonly work: Text3 | undefined
  /** The one that it stands on already, unless that was cancelled. */
  readonly invoice: Invoice | undefined
}

/** Whose next invoice by effort the expense goes on. */
export function passedOnTo(world: World, { passOn }: Receipt): PassedOn | undefined {
  const customer = world.customers.get(passOn?.customerId)
  if (!customer) return undefined
  const billed = world.invoices.get(passOn?.billedOn)
  const invoice = billed?.state === 'cancelled' ? undefined : billed
  const work = invoice ? invoiceSubject(invoice) : unbilledTimeEntries(world, customer.id)[0]?.title
  return { customer, work, invoice }
}

/** The price-book item that was bought: the first that costs exactly what the receipt says. */
export const boughtItem = (world: World, { netCents }: ReceiptDocument): PriceItem | undefined =>
  [...world.priceBook.values()].find((item) => item.costCents === netCents)
