/*
 * Begins offers, either empty for a customer or filled from an earlier offer. Both ways take the
 * next running number and store the offer together with its job; the copy first makes a plain
 * draft and then replaces it under the same id. Writes go through the transaction context, so a
 * later call in the same transaction sees the numbers and ids already taken.
 */
import { withYearInId } from '../records/history'
import { fillPaymentTerms, offerIntro } from '../records/letters'
import { newOfferTitle, type Offer } from '../records/offers'
import type { TransactionContext } from '../store/transaction'
import { addDays, stampDate } from '../values/dates'
import type { Text3 } from '../values/text3'
import { requireRecord } from './guards'
import { freeJobId } from './ids'
import { takeNumber } from './numbering'

/** A new draft, with the job that it begins. */
export function createOfferDraft(
  ctx: TransactionContext,
  customerId: string,
  { title = newOfferTitle }: { readonly title?: Text3 } = {},
): Offer {
  const { workspace, settings, offers, customers } = ctx.world
  const customer = requireRecord(customers, customerId, 'customer')
  const { number, year, running } = takeNumber(ctx, 'offer')
  // Running number 7 gives an-0007. Numbers start over with the year while ids must stay apart, so
  // an id already in use gets the year put in.
  const id = withYearInId(offers, `an-${String(running).padStart(4, '0')}`, year)
  // Undefined for a customer without contacts; the spread below then leaves `contactId` out.
  const contact = customer.contacts[0]
  const today = stampDate(ctx.now)
  // A request may have got this id from its title.
  const jobId = freeJobId(ctx.world, `j-${id}`)
  const offer: Offer = {
    id,
    number,
    customerId,
    ...(contact && { contactId: contact.id }),
    title,
    state: 'draft',
    version: 1,
    lines: [],
    intro: offerIntro(customer),
    blocks: settings.textBlocks.map((block) => ({
      id: block.id,
      title: block.title,
      text: fillPaymentTerms(block.text, workspace.paymentDays),
      on: block.onByDefault,
    })),
    date: today,
    validUntil: addDays(today, workspace.offerValidDays),
    opens: [],
    trail: [{ at: ctx.now, kind: 'drafted' }],
    versions: [],
    jobId,
  }
  ctx.set('offers', offer)
  // Offer and job point at each other by `jobId` and `offerId`, so both are set in the same
  // transaction.
  ctx.set('jobs', {
    id: jobId,
    title,
    customerId,
    stage: 'offer',
    amountCents: null,
    offerId: id,
    invoiceIds: [],
  })
  return offer
}

/** A new draft with the words and lines of another offer. What was only ever suggested there stays behind. */
export function copyOfferAsNew(ctx: TransactionContext, offerId: string): Offer {
  const source = requireRecord(ctx.world.offers, offerId, 'offer')
  const draft = createOfferDraft(ctx, source.customerId, { title: source.title })
  // Number, dates, contact, trail and job are those of the new draft. Lines are filtered before
  // they are numbered: if the second of three was a suggestion, the third ends in -2.
  const copy: Offer = {
    ...draft,
    lines: source.lines
      .filter((line) => !line.suggestion)
      .map((line, index) => ({ ...line, id: `${draft.id}-${index + 1}` })),
    intro: source.intro,
    blocks: source.blocks,
    ...(source.object !== undefined && { object: source.object }),
  }
  ctx.set('offers', copy)
  return copy
}

/**
 * Checks that the offer exists, not which state it is in.
 */
export function setOfferFollowUp(ctx: TransactionContext, offerId: string, followUp: boolean): void {
  ctx.set('offers', { ...requireRecord(ctx.world.offers, offerId, 'offer'), followUp })
}
