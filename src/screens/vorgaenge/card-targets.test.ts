/*
 * Checks where cards lead when they are pressed or held over a lane. The cards come out of
 * jobLanes on small worlds, so the targets are tested against the subjects that the board derives
 * itself. Two of the worlds list a foreign invoice first, which would show up if a target just
 * took the first one.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../../data/store/testing'
import { bankLine, invoice, issuedInvoice, job, offer } from '../../data/store/testing-records'
import { jobLanes } from '../../data/views/jobs/job-board'
import { cardTarget, dropTarget } from './card-targets'

it('leads a confirmed job to its own invoice, or to the offer it is written from', () => {
  const confirmed = (id: string) => offer({ id, state: 'confirmed' })
  const world = smallWorld({
    jobs: ['new', 'begun'].map((id) => job({ id: `j-${id}`, stage: 'confirmed', offerId: id })),
    offers: [confirmed('new'), confirmed('begun')],
    invoices: [invoice({ id: 'somebody-else' }), invoice({ id: 'own', offerId: 'begun' })],
  })
  expect(jobLanes(world).flatMap(({ cards }) => cards.map(cardTarget))).toEqual([
    { to: '/angebote', id: 'new' },
    { to: '/rechnung', id: 'own' },
  ])
})

it('leads a card that is held over “Invoiced” or “Paid” to its own invoice, or nowhere', () => {
  const own = issuedInvoice({ id: 'own', jobId: 'j-issued' })
  const world = smallWorld({
    jobs: [
      job({ id: 'j-asked' }),
      job({ id: 'j-work', stage: 'inWork' }),
      job({ id: 'j-issued', stage: 'invoiced', invoiceIds: ['own'] }),
    ],
    invoices: [invoice({ id: 'somebody-else' }), own],
  })
  const cards = jobLanes(world).flatMap((lane) => lane.cards)
  const toOwn = { to: '/rechnungen', id: 'own' }
  // In lane order: the request has no document, the work has neither deposit nor offer and falls
  // back to its customer, and the issued invoice is opened.
  expect(cards.map((card) => dropTarget(card, 'invoiced'))).toEqual([undefined, { to: '/kunden', id: 'c-a' }, toOwn])
  // Work has no target under “Paid”, though the same card led to its customer above.
  expect(cards.map((card) => dropTarget(card, 'paid'))).toEqual([undefined, undefined, toOwn])
})

it('leads work whose deposit waits for its match to the money', () => {
  const deposit = issuedInvoice({ id: 'own', kind: 'deposit', jobId: 'j-work' })
  const money = bankLine({
    id: 'line',
    state: 'suggested',
    amountCents: 50_000,
    suggestion: { invoiceIds: ['own'], band: 2, by: 'rules', reasons: [] },
  })
  // Only the bank lines differ between the two worlds, so a change of target comes from the match
  // alone.
  const world = (bank: readonly (typeof money)[]) =>
    smallWorld({ jobs: [job({ id: 'j-work', stage: 'inWork', invoiceIds: ['own'] })], invoices: [deposit], bank })
  const target = (bank: readonly (typeof money)[]) =>
    jobLanes(world(bank)).flatMap(({ cards }) => cards.map(cardTarget))
  // Without a line the issued deposit is opened. With one the line wins, because cardTarget looks
  // at lineId before the deposit.
  expect(target([])).toEqual([{ to: '/rechnungen', id: 'own' }])
  expect(target([money])).toEqual([{ to: '/zahlungen', id: 'line' }])
})
