import { fold, type Language } from '@kavold/ui/core'
import type { Thread } from '../../records/threads'
import type { World } from '../../records/world'
import { oncePerWorld } from '../once'
import { jobsOfCustomer, memberName, threadRecords } from './threads'

/** Everything by which a thread can be found, in lower case. */
export function threadSearchText(world: World, thread: Thread, language: Language): string {
  const { invoice, offer, customer, month, colleague } = threadRecords(world, thread)
  const jobs = thread.kind === 'customer' ? jobsOfCustomer(world, thread.about) : []
  return [
    customer?.name,
    invoice?.number,
    invoice?.title[language],
    offer?.number,
    offer?.title[language],
    month,
    colleague?.name,
    ...jobs.map((job) => job.title[language]),
    ...thread.members.map((member) => memberName(world, member)),
    ...thread.entries.map((entry) => entry.text?.[language]),
  ]
    .filter(Boolean)
    .join(' ')
    .toLowerCase()
}

const textsIn = (language: Language) =>
  oncePerWorld(
    (world) =>
      new Map(
        [...world.threads.values()].map((thread) => [thread.id, fold(threadSearchText(world, thread, language))]),
      ),
  )
const texts = { en: textsIn('en'), de: textsIn('de'), tr: textsIn('tr') } satisfies Record<Language, unknown>

/** The ids of the threads that hold what somebody looks for, in the language in which they read. */
export function findThreads(world: World, query: string, language: Language): ReadonlySet<string> {
  const wanted = fold(query.trim())
  return new Set([...texts[language](world)].flatMap(([id, text]) => (text.includes(wanted) ? [id] : [])))
}
