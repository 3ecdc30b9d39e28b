/*
 * Follows invoices from issue to sending, reminders and cancellation, along with the bank lines
 * and jobs that change with them. Most tests build a small world, run one or more rules in a
 * transaction and look at the world that results. The order of calls within a transaction matters,
 * since each rule reads what the one before it wrote. The default invoice comes to 11,900 cents
 * gross, and the part payments below are measured against that.
 */
import { expect, test } from 'vitest'
import type { BankLine } from '../records/bank'
import { invoiceTotals } from '../records/figures'
import { lookOn } from '../records/history'
import type { Reminder } from '../records/invoices'
import { owner, run, smallWorld } from '../store/testing'
import { bankLine, customer, invoice, issuedInvoice, job } from '../store/testing-records'
import { text3Same } from '../values/text3'
import { matchBankLine } from './bank'
import { unmatchBankLine } from './bank-unmatch'
import { cancelInvoice, issueInvoice, sendInvoice } from './invoices'
import { postponeReminder, sendReminders } from './reminders'

const draft = invoice()
const reason = text3Same('Anfahrt doppelt')

test('issuing and cancelling share one series, and neither can be undone', () => {
  // The small scheme starts on 1 January and the clock stands at the 4th, so the new invoice falls
  // under it, while the issued one dates from the year before.
  const world = smallWorld({
    now: '2027-01-04T09:00',
    invoices: [draft, issuedInvoice()],
    workspace: { vat: { history: [{ from: '2027-01-01', scheme: 'small' }] } },
  })
  const issued = run(world, (ctx) => issueInvoice(ctx, owner.id, draft.id))
  // The series begins again at 1 in the new year, and payment is due 14 days after issue. The line
  // is charged no VAT but keeps its regular rate of 1900.
  expect(issued.value).toMatchObject({
    number: 'R-2027-0001',
    issuedOn: '2027-01-04',
    dueOn: '2027-01-18',
    look: { scheme: 'small' },
    lines: [{ vatBp: 0, regularBp: 1900 }],
  })
  expect(issued.undo()).toBe(false)

  // Cancels the invoice of 2026, yet the cancellation takes the next number of the current year.
  const { value, world: after, undo } = run(issued.world, (ctx) => cancelInvoice(ctx, owner.id, 'inv-0001', reason))
  const { cancelled, cancellation } = value
  expect(cancellation).toMatchObject({
    id: 'inv-0002',
    number: 'R-2027-0002',
    cancels: 'inv-0001',
    lines: [{ id: 'R-2027-0002-1', qtyMilli: -1000 }],
    trail: [{ kind: 'issued', facts: { checksum: cancellation.checksum, cancels: 'R-2026-0001', reason } }],
  })
  // Quantities are negated, so invoice and cancellation add up to zero.
  expect(invoiceTotals(cancellation).grossCents).toBe(-invoiceTotals(cancelled).grossCents)
  // The link runs both ways: `cancelledBy` here and `cancels` on the cancellation.
  expect(after.invoices.get('inv-0001')).toMatchObject({ state: 'cancelled', cancelledBy: 'inv-0002' })
  expect(undo()).toBe(false)
})

test('a cancellation takes over what its invoice says, not what happened to it', () => {
  // Carries a scheme of its own, along with sending, follow and job details that belong to this
  // invoice alone.
  const old = issuedInvoice({
    look: { ...lookOn(smallWorld().workspace, '2026-09-01'), scheme: 'small' },
    sentAt: '2026-09-01T11:00',
    follow: true,
    jobId: 'j-a',
  })
  const { cancellation } = run(smallWorld({ invoices: [old] }), (ctx) =>
    cancelInvoice(ctx, owner.id, old.id, reason),
  ).value
  // `inv-0001` is held by the cancelled invoice itself, so the cancellation needs another id.
  expect(cancellation.id).toBe('inv-2026-0001')
  expect(cancellation.look?.scheme).toBe('small')
  // The members must be absent, not merely `undefined` by intent: a cancellation has no due date,
  // hasn't been sent and belongs to no job.
  for (const member of ['dueOn', 'sentAt', 'follow', 'jobId']) expect(cancellation).not.toHaveProperty(member)
})

test('a payment is no longer proposed for an invoice that was cancelled', () => {
  const suggestion = { invoiceIds: ['inv-0001'], band: 3, by: 'rules', reasons: [] } as const
  const world = smallWorld({ invoices: [issuedInvoice()], bank: [bankLine({ state: 'suggested', suggestion })] })
  const after = run(world, (ctx) => cancelInvoice(ctx, owner.id, 'inv-0001', reason)).world
  // With its only proposed invoice gone, the line counts as unexplained again.
  expect(after.bank.get('bk-a')?.state).toBe('unknown')
})

test('an incomplete draft says what it lacks first', () => {
  // Both the period and the lines are missing. The refusal names the first and gives the count of
  // 2.
  const empty = invoice({ servicePeriod: null, lines: [] })
  expect(() => run(smallWorld({ invoices: [empty] }), (ctx) => issueInvoice(ctx, owner.id, empty.id))).toThrow(
    'missing {"what":"servicePeriod","count":2}',
  )
})

