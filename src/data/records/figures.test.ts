/*
 * Checks the arithmetic of document lines: rounding, VAT groups, which lines count, the switch of
 * VAT scheme, margins and deposits. Amounts are whole cents, quantities thousandths and rates
 * basis points, so 250 is a quarter of a unit and 1900 is 19 %.
 */
import { expect, test } from 'vitest'
import { line, offer } from '../store/testing-records'
import { text3Same } from '../values/text3'
import {
  applyVatScheme,
  confirmedOfferTotals,
  depositLine,
  lineMargin,
  lineTotals,
  marginOf,
  offerTotals,
  sumLines,
} from './figures'

test('VAT is rounded a line and then added', () => {
  // A quarter of 6500 is 1625, and 19 % of that is 308.75, rounded to 309.
  expect(lineTotals(line({ qtyMilli: 250, unitPriceCents: 6500 }))).toEqual({
    netCents: 1625,
    vatCents: 309,
    grossCents: 1934,
    costCents: null,
  })
  const twice = [line({ unitPriceCents: 1005 }), line({ unitPriceCents: 1005 })]
  expect(sumLines(twice)).toMatchObject({ netCents: 2010, vatCents: 382, grossCents: 2392 })
})

test('a cancelled line takes back exactly what it charged', () => {
  // The line charges 666 net and 127 VAT. Its negative must round to -666 and -127, or a remainder
  // would stay.
  const sold = line({ qtyMilli: 333, unitPriceCents: 1999 })
  const both = sumLines([sold, { ...sold, qtyMilli: -sold.qtyMilli }])
  expect(both).toMatchObject({ netCents: 0, vatCents: 0, grossCents: 0 })
})

test('groups the totals by rising rate', () => {
  const { groups } = sumLines([line(), line({ vatBp: 0 }), line({ vatBp: 700 }), line()])
  expect(groups).toEqual([
    { vatBp: 0, netCents: 10_000, vatCents: 0 },
    { vatBp: 700, netCents: 10_000, vatCents: 700 },
    { vatBp: 1900, netCents: 20_000, vatCents: 3800 },
  ])
})

test('what a person or the client has yet to take counts only where it should', () => {
  // The prices 1, 10, 100 and 1000 make each sum show which lines are in it: 1011 is the plain
  // line, the option and the taken suggestion.
  const lines = [
    line({ unitPriceCents: 1 }),
    line({ id: 'option', unitPriceCents: 10, optional: true }),
    line({ unitPriceCents: 100, suggestion: { source: text3Same(''), taken: false } }),
    line({ unitPriceCents: 1000, suggestion: { source: text3Same(''), taken: true } }),
  ]
  const confirmation = {
    by: 'Ada Adler',
    at: '2026-10-05T09:00',
    evidenceClass: 'B',
    means: 'link-code',
    version: 1,
    checksum: '',
    chosenOptionalIds: ['option'],
  } as const
  const net = [
    sumLines(lines),
    sumLines(lines, { withOptional: true, withSuggestions: true }),
    sumLines(lines, { chosen: new Set(['option']) }),
    offerTotals(offer({ lines })),
    offerTotals(offer({ lines, state: 'sent' })),
    offerTotals(offer({ lines, state: 'confirmed', confirmation })),
    confirmedOfferTotals(offer({ lines })),
  ].map((totals) => totals.netCents)
  // The draft counts the open suggestion and gives 1101, but drops to 1001 once sent. The
  // confirmation adds the chosen option, hence 1011. The last offer is a draft again, yet
  // confirmedOfferTotals leaves its open suggestion out.
  expect(net).toEqual([1001, 1111, 1011, 1101, 1001, 1011, 1001])
})

test('the small-business scheme sets the rates aside and the regular one restores them', () => {
  const lines = [line(), line({ vatBp: 0 }), line({ vatBp: 700 })]
  const small = applyVatScheme(lines, 'small')
  expect(small.map(({ vatBp, regularBp }) => [vatBp, regularBp])).toEqual([
    [0, 1900],
    [0, undefined],
    [0, 700],
  ])
  // The second switch to small must not overwrite the remembered 1900 with 0. toStrictEqual also
  // fails on a regularBp left behind as undefined.
  expect(applyVatScheme(applyVatScheme(small, 'small'), 'regular')).toStrictEqual(lines)
})

test('a margin leaves out lines whose cost nobody knows, and says so', () => {
  // The second line has no cost, so its revenue of 5000 is left out as well: 10,000 less 6000 is
  // 4000, or 400 per mille.
  const lines = [line({ costUnitCents: 6000 }), line({ unitPriceCents: 5000 })]
  expect(marginOf(lines)).toEqual({
    revenueCents: 10_000,
    costCents: 6000,
    marginCents: 4000,
    permille: 400,
    complete: false,
  })
  expect(lines.map(lineMargin)).toEqual([{ marginCents: 4000, permille: 400 }, null])
})

test('a deposit is the rounded share of the order', () => {
  // 40 % of 123,457 is 49,382.8, which rounds up to 49,383.
  const deposit = depositLine('d-1', 4000, 123_457, 1900, text3Same('Abschlag'), text3Same(''))
  expect(lineTotals(deposit).netCents).toBe(49_383)
})
