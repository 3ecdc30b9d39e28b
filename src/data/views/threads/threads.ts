import type { Customer } from '../../records/customers'
import type { Invoice } from '../../records/invoices'
import type { Job } from '../../records/jobs'
import type { TrailEntry, TrailKind } from '../../records/lines'
import type { Offer } from '../../records/offers'
import { adviserOf, type Person } from '../../records/people'
import { findThread, isExternalMember, type Thread, type ThreadEntry, type ThreadMember } from '../../records/threads'
import type { World } from '../../records/world'
import { addMonths, type CivilDate, type MonthId, type Stamp } from '../../values/dates'
import { ascending, descending, groupBy, latest } from '../../values/lists'
import { oncePerWorld } from '../once'

/** The messages between people, oldest first; no notes. */
export const threadMessages = (thread: Thread | undefined): readonly ThreadEntry[] =>
  (thread?.entries ?? []).filter((entry) => entry.kind === 'message').toSorted(ascending((entry) => entry.at))

/** Whether it comes from a client or another outside person. */
export const isFromGuest = (world: World, entry: ThreadEntry): boolean =>
  entry.from !== 'tuvi' && isExternalMember(world.people, entry.from)

/** How many messages from outside stand unanswered at the end. */
export function unansweredCount(world: World, thread: Thread): number {
  const messages = threadMessages(thread)
  return messages.length - 1 - messages.findLastIndex((message) => !isFromGuest(world, message))
}

/** The last word came from outside, so the office has to answer, as long as there is somebody to read it. */
export const isWaiting = (world: World, thread: Thread): boolean =>
  thread.kind !== 'colleague' &&
  (thread.kind !== 'month' || adviserOf(world) !== undefined) &&
  unansweredCount(world, thread) > 0

/** When the firm last wrote to whom the conversation is with, if it has since then. */
export const lastWrittenAt = (thread: Thread | undefined, since: Stamp): Stamp | undefined =>
  threadMessages(thread).findLast(({ sent, at }) => sent && at > since)?.at

/** Whether somebody from outside has written since then. */
export const clientWroteSince = (world: World, thread: Thread | undefined, since: Stamp): boolean =>
  threadMessages(thread).some((message) => message.at > since && isFromGuest(world, message))

/**
 * Since when the note's ready reply has waited. Whoever chose to write one without the assistant has none waiting until
 * the client writes again.
 */
export function replyWaitsSince(world: World, thread: Thread, { at, answered }: ThreadEntry): Stamp | undefined {
  if (answered?.choice !== 'write') return at
  return threadMessages(thread).find((message) => message.at > answered.at && isFromGuest(world, message))?.at
}

/** The reply that a note speaks of still waits: nobody has written since. */
export function proposesReply(world: World, thread: Thread, entry: ThreadEntry): boolean {
  const since = replyWaitsSince(world, thread, entry)
  return since !== undefined && lastWrittenAt(thread, since) === undefined
}

export const lastActivityAt = (thread: Thread): Stamp => latest(thread.entries.map((entry) => entry.at))

export interface ThreadGroups {
  readonly waiting: readonly Thread[]
  readonly documents: readonly Thread[]
  readonly office: readonly Thread[]
}

const lastMessageAt = (thread: Thread): Stamp => threadMessages(thread).at(-1)?.at ?? lastActivityAt(thread)

/** All threads by what they ask of the office, each group newest first. */
export const groupThreads = oncePerWorld((world): ThreadGroups => {
  const groups = groupBy(world.threads.values(), (thread) => {
    if (thread.kind === 'colleague') return 'office'
    return isWaiting(world, thread) ? 'waiting' : 'documents'
  })
  return {
    waiting: (groups.get('waiting') ?? []).toSorted(descending(lastMessageAt)),
    documents: (groups.get('documents') ?? []).toSorted(descending(lastActivityAt)),
    office: (groups.get('office') ?? []).toSorted(descending(lastActivityAt)),
  }
})

export function latestWaitingAt(world: World): Stamp | null {
  const [newest] = groupThreads(world).waiting
  return newest ? lastMessageAt(newest) : null
}

/** The person or the client's contact behind a member. */
function personBehind(
  world: World,
  member: ThreadMember,
): { readonly name: string; readonly initials: string } | undefined {
  if ('person' in member) return world.people.get(member.person)
  return world.customers.get(member.customer)?.contacts.find((contact) => contact.id === member.contact)
}

