/*
 * Checks calendar arithmetic on text dates and the conversion between German wall-clock stamps and
 * instants, above all at month ends and on the two days in 2026 when the clocks change.
 */
import { expect, test } from 'vitest'
import {
  addDays,
  addMinutes,
  addMonths,
  daysBetween,
  endOfMonth,
  isCivilDate,
  isoWeekday,
  lastSundayOf,
  localStamp,
  parseCivilDate,
  previousMonth,
  stampClock,
  stampTime,
  stampToInstant,
  utcOffsetMinutes,
} from './dates'

// The form alone isn't enough: 2026-02-30 rolls over to 2026-03-02 and so doesn't read back as
// itself. Year 0050 guards against being taken for 1950.
test.each([
  ['2026-02-28', true],
  ['0050-01-01', true],
  ['2026-02-30', false],
  ['2026-13-01', false],
  ['2026-2-3', false],
  [20260203, false],
  [undefined, false],
])('isCivilDate(%j) is %j', (value, expected) => {
  expect(isCivilDate(value)).toBe(expected)
})

test('a day that does not exist rolls over, and another form is refused', () => {
  expect(parseCivilDate('2026-02-30')).toBe(Date.UTC(2026, 2, 2))
  expect(() => parseCivilDate('5.10.2026')).toThrow(new RangeError('not a civil date: 5.10.2026'))
  expect(() => stampTime('2026-10-05 09:12')).toThrow(new RangeError('not a stamp: 2026-10-05 09:12'))
  expect(stampClock('2026-10-05 09:12')).toBe('09:12')
})

// Months are counted from year 0: 2026 * 12 + 0 - 13 is 24299, which gives the year 2024 and month
// 12.
test.each([
  ['2026-01-31', 1, '2026-02-28'],
  ['2024-01-31', 1, '2024-02-29'],
  ['2026-03-31', -1, '2026-02-28'],
  ['2026-12-15', 1, '2027-01-15'],
  ['2026-01-15', -13, '2024-12-15'],
])('addMonths(%s, %i) is %s', (date, months, expected) => {
  expect(addMonths(date, months)).toBe(expected)
})

// Days are measured between midnights in UTC, so the 23-hour day in March still counts as a whole
// one.
test('counts days across a change of the clocks', () => {
  expect(daysBetween('2026-03-28', '2026-03-30')).toBe(2)
  expect(daysBetween('2026-10-26', '2026-10-24')).toBe(-2)
  expect(addDays('2026-10-24', 2)).toBe('2026-10-26')
  expect([isoWeekday('2026-10-04'), isoWeekday('2026-10-05')]).toEqual([7, 1])
  expect([endOfMonth('2024-02-10'), previousMonth('2026-01-31')]).toEqual(['2024-02-29', '2025-12'])
})

test('knows German summer time', () => {
  expect([lastSundayOf(2026, 3), lastSundayOf(2026, 10)]).toEqual([29, 25])
  // 02:00 doesn't exist on this day, yet it must get an offset, and it reads as summer time.
  expect([utcOffsetMinutes('2026-03-29', '01:59'), utcOffsetMinutes('2026-03-29', '02:00')]).toEqual([60, 120])
  expect([utcOffsetMinutes('2026-10-25', '02:59'), utcOffsetMinutes('2026-10-25', '03:00')]).toEqual([120, 60])
  expect([utcOffsetMinutes('2026-03-29'), utcOffsetMinutes('2026-10-25')]).toEqual([120, 60])
  expect(localStamp(Date.UTC(2026, 2, 29, 0, 30))).toBe('2026-03-29T01:30')
  expect(localStamp(Date.UTC(2026, 2, 29, 1, 30))).toBe('2026-03-29T03:30')
  // At 01:00 UTC summer time has just ended, so this is the second 02:00 of that night.
  expect(localStamp(Date.UTC(2026, 9, 25, 1, 0))).toBe('2026-10-25T02:00')
  expect(stampToInstant('2026-07-01T12:00')).toBe(Date.UTC(2026, 6, 1, 10))
})

// In October the later stamp is the smaller text: 02:59 in summer time is 00:59 UTC, and a minute
// on the clock reads 02:00 again. Sorting stamps as text doesn't follow real time within that
// hour.
test.each([
  ['2026-03-29T01:59', '2026-03-29T03:00'],
  ['2026-10-25T02:59', '2026-10-25T02:00'],
  ['2026-10-05T23:59', '2026-10-06T00:00'],
  ['2026-12-31T23:59', '2027-01-01T00:00'],
])('a minute after %s is %s', (stamp, expected) => {
  expect(addMinutes(stamp, 1)).toBe(expected)
})
