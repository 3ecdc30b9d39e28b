/*
 * Supplies small pieces of text for the team pages: the word for a day, the list of workdays and a
 * first name. dayWord gives a weekday's name up to six days either side of today and a date beyond
 * that.
 */
import type { Translator } from '@kavold/ui'
import type { Format } from '../blocks/format'
import type { Person } from '../data/records/people'
import { addDays, type CivilDate, isoWeekday } from '../data/values/dates'
import type { teamWords } from './team.i18n'

export type TeamTranslator = Translator<(typeof teamWords)['en']>

/**
 * Ordered as ISO counts, with Monday first; both lookups below depend on it.
 */
const weekdays = ['day_1', 'day_2', 'day_3', 'day_4', 'day_5', 'day_6', 'day_7'] as const

/** The day by its name, while that can mean no other week. */
export const dayWord = (day: CivilDate, today: CivilDate, t: TeamTranslator, format: Format): string =>
  day > addDays(today, -7) && day < addDays(today, 7) ? t(weekdays[isoWeekday(day) - 1] ?? 'day_1') : format.date(day)

/**
 * Places start at 0 and workdays at 1, so `[3, 1]` gives `day_1` and `day_3`, in the order of the
 * week.
 */
export const workdaysText = ({ workdays = [] }: Person, t: TeamTranslator, format: Format): string =>
  format.list(weekdays.filter((_, place) => workdays.includes(place + 1)).map((day) => t(day)))

/**
 * Takes what stands before the first space, "Ada" from "Ada Adler". Nobody gives an empty text,
 * which callers can test for.
 */
export const firstName = (person: Person | undefined): string => person?.name.split(' ')[0] ?? ''
