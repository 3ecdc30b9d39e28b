import { expect, it } from 'vitest'
import { smallWorld } from '../../data/store/testing'
import { invoice, job, offer } from '../../data/store/testing-records'
import { jobLanes } from '../../data/views/jobs/job-board'
import { cardTarget } from './card-targets'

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
