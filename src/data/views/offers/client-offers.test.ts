/*
 * Checks what clientOffer shows a client: the total with the chosen lines, the effect of each
 * optional line alone, and how a confirmation or the small-business scheme changes both. The tests
 * share one offer with a fixed line of 10,000 cents net and optional lines of 10,000 and 5,000.
 */
import { expect, test } from 'vitest'
import { smallWorld } from '../../store/testing'
import { line, offer } from '../../store/testing-records'
import { clientOffer } from './client-offers'

const sent = offer({
  state: 'sent',
  lines: [line(), line({ id: 'w-1', optional: true }), line({ id: 'w-2', optional: true, unitPriceCents: 5_000 })],
})
const figures = ({ totals, options }: ReturnType<typeof clientOffer>) => [
  totals.grossCents,
  ...options.map((option) => [option.isChosen, option.netCents, option.withGrossCents]),
]

test('each optional line shows what it alone would change, whatever else is chosen', () => {
  const world = smallWorld({ offers: [sent] })
  expect(figures(clientOffer(world, sent))).toEqual([11_900, [false, 10_000, 23_800], [false, 5_000, 17_850]])
  // Choosing w-2 adds 5,000 and 950 VAT to 11,900, which makes 17,850. The option w-1 stays at
  // 23,800, because it is added to the plain price and not to the current total.
  expect(figures(clientOffer(world, sent, new Set(['w-2'])))).toEqual([
    17_850,
    [false, 10_000, 23_800],
    [true, 5_000, 17_850],
  ])
})

test('a confirmed offer shows what was confirmed, not what is ticked on the page', () => {
  const confirmed = offer({
    ...sent,
    state: 'confirmed',
    confirmation: {
      by: 'Ada Adler',
      at: '2026-10-02T10:00',
      evidenceClass: 'B',
      means: 'link-code',
      version: 1,
      checksum: '',
      chosenOptionalIds: ['w-1'],
    },
  })
  const { totals, chosen } = clientOffer(smallWorld({ offers: [confirmed] }), confirmed, new Set(['w-2']))
  expect([totals.grossCents, [...chosen]]).toEqual([23_800, ['w-1']])
})

test('an offer that went out under the small-business scheme costs its net', () => {
  const world = smallWorld({ workspace: { vat: { history: [{ from: '2026-01-01', scheme: 'small' }] } } })
  const { totals, options, withoutVat } = clientOffer(world, sent, new Set(['w-1']))
  // The total holds w-1, but options[1] is w-2, counted without it: 10,000 + 5,000.
  expect([withoutVat, totals.grossCents, options[1]?.withGrossCents]).toEqual([true, 20_000, 15_000])
})
