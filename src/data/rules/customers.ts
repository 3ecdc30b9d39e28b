import { type Contact, type Customer, findCustomerByName } from '../records/customers'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { monthOf } from '../values/dates'
import { initialsOf, slugOf } from '../values/names'
import { type Text3, text3, text3Same } from '../values/text3'
import { freeId } from './ids'

export interface NewCustomer extends Pick<Customer, 'name' | 'kind' | 'street' | 'city' | 'salutation'> {
  readonly contact: { readonly name: string; readonly email?: string; readonly role?: string }
}

const contactRole: Text3 = text3('Ansprechperson', 'Contact', 'İlgili kişi')

/** Takes a customer in, with the person to talk to. */
export function createCustomer(ctx: TransactionContext, input: NewCustomer): Customer {
  const { customers } = ctx.world
  const name = input.name.trim()
  if (!name) throw new DomainError('missing', { what: 'name' })
  if (!input.contact.name.trim()) throw new DomainError('missing', { what: 'contact' })
  const existing = findCustomerByName(customers, name)
  if (existing) throw new DomainError('exists', { what: 'customer', id: existing.id, name: existing.name })

  const id = freeId(customers, `c-${slugOf(name)}`)
  const customer: Customer = {
    id,
    name,
    kind: input.kind,
    street: input.street.trim(),
    city: input.city.trim(),
    contacts: [firstContact(id, input.contact)],
    salutation: input.salutation,
    since: monthOf(ctx.now),
    paymentDays: null,
    paymentTrend: [],
    paidInvoiceCount: 0,
    revenueNetCents: null,
  }
  ctx.set('customers', customer)
  return customer
}

function firstContact(customerId: string, input: NewCustomer['contact']): Contact {
  const name = input.name.trim()
  const initials = initialsOf(name)
  const role = input.role?.trim()
  const email = input.email?.trim()
  return {
    id: `k-${customerId.slice('c-'.length)}-${slugOf(initials)}`,
    name,
    initials,
    role: role ? text3Same(role) : contactRole,
    ...(email && { email }),
  }
}
