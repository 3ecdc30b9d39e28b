/*
 * Puts a thread into the few words and links that stand around it: its subject, its status, its
 * document and its people. `threadRecords` finds the records behind the thread, and the first one
 * that fits decides the text. Statuses are worked out for the date in `world.now`, so the same
 * thread can read differently on another day. A missing record leads to an empty text or to
 * `undefined`, which callers use to leave the part out.
 */
import type { Address, IconName, Light } from '@kavold/ui'
import type { Format } from '../blocks/format'
import { type Invoice, invoiceSubject } from '../data/records/invoices'
import type { Offer } from '../data/records/offers'
import { isExternalMember, type Thread, type ThreadMember } from '../data/records/threads'
import type { World } from '../data/records/world'
import { stampDate } from '../data/values/dates'
import { daysOverdue, invoiceStatus } from '../data/views/invoices/invoices'
import { type MonthState, monthState } from '../data/views/months/months'
import { offerStatus } from '../data/views/offers/offers'
import { invoiceSums, offerSums } from '../data/views/sums'
import { lastConfirmedOffer } from '../data/views/threads/subjects'
import { jobsOfCustomer, memberName, threadRecords } from '../data/views/threads/threads'
import type { ConversationTranslator } from './conversation.i18n'
import { guestLabel, threadGuests } from './thread-facts'

/**
 * Shared as a rest parameter by the functions that need all four, which lets a caller spread a
 * ready pair of translator and format into the call.
 */
type Told = readonly [world: World, thread: Thread, t: ConversationTranslator, format: Format]

/** What the conversation is about, in one line. Empty when the world lacks it. */
export function threadSubLine(...[world, thread, t, format]: Told): string {
  const { invoice, offer, customer, colleague } = threadRecords(world, thread)
  if (invoice) {
    const gross = format.money(invoiceSums(world, invoice).grossCents)
    return t('subInvoice', { number: invoice.number, title: format.text(invoiceSubject(invoice)), gross })
  }
  if (offer) {
    const gross = format.money(offerSums(world, offer).grossCents)
    return t('subOffer', { number: offer.number, title: format.text(offer.title), gross })
  }
  // A month is known by the kind of the thread, as it has no record to test here. Without a guest
  // the organisation is an empty text.
  if (thread.kind === 'month') return t('subMonth', { organisation: guestOrganisation(world, thread) })
  // The kind is tested as well, so that a customer found for a thread of another kind does not
  // bring up the customer line.
  if (thread.kind === 'customer' && customer) {
    // `2024-03` has the shape of a month and is written out with its name; something like `2019`
    // is shown as it stands.
    const since = /^\d{4}-\d{2}$/.test(customer.since) ? format.monthName(customer.since) : customer.since
    // Only the first job counts, in the order that `jobsOfCustomer` gives. Without a job, or when
    // its offer is gone, the line tells just since when.
    const job = jobsOfCustomer(world, customer.id)[0]
    const jobOffer = world.offers.get(job?.offerId)
    return job && jobOffer
      ? t('subCustomer', {
          since,
          job: format.text(job.title),
          number: jobOffer.number,
          stage: t(`stage_${job.stage}`),
        })
      : t('subCustomerOnly', { since })
  }
  // Threads whose invoice, offer or customer is gone end up here too and get the empty text.
  return colleague ? format.text(colleague.title) : ''
}

/**
 * The first member with a guest record decides. The members are read directly and not through
 * `threadGuests`, so the organisation stays named after the guest's access was withdrawn.
 */
function guestOrganisation(world: World, { members }: Thread): string {
  for (const member of members) {
    const guest = 'person' in member ? world.people.get(member.person)?.guest : undefined
    if (guest) return guest.organisation
  }
  return ''
}

interface StatusChip {
  readonly s: Light
  readonly text: string
}

function invoiceChip(world: World, invoice: Invoice, t: ConversationTranslator, format: Format): StatusChip {
  const today = stampDate(world.now)
  // The switch has no default on purpose of the return type: a new status without a case would let
  // the function end without a chip, which the compiler reports.
  switch (invoiceStatus(invoice, today)) {
    case 'draft':
      return { s: 'none', text: t('chipDraft') }
    case 'cancelled':
    case 'cancellation':
      return { s: 'stop', text: t('chipCancelled') }
    case 'paid':
      return { s: 'ok', text: t('chipPaid') }
    case 'overdue':
      // The number is worded before it goes into the chip: `n` of 1 becomes `1 day`, and the chip
      // then reads `1 day overdue`.
      return { s: 'stop', text: t('chipOverdue', { days: t('nDays', { n: daysOverdue(invoice, today) }) }) }
    case 'open':
      // An open invoice may have no due date, and then today's date is shown.
      return { s: 'wait', text: t('chipDue', { date: format.date(invoice.dueOn ?? today) }) }
  }
}

