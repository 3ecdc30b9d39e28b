/*
 * Pins down how a dated history is read on a given day, and how document numbers and ids carry
 * over into a new year. Days are ISO strings, so comparing them as text gives calendar order.
 */
import { expect, test } from 'vitest'
import { documentNumber, inForceOn, numberingFor, priceListDay, priceOn, withYearInId } from './history'
import type { PriceItem } from './price-book'

test('the latest entry that has begun is in force', () => {
  const first = { from: '2015-01-01' }
  const second = { from: '2026-11-01' }
  const again = { from: '2026-11-01' }
  expect(inForceOn([second, first], '2026-10-31')).toBe(first)
  // `toBe` checks identity: `second` and `again` hold the same day, and only the reference shows
  // that the later one in the list won.
  expect(inForceOn([first, second, again], '2026-11-01')).toBe(again)
  expect(inForceOn([second], '2020-01-01')).toBe(second)
})

test('a price holds from its day', () => {
  const item = {
    priceCents: 900,
    history: [
      { cents: 1100, from: '2026-11-01' },
      { cents: 1000, from: '2026-01-01' },
    ],
  } as const satisfies Partial<PriceItem>
  const on = (day: string) => priceOn(item, day)
  // The first day precedes both entries, so the price falls back to `priceCents`, 900.
  expect([on('2025-12-31'), on('2026-10-31'), on('2026-11-01')]).toEqual([900, 1000, 1100])
  const listOf = (cents: number) => priceListDay(item, cents, '2026-11-02')
  expect([listOf(1000), listOf(1100), listOf(1200)]).toEqual(['2026-01-01', '2026-11-01', undefined])
})

test('a series starts again with the first document of a year, and its ids keep apart', () => {
  const numbering = { prefix: 'AN', year: 2026, next: 33 } as const
  expect(documentNumber(numberingFor(numbering, '2026-12-31'))).toBe('AN-2026-0033')
  expect(documentNumber(numberingFor(numbering, '2027-01-02'))).toBe('AN-2027-0001')
  // Padding sets a minimum of four digits and cuts nothing off.
  expect(documentNumber({ ...numbering, next: 10_000 })).toBe('AN-2026-10000')
  const offers = new Map([['an-0001', {}]])
  expect([withYearInId(offers, 'an-0001', 2027), withYearInId(offers, 'an-0002', 2027)]).toEqual([
    'an-2027-0001',
    'an-0002',
  ])
})
