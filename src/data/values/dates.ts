/** A calendar day, `YYYY-MM-DD`. Compared and sorted as text. */
export type CivilDate = string

/** A wall-clock moment in Germany, `YYYY-MM-DDTHH:MM`, without seconds and zone. Compared and sorted as text. */
export type Stamp = string

/** `YYYY-MM`, the id of a month's record too. */
export type MonthId = string

/** A point in time, in milliseconds since 1970 as `Date.now()` gives it. */
export type Instant = number

const minuteMs = 60_000
const dayMs = 86_400_000

const pad = (value: number, digits = 2) => String(value).padStart(digits, '0')

const civilDateForm = /^(\d{4})-(\d{2})-(\d{2})$/

export function splitDate(date: CivilDate): { readonly year: number; readonly month: number; readonly day: number } {
  const parts = civilDateForm.exec(date)
  if (!parts) throw new RangeError(`not a civil date: ${date}`)
  return { year: Number(parts[1]), month: Number(parts[2]), day: Number(parts[3]) }
}

/** The day's midnight in UTC. A day that doesn't exist rolls over into the next month. */
export function parseCivilDate(date: CivilDate): Instant {
  const { year, month, day } = splitDate(date)
  // `Date.UTC` would read the years 0 to 99 as 1900 to 1999.
  return new Date(0).setUTCFullYear(year, month - 1, day)
}

export const civilDateOf = (instant: Instant): CivilDate => new Date(instant).toISOString().slice(0, 10)

export const isCivilDate = (value: unknown): value is CivilDate =>
  typeof value === 'string' && civilDateForm.test(value) && civilDateOf(parseCivilDate(value)) === value

export const daysInMonth = (year: number, month: number): number => new Date(Date.UTC(year, month, 0)).getUTCDate()

export const addDays = (date: CivilDate, days: number): CivilDate => civilDateOf(parseCivilDate(date) + days * dayMs)

export const daysBetween = (from: CivilDate, to: CivilDate): number =>
  Math.round((parseCivilDate(to) - parseCivilDate(from)) / dayMs)

/** 1 for Monday up to 7 for Sunday. */
export const isoWeekday = (date: CivilDate): number => new Date(parseCivilDate(date)).getUTCDay() || 7

export const monthOf = (date: CivilDate | Stamp): MonthId => date.slice(0, 7)

/** The same day some months later; the last day of a month that is too short for it. */
export function addMonths(date: CivilDate, months: number): CivilDate {
  const { year, month, day } = splitDate(date)
  const count = year * 12 + (month - 1) + months
  const targetYear = Math.floor(count / 12)
  const targetMonth = count - targetYear * 12 + 1
  return `${pad(targetYear, 4)}-${pad(targetMonth)}-${pad(Math.min(day, daysInMonth(targetYear, targetMonth)))}`
}

export const previousMonth = (date: CivilDate): MonthId => monthOf(addMonths(date, -1))

export function endOfMonth(date: CivilDate): CivilDate {
  const { year, month } = splitDate(date)
  return `${monthOf(date)}-${pad(daysInMonth(year, month))}`
}

export const stampDate = (stamp: Stamp): CivilDate => stamp.slice(0, 10)

/** The `HH:MM` of a text that must be a whole stamp. */
export function stampTime(stamp: Stamp): string {
  if (!/^\d{4}-\d{2}-\d{2}T\d{2}:\d{2}$/.test(stamp)) throw new RangeError(`not a stamp: ${stamp}`)
  return stampClock(stamp)
}

/** The `HH:MM` as it stands; empty for a bare date. */
export const stampClock = (stamp: Stamp): string => stamp.slice(11, 16)

/** The minutes since midnight at an `HH:MM`. */
export function minutesOf(clock: string): number {
  const [hours = 0, minutes = 0] = clock.split(':').map(Number)
  return hours * 60 + minutes
}

export const stampOf = (date: CivilDate, time: string): Stamp => `${date}T${time}`

/** The day of the month on which the clocks may change. */
export function lastSundayOf(year: number, month: number): number {
  const last = daysInMonth(year, month)
  return last - new Date(Date.UTC(year, month - 1, last)).getUTCDay()
}

/**
 * How far German clocks are ahead of UTC at a wall-clock time. The hour that is skipped in March and the one that
 * comes twice in October both read as summer time.
 */
export function utcOffsetMinutes(date: CivilDate, time = '12:00'): 60 | 120 {
  const { year } = splitDate(date)
  const at = stampOf(date, time)
  const summerStarts = `${pad(year, 4)}-03-${lastSundayOf(year, 3)}T02:00`
  const summerEnds = `${pad(year, 4)}-10-${lastSundayOf(year, 10)}T03:00`
  return at >= summerStarts && at < summerEnds ? 120 : 60
}

export function stampToInstant(stamp: Stamp): Instant {
  const time = stampTime(stamp)
  const date = stampDate(stamp)
  return parseCivilDate(date) + (minutesOf(time) - utcOffsetMinutes(date, time)) * minuteMs
}

export function localStamp(instant: Instant): Stamp {
  const year = new Date(instant).getUTCFullYear()
  const summer =
    instant >= Date.UTC(year, 2, lastSundayOf(year, 3), 1) && instant < Date.UTC(year, 9, lastSundayOf(year, 10), 1)
  return new Date(instant + (summer ? 120 : 60) * minuteMs).toISOString().slice(0, 16)
}

/** The clock after some minutes of real time, across a change of the clocks too. */
export const addMinutes = (stamp: Stamp, minutes: number): Stamp =>
  localStamp(stampToInstant(stamp) + minutes * minuteMs)
