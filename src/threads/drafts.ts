import { customerName, mailContact } from '../data/records/customers'
import { greetingLine } from '../data/records/letters'
import { adviserOf, firstGuest, ownerOf, type Person } from '../data/records/people'
import type { World } from '../data/records/world'
import type { MonthId } from '../data/values/dates'
import { fillText } from '../data/values/text3'
import { replacementBy } from '../data/views/invoices/cancellations'
import { amountDue } from '../data/views/invoices/invoices'
import { offerValidUntil } from '../data/views/looks'
import { monthState } from '../data/views/months/months'
import { isDecided } from '../data/views/offers/offers'
import { expenseWithCandidate } from '../data/views/receipts/receipts'
import { invoiceSums, offerSums } from '../data/views/sums'
import { namingTheRest } from '../documents/part-paid'
import type { DocHandle } from '../documents/sheet/use-doc'
import type { DraftRequest, ReplyTarget } from './answer-request'

/** Everything around the text of a reply, in the language of the documents. */
export interface ReplyEnvelope {
  /** A missing address is empty. */
  readonly to: { readonly name: string; readonly email: string }
  readonly subject: string
  /** Where the reply will also stand. */
  readonly foot: string
}

/** A reply made from a template and from figures of the records. Nothing in it is invented. */
export interface ReplyDraft extends ReplyEnvelope {
  readonly kind: DraftRequest['kind']
  readonly target: ReplyTarget
  /** Its placeholders are still open. */
  readonly template: string
  readonly values: Readonly<Record<string, string>>
  /** The values that are figures of a document. */
  readonly figs: readonly string[]
}

const personRecipient = (person: Person | undefined): ReplyEnvelope['to'] => ({
  name: person?.name ?? '',
  email: person?.email ?? '',
})

/** Whom a mail to the customer reaches, and how it begins. */
function clientAt(world: World, doc: DocHandle, about: { readonly customerId: string; readonly contactId?: string }) {
  const customer = world.customers.get(about.customerId)
  if (!customer) return undefined
  const contact = mailContact(customer, about.contactId)
  return {
    to: { name: contact?.name ?? customer.name, email: contact?.email ?? '' },
    greeting: greetingLine(customer, doc.lang, contact?.name),
  }
}

const nobody: ReplyEnvelope = { to: { name: '', email: '' }, subject: '', foot: '' }

/** The envelope of a reply that a person writes. */
export function replyEnvelope(world: World, doc: DocHandle, { kind, about }: ReplyTarget): ReplyEnvelope {
  const { t, format } = doc
  if (kind === 'month')
    return {
      to: personRecipient(firstGuest(world)),
      subject: t('draftSubjectMonth', { month: format.month(about) }),
      foot: t('draftFootMonth'),
    }
  if (kind === 'customer') {
    const to = clientAt(world, doc, { customerId: about })?.to
    return to ? { to, subject: customerName(world, about), foot: '' } : nobody
  }
  const document = kind === 'offer' ? world.offers.get(about) : world.invoices.get(about)
  if (!document) return nobody
  const { number } = document
  const to = clientAt(world, doc, document)?.to ?? nobody.to
  return kind === 'offer'
    ? { to, subject: t('draftSubjectOffer', { number }), foot: t('draftFootOffer', { number }) }
    : { to, subject: t('draftSubjectInvoice', { number }), foot: t('draftFootInvoice', { number }) }
}

type DraftBody = Pick<ReplyDraft, 'template' | 'values' | 'figs'>

function followUp(world: World, doc: DocHandle, offerId: string): DraftBody | undefined {
  const offer = world.offers.get(offerId)
  const client = offer && !isDecided(offer) && clientAt(world, doc, offer)
  if (!client) return undefined
  return {
    template: doc.t('draftFollowUp'),
    values: {
      greeting: client.greeting,
      number: offer.number,
      gross: doc.format.money(offerSums(world, offer).grossCents),
      until: doc.format.date(offerValidUntil(world, offer)),
    },
    figs: ['number', 'gross', 'until'],
  }
}

function invoiceAnswer(world: World, doc: DocHandle, invoiceId: string): DraftBody | undefined {
  const invoice = world.invoices.get(invoiceId)
  const client = invoice && clientAt(world, doc, invoice)
  const replaced = invoice && replacementBy(world, invoice)
  if (!client || !replaced) return undefined
  const { old, cancellation, reason } = replaced
  const isPartPaid = invoice.received !== undefined
  return {
    template: namingTheRest(doc, doc.t('draftInvoiceAnswer'), isPartPaid),
    values: {
      greeting: client.greeting,
      number: invoice.number ?? '',
      gross: doc.format.money(invoiceSums(world, invoice).grossCents),
      ...(isPartPaid && { rest: doc.format.money(amountDue(invoice)) }),
      old: old.number ?? '',
      cancelledOn: cancellation.issuedOn === undefined ? '' : doc.format.date(cancellation.issuedOn),
      reason: reason ? doc.format.text(reason) : '',
      owner: ownerOf(world)?.name ?? '',
    },
    figs: ['number', 'gross', 'rest', 'old', 'cancelledOn'],
  }
}

/** By the last name, and with the title that stands before the first one. */
function adviserGreeting({ lang }: DocHandle, fullName: string): string {
  const names = fullName.trim().split(/\s+/)
  const [first = ''] = names
  const last = names.at(-1) ?? ''
  const name = first.endsWith('.') && names.length > 1 ? `${first} ${last}` : last
  return `${{ de: 'Guten Tag', en: 'Hello', tr: 'Sayın' }[lang]} ${name},`
}

function adviser(world: World, doc: DocHandle, month: MonthId): DraftBody | undefined {
  const state = monthState(world, month)
  const person = adviserOf(world)
  const candidate = expenseWithCandidate(world, month)?.candidate
  if (!state || !person || !candidate) return undefined
  return {
    template: doc.t(state.openItems === 1 ? 'draftAdviserOne' : 'draftAdviser'),
    values: {
      greeting: adviserGreeting(doc, person.name),
      month: doc.format.monthName(month),
      open: String(state.openItems),
      date: doc.format.date(candidate.date),
      amount: doc.format.money(candidate.grossCents),
      owner: ownerOf(world)?.name ?? '',
    },
    figs: ['open', 'date', 'amount'],
  }
}

const drafts = {
  followUp: { targets: 'offer', write: followUp },
  invoiceAnswer: { targets: 'invoice', write: invoiceAnswer },
  adviser: { targets: 'month', write: adviser },
} as const satisfies Record<DraftRequest['kind'], unknown>

/** The reply asked for, or nothing where the records don't hold what it says. */
export function buildReplyDraft(world: World, doc: DocHandle, { kind, about }: DraftRequest): ReplyDraft | null {
  const body = drafts[kind].write(world, doc, about)
  if (!body) return null
  const target = { kind: drafts[kind].targets, about }
  const envelope = replyEnvelope(world, doc, target)
  const to = kind === 'adviser' ? personRecipient(adviserOf(world)) : envelope.to
  return { ...envelope, ...body, to, kind, target }
}

/** The text as it is sent. A value that ends with a full stop swallows the one after it. */
export const fillReplyDraft = ({ template, values }: Pick<ReplyDraft, 'template' | 'values'>): string =>
  fillText(template, values).replace(/(?<!\.)\.\.(?!\.)/g, '.')