function offerChip(world: World, offer: Offer, t: ConversationTranslator, format: Format): StatusChip {
  switch (offerStatus(offer, stampDate(world.now))) {
    case 'confirmed':
      return { s: 'sign', text: t('chipOfferConfirmed', { date: format.date(confirmedOn(offer)) }) }
    case 'declined':
      return { s: 'stop', text: t('chipOfferDeclined') }
    case 'expired':
      return { s: 'stop', text: t('chipOfferExpired') }
    case 'draft':
      return { s: 'none', text: t('chipOfferDraft') }
    case 'sent':
    case 'opened':
      return { s: 'wait', text: t('chipOfferWaiting') }
  }
}

/**
 * The moment of confirmation is cut down to its date. An offer without a recorded confirmation
 * falls back to its own date.
 */
const confirmedOn = ({ confirmation, date }: Offer) => (confirmation ? stampDate(confirmation.at) : date)

/** How an open month stands, as its sign says it and the tax adviser reads it. */
export const openMonthWord = ({ openItems: n }: MonthState, t: ConversationTranslator): string =>
  n === 0 ? t('signMonthReady') : t('signMonthOpen', { n })

/** What a month still needs, in a few words. */
export function monthStand({ state, openItems: n }: MonthState, t: ConversationTranslator): string {
  // Closed goes before the count, so a closed month reads as done even with items left. Otherwise
  // 0 items read as ready and 3 as open with that number.
  if (state === 'closed') return t('chipMonthDone')
  return n === 0 ? t('chipMonthReady') : t('chipMonthOpen', { n })
}

/** Where the conversation's document stands today. */
export function threadStatusChip(...[world, thread, t, format]: Told): StatusChip | undefined {
  const { invoice, offer, customer, month } = threadRecords(world, thread)
  if (invoice) return invoiceChip(world, invoice, t, format)
  if (offer) return offerChip(world, offer, t, format)
  if (month !== undefined) {
    const state = monthState(world, month)
    // A month that the world has no state for gets no chip.
    if (!state) return undefined
    return { s: state.state === 'closed' ? 'ok' : 'wait', text: monthStand(state, t) }
  }
  // What is left is a thread whose customer may have confirmed something. The chip shows the date
  // of the last confirmed offer and is missing when there is none.
  const confirmed = customer && lastConfirmedOffer(world, customer.id)
  return confirmed && { s: 'sign', text: t('chipCustomerConfirmed', { date: format.date(confirmedOn(confirmed)) }) }
}

interface DocumentLink {
  readonly icon: IconName
  readonly to: Address
  readonly label: string
}

/** Where the document of the conversation is worked on. */
export function threadDocumentLink(world: World, thread: Thread, t: ConversationTranslator): DocumentLink | undefined {
  const { kind, about } = thread
  // `about` is an id or, for a month, the month itself. Only the customer is looked up before
  // linking; the other addresses are built from `about` alone.
  switch (kind) {
    case 'invoice':
      return { icon: 'invoice', to: `/rechnungen?id=${about}`, label: t('openInvoice') }
    case 'offer':
      return { icon: 'offer', to: `/angebot?id=${about}`, label: t('openOffer') }
    case 'month':
      return { icon: 'ledger', to: `/monat?tab=${about}`, label: t('openMonth') }
    case 'customer':
      return world.customers.has(about)
        ? { icon: 'users', to: `/kunden?id=${about}`, label: t('openCustomer') }
        : undefined
    case 'colleague':
      return undefined
  }
}

/** Who takes part, the people of the firm first. */
export function threadWho(...[world, thread, t, format]: Told): string {
  const guests = threadGuests(world, thread)
  const people = format.list(firmMembers(world, thread).map((member) => memberName(world, member)))
  if (guests.length === 0) return t('whoOffice', { people })
  // The names are listed in either case, and only the word before them changes: one guest gives
  // `guestOne`, three give `guestMany` with `n` of 3.
  return t('whoWithGuest', {
    people,
    guests: guests.length === 1 ? t('guestOne') : t('guestMany', { n: guests.length }),
    names: format.list(guests.map((member) => guestLabel(world, member, format))),
  })
}

/**
 * Uses the same test as `threadGuests`, turned round, so nobody is in both lists. A guest whose
 * access was withdrawn is in neither.
 */
export const firmMembers = ({ people }: World, { members }: Thread): readonly ThreadMember[] =>
  members.filter((member) => !isExternalMember(people, member))
