import { expect, it, test } from 'vitest'
import type { Category, Receipt } from '../records/receipts'
import { owner, run, smallWorld } from '../store/testing'
import { bankLine } from '../store/testing-records'
import { text3Same } from '../values/text3'
import { month, receipt, receiptDocument } from '../views/testing-records'
import { addReceipt, assignReceiptCandidate, confirmReceipt, rejectReceiptCandidate } from './receipts'

const categories: Category[] = [{ id: 'cat-material', name: text3Same('Material') }]
const entry = { supplier: ' Baumarkt ', date: '2026-08-31', grossCents: 450, vatBp: 1900, category: 'cat-material' }

it.each([
  [11_900, 1900, 10_000, 1_900],
  [450, 1900, 378, 72],
  [1_000, 700, 935, 65],
])('takes the VAT out of %i cents at %i', (grossCents, vatBp, netCents, vatCents) => {
  const { value } = run(smallWorld({ categories }), (ctx) => addReceipt(ctx, owner.id, { ...entry, grossCents, vatBp }))
  expect(value.document).toMatchObject({ grossCents, netCents, vatCents, receivedOn: '2026-10-05' })
  expect(value).toMatchObject({ supplier: 'Baumarkt', state: 'read', month: '2026-08' })
})

it.each(['2026-08-31', '2025-11-30'])('an entry of %s, closed or never on record, counts today', (date) => {
  const world = smallWorld({
    categories,
    months: [month({ id: '2026-09' }), month({ id: '2026-08', state: 'closed' })],
    receipts: [receipt(), receipt({ id: 'rc-manual-3' })],
  })
  const { value } = run(world, (ctx) => addReceipt(ctx, owner.id, { ...entry, date }))
  expect(value).toMatchObject({ id: 'rc-manual-4', month: '2026-10', document: { date } })
})

it.each([
  [{ supplier: ' ' }, 'missing {"what":"supplier"}'],
  [{ date: '2026-02-30' }, 'missing {"what":"date"}'],
  [{ grossCents: 0 }, 'missing {"what":"amount"}'],
  [{ grossCents: 10 ** 14 }, 'invalid {"what":"amount"}'],
  [{ category: 'cat-x' }, 'notFound {"what":"category","id":"cat-x"}'],
])('refuses an entry with %j', (change, message) => {
  expect(() => run(smallWorld({ categories }), (ctx) => addReceipt(ctx, owner.id, { ...entry, ...change }))).toThrow(
    message,
  )
})

test('confirming takes the suggested category and the corrected date', () => {
  const read = receipt({ state: 'check', category: null })
  const world = smallWorld({
    categories,
    receipts: [read, { ...read, id: 'rc-b', categorySuggestion: { category: 'cat-material' } }],
  })
  expect(() => run(world, (ctx) => confirmReceipt(ctx, owner.id, 'rc-a'))).toThrow('missing {"what":"category"}')
  const { value } = run(world, (ctx) => confirmReceipt(ctx, owner.id, 'rc-b', { date: '2026-09-11' }))
  expect(value).toMatchObject({
    state: 'read',
    category: 'cat-material',
    document: { date: '2026-09-11', fields: { date: { value: '2026-09-11', band: 3 } } },
  })
  expect(value).not.toHaveProperty('categorySuggestion')
})

test('a found document ends what is missing and explains the bank line; refused, it goes alone', () => {
  const missing: Receipt = receipt({
    document: null,
    category: null,
    state: 'missing',
    booking: { kind: 'line', bankLineId: 'bk-a' },
    bookedCents: 1_190,
  })
  const world = smallWorld({
    categories,
    bank: [bankLine({ amountCents: -1_190, state: 'noReceipt' })],
    receipts: [{ ...missing, candidate: receiptDocument }],
  })
  const taken = run(world, (ctx) => assignReceiptCandidate(ctx, owner.id, 'rc-a'))
  expect(taken.value).toMatchObject({ state: 'check', document: receiptDocument, category: null })
  expect(taken.value).not.toHaveProperty('bookedCents')
  expect(taken.world.bank.get('bk-a')).toMatchObject({
    state: 'matched',
    receiptId: 'rc-a',
    match: { kind: 'receipt', receiptId: 'rc-a' },
  })

  const missingId = 'rc-a'
  const entered = run(world, (ctx) => addReceipt(ctx, owner.id, { ...entry, missingId }))
  expect(entered.world.receipts.size).toBe(1)
  expect(entered.value).toMatchObject({
    id: 'rc-a',
    month: missing.month,
    state: 'read',
    document: { grossCents: 450 },
  })
  expect(entered.value).not.toHaveProperty('candidate')
  expect(entered.world.bank.get('bk-a')?.state).toBe('matched')
  expect(() => run(entered.world, (ctx) => addReceipt(ctx, owner.id, { ...entry, missingId }))).toThrow(
    '"state":"read"',
  )

  const refused = run(world, (ctx) => rejectReceiptCandidate(ctx, owner.id, 'rc-a'))
  expect(refused.value).toEqual(missing)
  expect(() => run(refused.world, (ctx) => assignReceiptCandidate(ctx, owner.id, 'rc-a'))).toThrow('"state":"missing"')
})
