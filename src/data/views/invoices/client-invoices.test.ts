/*
 * Checks what a client is told about an invoice: its status, whether money is still asked for, its
 * subject, its reminders and the invoice it replaces. Most tests go through read, which puts one
 * invoice into a small world with a fixed day and returns the client's view of it.
 */
import { expect, test } from 'vitest'
import type { Invoice } from '../../records/invoices'
import { draftTitles } from '../../records/vocabulary'
import { smallWorld } from '../../store/testing'
import { bankLine, issuedInvoice } from '../../store/testing-records'
import { text3Same } from '../../values/text3'
import { clientInvoice } from './client-invoices'

/**
 * Further invoices have to be handed in as others, since the view finds related ones by id in the
 * world.
 */
const read = (more: Partial<Invoice>, others: readonly Invoice[] = []) => {
  const invoice = issuedInvoice(more)
  return clientInvoice(smallWorld({ now: '2026-10-05T09:00', invoices: [invoice, ...others] }), invoice)
}

// The last column has no sign: 5 days ahead and 1 day past both come out positive, and the status
// tells them apart. The due day itself still counts as open.
test.each<[string, Partial<Invoice>, string, boolean, number]>([
  ['due in five days', { dueOn: '2026-10-10' }, 'open', true, 5],
  ['due today', { dueOn: '2026-10-05' }, 'open', true, 0],
  ['overdue', { dueOn: '2026-10-04' }, 'overdue', true, 1],
  ['paid', { dueOn: '2026-10-04', paid: { on: '2026-10-05' } }, 'paid', false, 1],
  ['cancelled', { dueOn: '2026-10-10', state: 'cancelled' }, 'cancelled', false, 5],
])('an invoice that is %s', (_, more, status, isPayable, daysFromDue) => {
  expect(read(more)).toMatchObject({ status, isPayable, daysFromDue })
})

// Both payments are noted for the invoice's job. 20,000 cents leave nothing to ask for; 5,000
// don't cover it, so the invoice stays payable and paidAhead is undefined.
test('asks for nothing once more has come ahead for the same work', () => {
  const match = { kind: 'prepayment', jobId: 'j-a', by: 'p-ow', at: '2026-09-30T09:00' } as const
  const ahead = (amountCents: number) => {
    const invoice = issuedInvoice({ jobId: 'j-a' })
    const bank = [bankLine({ state: 'matched', match, amountCents, date: '2026-09-30' })]
    const { isPayable, paidAhead } = clientInvoice(smallWorld({ invoices: [invoice], bank }), invoice)
    return [isPayable, paidAhead?.cents]
  }
  expect([ahead(20_000), ahead(5_000)]).toEqual([
    [false, 20_000],
    [true, undefined],
  ])
})

// A title from draftTitles only names the kind of invoice, so the subtitle steps in, and without
// one there is no subject.
test('says what it is for, not only what kind of invoice it is', () => {
  const subtitle = text3Same('Wallbox')
  expect(read({ title: text3Same('Sockets'), subtitle }).subject).toEqual(text3Same('Sockets'))
  expect(read({ title: draftTitles.deposit, subtitle }).subject).toEqual(subtitle)
  expect(read({ title: draftTitles.invoice }).subject).toBeUndefined()
})

// The sent reminders are given in the wrong order on purpose of the sorting, and the prepared one
// has no sentAt to show.
test('counts only the reminders that went out, the latest last', () => {
  const { remindedAt } = read({
    reminders: [
      { step: 'first', state: 'sent', sentAt: '2026-10-01T09:00' },
      { step: 'reminder', state: 'sent', sentAt: '2026-09-22T09:00' },
      { step: 'second', state: 'prepared' },
    ],
  })
  expect(remindedAt).toEqual(['2026-09-22T09:00', '2026-10-01T09:00'])
})

// Two links are followed: replaces leads to the old invoice, and its cancelledBy to the cancelling
// one. The reason comes from the old invoice's trail.
test('tells which invoice it replaces, and why that was cancelled', () => {
  const reason = text3Same('trip charged twice')
  const old = issuedInvoice({
    id: 'old',
    number: 'R-1',
    state: 'cancelled',
    cancelledBy: 'cancelling',
    trail: [{ at: '2026-09-03T09:00', kind: 'cancellation', facts: { reason } }],
  })
  const cancelling = issuedInvoice({ id: 'cancelling', number: 'R-2', kind: 'cancellation', issuedOn: '2026-09-03' })
  expect(read({ replaces: 'old' }, [old, cancelling]).replaces).toEqual({
    number: 'R-1',
    issuedOn: '2026-09-01',
    cancellation: { number: 'R-2', issuedOn: '2026-09-03' },
    reason,
  })
})
