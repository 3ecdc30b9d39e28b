/*
 * Makes the two lines of a thread's row: the title from its records, the meta from a single entry.
 * Both functions take the same tuple and only return text, so a test can call them without drawing
 * anything.
 */
import type { Format } from '../../blocks/format'
import type { Thread } from '../../data/records/threads'
import type { World } from '../../data/records/world'
import { ascending } from '../../data/values/lists'
import { isWaiting, jobsOfCustomer, memberName, threadMessages, threadRecords } from '../../data/views/threads/threads'
import type { ConversationTranslator } from '../../threads/conversation.i18n'
import { noteInBrief } from '../../threads/notes/note-in-brief'
import { threadTitle } from '../../threads/thread-facts'

type Told = readonly [world: World, thread: Thread, t: ConversationTranslator, format: Format]

/** Whom the conversation is with, and which of their documents it is about. */
export function threadRowTitle(...[world, thread, t, format]: Told): string {
  const { invoice, offer, customer } = threadRecords(world, thread)
  const title = threadTitle(world, thread, t, format)
  if (thread.kind === 'invoice' || thread.kind === 'offer')
    return t('rowDocument', { customer: customer?.name, number: (invoice ?? offer)?.number })
  // Only the first job is named. Other kinds give false and a customer without jobs undefined, and
  // both end in the plain title.
  const job = thread.kind === 'customer' && jobsOfCustomer(world, thread.about)[0]
  return job ? t('rowCustomer', { customer: title, job: format.text(job.title) }) : title
}

/** The last word of a conversation. One that waits shows what waits, whatever the office noted since. */
export function threadRowMeta(...[world, thread, t, format]: Told): string {
  // A waiting thread takes the last of threadMessages, any other the newest entry by its stamp.
  // Sorting makes a copy, so thread.entries keeps its order.
  const entry = isWaiting(world, thread)
    ? threadMessages(thread).at(-1)
    : thread.entries.toSorted(ascending(({ at }) => at)).at(-1)
  if (!entry) return ''
  const { note } = entry
  // Such an entry is told by its note alone, and without one the line stays empty. The spread
  // hands on the note already known to be there.
  if (entry.kind === 'tuvi')
    return note ? t('rowTuvi', { text: noteInBrief(world, thread, { ...entry, note }, t, format) }) : ''
  return t('rowName', { name: memberName(world, entry.from), text: entry.text && format.text(entry.text) })
}
