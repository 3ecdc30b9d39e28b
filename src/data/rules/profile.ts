import type { Customer } from '../records/customers'
import { findCustomerByName } from '../records/customers'
import type { Profile, ProfileDraft, ProfileInquiry } from '../records/profile'
import type { World } from '../records/world'
import { DomainError } from '../store/errors'
import { requireRight } from '../store/guards'
import { freeId } from '../store/ids'
import type { TransactionContext } from '../store/transaction'
import { stampDate } from '../values/dates'
import { firstSentence } from '../values/names'
import { text3Same, trimText3 } from '../values/text3'
import { profilePapers } from '../views/profile'
import { profileChanges } from '../views/profile-changes'
import { createCustomer } from './customers'
import { noteRequest } from './jobs'

function requireListed(ids: readonly string[], catalogue: readonly { readonly id: string }[], what: string) {
  const unknown = ids.find((id) => !catalogue.some((entry) => entry.id === id))
  if (unknown !== undefined) throw new DomainError('notFound', { what, id: unknown })
}

/** The draft with its texts trimmed and completed, once everything that the page needs is there. */
export function validateProfileDraft(profile: Profile, draft: ProfileDraft): ProfileDraft {
  const about = trimText3(draft.about)
  const phone = draft.phone.trim()
  if (about.de === '') throw new DomainError('missing', { what: 'about' })
  if (phone === '') throw new DomainError('missing', { what: 'phone' })
  requireListed(draft.services, profile.catalogue.services, 'service')
  requireListed(draft.areas, profile.catalogue.areas, 'area')
  return { ...draft, line: trimText3(draft.line), about, hours: trimText3(draft.hours), phone }
}

function writeProfile(ctx: TransactionContext, changes: Partial<Profile>): Profile {
  const profile = { ...ctx.world.profile, ...changes }
  ctx.setSingle('profile', profile)
  return profile
}

export function saveProfileDraft(ctx: TransactionContext, by: string, draft: ProfileDraft): Profile {
  requireRight(ctx.world, by, 'send')
  return writeProfile(ctx, { draft: validateProfileDraft(ctx.world.profile, draft) })
}

/** Publishes the given draft, or the stored one. After the first time, only when it changes the page. */
export function publishProfile(ctx: TransactionContext, by: string, given?: ProfileDraft): Profile {
  requireRight(ctx.world, by, 'send')
  const { profile } = ctx.world
  const draft = given ? validateProfileDraft(profile, given) : profile.draft
  if (profile.live && profileChanges(ctx.world, draft).length === 0)
    throw new DomainError('state', { what: 'profile', state: 'published' })
  const papers = profilePapers(ctx.world).map((paper) => paper.id)
  return writeProfile(ctx, { draft, live: { ...draft, papers, at: ctx.now, by } })
}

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
    name: request.name.trim(),
    email: request.email.trim().toLowerCase(),
    organisation: request.organisation.trim(),
    place: request.place.trim(),
    text: request.text.trim(),
  }
}

/** The address tells more than the name: a customer may write under any organisation. */
function findVisitor(world: World, { name, email, organisation }: ProfileRequest): Customer | undefined {
  const hasAddress = (customer: Customer) =>
    customer.contacts.some((contact) => contact.email?.trim().toLowerCase() === email)
  const byAddress = email === '' ? undefined : [...world.customers.values()].find(hasAddress)
  return byAddress ?? findCustomerByName(world.customers, organisation || name)
}

function createVisitor(ctx: TransactionContext, request: ProfileRequest): Customer {
  const { name, email, organisation, place } = request
  const [street = '', ...rest] = place.split(',')
  return createCustomer(ctx, {
    name: organisation || name,
    kind: organisation ? 'company' : 'private',
    street: street.trim(),
    city: rest.join(',').trim(),
    salutation: 'none',
    contact: { name, ...(email && { email }) },
  })
}

/** A request from the public page becomes a job request of its customer, known or new. */
export function submitRequest(ctx: TransactionContext, typed: ProfileRequest): ProfileInquiry {
  if (ctx.world.profile.live === null) throw new DomainError('state', { what: 'profile', state: 'unpublished' })
  const request = trimRequest(typed)
  const { name, email, organisation, place, text } = request
  if (name === '') throw new DomainError('missing', { what: 'name' })
  if (text === '') throw new DomainError('missing', { what: 'text' })

  const customer = findVisitor(ctx.world, request) ?? createVisitor(ctx, request)
  const job = noteRequest(ctx, { customerId: customer.id, title: firstSentence(text), origin: 'profile' })
  const { inquiries } = ctx.world.profile
  const inquiry: ProfileInquiry = {
    // The id of a declined request's job is given out again.
    id: freeId((id) => inquiries.some((earlier) => earlier.id === id), job.id.replace(/^j-/, 'pq-')),
    on: stampDate(ctx.now),
    customerId: customer.id,
    text: text3Same(text),
    jobId: job.id,
    name,
    ...(organisation && { organisation }),
    ...(email && { email }),
    ...(place && { place }),
  }
  writeProfile(ctx, { inquiries: [inquiry, ...inquiries] })
  return inquiry
}
