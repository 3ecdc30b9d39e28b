/*
 * Opens a job from a customer's request and later turns that request into an offer. The job keeps
 * its id throughout: startOffer accepts it only in the stage `request` and moves it on to `offer`,
 * so a request leads to one offer.
 */
import type { Job, JobOrigin } from '../records/jobs'
import type { Offer } from '../records/offers'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { stampDate } from '../values/dates'
import { plainSlug } from '../values/names'
import { text3Same } from '../values/text3'
import { tidy } from '../values/tidy'
import { requireRecord } from './guards'
import { freeJobId } from './ids'
import { createOfferDraft } from './offers'

/**
 * Limits the slug alone. The prefix and any suffix that keeps the id unique come on top.
 */
const slugLength = 40

/** Notes what a customer asked for. */
export function noteRequest(
  ctx: TransactionContext,
  input: { readonly customerId: string; readonly title: string; readonly origin: JobOrigin },
): Job {
  requireRecord(ctx.world.customers, input.customerId, 'customer')
  const title = tidy(input.title)
  if (!title) throw new DomainError('missing', { what: 'name' })
  // The fallback applies when the title has nothing that a slug can hold, as with "!!!", which
  // gives j-anfrage.
  const slug = plainSlug(title).slice(0, slugLength) || 'anfrage'
  const job: Job = {
    id: freeJobId(ctx.world, `j-${slug}`),
    title: text3Same(title),
    customerId: input.customerId,
    stage: 'request',
    amountCents: null,
    invoiceIds: [],
    origin: input.origin,
    receivedOn: stampDate(ctx.now),
  }
  ctx.set('jobs', job)
  return job
}

/** Drafts the offer that a request asks for; the request goes on as the offer's job. */
export function startOffer(ctx: TransactionContext, jobId: string): Offer {
  const job = requireRecord(ctx.world.jobs, jobId, 'job')
  if (job.stage !== 'request') throw new DomainError('state', { what: jobId, state: job.stage })
  const draft = createOfferDraft(ctx, job.customerId, { title: job.title })
  // The draft may come with a job of its own. It is removed, so that the request stays the offer's
  // only job.
  if (draft.jobId !== undefined) ctx.remove('jobs', draft.jobId)
  // Stores the draft again, now pointing to the request.
  const offer: Offer = { ...draft, jobId }
  ctx.set('offers', offer)
  ctx.set('jobs', { ...job, stage: 'offer', offerId: offer.id })
  return offer
}
