import type { TuviChoice, TuviMessageKind, TuviRun } from '../../records/assistant'
import type { World } from '../../records/world'
import { nextClock } from '../../store/transaction'
import { addDays, type MonthId, type Stamp, stampClock, stampDate, stampOf } from '../../values/dates'

/** The answers that a message of each kind can be given. */
export const allowedAnswers: Readonly<Record<TuviMessageKind, readonly TuviChoice[]>> = {
  morning: ['follow', 'later'],
  opened: ['wait', 'call'],
  payment: ['round', 'later'],
  paper: ['renew', 'follow'],
  reminder: ['callFirst'],
}

const lastHour = 17

/** When the assistant comes back to something put off: on the full hour, and after work the next morning. */
export function laterStamp(stamp: Stamp, hours = 4): Stamp {
  const day = stampDate(stamp)
  const hour = Number(stampClock(stamp).slice(0, 2)) + hours
  return hour > lastHour ? stampOf(addDays(day, 1), '08:00') : stampOf(day, `${String(hour).padStart(2, '0')}:00`)
}

/** Until when a message is put off if its answer "later" is given now. */
export const laterFromNow = (world: World, hours?: number): Stamp => laterStamp(nextClock(world), hours)

/** Commissions count anew each year. */
export function nextRunId(world: World): string {
  const year = world.now.slice(0, 4)
  const numbers = [...world.runs.keys()].map((id) => {
    const [, runYear, number] = /^K-(\d{4})-(\d+)$/.exec(id) ?? []
    return runYear === year ? Number(number) : 0
  })
  return `K-${year}-${String(Math.max(0, ...numbers) + 1).padStart(4, '0')}`
}

/** The commission of the kind for the month that is still under way. */
export const findOpenRun = (world: World, kind: TuviRun['kind'], month: MonthId): TuviRun | undefined =>
  [...world.runs.values()].find((run) => run.kind === kind && run.month === month && !run.done)
