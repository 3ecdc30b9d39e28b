/*
 * Checks the English sentence on how a job left its plan. Each case changes a few fields of a job
 * that went exactly to plan, so the sentence can come only from those fields.
 */
import { makeTranslator } from '@kavold/ui/core'
import { expect, it } from 'vitest'
import { makeFormat } from '../../blocks/format'
import { job } from '../../data/store/testing-records'
import { text3Same } from '../../data/values/text3'
import type { JobMargin } from '../../data/views/jobs/job-margins'
import { marginDeviation } from './margin-deviation'
import { resultsWords } from './results.i18n'

/** A finished job that took an hour and 10.00 of material, as planned. */
const margin: JobMargin = {
  job: job(),
  title: text3Same('Licht'),
  invoices: [],
  missingReceipts: 0,
  revenueNetCents: 10_000,
  hoursMilli: 1000,
  plannedHoursMilli: 1000,
  materialCents: 1_000,
  plannedMaterialCents: 1_000,
  plannedMarginCents: 5_000,
  plannedPermille: 500,
  achievedMarginCents: 5_000,
  achievedPermille: 500,
  status: 'paid',
  light: 'wait',
}

// 2500 less the planned 1000 thousandths is 1.5 hours, and 1,500 less 1,000 cents is €5.00. In the
// fourth case half an hour was saved; the saving goes unmentioned and only the extra €30.00 is
// told.
it.each<[Partial<JobMargin>, string]>([
  [{ light: 'ok' }, 'Above the plan'],
  [{ hoursMilli: 2500 }, '1.5 hours more'],
  [{ hoursMilli: 2500, materialCents: 1_500 }, '1.5 more hours and €5.00 more material'],
  [{ hoursMilli: 500, materialCents: 4_000 }, '€30.00 more material'],
  [
    { achievedMarginCents: null, missingReceipts: 1 },
    'One expense without a receipt is still missing from the material',
  ],
  [{ achievedMarginCents: null }, 'Receipts may still come'],
  [{ achievedMarginCents: null, revenueNetCents: null }, ''],
])('%o: %s', (more, sentence) => {
  const t = makeTranslator(resultsWords, 'en')
  expect(marginDeviation({ ...margin, ...more }, t, makeFormat('en'))).toBe(sentence)
})
