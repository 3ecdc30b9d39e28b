/*
 * Pins the exact text that the formatters give for money, quantities, rates, dates and periods in
 * German, English and Turkish. Spaces and signs are part of the result: a no-break space ties a
 * number to its unit, and negative amounts carry the true minus sign, not a hyphen.
 */
import { expect, test } from 'vitest'
import {
  bindUnits,
  formatCents,
  formatDate,
  formatList,
  formatMilli1,
  formatMilli2,
  formatMoney,
  formatPercentBp,
  formatPeriod,
  formatPermille,
  formatQuantity,
  formatStamp,
  smallInSentence,
} from './format'

/**
 * The results come in the order German, English, Turkish, which the expected lists must follow.
 */
const inAll = (format: (language: 'de' | 'en' | 'tr') => string) => [format('de'), format('en'), format('tr')]

// The formatters run while this table is built, before any row is tested, so one that throws fails
// the whole file. Some rows hold easily lost rules: zero gets no plus sign, `formatCents` drops
// the minus, `formatMilli1` keeps a second decimal when it needs one (250 gives 0,25), and a
// missing margin is a plain hyphen.
test.each([
  ['money', inAll((l) => formatMoney(-123_456, l)), ['−1.234,56\u00a0€', '−€1,234.56', '−€1.234,56']],
  ['signed money', [formatMoney(500, 'de', true), formatMoney(0, 'de', true)], ['+5,00\u00a0€', '0,00\u00a0€']],
  ['a plain amount', [formatCents(-123_456, 'de')], ['1.234,56']],
  ['quantities', [250, 1000, 1_234_567].map((q) => formatQuantity(q, 'de')), ['0,25', '1', '1.234,567']],
  ['hours', [formatMilli2(1500, 'de'), formatMilli1(1500, 'de'), formatMilli1(250, 'de')], ['1,50', '1,5', '0,25']],
  ['rates', inAll((l) => formatPercentBp(750, l)), ['7,5\u00a0%', '7.5%', '%7,5']],
  ['margins', [355, -52, null].map((m) => formatPermille(m, 'de')), ['35,5\u00a0%', '−5,2\u00a0%', '-']],
  ['short dates', inAll((l) => formatDate('2026-09-07', l)), ['7.9.', '7 Sep', '7 Eyl']],
  ['numeric dates', inAll((l) => formatDate('2026-10-05', l, 'numeric')), ['5.10.2026', '5 Oct 2026', '5 Eki 2026']],
  [
    'long dates',
    inAll((l) => formatDate('2026-10-05', l, 'long')),
    ['5. Oktober 2026', '5 October 2026', '5 Ekim 2026'],
  ],
  ['weekdays', [formatDate('2026-10-05', 'de', 'weekday')], ['Montag, 5. Oktober']],
  [
    'months',
    [formatDate('2026-10-01', 'de', 'month'), formatDate('2026-10-01', 'de', 'monthName')],
    ['Oktober 2026', 'Oktober'],
  ],
  ['moments', [formatStamp('2026-10-05T09:12', 'de'), formatStamp('2026-10-05', 'de')], ['5.10. 09:12', '5.10.']],
  ['lists', inAll((l) => formatList(['A', 'B', 'C'], l)), ['A, B und C', 'A, B and C', 'A, B ve C']],
])('writes %s', (_, written, expected) => {
  expect(written).toEqual(expected)
})

// A month is named alone just when the period runs from its first to its last day, so 1 to 30
// October is written out. The last row starts and ends like a full October but a year apart, so
// comparing the months without the years would go wrong.
test.each([
  ['2026-10-05', '2026-10-05', '5. Oktober 2026'],
  ['2026-10-01', '2026-10-31', 'Oktober 2026'],
  ['2026-10-01', '2026-10-30', '1. bis 30. Oktober 2026'],
  ['2026-09-28', '2026-10-03', '28. September 2026 bis 3. Oktober 2026'],
  ['2025-10-01', '2026-10-31', '1. Oktober 2025 bis 31. Oktober 2026'],
])('the period from %s to %s is "%s"', (from, to, expected) => {
  expect(formatPeriod(from, to, 'de')).toBe(expected)
})

test('a period within a month in English and Turkish', () => {
  expect(formatPeriod('2026-10-01', '2026-10-15', 'en')).toBe('1 to 15 October 2026')
  expect(formatPeriod('2026-10-01', '2026-10-15', 'tr')).toBe('1 - 15 Ekim 2026')
})

test('binds numbers to units, and to nothing else', () => {
  expect(bindUnits('11 kW, 5 x 16 mm², 3 Std. und 12,5 %')).toBe(
    '11\u00a0kW, 5 x 16\u00a0mm², 3\u00a0Std. und 12,5\u00a0%',
  )
  // These words begin with letters that are also units. In a JavaScript pattern ö is no word
  // character, so an m closed by `\b` would match in "möbel".
  expect(bindUnits('5 Stunden, 5 Anfahrten, 2 möbel')).toBe('5 Stunden, 5 Anfahrten, 2 möbel')
})

// An abbreviation and a German noun keep their capitals. The Turkish İ needs lower-casing by
// language, since the plain one leaves a combining dot behind the i.
test.each([
  ['Your name', 'en', 'your name'],
  ['VAT', 'en', 'VAT'],
  ['İşin adı', 'tr', 'işin adı'],
  ['Ansprechperson', 'de', 'Ansprechperson'],
] as const)('%s inside a sentence', (text, language, inside) => {
  expect(smallInSentence(text, language)).toBe(inside)
})
