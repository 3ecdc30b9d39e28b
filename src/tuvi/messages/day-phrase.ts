import type { Format } from '../../blocks/format'
import type { CivilDate } from '../../data/values/dates'

/** The day as one names it in a sentence: by its weekday alone where the language puts that first. */
export const dayPhrase = (day: CivilDate, format: Format): string => format.date(day, 'weekday').replace(/,.*/, '')
