/*
 * Holds the chip, the line below the title and the line of names to exact English texts, each in a
 * small world that has just the records the case needs.
 */
import { makeTranslator } from '@kavold/ui'
import { expect, it } from 'vitest'
import { makeFormat } from '../blocks/format'
import type { Thread } from '../data/records/threads'
import { owner, personWith, smallWorld } from '../data/store/testing'
import { bankLine, customer, issuedInvoice } from '../data/store/testing-records'
import { conversationWords } from './conversation.i18n'
import { threadStatusChip, threadSubLine, threadWho } from './thread-summary'

/**
 * These are the last two arguments of the summary functions. `as const` keeps them a tuple, which
 * the compiler needs to accept the spread.
 */
const words = [makeTranslator(conversationWords, 'en'), makeFormat('en')] as const
const thread: Thread = { id: 'th-a', kind: 'invoice', about: 'inv-0001', members: [], entries: [] }
const invoices = [issuedInvoice({ dueOn: '2026-10-04' })]

it('calls an invoice overdue by its date alone, also while a payment waits for its match', () => {
  const suggestion = { invoiceIds: ['inv-0001'], band: 3, by: 'rules', reasons: [] } as const
  const world = smallWorld({ invoices, bank: [bankLine({ state: 'suggested', suggestion })] })
  expect(threadStatusChip(world, thread, ...words)).toEqual({ s: 'stop', text: '1 day overdue' })
})

it('says nothing of records that are gone', () => {
  // The world has a customer but not the invoice that the thread is about, so nothing may be told
  // in its place.
  const world = smallWorld({ customers: [customer()] })
  expect(threadSubLine(world, thread, ...words)).toBe('')
  expect(threadStatusChip(world, thread, ...words)).toBeUndefined()
})

it.each([
  [undefined, 'p-ow and a guest: p-gu, Büro'],
  ['2026-10-01T08:00', 'p-ow'],
])('names a guest until their access is withdrawn (%s)', (revoked, told) => {
  // Spreading `undefined` adds no key, so the first case has no `revoked` field at all. The
  // expected label ends in the person's title, not in the organisation.
  const guest = { organisation: 'Kanzlei', since: '2026-01-01', ...(revoked && { revoked }) }
  const world = smallWorld({ people: [owner, personWith('p-gu', [], { guest })] })
  const month: Thread = { ...thread, kind: 'month', members: [{ person: owner.id }, { person: 'p-gu' }] }
  expect(threadWho(world, month, ...words)).toBe(told)
})
