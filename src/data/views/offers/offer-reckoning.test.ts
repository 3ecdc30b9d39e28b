/*
 * Checks which lines a margin counts before and after the client chooses among the optional ones.
 */
import { expect, it } from 'vitest'
import { line } from '../../store/testing-records'
import { draftMargins, sentMargins } from './offer-reckoning'

const priced = (id: string, cents: number, more: object = {}) =>
  line({ id, qtyMilli: 1000, unitPriceCents: cents, ...more })

it('reckons the revenue of every line, and says how many have no known cost', () => {
  const lines = [
    priced('known', 10_000, { costUnitCents: 4_000 }),
    priced('a', 20_000),
    priced('b', 30_000),
    priced('option', 5_000, { costUnitCents: 1_000, optional: true }),
  ]
  // 10,000 + 20,000 + 30,000 make the certain 60,000; the option's 5,000 appears only in `open`.
  expect(draftMargins(lines)).toMatchObject({
    certain: { netCents: 60_000, count: 3, withoutCost: 2 },
    open: { options: 1, margin: { netCents: 65_000 } },
  })
  // Once a choice is passed, the chosen option counts as certain and `open` is left out.
  const confirmed = sentMargins(lines, new Set(['option']))
  expect(confirmed).toMatchObject({ certain: { netCents: 65_000 } })
  expect(confirmed.open).toBeUndefined()
})
