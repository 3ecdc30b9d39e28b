/*
 * Turns a request for a ready-made reply into a recipient, a subject, a foot line and a template
 * with its values, worked out from the records. buildReplyDraft picks a writer by the kind of
 * request; the writer hands back a body, or undefined when a record it needs is missing, and the
 * envelope is added only once there is a body. Template and values stay apart until fillReplyDraft
 * joins them. replyEnvelope also serves alone, for a text that a person writes. No state is kept
 * here: the result follows from the world and the document handle passed in.
 */
import { customerName, mailContact, type Recipient } from '../data/records/customers'
import { greetingLine } from '../data/records/letters'
import { adviserOf, ownerOf } from '../data/records/people'
import type { World } from '../data/records/world'
import { type MonthId, stampDate } from '../data/values/dates'
import { fillText } from '../data/values/text3'
import { replacedAndOwed } from '../data/views/invoices/cancellations'
import { monthState } from '../data/views/months/months'
import { isWithClient } from '../data/views/offers/offers'
import { expenseWithCandidate } from '../data/views/receipts/receipts'
import { offerSums } from '../data/views/sums'
import { replyRecipient } from '../data/views/threads/reply-recipient'
import { invoiceLetter } from '../documents/invoice-letter'
import type { DocHandle } from '../documents/sheet/use-doc'
import type { DraftRequest, ReplyTarget } from './answer-request'

/** Everything around the text of a reply, in the language of the documents. */
export interface ReplyEnvelope {
  readonly to: Recipient
  readonly subject: string
  /** Where the reply will also stand. */
  readonly foot: string
}

/** A reply made from a template and from figures of the records. Nothing in it is invented. */
export interface ReplyDraft extends ReplyEnvelope {
  readonly kind: DraftRequest['kind']
  /**
   * Derived from the kind of request, not copied from it: a followUp targets an offer, an
   * invoiceAnswer an invoice, an adviser draft a month.
   */
  readonly target: ReplyTarget
  /** Its placeholders are still open. */
  readonly template: string
  /**
   * Keyed by placeholder name. The names in figs are keys of this record, so renaming a key means
   * changing the template and figs as well.
   */
  readonly values: Readonly<Record<string, string>>
  /** The values that are figures of a document. */
  readonly figs: readonly string[]
}

/** How a mail to the customer begins. */
function greetingTo(world: World, doc: DocHandle, about: { readonly customerId: string; readonly contactId?: string }) {
  const customer = world.customers.get(about.customerId)
  // An unknown customer gives undefined, which the writers take as a reason to make no draft at
  // all.
  return customer && greetingLine(customer, doc.lang, mailContact(customer, about.contactId)?.name)
}

/** The envelope of a reply that a person writes. */
export function replyEnvelope(world: World, doc: DocHandle, target: ReplyTarget): ReplyEnvelope {
  return { to: replyRecipient(world, target), ...replyHeading(world, doc, target) }
}

/**
 * The meaning of about depends on kind: a month id, or the id of a customer, an offer or an
 * invoice.
 */
function replyHeading(world: World, { t, format }: DocHandle, { kind, about }: ReplyTarget): Omit<ReplyEnvelope, 'to'> {
  switch (kind) {
    case 'month':
      return { subject: t('draftSubjectMonth', { month: format.month(about) }), foot: t('draftFootMonth') }
    case 'customer':
      return { subject: customerName(world, about), foot: '' }
    case 'offer': {
      // The empty object lets a missing offer and an offer without a number end in the same
      // undefined check.
      const { number } = world.offers.get(about) ?? {}
      return number === undefined
        ? noHeading
        : { subject: t('draftSubjectOffer', { number }), foot: t('draftFootOffer', { number }) }
    }
    case 'invoice': {
      const { number } = world.invoices.get(about) ?? {}
      return number === undefined
        ? noHeading
        : { subject: t('draftSubjectInvoice', { number }), foot: t('draftFootInvoice', { number }) }
    }
  }
}

const noHeading = { subject: '', foot: '' }

type DraftBody = Pick<ReplyDraft, 'template' | 'values' | 'figs'>

function followUp(world: World, doc: DocHandle, offerId: string): DraftBody | undefined {
  const offer = world.offers.get(offerId)
  // The chain stops at the first thing that fails: no offer, an offer that isn't with the client
  // on the world's current day, or no customer to greet. One check on greeting then covers them
  // all, and offer is known to exist below it.
  const greeting = offer && isWithClient(offer, stampDate(world.now)) && greetingTo(world, doc, offer)
  if (!greeting) return undefined
  return {
    template: doc.t('draftFollowUp'),
    values: {
      greeting,
      number: offer.number,
      gross: doc.format.money(offerSums(world, offer).grossCents),
      until: doc.format.date(offer.validUntil),
      owner: ownerOf(world)?.name ?? '',
    },
    figs: ['number', 'gross', 'until'],
  }
}

function invoiceAnswer(world: World, doc: DocHandle, invoiceId: string): DraftBody | undefined {
  const asked = world.invoices.get(invoiceId)
  const replaced = asked && replacedAndOwed(world, asked)
  // Greeting and figures come from the invoice that replacedAndOwed returns, which need not be the
  // one asked about; the asked one only starts the search.
  const greeting = replaced && greetingTo(world, doc, replaced.invoice)
  if (!greeting) return undefined
  const { invoice, old, cancellation, reason } = replaced
  // The letter supplies its own template, and its other fields are spread into the values below.
  // They come after greeting and number and would overwrite those on an equal key, while old,
  // cancelledOn, reason and owner would overwrite them.
  const { template, ...money } = invoiceLetter(world, doc, invoice, 'answer')
  return {
    template,
    values: {
      greeting,
      number: invoice.number ?? '',
      ...money,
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
  // Trimming first keeps outer spaces from producing empty names. "Dr. Eva Muster" gives three
  // parts and becomes "Dr. Muster"; "Eva Muster" becomes "Muster".
  const names = fullName.trim().split(/\s+/)
  const [first = ''] = names
  const last = names.at(-1) ?? ''
  // The length check keeps a single word such as "Dr." from being put out twice, as first and as
  // last name.
  const name = first.endsWith('.') && names.length > 1 ? `${first} ${last}` : last
  return `${{ de: 'Guten Tag', en: 'Hello', tr: 'Sayın' }[lang]} ${name},`
}

function adviser(world: World, doc: DocHandle, month: MonthId): DraftBody | undefined {
  const state = monthState(world, month)
  const person = adviserOf(world)
  const candidate = expenseWithCandidate(world, month)?.candidate
  // All three are required: without a candidate receipt there is no date or amount to write about,
  // even if the month has open items.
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

/**
 * Each writer is paired with the kind of target its id belongs to. The satisfies check makes a new
 * request kind fail to compile until it has an entry here.
 */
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
  return { ...envelope, ...body, kind, target }
}

/** The text as it is sent. A value that ends with a full stop swallows the one after it. */
export const fillReplyDraft = ({ template, values }: Pick<ReplyDraft, 'template' | 'values'>): string =>
  fillText(template, values).replace(/(?<!\.)\.\.(?!\.)/g, '.')
