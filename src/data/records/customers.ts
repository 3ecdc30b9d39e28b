import type { Stamp } from '../values/dates'
import { isSameName, normalizeName } from '../values/names'
import type { Text3 } from '../values/text3'
import type { Collection } from './collection'

export interface Contact {
  readonly id: string
  readonly name: string
  readonly initials: string
  /** What the person does for the customer. */
  readonly role: Text3
  readonly email?: string
  readonly phone?: string
  readonly note?: Text3
}

export type Salutation = 'mr' | 'ms' | 'family' | 'none'

/** What a document says of whom it is for. */
export interface CustomerDetails {
  readonly name: string
  readonly kind: 'company' | 'trust' | 'private'
  readonly street: string
  /** Postcode and town. */
  readonly city: string
  readonly salutation: Salutation
  /** The first one is the main contact. */
  readonly contacts: readonly Contact[]
}

export interface Customer extends CustomerDetails {
  readonly id: string
  /** Where the work is done, when it differs from the address. */
  readonly object?: string
  /** The year or month since which the firm works for the customer. */
  readonly since: string
  readonly paymentDays: number | null
  readonly paymentTrend: readonly { readonly year: number; readonly days: number }[]
  readonly paidInvoiceCount: number
  readonly revenueNetCents: number | null
  /** Up to when payments are in these two figures. Without it none is. */
  readonly figuresOf?: Stamp
  /** Under which name payments arrive, when it differs from the customer's. */
  readonly payer?: { readonly name: string; readonly account: string }
  /** The details that were changed since, oldest first: what went out before keeps them. */
  readonly earlier?: readonly (CustomerDetails & { readonly until: Stamp })[]
}

/** The customer as a document names them that went out at that time; one that hasn't gone out follows today's details. */
export function customerAsOf(customer: Customer, sentAt: Stamp | undefined): Customer {
  const then = sentAt === undefined ? undefined : customer.earlier?.find(({ until }) => sentAt < until)
  return then ? { ...customer, ...then } : customer
}

/** The customer's name; empty for an id that names nobody. */
export const customerName = (
  { customers }: { readonly customers: Collection<Customer> },
  id: string | undefined,
): string => customers.get(id)?.name ?? ''

/** A person with the customer for whom they speak, unless the customer is that person. */
export const nameWithCustomer = (name: string, customer = ''): string =>
  customer === '' || isSameName(name, customer) ? name : `${name}, ${customer}`

/** The first customer of that name, however it is spaced and capitalised. An empty name is nobody's. */
export function findCustomerByName(customers: Collection<Customer>, name: string): Customer | undefined {
  const wanted = normalizeName(name)
  if (wanted === '') return undefined
  for (const customer of customers.values()) if (normalizeName(customer.name) === wanted) return customer
  return undefined
}

/** The contact of that id, else the main one. */
export const contactOrMain = ({ contacts }: Customer, contactId: string | undefined): Contact | undefined =>
  contacts.find((contact) => contact.id === contactId) ?? contacts[0]

/** Whom a document is addressed to: the contact that it names, else the customer's main contact. */
export function addressee(
  customers: Collection<Customer>,
  { customerId, contactId }: { readonly customerId: string; readonly contactId?: string },
): Contact | undefined {
  const customer = customers.get(customerId)
  return customer && contactOrMain(customer, contactId)
}

/** How the firm calls whom a document is addressed to: the customer, when no contact is known. */
export const addresseeName = (customers: Collection<Customer>, document: Parameters<typeof addressee>[1]): string =>
  addressee(customers, document)?.name ?? customers.get(document.customerId)?.name ?? ''

/** Whom a mail goes to. A missing address is empty. */
export interface Recipient {
  readonly name: string
  readonly email: string
}

/** Whom a mail about a document reaches, or reached when it went out. */
export function mailRecipient(
  customers: Collection<Customer>,
  { customerId, contactId }: { readonly customerId?: string | undefined; readonly contactId?: string },
  sentAt?: Stamp,
): Recipient {
  const known = customers.get(customerId)
  const customer = known && customerAsOf(known, sentAt)
  const contact = customer && mailContact(customer, contactId)
  return { name: contact?.name ?? customer?.name ?? '', email: contact?.email ?? '' }
}

/** A reminder of that time reached the client by hand: there was no address to mail it to. */
export const wasReminderHandedOver = (
  { customers }: { readonly customers: Collection<Customer> },
  invoice: { readonly customerId: string; readonly contactId?: string },
  sentAt: Stamp,
): boolean => mailRecipient(customers, invoice, sentAt).email === ''

/** The contact to write to: the named one if there is an address, else the first who has one. */
export function mailContact(customer: Customer, contactId?: string): Contact | undefined {
  const named = customer.contacts.find((contact) => contact.id === contactId)
  if (named?.email) return named
  return customer.contacts.find((contact) => contact.email) ?? named ?? customer.contacts[0]
}
