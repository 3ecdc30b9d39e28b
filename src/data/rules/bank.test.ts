/*
 * Tests how bank lines are matched to invoices and jobs, and how that is taken back. A case builds
 * a small world, runs a rule and inspects the returned line or the resulting world; longer cases
 * feed that world into the next step. Amounts are in cents, and the two shared invoices belong to
 * the same job, so differences and job stages are easy to follow.
 */
import { describe, expect, it, test } from 'vitest'
import type { BankLine, MatchOptions } from '../records/bank'
import type { Invoice } from '../records/invoices'
import { owner, run, smallWorld, trainee } from '../store/testing'
import { bankLine, issuedInvoice, job } from '../store/testing-records'
import { amountDue } from '../views/invoices/invoices'
import { dismissSuggestion, matchBankLine, recordPrepayment } from './bank'
import { unmatchBankLine } from './bank-unmatch'

// Both come to 119.00.
const first = issuedInvoice({ id: 'inv-1', number: 'R-1', jobId: 'j-a' })
const second = issuedInvoice({ id: 'inv-2', number: 'R-2', jobId: 'j-a' })

const suggesting = (id: string, invoiceIds: string[], alternativeIds: string[] = []): BankLine =>
  bankLine({ id, state: 'suggested', suggestion: { invoiceIds, alternativeIds, band: 2, by: 'rules', reasons: [] } })

/**
 * Puts one line of the given amount in a world with both invoices, whichever ids are then named.
 */
const match = (amountCents: number, ids: readonly string[], options?: MatchOptions) =>
  run(smallWorld({ bank: [bankLine({ amountCents })], invoices: [first, second] }), (ctx) =>
    matchBankLine(ctx, owner.id, 'bk-a', ids, options),
  )

describe('matching', () => {
  // With 11,900 due on each invoice, the exact amount counts as whole even if partial is allowed,
  // 11,400 leaves 500 to write off, and 5,000 is a part.
  it.each<[number, string[], MatchOptions, string]>([
    [11_900, ['inv-1'], {}, 'invoice'],
    [11_900, ['inv-1'], { partial: true }, 'invoice'],
    [23_800, ['inv-1', 'inv-2'], {}, 'split'],
    [11_400, ['inv-1'], { writeOffSmall: true }, 'smallAmount'],
    [5_000, ['inv-1'], { partial: true }, 'partial'],
  ])('%i cents for %j with %j', (cents, ids, options, kind) => {
    const { value, world } = match(cents, ids, options)
    expect(value).toMatchObject({ state: 'matched', match: { kind, invoiceIds: ids, code: expect.any(String) } })
    // A part leaves the invoice unpaid; the other kinds mark it paid.
    expect(world.invoices.get('inv-1')?.paid !== undefined).toBe(kind !== 'partial')
  })

  // Refused in turn: 1 cent short without an option, 501 short where 500 was still small enough,
  // 100 too much, a part spread over two invoices, and one invoice named twice, which is due only
  // once: 11,900 less 23,800 is -11,900.
  it.each<[number, string[], MatchOptions, number]>([
    [11_899, ['inv-1'], {}, 1],
    [11_399, ['inv-1'], { writeOffSmall: true }, 501],
    [12_000, ['inv-1'], { writeOffSmall: true, partial: true }, -100],
    [20_000, ['inv-1', 'inv-2'], { partial: true }, 3_800],
    [23_800, ['inv-1', 'inv-1'], {}, -11_900],
  ])('refuses %i cents for %j with %j', (cents, ids, options, difference) => {
    expect(() => match(cents, ids, options)).toThrow(
      expect.objectContaining({ code: 'mismatch', facts: { due: cents + difference, paid: cents, difference } }),
    )
  })

  it.each<[Partial<Invoice>, string]>([
    [{ state: 'draft' }, 'draft'],
    [{ state: 'cancelled' }, 'cancelled'],
    [{ paid: { on: '2026-09-20' } }, 'paid'],
  ])('refuses an invoice that asks for no money: %j', (more, state) => {
    const world = smallWorld({ bank: [bankLine()], invoices: [{ ...first, ...more }] })
    expect(() => run(world, (ctx) => matchBankLine(ctx, owner.id, 'bk-a', ['inv-1']))).toThrow(
      expect.objectContaining({ code: 'state', facts: { what: 'R-1', state } }),
    )
  })

  it('takes paid invoices out of the other suggestions', () => {
    // inv-3 is never looked up: suggestions are filtered by id alone.
    const bank = [
      bankLine({ amountCents: 23_800 }),
      suggesting('bk-both', ['inv-1'], ['inv-2']),
      suggesting('bk-one', ['inv-2', 'inv-3']),
      suggesting('bk-other', ['inv-1'], ['inv-3']),
    ]
    const { world } = run(smallWorld({ bank, invoices: [first, second] }), (ctx) =>
      matchBankLine(ctx, owner.id, 'bk-a', ['inv-1', 'inv-2']),
    )
    // Both of its invoices are paid, so no suggestion is left and the line is unknown again.
    expect(world.bank.get('bk-both')).toEqual(bankLine({ id: 'bk-both' }))
    // bk-one keeps the second of its first choices; in bk-other the alternative inv-3 moves up,
    // because inv-1 was the only first choice.
    const left = { state: 'suggested', suggestion: { invoiceIds: ['inv-3'], alternativeIds: [], band: 2 } }
    expect(world.bank.get('bk-one')).toMatchObject(left)
    expect(world.bank.get('bk-other')).toMatchObject(left)
  })
})

