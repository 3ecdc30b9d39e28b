import type { Format } from '../blocks/format'
import { customerName, nameWithCustomer } from '../data/records/customers'
import { isWithdrawn } from '../data/records/people'
import { isExternalMember, type Thread, type ThreadMember } from '../data/records/threads'
import type { World } from '../data/records/world'
import { memberName, replyWaitsSince, threadRecords } from '../data/views/threads/threads'
import type { DraftRequest, ReplyTarget } from './answer-request'
import type { ConversationTranslator } from './conversation.i18n'

/** Whom the conversation is with, or the month that it is about. */
export function threadTitle(world: World, thread: Thread, t: ConversationTranslator, format: Format): string {
  const { month, colleague, customer } = threadRecords(world, thread)
  if (month !== undefined) return t('rowMonth', { month: format.monthName(month) })
  return (colleague ?? customer)?.name ?? ''
}

/** What a reply in the thread is about. Colleagues write to each other without a preview. */
export const replyTargetOf = ({ kind, about }: Thread): ReplyTarget | undefined =>
  kind === 'colleague' ? undefined : { kind, about }

const draftKinds = { offer: 'followUp', invoice: 'invoiceAnswer', month: 'adviser' } as const

/**
 * The ready-made reply that fits the thread, while nobody chose to write without one. Whether it can be written is for
 * the records to say.
 */
export function draftKindOf(world: World, thread: Thread): DraftRequest | undefined {
  const { kind, about, entries } = thread
  if (kind === 'customer' || kind === 'colleague') return undefined
  const writesAlone = entries.some((entry) => replyWaitsSince(world, thread, entry) === undefined)
  return writesAlone ? undefined : { kind: draftKinds[kind], about }
}

/** Everybody who takes part, without a guest whose access was withdrawn. */
export const presentMembers = ({ people }: World, { members }: Thread): readonly ThreadMember[] =>
  members.filter((member) => {
    const person = 'person' in member && people.get(member.person)
    return !person || !isWithdrawn(person)
  })

export const threadGuests = (world: World, thread: Thread): readonly ThreadMember[] =>
  presentMembers(world, thread).filter((member) => isExternalMember(world.people, member))

/** The guest, and what they are or whom they speak for. */
export function guestLabel(world: World, member: ThreadMember, format: Format): string {
  const name = memberName(world, member)
  if ('customer' in member) return nameWithCustomer(name, customerName(world, member.customer))
  const title = world.people.get(member.person)?.title
  return [name, title && format.text(title)].filter(Boolean).join(', ')
}
