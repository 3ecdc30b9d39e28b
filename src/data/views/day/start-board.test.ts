import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { bankLine, invoice, issuedInvoice, job, line, offer } from '../../store/testing-records'
import { invoiceGross } from '../invoices/invoices'
import { jumpFacts, offersWaitingOnCustomers, ringingRows } from './start-board'

it('rings for what needs a person now, by kind and amount', () => {
  const confirmed = (id: string, jobId?: string) => offer({ id, state: 'confirmed', ...(jobId && { jobId }) })
  const world = smallWorld({
    offers: [
      offer({ id: 'draft' }),
      confirmed('ready'),
      confirmed('begun', 'j-a'),
      confirmed('billed'),
      offer({ id: 'sent', state: 'sent' }),
    ],
    jobs: [job({ stage: 'inWork' })],
    invoices: [
      invoice({ id: 'cancelled', offerId: 'billed', state: 'cancelled' }),
      issuedInvoice({ id: 'named' }),
      issuedInvoice({ id: 'late' }),
      invoice({ id: 'draft' }),
    ],
    bank: [
      bankLine({
        id: 'b',
        state: 'suggested',
        suggestion: { invoiceIds: ['named'], band: 3, by: 'rules', reasons: [] },
      }),
      bankLine({ id: 'a', state: 'suggested' }),
      bankLine({ id: 'large', state: 'suggested', amountCents: 99_900 }),
      bankLine({ id: 'out', state: 'suggested', amountCents: -100 }),
    ],
  })
  expect(ringingRows(world).map(({ id }) => id)).toEqual([
    'confirmed:ready',
    'payment:large',
    'payment:a',
    'payment:b',
    'overdue:late',
    'invoiceDraft:draft',
    'offerDraft:draft',
  ])
})

it('rings for what is still missing of an invoice paid in part', () => {
  const world = smallWorld({ invoices: [issuedInvoice({ id: 'late', received: { cents: 1, lineIds: ['bk-a'] } })] })
  const [invoice] = world.invoices.values()
  expect(ringingRows(world)[0]?.cents).toBe(invoice && invoiceGross(invoice) - 1)
})

it('lists the offers that clients have not decided, the largest first', () => {
  const sent = (number: string, unitPriceCents: number) =>
    offer({ id: number, number, state: 'sent', lines: [line({ unitPriceCents })] })
  const world = smallWorld({ offers: [sent('AN-3', 100), sent('AN-2', 100), sent('AN-4', 200), offer()] })
  expect(offersWaitingOnCustomers(world).map(({ id }) => id)).toEqual(['AN-4', 'AN-2', 'AN-3'])
})

it('counts the inquiries of the month before, across the turn of the year', () => {
  const inquiry = (on: string) => ({ id: on, on, customerId: 'c-a', text: { de: '', en: '', tr: '' } })
  const world = smallWorld({
    now: '2027-01-04T08:00',
    profile: { inquiries: [inquiry('2026-12-31'), inquiry('2027-01-01')] },
  })
  expect(jumpFacts(world).profile).toEqual({ live: false, month: '2026-12', requests: 1 })
})
