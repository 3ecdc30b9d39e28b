import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { bankLine, invoice, issuedInvoice, job, offer } from '../../store/testing-records'
import { timeEntry } from '../testing-records'
import { jobLanes } from './job-board'

const laneOf = (world: Parameters<typeof jobLanes>[0], stage: string) =>
  jobLanes(world).find((lane) => lane.stage === stage)

it('lets a card speak of the document that holds its job', () => {
  const world = smallWorld({
    now: '2026-10-05T09:12',
    jobs: [
      job({ id: 'j-lost', stage: 'offer', offerId: 'gone' }),
      job({ id: 'j-draft', stage: 'offer', offerId: 'an-0001' }),
      job({ id: 'j-deposit', stage: 'inWork', invoiceIds: ['deposit'] }),
      job({ id: 'j-money', stage: 'invoiced', invoiceIds: ['taken-back', 'inv-0001'] }),
      job({ id: 'j-unpaid', stage: 'paid', invoiceIds: ['inv-0001'] }),
    ],
    offers: [offer({ id: 'an-0001' })],
    invoices: [
      issuedInvoice(),
      issuedInvoice({ id: 'taken-back', state: 'cancelled' }),
      issuedInvoice({ id: 'deposit', kind: 'deposit', paid: { on: '2026-10-01', bankLineId: 'bk-a' } }),
    ],
    bank: [
      bankLine({ state: 'suggested', suggestion: { invoiceIds: ['inv-0001'], band: 3, by: 'rules', reasons: [] } }),
    ],
  })
  const cards = jobLanes(world).flatMap((lane) => lane.cards)
  expect(cards.map((card) => [card.job.id, card.subject.kind, card.light])).toEqual([
    ['j-draft', 'offer', 'none'],
    ['j-deposit', 'work', 'none'],
    ['j-money', 'moneyIn', 'sug'],
  ])
})

it('keeps the job of a cancelled invoice in view, before the others and counted with none', () => {
  const invoices = ['a', 'b', 'c', 'd'].map((id) => issuedInvoice({ id }))
  const cancelled = issuedInvoice({ id: 'e', state: 'cancelled' })
  const world = smallWorld({
    jobs: [...invoices, cancelled].map(({ id }) => job({ id: `j-${id}`, stage: 'invoiced', invoiceIds: [id] })),
    invoices: [...invoices, cancelled],
  })
  const lane = laneOf(world, 'invoiced')
  expect(lane?.shown[0]).toMatchObject({ job: { id: 'j-e' }, subject: { kind: 'cancelled' } })
  expect(lane).toMatchObject({ count: 4, more: 1 })
})

it('shows what billed the time of a cancelled invoice again, though it names no job', () => {
  const world = smallWorld({
    jobs: [job({ stage: 'invoiced', invoiceIds: ['old'] })],
    invoices: [issuedInvoice({ id: 'old', state: 'cancelled' }), issuedInvoice({ id: 'new', kind: 'hours' })],
    timeEntries: [timeEntry({ billedOn: 'new', billedBefore: ['old'] })],
  })
  expect(laneOf(world, 'invoiced')?.cards[0]?.subject).toMatchObject({ invoice: { id: 'new' } })
})

it('counts every open invoice in the head of its lane and says how many have no card', () => {
  const ids = ['a', 'b', 'c', 'd', 'e', 'f']
  const world = smallWorld({
    jobs: ids.slice(1).map((id) => job({ id: `j-${id}`, stage: 'invoiced', invoiceIds: [id] })),
    invoices: [...ids.map((id) => issuedInvoice({ id })), invoice({ id: 'draft' })],
  })
  expect(laneOf(world, 'invoiced')).toMatchObject({ count: 6, more: 2 })
  expect(laneOf(world, 'invoiced')?.shown).toHaveLength(4)
})

it('says how many invoices of the month have no card, though a newer payment takes a card', () => {
  const paid = (id: string, on: string) => issuedInvoice({ id, paid: { on, bankLineId: `bk-${id}` } })
  const world = smallWorld({
    jobs: ['new', 'old'].map((id) => job({ id, stage: 'paid', invoiceIds: [id] })),
    invoices: [paid('new', '2026-10-02'), paid('old', '2026-09-22'), paid('other', '2026-09-23')],
    archive: { paidInMonth: { month: '2026-09', count: 9, grossCents: 0 } },
  })
  expect(laneOf(world, 'paid')).toMatchObject({ count: 11, more: 10 })
})
