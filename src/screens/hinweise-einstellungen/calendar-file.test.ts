/*
 * Pins the full text of a calendar file that holds one all-day event and one timed event.
 */
import { expect, test } from 'vitest'
import { writeCalendarFile } from './calendar-file'

test('a whole day and a moment stand in the file as local times, with their texts escaped', () => {
  const file = writeCalendarFile(
    [
      { id: 'paper-a', date: '2026-10-05', summary: 'Paper: a\\b; c, d\ne' },
      { id: 'appointment-b', date: '2026-10-06', time: '14:30', summary: 'Termin' },
    ],
    '2026-10-05T09:12',
  )
  // Splitting at CRLF proves that the last line is terminated too: the empty string at the end is
  // what follows its break. The summary holds a single backslash, which comes out doubled.
  expect(file.split('\r\n')).toEqual([
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Kavold Parvi//Fristen//DE',
    'CALSCALE:GREGORIAN',
    'BEGIN:VEVENT',
    'UID:paper-a@parvi.kavold.example',
    'DTSTAMP:20261005T091200',
    'DTSTART;VALUE=DATE:20261005',
    'SUMMARY:Paper: a\\\\b\\; c\\, d\\ne',
    'END:VEVENT',
    'BEGIN:VEVENT',
    'UID:appointment-b@parvi.kavold.example',
    'DTSTAMP:20261005T091200',
    'DTSTART:20261006T143000',
    'SUMMARY:Termin',
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ])
})
