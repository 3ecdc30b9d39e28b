/*
 * Creates invoice drafts and changes them while they are still drafts. Each change first checks
 * the right to issue, then fetches the invoice through a guard that refuses the wrong state or
 * kind, and finally stores a new copy with the changed part replaced. Lines may be edited only on
 * drafts that are written freely, whereas service period and payment days may be set on any draft.
 * The blank beginnings and the intro are shared with other kinds of drafts, so a change there
 * reaches those too.
 */
import type { Customer } from '../records/customers'
import type { Invoice, ServicePeriod } from '../records/invoices'
import { invoiceSalutation } from '../records/letters'
import type { DocumentLine, TrailFacts } from '../records/lines'
import { draftTitles } from '../records/vocabulary'
import type { World } from '../records/world'
import type { TransactionContext } from '../store/transaction'
import { type Stamp, stampDate } from '../values/dates'
import { type Text3, text3, text3From } from '../values/text3'
import { requireDraftInvoice, requireFreeDraft, requireRecord, requireRight } from './guards'
import { freeInvoiceId } from './ids'
import { nextLineId, priceLine, requirePricedItem, requireQuantity, withoutLine, withQuantity } from './price-lines'

/** What every new draft begins with. */
export const blankDraft = (
  world: World,
  now: Stamp,
  by: string,
  contactId: string | undefined,
  facts?: TrailFacts,
): Pick<Invoice, 'number' | 'state' | 'contactId' | 'paymentDays' | 'trail' | 'reminders'> => ({
  number: null,
  state: 'draft',
  ...(contactId !== undefined && { contactId }),
  paymentDays: world.workspace.paymentDays,
  trail: [{ at: now, kind: 'drafted', by, ...(facts && { facts }) }],
  reminders: [],
})

/** The salutation and the first sentence. */
export function invoiceIntro(customer: Customer, sentence: Text3): Text3 {
  const salutation = invoiceSalutation(customer)
  // Joins the two parts language by language with a space, so the sentence has to read on after
  // the salutation, as in `Sehr geehrte Frau Adler, wir berechnen:`.
  return text3From((language) => `${salutation[language]} ${sentence[language]}`)
}

export function createFreeDraft(ctx: TransactionContext, by: string, customerId: string): Invoice {
  requireRight(ctx.world, by, 'issue')
  const customer = requireRecord(ctx.world.customers, customerId, 'customer')
  // Starts without lines and without a service period, and issuing refuses it until both are
  // there. A customer's second free draft gets the suffix `-2`.
  const draft: Invoice = {
    ...blankDraft(ctx.world, ctx.now, by, customer.contacts[0]?.id),
    id: freeInvoiceId(ctx.world, `inv-draft-free-${customerId}`),
    kind: 'standard',
    customerId,
    title: draftTitles.invoice,
    intro: invoiceIntro(customer, text3('wir berechnen:', 'we charge:', 'şunu faturalandırıyoruz:')),
    lines: [],
    servicePeriod: null,
  }
  ctx.set('invoices', draft)
  return draft
}

export function addInvoiceLine(
  ctx: TransactionContext,
  by: string,
  invoiceId: string,
  priceItemId: string,
  qtyMilli = 1000,
): DocumentLine {
  requireRight(ctx.world, by, 'issue')
  // Checked before the draft is fetched, so a bad quantity is reported even when the invoice is
  // locked.
  requireQuantity(qtyMilli)
  const draft = requireFreeDraft(ctx, invoiceId)
  const item = requirePricedItem(ctx.world, priceItemId)
  // The id is formed from the lines the draft has now, so each line must be stored before the next
  // is added: `-n1`, then `-n2`.
  const id = nextLineId(invoiceId, draft.lines)
  // The price is looked up for today, the day the line is added.
  const line = priceLine(item, stampDate(ctx.now), { id, qtyMilli, origin: 'free' })
  ctx.set('invoices', { ...draft, lines: [...draft.lines, line] })
  return line
}

export function removeInvoiceLine(ctx: TransactionContext, by: string, invoiceId: string, lineId: string): void {
  requireRight(ctx.world, by, 'issue')
  const draft = requireFreeDraft(ctx, invoiceId)
  // The guard comes first, so lines of an issued invoice can't be removed.
  ctx.set('invoices', { ...draft, lines: withoutLine(draft.lines, lineId) })
}

export function setInvoiceLineQuantity(
  ctx: TransactionContext,
  by: string,
  invoiceId: string,
  lineId: string,
  qtyMilli: number,
): void {
  requireRight(ctx.world, by, 'issue')
  requireQuantity(qtyMilli)
  const draft = requireFreeDraft(ctx, invoiceId)
  ctx.set('invoices', { ...draft, lines: withQuantity(draft.lines, lineId, qtyMilli) })
}

export function setServicePeriod(
  ctx: TransactionContext,
  by: string,
  invoiceId: string,
  servicePeriod: ServicePeriod | null,
): void {
  requireRight(ctx.world, by, 'issue')
  // Asks only for a draft, not a free one, so deposits and invoices from offers can be given a
  // period too. `null` clears it.
  ctx.set('invoices', { ...requireDraftInvoice(ctx, invoiceId), servicePeriod })
}

export function setPaymentDays(ctx: TransactionContext, by: string, invoiceId: string, paymentDays: number): void {
  requireRight(ctx.world, by, 'issue')
  // Replaces the number of days taken from the workspace when the draft was made, for this invoice
  // alone.
  ctx.set('invoices', { ...requireDraftInvoice(ctx, invoiceId), paymentDays })
}
