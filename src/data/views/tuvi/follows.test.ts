/*
 * Sets one record of each kind that should be followed beside near misses, and checks that
 * followItems keeps just the former.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { issuedInvoice, offer } from '../../store/testing-records'
import { paper, receipt } from '../testing-records'
import { followItems } from './follows'

/**
 * Spread into each offer below, so that an offer differs from a followed one only by the fields
 * written after it.
 */
const sent = { state: 'sent', sentAt: '2026-09-28T10:00', followUp: true } as const
const missing = { state: 'missing', follow: true } as const

it('stays on what is open and followed: offers, invoices, papers, receipts', () => {
  // Each record left out fails one condition: a receipt that is there, a paper valid until
  // December, a cancelled invoice, one without the flag, an offer past its validity, a confirmed
  // one.
  const world = smallWorld({
    receipts: [receipt({ id: 'missing', ...missing }), receipt({ id: 'there', follow: true })],
    papers: [
      paper({ id: 'expired', follow: true, validUntil: '2026-10-01' }),
      paper({ id: 'valid', follow: true, validUntil: '2026-12-01' }),
    ],
    invoices: [
      issuedInvoice({ id: 'overdue', follow: true }),
      issuedInvoice({ id: 'cancelled', follow: true, state: 'cancelled' }),
      issuedInvoice({ id: 'left alone' }),
    ],
    offers: [
      offer({ id: 'waiting', ...sent }),
      offer({ id: 'over', ...sent, validUntil: '2026-10-01' }),
      offer({ id: 'confirmed', ...sent, state: 'confirmed' }),
    ],
  })
  // On arrays toMatchObject compares the length and order too, so an extra item fails although
  // only ids are named.
  expect(followItems(world)).toMatchObject([
    { offer: { id: 'waiting' } },
    { invoice: { id: 'overdue' } },
    { paper: { id: 'expired' } },
    { receipt: { id: 'missing' } },
  ])
})
