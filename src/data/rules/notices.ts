/*
 * Stores a person's notice settings, with the security row forced on.
 */
import type { NoticeSettings } from '../records/notices'
import type { Person } from '../records/people'
import type { TransactionContext } from '../store/transaction'
import { requireRecord } from './guards'

/** Security notices always come through, on every channel. */
export function saveNotices(ctx: TransactionContext, by: string, settings: NoticeSettings): Person {
  const person = requireRecord(ctx.world.people, by, 'person')
  const security = { app: true, phone: true, digest: true }
  // The forced row comes after the spread and so replaces whatever was sent in. The other rows
  // pass through as given.
  const changed: Person = { ...person, notices: { ...settings, grid: { ...settings.grid, security } } }
  ctx.set('people', changed)
  return changed
}
