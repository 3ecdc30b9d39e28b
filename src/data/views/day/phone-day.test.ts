import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { bankLine, issuedInvoice, offer } from '../../store/testing-records'
import { text3Same } from '../../values/text3'
import { nextAppointments, phoneRingingRows } from './phone-day'

it('rings for the largest of each kind, in the order of the kinds', () => {
  const world = smallWorld({
    now: '2026-10-05T09:12',
    offers: [
      offer({
        state: 'sent',
        validUntil: '2026-10-05',
        opens: [{ at: '2026-10-01T08:00', minutes: 1, device: 'desktop' }],
      }),
    ],
    invoices: [
      issuedInvoice({ id: 'named' }),
      issuedInvoice({ id: 'nearlyPaid', dueOn: '2026-10-04', received: { cents: 11_899, lineIds: [] } }),
      issuedInvoice({ id: 'late', dueOn: '2026-10-04' }),
    ],
    bank: [
      bankLine({ id: 'small', state: 'suggested', amountCents: 500 }),
      bankLine({ id: 'large', state: 'suggested', amountCents: 900 }),
      bankLine({ id: 'out', state: 'suggested', amountCents: -9_000 }),
      bankLine({
        id: 'unknown',
        state: 'unknown',
        suggestion: { invoiceIds: ['named'], band: 1, by: 'rules', reasons: [] },
      }),
      bankLine({ id: 'card', state: 'noReceipt', amountCents: -12_000 }),
    ],
  })
  expect(phoneRingingRows(world).map(({ kind, recordId, cents }) => [kind, recordId, cents])).toEqual([
    ['payment', 'large', 900],
    ['offer', offer().id, expect.any(Number)],
    ['overdue', 'late', expect.any(Number)],
    ['receipt', 'card', 12_000],
  ])
})

it('lists the dates that lie ahead, this minute included', () => {
  const at = (id: string, clock: string) => ({
    id,
    kind: 'site' as const,
    at: `2026-10-05T${clock}`,
    customerId: 'c-a',
    contactId: 'k-a',
    note: text3Same(''),
  })
  const world = smallWorld({
    now: '2026-10-05T09:12',
    appointments: [at('third', '15:00'), at('past', '09:11'), at('second', '14:00'), at('now', '09:12')],
  })
  expect(nextAppointments(world).map(({ id }) => id)).toEqual(['now', 'second'])
})
