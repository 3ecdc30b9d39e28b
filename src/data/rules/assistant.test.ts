/*
 * Exercises the assistant's rules against small worlds: answering messages, commissioning and
 * answering runs, the consent and permission settings, and the monthly usage count. A run call
 * yields the rule's value and the resulting world, and a later step sees an earlier one only when
 * that world is passed on. The expected answer time puts the clock at 2026-10-05T09:01, and the
 * other times build on it.
 */
import { expect, test } from 'vitest'
import type { TuviChoice, TuviMessage, TuviRun } from '../records/assistant'
import type { Reminder } from '../records/invoices'
import { DomainError } from '../store/errors'
import { owner, run, smallWorld, trainee } from '../store/testing'
import { issuedInvoice, offer } from '../store/testing-records'
import { text3Same } from '../values/text3'
import { month, paper } from '../views/testing-records'
import { assistUsage } from '../views/tuvi/assist-usage'
import { type AnswerOptions, answerMessage, answerRun, giveRun } from './assistant'
import {
  giveAssistConsent,
  setAssistLevel,
  setAssistLimit,
  setAssistMay,
  withdrawAssistConsent,
} from './assistant-settings'

/**
 * The id comes from the kind, so a world holds one message of each kind and answer can find it by
 * kind.
 */
const message = (kind: TuviMessage['kind'], refs: TuviMessage['refs'] = {}): TuviMessage => ({
  id: `tvm-${kind}`,
  kind,
  order: 'so-a',
  at: '2026-10-05T07:00',
  refs,
})
const prepared: Reminder = { step: 'reminder', state: 'prepared', preparedAt: '2026-10-05T07:00' }
/**
 * The refs decide what an answer can act on: the morning message names an offer, 'opened' and
 * 'payment' name nothing.
 */
const world = smallWorld({
  offers: [offer({ state: 'sent' })],
  invoices: [issuedInvoice({ reminders: [prepared] })],
  papers: [paper()],
  messages: [
    message('morning', { offerId: 'an-0001' }),
    message('opened'),
    message('payment'),
    message('paper', { paperId: 'pp-a' }),
    message('reminder', { invoiceId: 'inv-0001' }),
  ],
})
const answer = (kind: TuviMessage['kind'], choice: TuviChoice, options?: AnswerOptions, by = owner.id) =>
  run(world, (ctx) => answerMessage(ctx, by, `tvm-${kind}`, choice, options))

test('an answer sets its work in motion and stays with the message', () => {
  const followed = answer('morning', 'follow')
  expect(followed.world.offers.get('an-0001')?.followUp).toBe(true)
  expect(followed.value.answered).toEqual({
    choice: 'follow',
    by: owner.id,
    at: '2026-10-05T09:01',
    offerId: 'an-0001',
  })
  // Starts from the world after the first answer; the stored answer blocks a second one, even with
  // a different choice.
  expect(() => run(followed.world, (ctx) => answerMessage(ctx, owner.id, 'tvm-morning', 'later'))).toThrow(
    new DomainError('state', { what: 'tvm-morning', state: 'answered' }),
  )

  expect(answer('paper', 'follow').world.papers.get('pp-a')?.follow).toBe(true)
  // Without hours, 09:01 leads to 13:00 the same day.
  expect(answer('payment', 'later').value.answered?.until).toBe('2026-10-05T13:00')
  // Nine hours on would be 18:01; the message is expected back at 08:00 the next day instead.
  expect(answer('payment', 'later', { hours: 9 }).value.answered?.until).toBe('2026-10-06T08:00')
  expect(answer('payment', 'round').value.answered).not.toHaveProperty('until')

  const called = answer('reminder', 'callFirst', { until: '2026-10-08T09:00' })
  // The reminder keeps only the day of until, while the message below keeps the full time.
  expect(called.world.invoices.get('inv-0001')?.reminders).toEqual([{ ...prepared, postponedUntil: '2026-10-08' }])
  expect(called.value.answered?.until).toBe('2026-10-08T09:00')
})

test('answers that lack something are refused', () => {
  // 'follow' isn't among the allowed answers for this kind, so it fails before an offer is looked
  // for.
  expect(() => answer('opened', 'follow')).toThrow(new DomainError('invalid', { what: 'follow' }))
  expect(() => answer('opened', 'wait')).toThrow(new DomainError('missing', { what: 'until' }))
  // One check covers invoice and time together, so a missing until is reported this way too.
  expect(() => answer('reminder', 'callFirst')).toThrow(new DomainError('missing', { what: 'invoice' }))
  // The right to send is asked for where the reminder is postponed, not where the message is
  // answered.
  expect(() => answer('reminder', 'callFirst', { until: '2026-10-08T09:00' }, trainee.id)).toThrow(
    new DomainError('forbidden', { by: trainee.id, right: 'send' }),
  )
})

