import { expect, it } from 'vitest'
import { priceReasonText } from '../../records/vocabulary'
import { smallWorld } from '../../store/testing'
import { bankLine, customer, issuedInvoice, offer } from '../../store/testing-records'
import { month, receipt } from '../testing-records'
import { accountSplit, ageBuckets, moneyWaiting, offersOutcome, topCustomers, vatStillDue } from './results'

it('sets the VAT of months not handed over aside, and never counts VAT that comes back as money', () => {
  const handedOver = { to: 'Kanzlei', at: '2026-09-10T10:00', files: 0, bookings: 0, pages: 1, opened: [] }
  const world = smallWorld({
    account: { balanceCents: 100_000 },
    months: [
      month({ id: '2026-09' }),
      month({ id: '2026-08' }),
      month({ id: '2026-07', handedOver }),
      month({ id: '2026-06', handedOver, vatReturnDue: '2026-10-04' }),
    ],
    invoices: [
      issuedInvoice(),
      ...['2026-07-01', '2026-06-01'].map((issuedOn) => issuedInvoice({ id: issuedOn, issuedOn })),
    ],
    receipts: [receipt({ month: '2026-08' })],
    bank: [bankLine({ amountCents: 5_000 }), bankLine({ id: 'out', amountCents: -5_000 })],
  })
  expect(accountSplit(world)).toEqual({
    balanceCents: 100_000,
    reservedCents: 1_900,
    reserve: [
      { month: '2026-08', payableCents: -190, due: '2026-10-10', running: false },
      { month: '2026-09', payableCents: 1_900, due: '2026-10-10', running: false },
      { month: '2026-10', payableCents: 0, due: null, running: true },
    ],
    unclearedCents: 5_000,
    unclearedCount: 1,
    ownCents: 93_100,
  })
  expect(vatStillDue(world)).toEqual([{ month: '2026-07', payableCents: 1_900, due: '2026-10-10' }])
})

it('tells how offers turned out, the older ones included', () => {
  const declined = { by: 'Ada Adler', at: '2026-10-02T10:00' }
  const world = smallWorld({
    archive: { olderByState: { confirmed: 17, declined: 6, expired: 2 }, declined: { byPrice: 3 } },
    offers: [
      offer({ id: 'a', number: 'AN-2', state: 'sent' }),
      offer({ id: 'b', number: 'AN-1', state: 'sent' }),
      offer({ id: 'c', state: 'sent', validUntil: '2026-10-04' }),
      offer({ id: 'd', state: 'declined', declination: { ...declined, reason: priceReasonText } }),
      offer({
        id: 'e',
        state: 'declined',
        declination: { ...declined, reason: { de: 'Nein', en: 'No', tr: 'Hayır' } },
      }),
      offer({ id: 'f' }),
    ],
  })
  expect(offersOutcome(world)).toEqual({
    sent: 30,
    confirmed: 17,
    declined: 8,
    expired: 3,
    open: 2,
    declinedByPrice: 4,
    openNumbers: ['AN-1', 'AN-2'],
    decided: 28,
    lost: 11,
    confirmedPercent: 61,
  })
})

it('sorts the open money by age, and tells how much of it seems to be here', () => {
  const due = (id: string, dueOn: string) => issuedInvoice({ id, number: id, dueOn })
  const world = smallWorld({
    invoices: [
      due('today', '2026-10-05'),
      due('14', '2026-09-21'),
      due('15', '2026-09-20'),
      due('30', '2026-09-05'),
      due('31', '2026-09-04'),
      issuedInvoice({ id: 'paid', paid: { on: '2026-10-01' } }),
    ],
    bank: [
      bankLine({
        state: 'suggested',
        amountCents: 20_000,
        suggestion: { invoiceIds: ['14', '15', 'paid'], band: 3, by: 'rules', reasons: [] },
      }),
      bankLine({
        id: 'bk-twice',
        state: 'suggested',
        amountCents: 11_900,
        suggestion: { invoiceIds: ['15'], band: 3, by: 'rules', reasons: [] },
      }),
    ],
  })
  expect(ageBuckets(world).map(({ bucket, cents, numbers }) => [bucket, cents, numbers])).toEqual([
    ['notDue', 11_900, ['today']],
    ['to14', 11_900, ['14']],
    ['to30', 23_800, ['15', '30']],
    ['over30', 11_900, ['31']],
  ])
  expect(moneyWaiting(world)).toEqual({ invoices: 2, cents: 23_800, openCents: 35_700, totalCents: 59_500 })
})

it('ranks customers by revenue and leaves out those without a figure', () => {
  const customers = [null, 5, 9, 5].map((revenueNetCents, index) => customer({ id: `c-${index}`, revenueNetCents }))
  expect(topCustomers(smallWorld({ customers }), 2).map(({ id }) => id)).toEqual(['c-2', 'c-1'])
})
