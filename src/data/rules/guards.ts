/*
 * Turns ids and rights into something a rule can rely on: each check either returns, often with
 * the record it looked up, or throws a `DomainError` that names the facts. The rules call these
 * checks before they write, so a refusal comes before the first change. The narrower checks build
 * on the wider ones, and the first that fails decides which code is reported. For offers, reading
 * and writing are a pair that must agree on which version is being edited.
 */
import type { BankLine } from '../records/bank'
import { type Invoice, isWrittenFreely } from '../records/invoices'
import type { DocumentBlock, DocumentLine } from '../records/lines'
import { type NextVersion, type Offer, pendingNext } from '../records/offers'
import { type Right, rightsOf } from '../records/people'
import type { Receipt, ReceiptDocument } from '../records/receipts'
import type { World } from '../records/world'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'

export function requireRecord<T>(collection: ReadonlyMap<string, T>, id: string, what: string): T {
  const record = collection.get(id)
  if (record === undefined) throw new DomainError('notFound', { what, id })
  return record
}

export function requireRight(world: World, by: string, right: Right): void {
  // An id that belongs to nobody is refused as `forbidden`, just like a person without the right,
  // and not as `notFound`.
  if (!rightsOf(world.people.get(by))[right]) throw new DomainError('forbidden', { by, right })
}

/** For what only the owner decides; `what` says so in the refusal when it is a setting. */
export function requireOwner(ctx: TransactionContext, by: string, what?: 'settings'): void {
  // Compares with the workspace's owner id and looks at neither role nor rights.
  if (by !== ctx.world.workspace.ownerId)
    throw new DomainError('forbidden', { by, right: 'owner', ...(what && { what }) })
}

export function requireDraftOffer(ctx: TransactionContext, offerId: string): Offer {
  const offer = requireRecord(ctx.world.offers, offerId, 'offer')
  if (offer.state !== 'draft') throw new DomainError('locked', { what: offer.number })
  return offer
}

/** What may still be changed of an offer: a draft's own lines and blocks, or those of a sent offer's next version. */
export function editableOfferLines(
  ctx: TransactionContext,
  offerId: string,
): { readonly offer: Offer; readonly lines: readonly DocumentLine[]; readonly blocks: readonly DocumentBlock[] } {
  const offer = requireRecord(ctx.world.offers, offerId, 'offer')
  // A sent offer without a next version, and a confirmed one even with it, come out of
  // `pendingNext` with nothing and are refused as locked.
  const editable = offer.state === 'draft' ? offer : pendingNext(offer)
  if (!editable) throw new DomainError('locked', { what: offer.number })
  return { offer, lines: editable.lines, blocks: editable.blocks }
}

/** Writes changes back to where `editableOfferLines` found what they change. */
export function writeOfferLines(
  ctx: TransactionContext,
  offer: Offer,
  changes: Partial<Pick<NextVersion, 'lines' | 'blocks' | 'intro' | 'validUntil'>>,
): void {
  // Doesn't check the state itself: where there is no pending version the changes land in the
  // offer's own fields. So pass the offer that `editableOfferLines` returned, which has already
  // refused the locked ones.
  const next = pendingNext(offer)
  ctx.set('offers', next ? { ...offer, next: { ...next, ...changes } } : { ...offer, ...changes })
}

export function requireDraftInvoice(ctx: TransactionContext, invoiceId: string): Invoice {
  const invoice = requireRecord(ctx.world.invoices, invoiceId, 'invoice')
  // A record without a number is named by its id.
  if (invoice.state !== 'draft') throw new DomainError('locked', { what: invoice.number ?? invoice.id })
  return invoice
}

/** A draft whose lines a person may edit. */
export function requireFreeDraft(ctx: TransactionContext, invoiceId: string): Invoice {
  const invoice = requireDraftInvoice(ctx, invoiceId)
  // Reports the kind in place of the state, as the record is a draft at this point. An invoice
  // made from an offer is therefore refused with `standard`.
  if (!isWrittenFreely(invoice)) throw new DomainError('state', { what: invoice.id, state: invoice.kind })
  return invoice
}

/** A bank line of money that came in and that nothing explains yet. */
export function requireMatchableLine(ctx: TransactionContext, lineId: string): BankLine {
  const line = requireRecord(ctx.world.bank, lineId, 'bank line')
  // Comes before the amount check, so a matched line of -1 cent is refused as `matched`, not as
  // `outgoing`.
  if (line.state !== 'suggested' && line.state !== 'unknown') {
    throw new DomainError('state', { what: line.id, state: line.state })
  }
  // Zero is refused along with negative amounts.
  if (line.amountCents <= 0) throw new DomainError('state', { what: line.id, state: 'outgoing' })
  return line
}

export function requireReceiptDocument(
  ctx: TransactionContext,
  receiptId: string,
): { readonly receipt: Receipt; readonly document: ReceiptDocument } {
  const receipt = requireRecord(ctx.world.receipts, receiptId, 'receipt')
  if (receipt.document === null) throw new DomainError('missing', { what: 'document', id: receipt.id })
  // Returns the document separately so that callers get it without `null` in its type.
  return { receipt, document: receipt.document }
}
