import { type Customer, findCustomerByName } from '../records/customers'
import type { ProfileInquiry } from '../records/profile'
import type { World } from '../records/world'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { stampDate } from '../values/dates'
import { firstSentence } from '../values/names'
import { text3Same } from '../values/text3'
import { tidy } from '../values/tidy'
import { createCustomer, readEmail } from './customers'
import { freeId } from './ids'
import { noteRequest } from './jobs'

/** What a visitor typed into the form of the public page. */
export interface ProfileRequest {
  readonly name: string
  readonly email: string
  readonly organisation: string
  readonly place: string
  readonly text: string
}

function trimRequest(request: ProfileRequest): ProfileRequest {
  return {
    name: tidy(request.name),
    email: readEmail(request.email).toLowerCase(),
    organisation: tidy(request.organisation),
    place: tidy(request.place),
    text: tidy(request.text),
  }
}

/** The address tells more than the name: a customer may write under any organisation. */
function findVisitor(world: World, { name, email, organisation }: ProfileRequest): Customer | undefined {
  const hasAddress = (customer: Customer) =>
    customer.contacts.some((contact) => tidy(contact.email).toLowerCase() === email)
  const byAddress = email === '' ? undefined : [...world.customers.values()].find(hasAddress)
  return byAddress ?? findCustomerByName(world.customers, organisation || name)
}

function createVisitor(ctx: TransactionContext, request: ProfileRequest): Customer {
  const { name, email, organisation, place } = request
  const [street = '', ...rest] = place.split(',')
  return createCustomer(ctx, {
    name: organisation || name,
    kind: organisation ? 'company' : 'private',
    street: tidy(street),
    city: tidy(rest.join(',')),
    salutation: 'none',
    contact: { name, ...(email && { email }) },
  })
}

/** A title stands inside other sentences. Three dots say that it was cut. */
const withoutFullStop = (sentence: string): string => sentence.replace(/(?<!\.)\.$/, '')

/** A request from the public page becomes a job request of its customer, known or new. */
export function submitRequest(ctx: TransactionContext, typed: ProfileRequest): ProfileInquiry {
  if (ctx.world.profile.live === null) throw new DomainError('state', { what: 'profile', state: 'unpublished' })
  const request = trimRequest(typed)
  const { name, email, organisation, place, text } = request
  if (name === '') throw new DomainError('missing', { what: 'name' })
  if (text === '') throw new DomainError('missing', { what: 'text' })

  const customer = findVisitor(ctx.world, request) ?? createVisitor(ctx, request)
  const job = noteRequest(ctx, {
    customerId: customer.id,
    title: withoutFullStop(firstSentence(text)),
    origin: 'profile',
  })
  const { inquiries } = ctx.world.profile
  const inquiry: ProfileInquiry = {
    // An earlier inquiry may have this id without naming a job.
    id: freeId(new Set(inquiries.map((earlier) => earlier.id)), job.id.replace(/^j-/, 'pq-')),
    on: stampDate(ctx.now),
    customerId: customer.id,
    text: text3Same(text),
    jobId: job.id,
    name,
    ...(organisation && { organisation }),
    ...(email && { email }),
    ...(place && { place }),
  }
  ctx.setSingle('profile', { ...ctx.world.profile, inquiries: [inquiry, ...inquiries] })
  return inquiry
}
