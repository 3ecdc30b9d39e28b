import { isGuest, isWithdrawn } from '../../records/people'
import type { World } from '../../records/world'
import { type MonthId, previousMonth, stampDate } from '../../values/dates'
import { openInvoices, openReceivablesCents } from '../invoices/invoices'
import { monthState } from '../months/months'
import { peopleByRole } from '../team/team'

/** What is still open when the account is closed. */
interface CloseFacts {
  readonly invoices: { readonly count: number; readonly grossCents: number }
  /** Last month, unless it is closed. */
  readonly month: { readonly id: MonthId; readonly open: number } | null
}

export function closeFacts(world: World): CloseFacts {
  const month = monthState(world, previousMonth(stampDate(world.now)))
  return {
    invoices: { count: openInvoices(world).length, grossCents: openReceivablesCents(world) },
    month: month?.state === 'open' ? { id: month.id, open: month.openItems } : null,
  }
}

/** Who is told that the account ends: the people by name, and whether a guest still reads along. */
export function closeNoticeRecipients(world: World): { readonly names: readonly string[]; readonly guest: boolean } {
  const others = peopleByRole(world).filter(({ id }) => id !== world.workspace.ownerId)
  return {
    names: others.filter((person) => !isGuest(person)).map(({ name }) => name),
    guest: others.some((person) => isGuest(person) && !isWithdrawn(person)),
  }
}
