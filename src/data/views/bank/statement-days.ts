import type { World } from '../../records/world'
import { addDays, type CivilDate, daysBetween, monthOf, stampDate } from '../../values/dates'
import { groupBy } from '../../values/lists'

/** A day of a bank statement that was only delivered up to some day. */
export type StatementDay =
  | { readonly date: CivilDate; readonly kind: 'read'; readonly lines: number; readonly waiting: number }
  | { readonly date: CivilDate; readonly kind: 'missing' | 'today' }

/** The days of this month, each as it stands when the bank has delivered until the given one. */
export function statementDays(world: World, until: CivilDate): readonly StatementDay[] {
  const today = stampDate(world.now)
  const start: CivilDate = `${monthOf(today)}-01`
  const linesByDay = groupBy(world.bank.values(), (line) => line.date)
  return Array.from({ length: daysBetween(start, today) + 1 }, (_, at): StatementDay => {
    const date = addDays(start, at)
    if (date === today) return { date, kind: 'today' }
    if (date > until) return { date, kind: 'missing' }
    const lines = linesByDay.get(date) ?? []
    const waiting = lines.filter((line) => line.state !== 'matched').length
    return { date, kind: 'read', lines: lines.length, waiting }
  })
}