test('one commission of a kind at a time, for a month that is open', () => {
  const months = smallWorld({ months: [month(), month({ id: '2026-08', state: 'closed' })] })
  const given = run(months, (ctx) => giveRun(ctx, owner.id, 'monthPrepare', '2026-09'))
  expect(given.value).toMatchObject({
    id: 'K-2026-0001',
    month: '2026-09',
    ask: {
      de: 'Bereite den Monatsabschluss September vor.',
      en: 'Prepare the close of September.',
      tr: 'Eylül ay kapanışını hazırla.',
    },
  })
  // Same kind and month, with the first run still unanswered; the error names that run.
  expect(() => run(given.world, (ctx) => giveRun(ctx, owner.id, 'monthPrepare', '2026-09'))).toThrow(
    new DomainError('exists', { name: 'K-2026-0001' }),
  )
  expect(() => run(months, (ctx) => giveRun(ctx, owner.id, 'monthPrepare', '2026-08'))).toThrow(
    new DomainError('state', { what: '2026-08', state: 'closed' }),
  )

  const answerIt = (from: typeof given.world) => run(from, (ctx) => answerRun(ctx, owner.id, 'K-2026-0001', 'mine'))
  const answered = answerIt(given.world)
  expect(answered.value.answer).toMatchObject({ choice: 'mine', by: owner.id })
  expect(() => answerIt(answered.world)).toThrow(new DomainError('state', { what: 'K-2026-0001', state: 'answered' }))
  // Finished but never answered, so the refusal can only come from done.
  const done: TuviRun = { ...given.value, done: { at: '2026-10-05T10:00', found: 1, drafted: 0, sent: 0 } }
  expect(() => answerIt(smallWorld({ runs: [done] }))).toThrow(
    new DomainError('state', { what: 'K-2026-0001', state: 'done' }),
  )
})

test('the language model works only while the owner consents', () => {
  const level = (from: typeof world) => run(from, (ctx) => setAssistLevel(ctx, owner.id, 'tuvi'))
  expect(() => level(world)).toThrow(new DomainError('state', { what: 'consent' }))
  const consented = run(world, (ctx) => giveAssistConsent(ctx, owner.id)).world
  expect(() => run(consented, (ctx) => giveAssistConsent(ctx, owner.id))).toThrow(
    new DomainError('exists', { what: 'consent' }),
  )
  // Starts at level 'tuvi', so the withdrawal has to lower it to 'checks' as well as clear the
  // consent.
  const withdrawn = run(level(consented).world, (ctx) => withdrawAssistConsent(ctx, owner.id))
  expect(withdrawn.value.assist).toMatchObject({ level: 'checks', consent: null })
  expect(() => run(world, (ctx) => withdrawAssistConsent(ctx, owner.id))).toThrow(
    new DomainError('state', { what: 'noConsent' }),
  )
})

test('what stays with people cannot be granted, and the limit is a whole amount', () => {
  // Only execute is switched; read and prepare must survive the nested copy.
  expect(run(world, (ctx) => setAssistMay(ctx, owner.id, 'offers', 'execute', true)).value.assist.may).toEqual({
    ...world.workspace.assist.may,
    offers: { read: true, prepare: true, execute: true },
  })
  // Even switching the cell off is refused, since fixed cells can't be set either way.
  expect(() => run(world, (ctx) => setAssistMay(ctx, owner.id, 'stamps', 'execute', false))).toThrow(
    new DomainError('state', { what: 'never' }),
  )
  const limit = (cents: number | null) => run(world, (ctx) => setAssistLimit(ctx, owner.id, cents)).value.tuviLimitCents
  expect([limit(0), limit(null)]).toEqual([0, null])
  for (const cents of [-1, 0.5]) expect(() => limit(cents)).toThrow(new DomainError('invalid', { what: 'limit' }))
})

test("the month's work counts messages, commissions and prepared reminders", () => {
  const old = { ...prepared, preparedAt: '2026-09-30T07:00' }
  const used = smallWorld({
    messages: [message('opened'), { ...message('payment'), at: '2026-09-30T07:00' }],
    runs: [{ id: 'K-2026-0001', kind: 'followUps', ask: text3Same(''), by: owner.id, at: '2026-10-01T07:00' }],
    invoices: [issuedInvoice({ reminders: [old, prepared] })],
  })
  // One October message, one run and one reminder prepared in October make 3; the message and the
  // reminder of 30 September don't count.
  expect(assistUsage(used)).toEqual({ month: '2026-10', rules: 3, checks: 0, language: 0, spentCents: 0 })
})
