import { describe, expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { bankLine, customer, issuedInvoice, line, offer } from '../../store/testing-records'
import { month, paper } from '../testing-records'
import type { AskReference } from './answer-kinds'
import { recordAnswer, resolveQuestion, ruleAnswer } from './answers'

const suggested = (invoiceIds: readonly string[], alternativeIds: readonly string[] = []) =>
  bankLine({ state: 'suggested', suggestion: { invoiceIds, alternativeIds, band: 2, by: 'rules', reasons: [] } })
const ref = (kind: AskReference['kind'], id: string, label = id): AskReference => ({ kind, id, label })

describe('what is overdue', () => {
  const old = issuedInvoice({ id: 'old', dueOn: '2026-08-01', received: { cents: 1_900, lineIds: [] } })
  const late = issuedInvoice({ id: 'late' })
  const paying = issuedInvoice({ id: 'paying' })

  it('is what is still owed, the longest overdue first, without money that has arrived', () => {
    const answer = ruleAnswer(
      smallWorld({ invoices: [late, old, paying], bank: [suggested([], ['paying'])] }),
      'overdue',
    )
    expect(answer.facts).toEqual({ count: 2, cents: 21_900 })
    expect(answer.plates.map(({ target }) => target.search)).toEqual([{ id: 'old' }, { id: 'late' }])
    expect(answer.receipt.inputs).toEqual([
      { kind: 'invoice', id: 'old' },
      { kind: 'invoice', id: 'late' },
    ])
  })

  it('is still owed while its money is on its way', () => {
    const world = smallWorld({ invoices: [late, paying], bank: [suggested(['paying'])] })
    expect(ruleAnswer(world, 'receivables').facts).toEqual({ count: 2, cents: 23_800, onItsWay: 1 })
  })
})

it('names the five who owe most and counts all', () => {
  const invoices = [1, 2, 3, 4, 5, 6].map((n) =>
    issuedInvoice({ id: `i-${n}`, customerId: `c-${n}`, lines: [line({ unitPriceCents: n * 100, vatBp: 0 })] }),
  )
  const { facts, plates } = ruleAnswer(smallWorld({ invoices }), 'receivables')
  expect(facts).toMatchObject({ count: 6, cents: 2_100 })
  expect(plates.map(({ target }) => target.search)).toEqual(['c-6', 'c-5', 'c-4', 'c-3', 'c-2'].map((id) => ({ id })))
})

it('tells what the oldest open month lacks, or that none is open', () => {
  const world = smallWorld({ months: [month()], bank: [bankLine({ date: '2026-09-30' })] })
  expect(ruleAnswer(world, 'monthOpen')).toMatchObject({
    facts: { month: '2026-09-01', open: 1 },
    plates: [{ facts: { check: 'bank', open: 1, cents: 11_900 } }],
  })
  expect(ruleAnswer(smallWorld(), 'monthOpen')).toMatchObject({ facts: { month: null, open: 0 }, plates: [] })
})

describe('a record', () => {
  const sentOn = { state: 'sent', sentAt: '2026-10-02T10:00' } as const
  const world = smallWorld({
    customers: [customer()],
    invoices: [issuedInvoice(), issuedInvoice({ id: 'paid', paid: { on: '2026-10-01' } })],
    offers: [offer(), offer({ id: 'sent', ...sentOn }), offer({ id: 'done', state: 'confirmed' })],
    papers: [paper({ validUntil: '2026-10-04' })],
  })
  it.each([
    [ref('invoice', 'inv-0001'), [['invoice', 'stop', 'overdue']]],
    [ref('invoice', 'paid'), [['invoice', 'ok', 'paid']]],
    [ref('offer', 'an-0001'), [['offer', 'none', 'draft']]],
    [ref('paper', 'pp-a'), [['paper', 'stop', undefined]]],
    [ref('offer', 'gone'), []],
    [
      ref('customer', 'c-a', 'Ada Adler'),
      [
        ['invoice', 'stop', 'overdue'],
        ['offer', 'none', 'draft'],
        ['offer', 'wait', 'sent'],
      ],
    ],
  ])('%j', (reference, rows) => {
    const { facts, plates, receipt } = recordAnswer(world, reference)
    expect(plates.map(({ kind, s, facts }) => [kind, s, 'status' in facts ? facts.status : undefined])).toEqual(rows)
    expect(facts.label).toBe(reference.label)
    expect(receipt.inputs).toEqual([{ kind: reference.kind, id: reference.id }])
  })
})

it.each([
  ['', [], '', undefined],
  [' and this? ', [ref('offer', 'a'), ref('offer', 'b')], 'and this? a b', 'record'],
  ['money', [ref('offer', 'month')], 'money month', 'receivables'],
])('resolves %j with %j', (text, references, question, id) => {
  const asked = resolveQuestion(smallWorld(), text, references)
  expect([asked.question, asked.answer?.id]).toEqual([question, id])
})
