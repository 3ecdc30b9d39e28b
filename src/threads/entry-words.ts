/*
 * Chooses the words beside a sender's name and under the text of a conversation entry. entryRole
 * and entryMeta first separate what a guest wrote from what the firm wrote, then look at the kind
 * of thread and at how the entry was sent. For guests, entryMeta hands over to guestMeta, which
 * reads the present state of the invoice, offer or month, so the words under an old message can
 * change later. An empty string means there is nothing to say.
 */
import type { Format } from '../blocks/format'
import { isSettled } from '../data/records/invoices'
import type { Offer } from '../data/records/offers'
import { isWithdrawn } from '../data/records/people'
import { isExternalMember, type Thread, type ThreadEntry } from '../data/records/threads'
import type { World } from '../data/records/world'
import { handedOverMonths } from '../data/views/months/close'
import { monthState } from '../data/views/months/months'
import { standsOnPage } from '../data/views/threads/reply-recipient'
import { isFromGuest, memberName, threadRecords } from '../data/views/threads/threads'
import type { ConversationTranslator } from './conversation.i18n'
import { openMonthWord } from './thread-summary'

/**
 * One argument list for all three functions, so entryMeta can pass its arguments on in the same
 * order.
 */
type Told = readonly [world: World, thread: Thread, entry: ThreadEntry, t: ConversationTranslator, format: Format]

/**
 * The comparison with 'tuvi' has to come first, because the in operator throws on a string.
 * Senders that aren't people of the records give undefined.
 */
const senderOf = ({ people }: World, { from }: ThreadEntry) =>
  from !== 'tuvi' && 'person' in from ? people.get(from.person) : undefined

/** Beside the sender's name: how somebody writes, and who reads it. */
export function entryRole(...[world, thread, entry, t, format]: Told): string {
  const person = senderOf(world, entry)
  const title = person ? format.text(person.title) : ''
  if (isFromGuest(world, entry)) {
    const customer = threadRecords(world, thread).customer?.name
    // A private client is the customer, whose name stands beside this already.
    const isCustomer = memberName(world, entry.from) === customer
    // Both sides of isCustomer are names, not ids, so a guest whose name equals the customer's is
    // shown as the customer.
    if (thread.kind === 'invoice') return t(isCustomer ? 'roleClientInvoice' : 'roleGuestInvoice', { customer })
    if (thread.kind === 'offer') return t(isCustomer ? 'roleGuestCustomer' : 'roleGuestOffer', { customer })
    if (thread.kind !== 'month') return t('roleGuestCustomer')
    return person && isWithdrawn(person) ? title : t('roleGuestMonth', { title })
  }
  // Reached only for entries that aren't from a guest. A note comes before the sent check, so it
  // gets its own role whatever else it carries.
  if (entry.kind === 'note') return t('roleNote')
  if (!entry.sent) return title
  // A recipient stored with the message wins over the thread's members, who may have changed
  // since.
  if (entry.sent.to) return t('roleSent', { to: entry.sent.to.name })
  // Whoever it reached back then, a guest who has left since, too.
  const guests = thread.members.filter((member) => isExternalMember(world.people, member))
  return t('roleSent', { to: format.list(guests.map((guest) => memberName(world, guest))) })
}

/** Under the text: what the message is not, or by which way it went. */
export function entryMeta(...[world, thread, entry, t, format]: Told): string {
  if (entry.kind !== 'message') return ''
  if (isFromGuest(world, entry)) return guestMeta(world, thread, entry, t, format)
  if (!entry.sent) return ''
  // Where the thread has no page the mail wording is enough. Otherwise the stored recipient
  // decides between page alone and both ways, and a message without a stored recipient counts as
  // both.
  if (!standsOnPage(world, thread)) return t('metaSentMail')
  const page = t(thread.kind === 'invoice' ? 'pageInvoice' : 'pageOffer')
  return t(entry.sent.to?.email === '' ? 'metaOnPage' : 'metaSentBoth', { page })
}

/**
 * A missing offer counts as undecided, so its guest message keeps the line under it.
 */
const isDecided = (offer: Offer | undefined): boolean => offer?.state === 'confirmed' || offer?.state === 'declined'

function guestMeta(...[world, { kind, about }, entry, t, format]: Told): string {
  // Once the invoice is paid or the offer decided, nobody takes a message for that.
  const invoice = world.invoices.get(about)
  if (kind === 'invoice') return invoice && isSettled(invoice) ? '' : t('metaInvoice')
  if (kind === 'offer') return isDecided(world.offers.get(about)) ? '' : t('metaOffer')
  if (kind !== 'month') return t('metaCustomer')
  const sender = senderOf(world, entry)
  // A withdrawn guest gets no line, whatever the state of the month.
  if (sender && isWithdrawn(sender)) return ''
  const state = monthState(world, about)
  const seen = {
    organisation: sender?.guest?.organisation,
    month: format.monthName(about),
    stand: state && openMonthWord(state, t),
  }
  // Handed over is tested before closed, so a month that is both is described as handed over.
  if (world.months.get(about)?.handedOver) return t('metaMonthHanded', seen)
  if (state?.state === 'closed') return t('metaMonthClosed', seen)
  // Just the first month of the list is named. With none handed over yet, a wording without that
  // month is used.
  const [done] = handedOverMonths(world)
  return done ? t('metaMonth', { ...seen, done: format.monthName(done.id) }) : t('metaMonthNone', seen)
}
