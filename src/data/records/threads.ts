import type { Light } from '@kavold/ui/core'
import type { Stamp } from '../values/dates'
import type { Text3 } from '../values/text3'
import type { Collection } from './collection'
import type { Recipient } from './customers'
import { isGuest, type Person } from './people'
import type { Workspace } from './workspace'

const threadKinds = ['invoice', 'offer', 'month', 'customer', 'colleague'] as const
export type ThreadKind = (typeof threadKinds)[number]

export type ThreadMember = { readonly person: string } | { readonly customer: string; readonly contact: string }

/** What the assistant explains in a note: which invoice counts, or how a month, an offer or a customer stands. */
export type NoteKind = 'invoiceWhich' | 'monthState' | 'offerOpened' | 'customerState'

/** The records that a note of the assistant is about. */
export interface NoteRefs {
  readonly customerId?: string
  readonly invoiceId?: string
  readonly lineId?: string
  readonly month?: string
  readonly offerId?: string
}

export type NoteAnswer = 'write' | 'wait' | 'tomorrow'

export interface ThreadEntry {
  readonly id: string
  readonly at: Stamp
  /** A message to or from a client or between colleagues, an internal note, or a note of the assistant. */
  readonly kind: 'message' | 'note' | 'tuvi'
  readonly from: ThreadMember | 'tuvi'
  readonly via?: string
  readonly text?: Text3
  /** A short marking of what the message means. */
  readonly plate?: { readonly label: Text3; readonly note?: Text3; readonly s: Light }
  readonly pinned?: { readonly by: string; readonly at: Stamp }
  /** `preview` is who read the answer before it went out, `to` whom it went to. */
  readonly sent?: { readonly via: 'both' | 'mail'; readonly preview: string; readonly to?: Recipient }
  readonly attachments?: readonly { readonly kind: string; readonly id: string }[]
  readonly note?: { readonly kind: NoteKind; readonly refs?: NoteRefs }
  readonly answered?: { readonly choice: NoteAnswer; readonly by: string; readonly at: Stamp; readonly until?: Stamp }
}

export interface Thread {
  readonly id: string
  readonly kind: ThreadKind
  /** The id of the record, or the month. */
  readonly about: string
  readonly members: readonly ThreadMember[]
  /** Oldest first. */
  readonly entries: readonly ThreadEntry[]
}

export interface Appointment {
  readonly id: string
  readonly kind: 'callback' | 'site'
  readonly at: Stamp
  readonly customerId: string
  readonly contactId: string
  readonly invoiceId?: string
  readonly jobId?: string
  readonly note: Text3
}

const threadIdOf = (kind: ThreadKind, about: string): string => `th-${kind}-${about}`

/** A conversation between the owner and whom it is with. Nothing is stored before it has an entry. */
export const newThread = (
  { ownerId }: Pick<Workspace, 'ownerId'>,
  kind: ThreadKind,
  about: string,
  other: ThreadMember | undefined,
): Thread => ({
  id: threadIdOf(kind, about),
  kind,
  about,
  members: [{ person: ownerId }, ...(other ? [other] : [])],
  entries: [],
})

/** Threads are found by what they are about: older ones may have ids of another form. */
export function findThread(threads: Collection<Thread>, kind: ThreadKind, about: string): Thread | undefined {
  for (const thread of threads.values()) if (thread.kind === kind && thread.about === about) return thread
  return undefined
}

/** A customer's contact or a guest, as opposed to the people of the firm. */
export function isExternalMember(people: Collection<Person>, member: ThreadMember): boolean {
  if ('customer' in member) return true
  const person = people.get(member.person)
  return person !== undefined && isGuest(person)
}

/** A call is about an offer or an invoice, or with a customer. */
export const isCallable = ({ kind }: Thread): boolean => kind === 'offer' || kind === 'invoice' || kind === 'customer'
