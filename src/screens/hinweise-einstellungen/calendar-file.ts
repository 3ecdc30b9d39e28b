import { productHosts } from '@kavold/ui'
import { type CivilDate, type Stamp, stampClock, stampDate } from '../../data/values/dates'
import type { CalendarEvent } from '../../data/views/day/calendar-events'

const compactDate = (date: CivilDate) => date.replaceAll('-', '')

/** A wall-clock time, to the second as the format wants it. */
const compactTime = (date: CivilDate, clock: string) => `${compactDate(date)}T${clock.replace(':', '')}00`

const escapeCalendarText = (text: string) =>
  text.replaceAll('\\', '\\\\').replaceAll(';', '\\;').replaceAll(',', '\\,').replaceAll('\n', '\\n')

const eventLines = ({ id, date, time, summary }: CalendarEvent, writtenAt: Stamp): readonly string[] => [
  'BEGIN:VEVENT',
  `UID:${id}@${productHosts.parvi}`,
  `DTSTAMP:${compactTime(stampDate(writtenAt), stampClock(writtenAt))}`,
  time === undefined ? `DTSTART;VALUE=DATE:${compactDate(date)}` : `DTSTART:${compactTime(date, time)}`,
  `SUMMARY:${escapeCalendarText(summary)}`,
  'END:VEVENT',
]

/** The events as an iCalendar text. The same events, written at the same time, always give the same text. */
export const writeCalendarFile = (events: readonly CalendarEvent[], writtenAt: Stamp): string =>
  [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Kavold Parvi//Fristen//DE',
    'CALSCALE:GREGORIAN',
    ...events.flatMap((event) => eventLines(event, writtenAt)),
    'END:VCALENDAR',
  ]
    .map((line) => `${line}\r\n`)
    .join('')
