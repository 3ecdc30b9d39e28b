import { expect, it, test } from 'vitest'
import type { BankLine, BankMatch } from '../../records/bank'
import type { Invoice } from '../../records/invoices'
import { smallWorld } from '../../store/testing'
import { bankLine, issuedInvoice } from '../../store/testing-records'
import { askedOfClient, coveredAhead } from './paid-ahead'

const note: BankMatch = { kind: 'prepayment', jobId: 'j-a', by: 'p-ow', at: '2026-09-12T09:00' }
const waiting = (amountCents: number, id = 'bk-a'): BankLine =>
  bankLine({ id, amountCents, state: 'matched', match: note })
/** As a note is once an invoice of its job was issued. */
const proposed = (amountCents: number, id = 'bk-a'): BankLine =>
  bankLine({
    id,
    amountCents,
    state: 'suggested',
    suggestion: { invoiceIds: ['inv-0001'], band: 2, by: 'rules', reasons: [], prepayment: note },
  })

test.each<[string, readonly BankLine[], Partial<Invoice>, number]>([
  ['a part', [proposed(5_000)], {}, 6_900],
  ['the whole sum', [proposed(11_900)], {}, 0],
  ['two parts', [proposed(5_000), proposed(4_000, 'bk-b')], {}, 2_900],
  ['two payments that are too much together', [proposed(8_000), proposed(8_000, 'bk-b')], {}, 0],
  ['a part beside one that is matched', [proposed(5_000)], { received: { cents: 2_000, lineIds: ['bk-c'] } }, 4_900],
  ['more than any match takes', [waiting(20_000)], {}, 0],
  ['a part that waits for the next invoice', [waiting(5_000)], {}, 11_900],
  ['money for another job', [waiting(20_000)], { jobId: 'j-b' }, 11_900],
  ['a payment that nobody noted', [bankLine()], {}, 11_900],
])('asks for the rest after %s', (_, bank, more, asked) => {
  const invoice = issuedInvoice({ jobId: 'j-a', ...more })
  const world = smallWorld({ invoices: [invoice], bank })
  expect(askedOfClient(world, invoice)).toBe(asked)
  expect(coveredAhead(world, invoice) !== undefined).toBe(asked === 0)
})

it('names a matched part among the payments that cover an invoice', () => {
  const invoice = issuedInvoice({ jobId: 'j-a', received: { cents: 5_000, lineIds: ['bk-b'] } })
  const matched = bankLine({ id: 'bk-b', amountCents: 5_000, state: 'matched', date: '2026-09-01' })
  const world = smallWorld({ invoices: [invoice], bank: [matched, proposed(6_900)] })
  expect(coveredAhead(world, invoice)).toEqual({ count: 2, cents: 11_900, on: '2026-10-02' })
})

it('counts no cent for two invoices', () => {
  const invoices = ['inv-0001', 'inv-0002'].map((id) => issuedInvoice({ id, jobId: 'j-a' }))
  const world = smallWorld({ invoices, bank: [waiting(15_000)] })
  expect(invoices.map((invoice) => askedOfClient(world, invoice))).toEqual([0, 8_800])
})
