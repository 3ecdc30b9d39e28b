/*
 * Checks the dunning schedule in three parts: the dates and path of a single invoice, the runs and
 * due letters across a world's invoices, and the letters held back because a bank line seems to
 * pay them. The first part passes its own intervals in, while the others use the settings of the
 * small world.
 */
import { describe, expect, it } from 'vitest'
import type { Invoice, Reminder } from '../../records/invoices'
import { smallWorld } from '../../store/testing'
import { bankLine, issuedInvoice } from '../../store/testing-records'
import { isMessageOpen } from '../tuvi/messages'
import {
  currentDunningRun,
  dueReminders,
  dunningPath,
  nextReminderStep,
  reminderStepDate,
  reminderStepDue,
  remindersHeldBack,
} from './dunning'

/**
 * The first three count days from the due day, minGap from the letter sent before.
 */
const dunning = { reminderAfter: 7, firstAfter: 14, secondAfter: 28, minGap: 7 }
const sent = (step: Reminder['step'], day: string): Reminder => ({ step, state: 'sent', sentAt: `${day}T09:00` })
const dueInvoice = (...reminders: Reminder[]): Invoice => issuedInvoice({ dueOn: '2026-09-01', reminders })

describe('the schedule of one invoice', () => {
  // The later of two days wins. For the first letter, the 1st plus 14 is the 15th: a reminder sent
  // on the 20th pushes it to the 27th, one sent on the 5th would allow the 12th and so leaves the
  // 15th. For the second, the 1st plus 28 is the 29th, unless a letter of the 25th plus 7 moves it
  // to 2 October.
  it.each([
    ['reminder', [], '2026-09-08'],
    ['first', [sent('reminder', '2026-09-20')], '2026-09-27'],
    ['first', [sent('reminder', '2026-09-05')], '2026-09-15'],
    ['second', [sent('reminder', '2026-09-10'), sent('first', '2026-09-20')], '2026-09-29'],
    ['second', [sent('reminder', '2026-09-10'), sent('first', '2026-09-25')], '2026-10-02'],
  ] as const)('%s may go out case %#', (step, reminders, date) => {
    const invoice = dueInvoice(...reminders)
    expect(reminderStepDate(invoice, step, dunning)).toBe(date)
    // No step is passed here: the function finds the next one itself, and the date it may go out
    // is already included.
    expect(reminderStepDue(invoice, dunning, date)).toBe(true)
    expect(reminderStepDue(invoice, dunning, '2026-09-01')).toBe(false)
  })

  // A prepared letter counts as written, so the next step is the second. It has no sent date yet,
  // and the date shown for the second is the 1st plus 28 days.
  it('shows the path up to the first letter that is not written', () => {
    const invoice = dueInvoice(sent('reminder', '2026-09-20'), { step: 'first', state: 'prepared' })
    expect(nextReminderStep(invoice)).toBe('second')
    expect(dunningPath(invoice, dunning)).toEqual([
      { kind: 'due', date: '2026-09-01' },
      { kind: 'sent', step: 'reminder', date: '2026-09-20' },
      { kind: 'prepared', step: 'first' },
      { kind: 'from', step: 'second', date: '2026-09-29' },
    ])
  })

  // What was already sent stays in the path; just the outlook on a next letter disappears.
  it('leads to no further letter once nothing is owed', () => {
    const invoice = { ...dueInvoice(sent('reminder', '2026-09-20')), state: 'cancelled' } as const
    expect(dunningPath(invoice, dunning).map(({ kind }) => kind)).toEqual(['due', 'sent'])
  })

  it('has no letters without a due day', () => {
    // Takes the key out altogether, so the invoice has no dueOn at all.
    const { dueOn: _, ...undated } = dueInvoice()
    expect(dunningPath(undated, dunning)).toEqual([])
    expect(reminderStepDue(undated, dunning, '2026-12-01')).toBe(false)
  })
})

describe('the letters of all invoices', () => {
  const letter = (more: Partial<Reminder> = {}): Reminder => ({
    step: 'reminder',
    state: 'prepared',
    preparedAt: '2026-10-05T06:00',
    ...more,
  })
  const record = (id: string, reminder: Reminder, more: Partial<Invoice> = {}) =>
    issuedInvoice({ id, number: id, reminders: [reminder], ...more })
  // The ids say what is special about a record. They serve as invoice numbers too, which matters
  // for the expected order.
  const world = smallWorld({
    invoices: [
      record('first', letter({ step: 'first' })),
      record('sent', letter({ state: 'sent' }), { paid: { on: '2026-10-05' } }),
      record('paid', letter(), { paid: { on: '2026-10-05' } }),
      record('put-off', letter({ postponedUntil: '2026-10-06' })),
      record('back-today', letter({ postponedUntil: '2026-10-05' })),
      record('earlier', letter({ preparedAt: '2026-10-01T06:00' })),
    ],
  })
  const ids = (letters: readonly { readonly invoice: Invoice }[] | undefined) =>
    letters?.map(({ invoice }) => invoice.id)

  it('keep in the latest run what was sent, and drop what nobody owes any more', () => {
    expect(currentDunningRun(world)?.date).toBe('2026-10-05')
    // The sent letter stays although its invoice is paid, while the unsent one of the paid invoice
    // drops out. The one prepared on the 1st belongs to an older run. Reminders come before the
    // first letter, and within a step the order follows the numbers.
    expect(ids(currentDunningRun(world)?.letters)).toEqual(['back-today', 'put-off', 'sent', 'first'])
    expect(currentDunningRun(smallWorld({ invoices: [issuedInvoice()] }))).toBeNull()
  })

  it('are due today unless put off or moot', () => {
    // Letters of older runs are due as well, and one put off until today is back today.
    expect(ids(dueReminders(world))).toEqual(['back-today', 'earlier', 'first'])
  })

  // The message dates from the 5th. It is closed for the letter prepared on the 1st, even though
  // that letter is still due.
  it.each([
    ['first', true],
    ['paid', false],
    ['sent', false],
    ['earlier', false],
  ])('keep the assistant’s message about %s open: %s', (invoiceId, open) => {
    const message = { id: 'm', kind: 'reminder', order: 'so', at: '2026-10-05T07:00', refs: { invoiceId } } as const
    expect(isMessageOpen(world, message)).toBe(open)
  })
})

it('holds letters back while the money seems to be here, by customer and bank line', () => {
  // Names four invoices, but two drop out: one already has its letter written, and the other fell
  // due only on the 4th. The fifth invoice isn't named by the line.
  const line = bankLine({
    state: 'suggested',
    suggestion: { invoiceIds: ['b', 'a', 'written', 'young'], band: 3, by: 'rules', reasons: [] },
  })
  const world = smallWorld({
    bank: [line],
    invoices: [
      issuedInvoice({ id: 'b', number: 'R-2' }),
      issuedInvoice({ id: 'a', number: 'R-1' }),
      issuedInvoice({ id: 'written', reminders: [{ step: 'reminder', state: 'prepared' }] }),
      issuedInvoice({ id: 'young', dueOn: '2026-10-04' }),
      issuedInvoice({ id: 'unnamed' }),
    ],
  })
  const groups = remindersHeldBack(world).map((group) => [group.line.id, group.invoices.map((invoice) => invoice.id)])
  // The invoices come in order of their numbers, R-1 before R-2, although the line names b first.
  expect(groups).toEqual([['bk-a', ['a', 'b']]])
})
