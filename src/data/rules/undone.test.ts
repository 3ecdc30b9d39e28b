/*
 * Checks what a late undo brings back when a bank suggestion was dismissed and its invoice was
 * cancelled before the undo ran. Each row pairs the suggestion as it stood with the part of the
 * line expected afterwards.
 */
import { expect, it } from 'vitest'
import type { BankMatch } from '../records/bank'
import { FixturesRepository } from '../repository/repository'
import { owner, smallWorld } from '../store/testing'
import { bankLine, issuedInvoice, job } from '../store/testing-records'
import { text3Same } from '../values/text3'

const note: BankMatch = { kind: 'prepayment', jobId: 'j-a', by: owner.id, at: '2026-10-01T09:00' }
const suggestion = { invoiceIds: ['inv-1'], band: 2, by: 'rules', reasons: [] } as const

it.each([
  ['nothing', suggestion, { state: 'unknown' }],
  ['the other invoice', { ...suggestion, alternativeIds: ['inv-2'] }, { suggestion: { invoiceIds: ['inv-2'] } }],
  ['the note for its job', { ...suggestion, prepayment: note }, { state: 'matched', match: note }],
])('a late undo leaves %s of a suggestion whose invoice was cancelled', async (_, suggested, left) => {
  const world = smallWorld({
    jobs: [job()],
    invoices: [issuedInvoice({ id: 'inv-1' }), issuedInvoice({ id: 'inv-2' })],
    bank: [bankLine({ state: 'suggested', suggestion: suggested })],
  })
  const { commands, store } = new FixturesRepository({ world, person: owner.id })
  // Order matters: the dismissal captures the undo while inv-1 is still open, and only the
  // cancellation below makes the restored suggestion out of date.
  const { undo } = await commands.bank.dismiss('bk-a')
  await commands.invoices.cancel('inv-1', text3Same('falsch'))
  expect(await undo()).toBe(true)
  // A partial match, so fields of the line outside the row's expectation go unchecked.
  expect(store.get().bank.get('bk-a')).toMatchObject(left)
})
