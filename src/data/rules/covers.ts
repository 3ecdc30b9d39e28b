/*
 * Records that one person's tasks pass to another for a period, and lets the receiver accept. A
 * cover is first written without an acceptance; acceptCover later adds who accepted and when.
 * Every check comes before the write, so a refused call stores nothing.
 */
import { type Cover, type CoverItem, coverItemRights, coverItems } from '../records/people'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { type CivilDate, isCivilDate, stampDate } from '../values/dates'
import type { Text3 } from '../values/text3'
import { requireRecord, requireRight } from './guards'

export interface CoverInput {
  readonly to: string
  readonly items: readonly CoverItem[]
  readonly start: CivilDate
  readonly end: CivilDate
  readonly reason?: Text3
  readonly note?: Text3
}

/** Hands tasks to a colleague for a period. Both need the right that each task takes. */
export function handOverTasks(ctx: TransactionContext, by: string, input: CoverInput): Cover {
  const { people, covers } = ctx.world
  const { to, items, start, end, reason, note } = input
  // Guests are ruled out on both sides before any right is checked.
  if (requireRecord(people, by, 'person').guest) throw new DomainError('state', { what: by, state: 'guest' })
  if (requireRecord(people, to, 'person').guest) throw new DomainError('state', { what: 'guest', state: 'guest' })
  if (to === by) throw new DomainError('state', { what: 'self', state: 'self' })
  if (items.length === 0) throw new DomainError('invalid', { what: 'items' })
  // Civil dates compare as text in the order of the calendar, once isCivilDate has ruled out
  // malformed ones. The start may lie in the past as long as the end is today or later.
  if (!isCivilDate(start) || !isCivilDate(end) || end < start || end < stampDate(ctx.now))
    throw new DomainError('invalid', { what: 'period' })
  for (const item of items) {
    // An unknown item has to stop here, because the next lines look up its right by name.
    if (!coverItems.includes(item)) throw new DomainError('invalid', { what: 'items' })
    requireRight(ctx.world, by, coverItemRights[item])
    requireRight(ctx.world, to, coverItemRights[item])
  }
  // For p-ow and 2026-10-07 this gives cv-ow-2026-10-07. A person can therefore give one cover per
  // start date, even if the second would go to somebody else.
  const id = `cv-${by.replace(/^p-/, '')}-${start}`
  if (covers.has(id)) throw new DomainError('exists', { what: 'cover', name: id })
  const cover: Cover = {
    id,
    from: by,
    to,
    start,
    end,
    items,
    prepared: ctx.now,
    ...(reason && { reason }),
    ...(note && { note }),
  }
  ctx.set('covers', cover)
  return cover
}

export function acceptCover(ctx: TransactionContext, by: string, coverId: string): Cover {
  const cover = requireRecord(ctx.world.covers, coverId, 'cover')
  // Being the receiver is what counts here; the rights for the tasks were checked at the
  // hand-over.
  if (cover.to !== by) throw new DomainError('forbidden', { by, right: 'accept' })
  // Keeps the first acceptance with its time.
  if (cover.accepted) throw new DomainError('state', { what: coverId, state: 'accepted' })
  const accepted: Cover = { ...cover, accepted: { by, at: ctx.now } }
  ctx.set('covers', accepted)
  return accepted
}
