/*
 * Adds entries to threads and changes existing ones. A writer first turns its text into a Text3,
 * then finds the thread or builds one in memory, and at last stores it through appendEntry, so a
 * failure on the way leaves no empty thread behind. Pinning and answering look up an entry and put
 * a changed copy in its place through replaceEntry. Sending needs the 'send' right, while a note
 * only needs a known person.
 */
import { firstGuest } from '../records/people'
import {
  findThread,
  isExternalMember,
  type NoteAnswer,
  newThread,
  type Thread,
  type ThreadEntry,
  type ThreadKind,
  type ThreadMember,
} from '../records/threads'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import type { Stamp } from '../values/dates'
import { type Text3, text3Same } from '../values/text3'
import { tidy } from '../values/tidy'
import { replyRecipient } from '../views/threads/reply-recipient'
import { requireRecord, requireRight } from './guards'
import { appendEntry, documentMember, entryIdOf, requireThread } from './thread-entries'

/** A thread by its id, or by what it is about: then it may not exist yet. */
export type ThreadTarget = { readonly thread: string } | { readonly kind: ThreadKind; readonly about: string }

/**
 * Refuses a text that is empty once tidied. The same words are stored for each language, as
 * nothing is translated here.
 */
function writtenText(text: string): Text3 {
  const trimmed = tidy(text)
  if (trimmed === '') throw new DomainError('invalid', { what: 'text' })
  return text3Same(trimmed)
}

/**
 * Two contacts of one customer are different members, and a person never equals a customer's
 * contact.
 */
const sameMember = (a: ThreadMember, b: ThreadMember): boolean =>
  'person' in a
    ? 'person' in b && a.person === b.person
    : 'customer' in b && a.customer === b.customer && a.contact === b.contact

/** Whom a new thread is with, besides the owner. */
function otherSide(ctx: TransactionContext, kind: ThreadKind, about: string): ThreadMember | undefined {
  // A document without a contact throws here, whereas a month or a customer may give undefined and
  // leave the decision to the caller.
  if (kind === 'offer' || kind === 'invoice') return documentMember(ctx, kind, about)
  if (kind === 'month') {
    const guest = firstGuest(ctx.world)
    return guest && { person: guest.id }
  }
  // For what is left, `about` is read as the id of a customer, whose first contact is taken.
  const customer = requireRecord(ctx.world.customers, about, 'customer')
  const contact = customer.contacts[0]
  return contact && { customer: customer.id, contact: contact.id }
}

function resolveThread(ctx: TransactionContext, target: ThreadTarget): Thread {
  if ('thread' in target) return requireThread(ctx, target.thread)
  const { kind, about } = target
  // otherSide runs only if no thread is found, so an existing thread does not fail over a contact
  // that has since gone. A new thread is not stored until an entry is appended.
  return (
    findThread(ctx.world.threads, kind, about) ??
    newThread(ctx.world.workspace, kind, about, otherSide(ctx, kind, about))
  )
}

/** A question that the client writes on the page of their offer or invoice. */
export function askInThread(
  ctx: TransactionContext,
  question: { readonly kind: 'offer' | 'invoice'; readonly id: string; readonly text: string },
): ThreadEntry {
  const { kind, id } = question
  const text = writtenText(question.text)
  const client = documentMember(ctx, kind, id)
  // Found by kind and subject, not by an id put together here, so a thread stored under another id
  // is used again.
  const found = findThread(ctx.world.threads, kind, id) ?? newThread(ctx.world.workspace, kind, id, client)
  // A document's contact can change after the thread began; the present one then joins, and
  // earlier members stay.
  const known = found.members.some((member) => sameMember(member, client))
  const thread = known ? found : { ...found, members: [...found.members, client] }
  return appendEntry(ctx, thread, {
    id: entryIdOf(thread, ctx),
    at: ctx.now,
    kind: 'message',
    from: client,
    via: kind === 'offer' ? 'offerPage' : 'invoicePage',
    text,
  })
}

/** A message that leaves the firm. */
export function sendInThread(ctx: TransactionContext, by: string, target: ThreadTarget, message: string): ThreadEntry {
  requireRight(ctx.world, by, 'send')
  const text = writtenText(message)
  const thread = resolveThread(ctx, target)
  // Stands before the append, so a thread opened just for this message is not stored when nobody
  // outside is in it.
  if (!thread.members.some((member) => isExternalMember(ctx.world.people, member)))
    throw new DomainError('state', { what: thread.id, state: 'noGuest' })
  // The recipient is worked out now and kept with the entry, because a member of the thread may
  // have no address of their own and the mail may go to somebody else.
  return appendEntry(ctx, thread, {
    id: entryIdOf(thread, ctx),
    at: ctx.now,
    kind: 'message',
    from: { person: by },
    text,
    sent: { via: thread.kind === 'month' ? 'mail' : 'both', preview: by, to: replyRecipient(ctx.world, thread) },
  })
}

/** An entry that stays inside the firm. Between colleagues that is simply a message. */
export function noteInThread(ctx: TransactionContext, by: string, threadId: string, note: string): ThreadEntry {
  // The text is checked before the person and the thread, so an empty note is reported as such
  // even in an unknown thread.
  const text = writtenText(note)
  requireRecord(ctx.world.people, by, 'person')
  const thread = requireThread(ctx, threadId)
  return appendEntry(ctx, thread, {
    id: entryIdOf(thread, ctx),
    at: ctx.now,
    kind: thread.kind === 'colleague' ? 'message' : 'note',
    from: { person: by },
    text,
  })
}

function replaceEntry(ctx: TransactionContext, thread: Thread, entry: ThreadEntry): ThreadEntry {
  // Matches by id and keeps the order, so the places counted in entry ids stay right. An id that
  // is not in the thread would change nothing.
  const entries = thread.entries.map((earlier) => (earlier.id === entry.id ? entry : earlier))
  ctx.set('threads', { ...thread, entries })
  return entry
}

/** Pins the plate of an entry to the record that the thread is about, or takes it off. */
export function pinEntry(
  ctx: TransactionContext,
  by: string,
  threadId: string,
  entryId: string,
  pin: boolean,
): ThreadEntry {
  const thread = requireThread(ctx, threadId)
  const entry = thread.entries.find(({ id }) => id === entryId)
  if (!entry) throw new DomainError('notFound', { what: 'entry', id: entryId })
  if (!entry.plate) throw new DomainError('state', { what: entryId, state: 'noPlate' })
  // The old pin is taken out in both cases: unpinning leaves no key behind, and pinning again
  // records the new person and moment.
  const { pinned, ...unpinned } = entry
  return replaceEntry(ctx, thread, pin ? { ...unpinned, pinned: { by, at: ctx.now } } : unpinned)
}

/** Records what a person decided on a note of the assistant. */
export function answerNote(
  ctx: TransactionContext,
  by: string,
  threadId: string,
  entryId: string,
  choice: NoteAnswer,
  until?: Stamp,
): ThreadEntry {
  const thread = requireThread(ctx, threadId)
  // The kind is part of the search, so the id of an ordinary message counts as not found.
  const note = thread.entries.find(({ id, kind }) => id === entryId && kind === 'tuvi')
  if (!note) throw new DomainError('notFound', { what: 'note', id: entryId })
  // The first answer stands, and a later one is refused instead of overwriting it.
  if (note.answered) throw new DomainError('state', { what: entryId, state: 'answered' })
  // `until` is added only if given, so an answer without a time has no such key.
  return replaceEntry(ctx, thread, { ...note, answered: { choice, by, at: ctx.now, ...(until && { until }) } })
}
