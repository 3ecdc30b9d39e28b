/*
 * Creates and changes customers from typed input. Text is tidied and checked first, a name must
 * not belong to another customer, and then the record is written. A change also stores the former
 * details with the time they ended, so that papers already sent can still be read with them, and
 * it passes a new salutation on to the customer's drafts.
 */
import { type Contact, type Customer, type CustomerDetails, findCustomerByName } from '../records/customers'
import { invoiceSalutation } from '../records/letters'
import { pendingNext } from '../records/offers'
import type { World } from '../records/world'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { monthOf } from '../values/dates'
import { isEmailAddress } from '../values/email'
import { initialsOf, slugOf } from '../values/names'
import { languages, type Text3, text3, text3Equal, text3From, text3Same } from '../values/text3'
import { tidy } from '../values/tidy'
import { requireRecord } from './guards'
import { freeId } from './ids'

/**
 * Contacts are typed in another shape than they are stored, so they are left out here and added by
 * the types below.
 */
type TypedDetails = Omit<CustomerDetails, 'contacts'>

interface TypedContact {
  readonly name: string
  readonly email?: string
  readonly role?: string
}

export interface NewCustomer extends TypedDetails {
  readonly contact: TypedContact
}

/**
 * Each contact carries its id, as that is how a typed one finds the stored one.
 */
interface CustomerChanges extends TypedDetails {
  /** Contacts that aren't named here stay as they are. */
  readonly contacts: readonly (TypedContact & Pick<Contact, 'id'>)[]
}

/**
 * Stands in when no role was typed.
 */
const contactRole: Text3 = text3('Ansprechperson', 'Contact', 'İlgili kişi')

/**
 * A typed role is in one language that isn't known here, so the same words serve for all three.
 */
const roleText = (typed: string | undefined): Text3 => (typed ? text3Same(typed) : contactRole)

/** The address as typed, if there is one. Papers and invoices will go there, so it is checked when it comes in. */
export function readEmail(typed: string | undefined): string {
  // A blank entry passes as an empty string, and callers then leave the field out.
  const email = tidy(typed)
  if (email && !isEmailAddress(email)) throw new DomainError('invalid', { what: 'email' })
  return email
}

/** Two customers of one name could not be told apart. */
function requireFreeName({ customers }: World, name: string, ownId?: string): void {
  const existing = findCustomerByName(customers, name)
  // With ownId a customer may keep its own name, or change just the way it is written.
  if (existing && existing.id !== ownId)
    throw new DomainError('exists', { what: 'customer', id: existing.id, name: existing.name })
}

/** Takes a customer in, with the person to talk to. */
export function createCustomer(ctx: TransactionContext, input: NewCustomer): Customer {
  const { customers } = ctx.world
  const name = tidy(input.name)
  if (!name) throw new DomainError('missing', { what: 'name' })
  if (!tidy(input.contact.name)) throw new DomainError('missing', { what: 'contact' })
  requireFreeName(ctx.world, name)

  // Names that differ can still share a slug: after Café Nord took c-cafe-nord, Cafe-Nord becomes
  // c-cafe-nord-2.
  const id = freeId(customers, `c-${slugOf(name)}`)
  // Nothing has been paid or earned yet, so the figures start at null or zero.
  const customer: Customer = {
    id,
    name,
    kind: input.kind,
    street: tidy(input.street),
    city: tidy(input.city),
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

/**
 * The contact's id is built from the customer's id and the initials: c-cafe-nord and ÇB give
 * k-cafe-nord-cb.
 */
function firstContact(customerId: string, input: TypedContact): Contact {
  const name = tidy(input.name)
  const initials = initialsOf(name)
  const email = readEmail(input.email)
  return {
    id: `k-${customerId.slice('c-'.length)}-${slugOf(initials)}`,
    name,
    initials,
    role: roleText(tidy(input.role)),
    ...(email && { email }),
  }
}

/** Changes what the next documents say of a customer. What went out keeps the earlier details. */
export function updateCustomer(ctx: TransactionContext, customerId: string, input: CustomerChanges): Customer {
  // The history is taken out of the record, so that the entry added below holds plain details and
  // not a nested history.
  const { earlier = [], ...customer } = requireRecord(ctx.world.customers, customerId, 'customer')
  const name = tidy(input.name)
  if (!name) throw new DomainError('missing', { what: 'name' })
  requireFreeName(ctx.world, name, customerId)

  const { kind, street, city, salutation, contacts } = customer
  // The contacts are mapped from the stored ones, so a change can neither add nor remove one; a
  // typed contact with an unknown id has no effect. The entry appended to earlier keeps the old
  // values and ends now.
  const changed: Customer = {
    ...customer,
    name,
    kind: input.kind,
    street: tidy(input.street),
    city: tidy(input.city),
    salutation: input.salutation,
    contacts: contacts.map((contact) => {
      const typed = input.contacts.find(({ id }) => id === contact.id)
      return typed ? changedContact(contact, typed) : contact
    }),
    earlier: [...earlier, { name: customer.name, kind, street, city, salutation, contacts, until: ctx.now }],
  }
  ctx.set('customers', changed)
  // Needs the record from before the change, to know which greeting the drafts open with.
  greetAnew(ctx, customer, changed)
  return changed
}

/**
 * The stored email is dropped first. Otherwise clearing the field would leave the old address in
 * place.
 */
function changedContact({ email: _, ...contact }: Contact, typed: TypedContact): Contact {
  const name = tidy(typed.name)
  if (!name) throw new DomainError('missing', { what: 'contact' })
  const email = readEmail(typed.email)
  const role = tidy(typed.role)
  // The form may have shown the role in any of the languages, so a match with one of them counts
  // as untouched.
  const isSameRole = languages.some((language) => contact.role[language] === role)
  return {
    ...contact,
    name,
    initials: initialsOf(name),
    // One that wasn't touched keeps its translations.
    role: isSameRole ? contact.role : roleText(role),
    ...(email && { email }),
  }
}

/** The drafts of a customer open with the salutation of the day on which they were begun. */
function greetAnew(ctx: TransactionContext, before: Customer, after: Customer): void {
  const [old, now] = [invoiceSalutation(before), invoiceSalutation(after)]
  // A new street or city doesn't alter the greeting, and then no draft has to be written.
  if (text3Equal(old, now)) return
  const greeted = (intro: Text3) =>
    text3From((language) => {
      const text = intro[language]
      // Each language is compared on its own. A text that no longer opens with the old greeting,
      // say because somebody rewrote it, stays as it is.
      return text.startsWith(old[language]) ? now[language] + text.slice(old[language].length) : text
    })
  const { offers, invoices } = ctx.world
  for (const offer of offers.values()) {
    if (offer.customerId !== after.id) continue
    // An offer that is out may have a next version pending. Just that version is greeted anew,
    // while the intro that went out keeps its words.
    const next = pendingNext(offer)
    if (offer.state === 'draft') ctx.set('offers', { ...offer, intro: greeted(offer.intro) })
    else if (next) ctx.set('offers', { ...offer, next: { ...next, intro: greeted(next.intro) } })
  }
  for (const invoice of invoices.values()) {
    // Issued and cancelled invoices are passed over, and so are drafts without an intro.
    if (invoice.customerId === after.id && invoice.state === 'draft' && invoice.intro)
      ctx.set('invoices', { ...invoice, intro: greeted(invoice.intro) })
  }
}
