import type { Customer } from '../../records/customers'
import type { World } from '../../records/world'
import { offersWaitingOnCustomers } from '../day/start-board'
import { openInvoices } from '../invoices/invoices'

/** The customer whom a first question is about: the one with the largest offer to decide, else one with an open invoice. */
export const ideaCustomer = (world: World): Customer | undefined => {
  const [subject] = [...offersWaitingOnCustomers(world), ...openInvoices(world)]
  return subject && world.customers.get(subject.customerId)
}
