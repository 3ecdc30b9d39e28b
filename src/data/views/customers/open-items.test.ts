/*
 * Checks customerOpenItems with a single world that holds every kind of item, and some records
 * that must not show up. Each item is cut down to a short text of its kind and id, so that one
 * comparison covers the choice, the grouping and the order.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { bankLine, customer, invoice, issuedInvoice, job, offer } from '../../store/testing-records'
import { paper, timeEntry } from '../testing-records'
import { customerOpenItems } from './open-items'

/**
 * The invoices that a bank line is suggested to pay; the other fields just complete the record.
 */
const suggesting = (invoiceIds: readonly string[]) => ({ invoiceIds, band: 3, by: 'rules', reasons: [] }) as const

/**
 * An issued invoice without any due date: the field is taken out, not emptied. It has to come
 * before the dated ones.
 */
const { dueOn, ...someday } = issuedInvoice({ id: 'someday' })

it('lists what is open in the order of what presses', () => {
  // The payment going out, bk-out, must not appear. The invoices money-in and put-aside must show
  // through their bank lines alone and not as open invoices a second time. The line bk-noted
  // reaches the customer through its job.
  const world = smallWorld({
    now: '2026-10-05T09:12',
    customers: [customer()],
    invoices: [
      invoice(),
      issuedInvoice({ id: 'late' }),
      issuedInvoice({ id: 'later', dueOn: '2026-09-01' }),
      issuedInvoice({ id: 'due', dueOn: '2026-10-20' }),
      someday,
      issuedInvoice({ id: 'money-in' }),
      issuedInvoice({ id: 'put-aside' }),
    ],
    bank: [
      bankLine({ id: 'bk-unknown' }),
      bankLine({ id: 'bk-out', amountCents: -100 }),
      bankLine({ id: 'bk-suggested', state: 'suggested', suggestion: suggesting(['money-in']) }),
      bankLine({ id: 'bk-aside', date: '2026-10-01', suggestion: suggesting(['put-aside']) }),
      bankLine({
        id: 'bk-noted',
        state: 'matched',
        match: { kind: 'prepayment', jobId: 'j-work', by: 'p-ow', at: '2026-10-02T10:00' },
      }),
    ],
    offers: [offer(), offer({ id: 'an-0002', number: 'AN-2026-0002' }), offer({ id: 'an-0003', state: 'confirmed' })],
    jobs: [job(), job({ id: 'j-work', stage: 'inWork' })],
    timeEntries: [timeEntry({ to: '08:50' })],
    papers: [paper({ id: 'fine', validUntil: null }), paper({ id: 'ends' })],
    paperShares: [
      {
        id: 'sh-a',
        to: { name: 'Ada', email: '', customerId: 'c-a' },
        papers: ['fine', 'ends'],
        request: { at: '2026-10-01T10:00', via: 'mail' },
        opens: [],
      },
    ],
  })
  // An offer is told by its word, because the offers are sorted by it. The default covers the
  // three kinds that carry an invoice: overdue, open and draft.
  const items = customerOpenItems(world, 'c-a').map((item) => {
    switch (item.kind) {
      case 'money':
      case 'prepay':
        return `${item.kind} ${item.line.id}`
      case 'offer':
        return `${item.word} ${item.offer.id}`
      case 'papers':
        return `papers ${item.problem?.id}`
      case 'time':
        return `time ${item.hoursMilli}`
      case 'request':
        return `request ${item.job.id}`
      default:
        return `${item.kind} ${item.invoice.id}`
    }
  })
  // Invoice `later` leads since it has been due for longer. The two offers in draft show that the
  // higher number goes first. Of the shared papers, `fine` has no end, so `ends` is the problem.
  // The time is in thousandths of an hour: 50 minutes make 833.
  expect(items).toEqual([
    'overdue later',
    'overdue late',
    // A suggestion that was put aside still has its invoice.
    'money bk-aside',
    'money bk-suggested',
    'open someday',
    'open due',
    'draft inv-draft-free-c-a',
    'prepay bk-unknown',
    'prepay bk-noted',
    'confirmed an-0003',
    'draft an-0002',
    'draft an-0001',
    'papers ends',
    'time 833',
    'request j-a',
  ])
})
