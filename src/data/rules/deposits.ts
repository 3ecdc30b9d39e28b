/*
 * Turns a confirmed offer into a draft invoice for part of its value, and recalculates that draft
 * when the share changes. The order's net is split by regular VAT rate, and each rate gets one
 * line with its share. The draft remembers the share and the order's net, so a later change starts
 * from the full amounts and rounding doesn't add up.
 */
import { applyVatScheme, confirmedOfferTotals, depositLine } from '../records/figures'
import type { Invoice } from '../records/invoices'
import { isUntitled, type Offer } from '../records/offers'
import { draftTitles } from '../records/vocabulary'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { text3 } from '../values/text3'
import { invoicesOfOffer, jobOfOffer } from '../views/offers/offers'
import { requireDraftInvoice, requireRecord, requireRight } from './guards'
import { freeInvoiceId } from './ids'
import { blankDraft, invoiceIntro } from './invoice-drafts'
import { linkInvoiceToJob } from './job-stages'

/** A whole order isn't a deposit, nor is nothing. */
function requireShare(shareBp: number): void {
  // Shares are whole basis points, so 1 to 9_999 pass and 10_000 would be the full order.
  if (!Number.isInteger(shareBp) || shareBp <= 0 || shareBp >= 10_000)
    throw new DomainError('missing', { what: 'share' })
}

/** The confirmed net by regular VAT rate, lowest first: a deposit is taxed as the work it pays ahead. */
function orderNets(offer: Offer): readonly { readonly vatBp: number; readonly netCents: number }[] {
  // Lines offered at a reduced or zero rate are set back to their regular rate before they are
  // grouped.
  const { groups } = confirmedOfferTotals({ ...offer, lines: applyVatScheme(offer.lines, 'regular') })
  // An order without any group still gets one line, at 19 % and with nothing to pay, so that the
  // draft isn't empty.
  return groups.length > 0 ? groups : [{ vatBp: 1900, netCents: 0 }]
}

/** The deposit invoice for a confirmed offer that isn't billed yet. */
export function createInvoiceFromOffer(ctx: TransactionContext, by: string, offerId: string, shareBp = 4000): Invoice {
  requireRight(ctx.world, by, 'issue')
  const offer = requireRecord(ctx.world.offers, offerId, 'offer')
  const { number, title } = offer
  if (offer.state !== 'confirmed') throw new DomainError('state', { what: number, state: offer.state })
  // Any invoice of the offer that isn't cancelled blocks another, drafts included.
  if (invoicesOfOffer(ctx.world, offerId).some((invoice) => invoice.state !== 'cancelled'))
    throw new DomainError('state', { what: number, state: 'invoiced' })
  requireShare(shareBp)
  const customer = requireRecord(ctx.world.customers, offer.customerId, 'customer')
  const job = jobOfOffer(ctx.world, offerId)
  const id = freeInvoiceId(ctx.world, `inv-draft-${offerId}`)
  const text = text3('Abschlag auf die Auftragssumme', 'Deposit on the order total', 'Sipariş tutarı üzerinden avans')
  const hasTitle = !isUntitled(offer)
  // Without a title of its own the offer is named by its number, and the subtitle is left out as
  // well.
  const note = hasTitle
    ? text3(`${title.de}, laut Angebot`, `${title.en}, as per offer`, `${title.tr}, teklife göre`)
    : text3(`Laut Angebot ${number}`, `As per offer ${number}`, `${number} sayılı teklife göre`)
  // The {confirmedOn} in the intro has no dollar sign, so it isn't filled in here but stays in the
  // text as a placeholder. A job is linked if the offer has one; the deposit can do without.
  const draft: Invoice = {
    ...blankDraft(ctx.world, ctx.now, by, offer.contactId, { offer: number }),
    id,
    kind: 'deposit',
    customerId: offer.customerId,
    title: draftTitles.deposit,
    ...(hasTitle && { subtitle: title }),
    intro: invoiceIntro(
      customer,
      text3(
        `zum Angebot ${number}, das Sie am {confirmedOn} bestätigt haben, berechnen wir den vereinbarten Abschlag:`,
        `for offer ${number}, which you confirmed on {confirmedOn}, we charge the agreed deposit:`,
        `{confirmedOn} tarihinde onayladığınız ${number} sayılı teklif için kararlaştırılan avansı faturalandırıyoruz:`,
      ),
    ),
    offerId,
    ...(job && { jobId: job.id }),
    lines: orderNets(offer).map(({ vatBp, netCents }, index) =>
      depositLine(`${id}-${index + 1}`, shareBp, netCents, vatBp, text, note),
    ),
    deposit: { shareBp, orderNetCents: confirmedOfferTotals(offer).netCents },
    servicePeriod: null,
  }
  ctx.set('invoices', draft)
  // The job has to list the invoice too, not just the invoice the job.
  linkInvoiceToJob(ctx, job?.id, id)
  return draft
}

export function setDepositShare(ctx: TransactionContext, by: string, invoiceId: string, shareBp: number): Invoice {
  requireRight(ctx.world, by, 'issue')
  // Stops at anything but a draft, so the amounts of an issued deposit can't move.
  const draft = requireDraftInvoice(ctx, invoiceId)
  const { deposit, lines, offerId = '' } = draft
  // Other kinds of draft have no share to set, and the refusal names their kind.
  if (!deposit) throw new DomainError('state', { what: 'deposit', state: draft.kind })
  requireShare(shareBp)
  // The lines are reworked in place, so there has to be at least one.
  if (lines.length === 0) throw new DomainError('missing', { what: 'line' })
  // One line bills the whole order; of several, each bills the part of the order at its rate.
  const nets =
    lines.length === 1
      ? [deposit.orderNetCents]
      : orderNets(requireRecord(ctx.world.offers, offerId, 'offer')).map((group) => group.netCents)
  // Lines and nets are paired by position, which works because the draft's lines were made in the
  // order of orderNets. Sorting either of them differently would put amounts under the wrong rate.
  // A line beyond the last group gets 0. Each line keeps its id, rate and wording, with its text
  // standing in for a missing note.
  const changed: Invoice = {
    ...draft,
    deposit: { ...deposit, shareBp },
    lines: lines.map(({ id, vatBp, text, note = text }, index) =>
      depositLine(id, shareBp, nets[index] ?? 0, vatBp, text, note),
    ),
  }
  ctx.set('invoices', changed)
  return changed
}
