/*
 * Checks how an offer's status follows from its state, its openings and the day, and which
 * confirmed offers still need an invoice.
 */
import { describe, expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { invoice, offer } from '../../store/testing-records'
import { offerStatus, offersToInvoice } from './offers'

describe('offerStatus', () => {
  const sent = offer({ state: 'sent', validUntil: '2026-10-31' })
  const opened = offer({ ...sent, opens: [{ at: '2026-10-02T10:00', device: 'phone', minutes: 2 }] })
  // The last valid day still counts, so expiry shows on 2026-11-01. A confirmed offer keeps its
  // state after that day, because only sent ones can expire.
  it.each([
    [sent, '2026-10-31', 'sent'],
    [opened, '2026-10-31', 'opened'],
    [opened, '2026-11-01', 'expired'],
    [offer({ ...opened, state: 'confirmed' }), '2026-11-01', 'confirmed'],
  ])('case %#', (record, day, status) => expect(offerStatus(record, day)).toBe(status))
})

it('offers a confirmed offer for invoicing until an invoice stands, a draft included', () => {
  const confirmed = (id: string) => offer({ id, number: id, state: 'confirmed' })
  // `an-1` has an invoice that stands, `an-2` only a cancelled one, `an-3` none.
  const world = smallWorld({
    offers: [confirmed('an-3'), confirmed('an-2'), confirmed('an-1'), offer({ id: 'an-0' })],
    invoices: [
      invoice({ id: 'inv-a', offerId: 'an-1' }),
      invoice({ id: 'inv-b', offerId: 'an-2', state: 'cancelled' }),
    ],
  })
  expect(offersToInvoice(world).map((record) => record.id)).toEqual(['an-2', 'an-3'])
})
