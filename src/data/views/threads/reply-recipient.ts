import { mailRecipient, type Recipient } from '../../records/customers'
import { adviserOf, firstGuest } from '../../records/people'
import type { Thread } from '../../records/threads'
import type { World } from '../../records/world'

/** What a reply is about. */
type Subject = Pick<Thread, 'kind' | 'about'>

const documentOf = ({ offers, invoices }: World, { kind, about }: Subject) =>
  kind === 'offer' ? offers.get(about) : kind === 'invoice' ? invoices.get(about) : undefined

/** The customer to whom the reply goes, if it goes to one. */
export const replyCustomerId = (world: World, subject: Subject): string | undefined =>
  subject.kind === 'customer' ? subject.about : documentOf(world, subject)?.customerId

/** Whom a reply reaches by mail. */
export function replyRecipient(world: World, subject: Subject): Recipient {
  if (subject.kind === 'month') {
    const { name = '', email = '' } = adviserOf(world) ?? firstGuest(world) ?? {}
    return { name, email }
  }
  return mailRecipient(world.customers, documentOf(world, subject) ?? { customerId: replyCustomerId(world, subject) })
}

/** Whether the client can read the reply on the page of its document. */
export function standsOnPage({ offers, invoices }: World, { kind, about }: Subject): boolean {
  if (kind === 'offer') return (offers.get(about)?.state ?? 'draft') !== 'draft'
  const invoice = kind === 'invoice' ? invoices.get(about) : undefined
  return invoice !== undefined && invoice.state !== 'draft' && invoice.kind !== 'cancellation'
}