test('a prepayment comes back as a proposal for the invoice of its job, as far as it fits', () => {
  // Money that is matched to a job and not yet to an invoice.
  const prepaid = (id: string, amountCents: number): BankLine =>
    bankLine({
      id,
      amountCents,
      state: 'matched',
      match: { kind: 'prepayment', jobId: 'j-a', by: owner.id, at: '2026-09-01T09:00' },
    })
  // The three amounts lie below, exactly at and one cent above the gross total of 11,900.
  const world = smallWorld({
    invoices: [{ ...draft, jobId: 'j-a' }],
    jobs: [job({ stage: 'inWork' })],
    bank: [prepaid('bk-part', 5000), prepaid('bk-all', 11_900), prepaid('bk-more', 11_901)],
  })
  const { bank, jobs } = run(world, (ctx) => issueInvoice(ctx, owner.id, draft.id)).world
  expect(jobs.get('j-a')?.stage).toBe('invoiced')
  // 11,900 less 5000 leaves 6900 open, so the proposal is marked as partial and waits for a
  // decision.
  expect(bank.get('bk-part')).toMatchObject({
    state: 'suggested',
    suggestion: { invoiceIds: [draft.id], differenceCents: 6900, reasons: [{}, { kind: 'partial', state: 'wait' }] },
  })
  // The match with the job has to go once the line is only proposed.
  expect(bank.get('bk-part')).not.toHaveProperty('match')
  expect(bank.get('bk-all')?.suggestion?.reasons[1]?.state).toBe('ok')
  // One cent too much doesn't fit the invoice, so this line stays noted for the job.
  expect(bank.get('bk-more')?.state).toBe('matched')
})

test('a prepayment outlives the deposit invoice that was cancelled', () => {
  // Two deposit drafts for one job: the first is issued and cancelled, the second takes its place.
  const deposits = ['inv-first', 'inv-anew'].map((id) => invoice({ id, kind: 'deposit', jobId: 'j-a' }))
  const match = { kind: 'prepayment', jobId: 'j-a', by: owner.id, at: '2026-09-01T09:00' } as const
  const line = bankLine({ state: 'matched', match })
  const world = smallWorld({ invoices: deposits, jobs: [job({ stage: 'confirmed' })], bank: [line] })
  const { value, world: after } = run(world, (ctx) => {
    issueInvoice(ctx, owner.id, 'inv-first')
    cancelInvoice(ctx, owner.id, 'inv-first', reason)
    // Read between the cancellation and the next issue, the only moment at which the line is back
    // with its job.
    const waiting = ctx.world.bank.get('bk-a')
    issueInvoice(ctx, owner.id, 'inv-anew')
    return waiting
  })
  // Equal in full to the line at the start, so no trace of the first proposal is left.
  expect(value).toEqual(line)
  expect(after.bank.get('bk-a')?.suggestion?.invoiceIds).toEqual(['inv-anew'])
})

test('what was paid of a cancelled invoice waits again, or goes back to the job it was noted for', () => {
  const note = { kind: 'prepayment', jobId: 'j-a', by: owner.id, at: '2026-09-01T09:00' } as const
  const prepaid = bankLine({ id: 'bk-noted', amountCents: 2000, state: 'matched', match: note })
  // The lines of 5000 and 2000 cover 7000 of 11,900. The invoice stays partly open, which matters
  // because a paid one can't be cancelled.
  const world = smallWorld({
    invoices: [invoice({ jobId: 'j-a' })],
    jobs: [job({ stage: 'inWork' })],
    bank: [bankLine({ amountCents: 5000, state: 'unknown' }), prepaid],
  })
  const after = run(world, (ctx) => {
    // Issuing comes first: it turns the noted prepayment into a proposal, which can then be
    // matched with the invoice.
    issueInvoice(ctx, owner.id, draft.id)
    for (const id of ['bk-a', 'bk-noted']) matchBankLine(ctx, owner.id, id, [draft.id], { partial: true })
    cancelInvoice(ctx, owner.id, draft.id, reason)
  }).world
  // Each line returns to what it was before, the one to `unknown` and the other to its prepayment.
  expect(after.bank.get('bk-a')).toEqual(world.bank.get('bk-a'))
  expect(after.bank.get('bk-noted')).toEqual(prepaid)
  // The amount received is removed, not left at zero.
  expect(after.invoices.get(draft.id)).not.toHaveProperty('received')
})

test('a deposit leaves its job where it is', () => {
  const deposit = invoice({ kind: 'deposit', jobId: 'j-a' })
  const world = smallWorld({ invoices: [deposit], jobs: [job({ stage: 'confirmed' })] })
  // An ordinary invoice would have moved its job to `invoiced`.
  expect(run(world, (ctx) => issueInvoice(ctx, owner.id, deposit.id)).world.jobs.get('j-a')?.stage).toBe('confirmed')
})