test('a part and the rest pay an invoice; they are undone in the other order', () => {
  const world = smallWorld({
    bank: [
      bankLine({ id: 'bk-1', amountCents: 5_000, date: '2026-10-03' }),
      bankLine({ id: 'bk-2', amountCents: 6_900 }),
    ],
    invoices: [first],
  })
  const part = run(world, (ctx) => matchBankLine(ctx, owner.id, 'bk-1', ['inv-1'], { partial: true })).world
  // What is due is 11,900 less the part of 5,000.
  expect([...part.invoices.values()].map(amountDue)).toEqual([6_900])
  const paid = run(part, (ctx) => matchBankLine(ctx, owner.id, 'bk-2', ['inv-1'])).world
  // The invoice counts as paid on 2026-10-03, the date of bk-1, though bk-2 completes the payment.
  expect(paid.invoices.get('inv-1')?.paid).toMatchObject({ on: '2026-10-03', bankLineId: 'bk-2' })

  // The spaces around the reason check that it is tidied before it is stored.
  const undo = (from: typeof world, lineId: string) =>
    run(from, (ctx) => unmatchBankLine(ctx, owner.id, lineId, ' falsch ')).world
  // The part can't go first, since the payment of the rest counted on it.
  expect(() => undo(paid, 'bk-1')).toThrow('{"what":"R-1","state":"paid"}')
  const after = undo(undo(paid, 'bk-2'), 'bk-1')
  // The trail is compared apart because undoing adds to it; everything else must be as before. The
  // fallback to first only satisfies the type.
  const { trail, ...invoice } = after.invoices.get('inv-1') ?? first
  expect({ ...invoice, trail: [] }).toEqual(first)
  expect(trail.at(-1)).toMatchObject({ kind: 'matched', by: owner.id, facts: { undone: 'falsch' } })
  expect(after.bank).toEqual(world.bank)
})

test('a job is paid with its last invoice, cancelled ones aside, and invoiced again when a payment goes', () => {
  const world = smallWorld({
    bank: [bankLine({ id: 'bk-1' }), bankLine({ id: 'bk-2' })],
    invoices: [first, second, issuedInvoice({ id: 'inv-0', state: 'cancelled' })],
    jobs: [job({ stage: 'invoiced', invoiceIds: ['inv-0', 'inv-1', 'inv-2'] })],
  })
  // The cancelled inv-0 doesn't hold the job back; after this step only inv-2 does.
  const one = run(world, (ctx) => matchBankLine(ctx, owner.id, 'bk-1', ['inv-1'])).world
  expect(one.jobs.get('j-a')?.stage).toBe('invoiced')
  const both = run(one, (ctx) => matchBankLine(ctx, owner.id, 'bk-2', ['inv-2'])).world
  expect(both.jobs.get('j-a')?.stage).toBe('paid')
  // One payment taken back is enough, although inv-2 stays paid.
  const undone = run(both, (ctx) => unmatchBankLine(ctx, owner.id, 'bk-1', 'falsch')).world
  expect(undone.jobs.get('j-a')?.stage).toBe('invoiced')
})

test('a prepayment names its job and can be undone; the matches of rules and receipts cannot', () => {
  const at = '2026-10-01T09:00'
  const world = smallWorld({
    jobs: [job()],
    bank: [
      suggesting('bk-a', ['inv-1']),
      bankLine({ id: 'bk-rule', state: 'matched', match: { kind: 'rule', ruleId: 'r-a', by: owner.id, at } }),
      bankLine({ id: 'bk-rc', state: 'matched', match: { kind: 'receipt', receiptId: 'rc-a', by: owner.id, at } }),
    ],
  })
  const noted = run(world, (ctx) => recordPrepayment(ctx, owner.id, 'bk-a', 'j-a'))
  expect(noted.value).toMatchObject({ state: 'matched', match: { kind: 'prepayment', jobId: 'j-a' } })
  expect(noted.value).not.toHaveProperty('suggestion')
  // Comes back as a plain unknown line: the suggestion it had before the prepayment isn't
  // restored.
  expect(run(noted.world, (ctx) => unmatchBankLine(ctx, owner.id, 'bk-a', 'falsch')).value).toEqual(bankLine())
  for (const id of ['bk-rule', 'bk-rc']) {
    // The lines are matched, but their kinds rule out undoing; the error reports the unchanged
    // state.
    expect(() => run(world, (ctx) => unmatchBankLine(ctx, owner.id, id, 'falsch'))).toThrow('"state":"matched"')
  }
})

test('only a suggestion can be dismissed, and only with the right to match', () => {
  const world = smallWorld({ bank: [suggesting('bk-a', ['inv-1']), bankLine({ id: 'bk-b' })] })
  expect(run(world, (ctx) => dismissSuggestion(ctx, owner.id, 'bk-a')).value).toEqual(bankLine())
  expect(() => run(world, (ctx) => dismissSuggestion(ctx, owner.id, 'bk-b'))).toThrow('"state":"unknown"')
  expect(() => run(world, (ctx) => dismissSuggestion(ctx, trainee.id, 'bk-a'))).toThrow('forbidden')
})
