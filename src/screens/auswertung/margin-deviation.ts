/*
 * Picks one sentence by going through the cases in order: a margin not yet known, a job with a
 * good light, then hours and material above the plan.
 */
import type { Translator } from '@kavold/ui/core'
import type { Format } from '../../blocks/format'
import type { JobMargin } from '../../data/views/jobs/job-margins'
import type { resultsWords } from './results.i18n'

type ResultsTranslator = Translator<(typeof resultsWords)['en']>

/** Where the job left its plan, or why that can't be told yet. Empty when there is nothing to say. */
export function marginDeviation(margin: JobMargin, t: ResultsTranslator, format: Format): string {
  const { missingReceipts: n, revenueNetCents } = margin
  // Missing receipts are told first, even when the revenue is null as well.
  if (margin.achievedMarginCents === null) {
    if (n > 0) return t('missingExpenses', { n })
    return revenueNetCents === null ? '' : t('receiptsMayCome')
  }
  if (margin.light === 'ok') return t('devOver')
  // Positive means more than planned. Anything saved is left out, so a job below plan in both
  // gives an empty string.
  const hoursMilli = margin.hoursMilli - margin.plannedHoursMilli
  const materialCents = margin.materialCents - margin.plannedMaterialCents
  const hours = format.hoursShort(hoursMilli)
  const sum = format.money(materialCents)
  if (hoursMilli > 0 && materialCents > 0) return t('devBoth', { hours, sum })
  if (hoursMilli > 0) return t('devHours', { hours })
  return materialCents > 0 ? t('devMaterial', { sum }) : ''
}
