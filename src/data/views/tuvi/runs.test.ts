/*
 * Reads commissions back as steps and counts them. The shared world has a September with three
 * bank lines and two expenses that lack a receipt; the table then varies the world, the answer or
 * the kind to see how the progress reacts.
 */
import { expect, it } from 'vitest'
import type { RunChoice, TuviRun } from '../../records/assistant'
import { smallWorld } from '../../store/testing'
import { bankLine } from '../../store/testing-records'
import { text3Same } from '../../values/text3'
import { month, receipt } from '../testing-records'
import { runProgress, runSteps } from './runs'

/**
 * A case may change the kind and leave the month set, as runSteps does not read the month for
 * follow-ups.
 */
const run = (more: Partial<TuviRun> = {}): TuviRun => ({
  id: 'K-2026-0001',
  kind: 'monthPrepare',
  ask: text3Same('Bereite vor.'),
  by: 'p-ow',
  at: '2026-10-05T08:40',
  month: '2026-09',
  ...more,
})
const answered = (choice: RunChoice) => run({ answer: { choice, at: '2026-10-05T09:00', by: 'p-ow' } })

/**
 * Booked to line "paid", from which the receipt step takes its date.
 */
const noReceipt = receipt({ document: null, state: 'missing', booking: { kind: 'line', bankLineId: 'paid' } })
const inSeptember = { date: '2026-09-29' }
/**
 * Line "later" keeps the default date outside September, so it must add neither to the lines read
 * nor to the suggested ones.
 */
const world = smallWorld({
  months: [month()],
  bank: [
    bankLine({ id: 'paid', ...inSeptember, state: 'matched' }),
    bankLine({ id: 'suggested', ...inSeptember, state: 'suggested' }),
    bankLine({ id: 'unknown', ...inSeptember }),
    bankLine({ id: 'later', state: 'suggested' }),
  ],
  receipts: [noReceipt, { ...noReceipt, id: 'rc-b' }],
})

it('reads the steps of a month off its records', () => {
  expect(runSteps(world, run())).toMatchObject([
    { kind: 'read', facts: { n: 3, from: '2026-09-01', to: '2026-09-30' } },
    { kind: 'counted', facts: { matched: 1, rest: 2, suggested: 1, unknown: 1 } },
    { kind: 'proposals', facts: { n: 1 } },
    { kind: 'receipt', state: 'waiting', facts: { date: '2026-09-29' } },
    { kind: 'package', state: 'planned' },
  ])
})

// Prepared steps count as done. While the receipt waits, the package is only planned, which makes
// 3 of 5; the answer settles both. With no receipt missing that step drops out and the total is 4.
it.each([
  ['a missing receipt', world, run(), { done: 3, total: 5, waiting: true }],
  ['its answer', world, answered('mine'), { done: 5, total: 5, waiting: false }],
  ['no missing receipt', smallWorld({ months: [month()] }), run(), { done: 4, total: 4, waiting: false }],
  ['an unknown month', smallWorld(), run(), { done: 0, total: 0, waiting: false }],
  [
    'follow-ups that are done',
    world,
    run({ kind: 'followUps', done: { at: '2026-10-05T09:00', found: 3, drafted: 2, sent: 1 } }),
    { done: 3, total: 3, waiting: false },
  ],
])('counts the steps with %s', (_, world, run, progress) => {
  expect(runProgress(runSteps(world, run))).toEqual(progress)
})