export const memberName = (world: World, member: ThreadMember | 'tuvi'): string =>
  member === 'tuvi' ? 'Tuvi' : (personBehind(world, member)?.name ?? '')

export const memberInitials = (world: World, member: ThreadMember | 'tuvi'): string =>
  member === 'tuvi' ? '' : (personBehind(world, member)?.initials ?? '')

/** What a thread is about, as far as the world holds it. */
interface ThreadRecords {
  readonly invoice?: Invoice
  readonly offer?: Offer
  readonly customer?: Customer
  readonly month?: MonthId
  readonly colleague?: Person
}

export function threadRecords(world: World, { kind, about }: Thread): ThreadRecords {
  if (kind === 'month') return { month: about }
  if (kind === 'colleague') {
    const colleague = world.people.get(about)
    return { ...(colleague && { colleague }) }
  }
  const invoice = kind === 'invoice' ? world.invoices.get(about) : undefined
  const offer = kind === 'offer' ? world.offers.get(about) : undefined
  const customer = world.customers.get(kind === 'customer' ? about : (invoice ?? offer)?.customerId)
  return { ...(invoice && { invoice }), ...(offer && { offer }), ...(customer && { customer }) }
}

/** A message is `mine` when the client wrote it. */
type PageConversationItem =
  | { readonly kind: 'message'; readonly entry: ThreadEntry; readonly mine: boolean }
  | { readonly kind: 'event'; readonly at: Stamp; readonly event: TrailEntry }

/** What a client sees of a conversation on the document's public page: what was sent to them, never what stays inside. */
export function pageConversation(world: World, kind: Thread['kind'], about: string): readonly PageConversationItem[] {
  const trail = kind === 'invoice' ? (world.invoices.get(about)?.trail ?? []) : []
  const items: readonly PageConversationItem[] = [
    ...threadMessages(findThread(world.threads, kind, about)).flatMap((entry) => {
      const mine = isFromGuest(world, entry)
      return mine || entry.sent ? { kind: 'message' as const, entry, mine } : []
    }),
    ...trail
      .filter((event) => event.kind === 'reminderSent')
      .map((event) => ({ kind: 'event' as const, at: event.at, event })),
  ]
  return items.toSorted(ascending((item) => (item.kind === 'message' ? item.entry.at : item.at)))
}

export type TimelineItem =
  | { readonly kind: 'entry'; readonly at: Stamp; readonly entry: ThreadEntry }
  | { readonly kind: 'event'; readonly at: Stamp; readonly event: TrailEntry }
  | { readonly kind: 'monthEnd'; readonly at: CivilDate; readonly month: MonthId }
  | { readonly kind: 'monthClosed'; readonly at: Stamp; readonly by: string }
  | { readonly kind: 'monthHandedOver'; readonly at: Stamp; readonly to: string }

/** Events that the conversation tells itself, or that only the office's own work shows. */
const untoldEvents: readonly TrailKind[] = ['drafted', 'versionCreated', 'question', 'answered']

function monthMilestones(world: World, id: MonthId): readonly TimelineItem[] {
  const { closed, handedOver } = world.months.get(id) ?? {}
  return [
    { kind: 'monthEnd', at: addMonths(`${id}-01`, 1), month: id },
    ...(closed ? [{ kind: 'monthClosed' as const, at: closed.at, by: closed.by }] : []),
    ...(handedOver ? [{ kind: 'monthHandedOver' as const, at: handedOver.at, to: handedOver.to }] : []),
  ]
}

/** A thread's entries with the events of what it is about, oldest first. */
export function threadTimeline(world: World, thread: Thread): readonly TimelineItem[] {
  const { invoice, offer, month } = threadRecords(world, thread)
  const events = ((invoice ?? offer)?.trail ?? []).filter((event) => !untoldEvents.includes(event.kind))
  const items: readonly TimelineItem[] = [
    ...thread.entries.map((entry) => ({ kind: 'entry' as const, at: entry.at, entry })),
    ...events.map((event) => ({ kind: 'event' as const, at: event.at, event })),
    ...(month === undefined ? [] : monthMilestones(world, month)),
  ]
  return items.toSorted(ascending((item) => item.at))
}

const jobsByCustomer = oncePerWorld((world) => groupBy(world.jobs.values(), (job) => job.customerId))

export const jobsOfCustomer = (world: World, customerId: string): readonly Job[] =>
  jobsByCustomer(world).get(customerId) ?? []