test.each([
  ['a draft', draft, 'draft'],
  ['a paid invoice', issuedInvoice({ paid: { on: '2026-09-10' } }), 'paid'],
  ['a cancellation', issuedInvoice({ kind: 'cancellation' }), 'issued'],
])('%s cannot be cancelled', (_, record, state) => {
  // Only the state in the message is compared. A cancellation is refused although its state is
  // `issued`, because of its kind.
  expect(() =>
    run(smallWorld({ invoices: [record] }), (ctx) => cancelInvoice(ctx, owner.id, record.id, reason)),
  ).toThrow(`"state":"${state}"`)
})

test('an invoice goes out once, to the address of the one who is written to', () => {
  const world = smallWorld({ customers: [customer()], invoices: [issuedInvoice()] })
  const { value, world: after } = run(world, (ctx) => sendInvoice(ctx, owner.id, 'inv-0001'))
  // The trail keeps the address that was used, so it can still be told later where the invoice
  // went.
  expect(value.trail.at(-1)?.facts).toMatchObject({ address: 'ada@adler.example', invoice: 1 })
  expect(() => run(after, (ctx) => sendInvoice(ctx, owner.id, 'inv-0001'))).toThrow('"state":"sent"')
})

test('a letter that is put off to its deadline gives the same time again', () => {
  // The deadline lies seven days after the letter was prepared, and that span is what has to be
  // given again.
  const letter: Reminder = { step: 'first', state: 'prepared', preparedAt: '2026-10-05T07:00', payBy: '2026-10-12' }
  const putOff = (reminder: Reminder, until: string) => {
    const world = smallWorld({ invoices: [issuedInvoice({ reminders: [reminder] })] })
    const after = run(world, (ctx) => postponeReminder(ctx, owner.id, 'inv-0001', until)).world
    return after.invoices.get('inv-0001')?.reminders[0] ?? reminder
  }
  // Put off to the deadline itself, the letter would leave no time to pay, so the deadline moves
  // from the 12th to the 19th.
  const once = putOff(letter, '2026-10-12')
  expect(once).toEqual({ ...letter, postponedUntil: '2026-10-12', payBy: '2026-10-19' })
  // Works on the letter already put off once: the 20th is past its new deadline, and seven more
  // days give the 27th.
  expect(putOff(once, '2026-10-20').payBy).toBe('2026-10-27')
  // The 8th is still before the deadline, which therefore stays.
  expect(putOff(letter, '2026-10-08').payBy).toBe('2026-10-12')
})

test('only invoices that are overdue today are reminded', () => {
  // The first letter is already out and must stay untouched; the second is prepared but put off.
  const reminders: Reminder[] = [
    { step: 'reminder', state: 'sent', sentAt: '2026-09-22T09:00' },
    { step: 'first', state: 'prepared', postponedUntil: '2026-12-01' },
  ]
  const world = smallWorld({
    invoices: [
      issuedInvoice({ reminders }),
      issuedInvoice({ id: 'inv-paid', reminders, paid: { on: '2026-10-01' } }),
      issuedInvoice({ id: 'inv-none' }),
    ],
  })
  // `inv-0001` is passed twice but gets one letter. The paid invoice and the one without a
  // prepared letter are skipped without an error, so the count is 1.
  const { value, world: after } = run(world, (ctx) =>
    sendReminders(ctx, owner.id, ['inv-0001', 'inv-0001', 'inv-paid', 'inv-none']),
  )
  expect(value).toBe(1)
  expect(after.invoices.get('inv-0001')).toMatchObject({
    reminders: [{ sentAt: '2026-09-22T09:00' }, { state: 'sent', sentBy: owner.id }],
    trail: [{ kind: 'reminderSent', facts: { step: 'first', preview: owner.id } }],
  })
  expect(after.invoices.get('inv-paid')?.reminders).toEqual(reminders)
  // Once the letter is out there is nothing left to put off.
  expect(() => run(after, (ctx) => postponeReminder(ctx, owner.id, 'inv-0001', '2026-10-12'))).toThrow('"state":"sent"')
})

test('a letter that went out keeps what was open, also after the part payment is taken back', () => {
  const reminders: Reminder[] = [{ step: 'reminder', state: 'prepared' }]
  const world = smallWorld({ invoices: [issuedInvoice({ reminders })], bank: [bankLine({ amountCents: 5000 })] })
  // The order is the point: 5000 of 11,900 is matched, the letter goes out over the remaining
  // 6900, and only then is the payment taken back.
  const { world: after } = run(world, (ctx) => {
    matchBankLine(ctx, owner.id, 'bk-a', ['inv-0001'], { partial: true })
    sendReminders(ctx, owner.id, ['inv-0001'])
    unmatchBankLine(ctx, owner.id, 'bk-a', 'falsche Rechnung')
  })
  expect(after.invoices.get('inv-0001')).not.toHaveProperty('received')
  // The invoice is fully open again, yet the letter keeps the 6900 it was sent with.
  expect(after.invoices.get('inv-0001')?.reminders).toMatchObject([{ state: 'sent', dueCents: 6900 }])
})
