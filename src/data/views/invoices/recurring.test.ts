import { expect, it } from 'vitest'
import type { PriceItemKind, RecurringInvoice } from '../../records/price-book'
import { smallWorld } from '../../store/testing'
import { priceItem } from '../../store/testing-records'
import { text3Same } from '../../values/text3'
import { nextDraftSums } from './recurring'

const recurring: RecurringInvoice = {
  id: 'rec',
  customerId: 'c-a',
  title: text3Same('Wartung'),
  priceItemId: 'pi-lamp',
  rhythm: 'monthly',
  dayOfMonth: 1,
  netCents: 10_000,
  grossCents: 11_900,
  since: '2026-01-01',
  nextDraftOn: '2026-11-01',
}

it.each<[PriceItemKind, string, number]>([
  ['retainer', '2026-11-01', 20_000],
  ['retainer', '2026-11-02', 10_000],
  ['flat', '2026-11-01', 10_000],
])('announces a %s whose price changes on %s', (kind, from, netCents) => {
  const history = [
    { cents: 10_000, from: '2026-01-01' },
    { cents: 20_000, from },
  ]
  const world = smallWorld({ priceBook: [priceItem({ kind, history })] })
  expect(nextDraftSums(world, recurring)).toEqual({ netCents, grossCents: netCents * 1.19 })
})
