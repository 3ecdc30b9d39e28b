/*
 * Checks what a customer owes, what renewing an expired offer would cost, and when a postponed
 * follow-up comes back. The expected amounts and days follow from the builders' defaults, so
 * changing those defaults moves the results here.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { bankLine, issuedInvoice, line, offer } from '../../store/testing-records'
import { openInvoicesOf } from '../invoices/owed'
import { extensionPrices, nextFollowUpDay } from './offer-details'

it('says how much a customer owes, and how long the money has been missing', () => {
  const invoices = [
    issuedInvoice({ id: 'inv-1', dueOn: '2026-09-30', received: { cents: 1_000, lineIds: [] } }),
    issuedInvoice({ id: 'inv-2', dueOn: '2026-09-23' }),
    issuedInvoice({ id: 'inv-3', customerId: 'c-b', dueOn: '2026-09-01' }),
  ]
  // One invoice is 11,900 less the 1,000 received, the other a full 11,900. The third belongs to
  // another customer and is left out, though it is the oldest.
  const owed = { count: 2, dueCents: 22_800 }
  expect(openInvoicesOf(smallWorld({ invoices }), 'c-a')).toEqual({ ...owed, daysMissing: 12 })

  const suggestion = { invoiceIds: ['inv-1', 'inv-2'], band: 3, by: 'rules', reasons: [] } as const
  // The suggested payment names both invoices, so none counts as missing any more, while the
  // amount due stays until a match.
  const bank = [bankLine({ state: 'suggested', suggestion })]
  expect(openInvoicesOf(smallWorld({ invoices, bank }), 'c-a')).toEqual({ ...owed, daysMissing: 0 })
})

it('offers an expired offer anew under the VAT scheme of today, and finds the price that changed', () => {
  const [fixed, dearer] = [line({ id: 'l-1' }), line({ id: 'l-2', unitPriceCents: 1400 })]
  const world = smallWorld({ workspace: { vat: { history: [{ from: '2026-01-01', scheme: 'small' }] } } })
  const today = { ...dearer, unitPriceCents: 1450 }
  const expired = offer({
    state: 'sent',
    lines: [fixed, dearer],
    extension: { changedSince: '2026-09-15', lines: [fixed, today] },
  })
  // Without VAT, gross equals net: 10,000 + 1,400 against 10,000 + 1,450. The fixed line differs
  // by 0 and is passed over in the search for the change.
  expect(extensionPrices(world, expired)).toMatchObject({
    kept: { grossCents: 11_400 },
    today: { grossCents: 11_450 },
    change: { line: { id: 'l-2' }, unitCents: 50 },
  })
})

// Seven days after 2 October is the 9th, still ahead of 5 October. Seven days after 25 September
// is already past, so tomorrow is taken, as it is without a sending.
it.each([
  ['three days ago', '2026-10-02T10:00', '2026-10-09'],
  ['ten days ago', '2026-09-25T10:00', '2026-10-06'],
  ['never', undefined, '2026-10-06'],
])('puts the follow-up of an offer that was sent %s off to a later day', (_, sentAt, day) => {
  expect(nextFollowUpDay(offer(sentAt ? { sentAt } : {}), '2026-10-05')).toBe(day)
})
