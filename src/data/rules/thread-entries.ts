/*
 * Holds the steps that the thread rules share: finding a thread or failing, naming and adding an
 * entry, and finding the contact behind a document. An entry's id comes from the number of entries
 * present, so it has to be built from the same thread object that is then passed to appendEntry.
 */
import { addressee } from '../records/customers'
import type { Thread, ThreadEntry, ThreadMember } from '../records/threads'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { threadById } from '../views/threads/thread-by-id'
import { requireRecord } from './guards'

/**
 * Turns a thread that cannot be found into an error, so callers can go on without a check of their
 * own.
 */
export function requireThread({ world }: TransactionContext, threadId: string): Thread {
  const thread = threadById(world, threadId)
  if (!thread) throw new DomainError('notFound', { what: 'thread', id: threadId })
  return thread
}

/** The id of the thread's next entry, from its place and the moment. */
export const entryIdOf = (thread: Thread, ctx: TransactionContext): string =>
  `e-${thread.id.replace(/^th-/, '')}-${thread.entries.length + 1}-${ctx.now.replace(/\D/g, '')}`

/**
 * Writes the whole thread, which also stores one that was only built in memory so far. A stale
 * thread object would overwrite entries added since.
 */
export function appendEntry(ctx: TransactionContext, thread: Thread, entry: ThreadEntry): ThreadEntry {
  ctx.set('threads', { ...thread, entries: [...thread.entries, entry] })
  return entry
}

/** The contact to whom an offer or an invoice is addressed, as a member of its thread. */
export function documentMember(
  ctx: TransactionContext,
  kind: 'offer' | 'invoice',
  id: string,
): Extract<ThreadMember, { readonly customer: string }> {
  const { world } = ctx
  // Offers and invoices share these two fields, and nothing else of the document is needed here.
  const document = requireRecord<{ readonly customerId: string; readonly contactId?: string }>(
    kind === 'offer' ? world.offers : world.invoices,
    id,
    kind,
  )
  const customer = requireRecord(world.customers, document.customerId, 'customer')
  const contact = addressee(world.customers, document)
  // Without a contact there is nobody to write to, so no member is made up.
  if (!contact) throw new DomainError('missing', { what: 'contact' })
  return { customer: customer.id, contact: contact.id }
}
