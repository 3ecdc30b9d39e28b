/*
 * Puts a commission's name and progress into words, for the list and for the slip.
 */
import type { Format } from '../../blocks/format'
import type { TuviRun } from '../../data/records/assistant'
import { type RunStep, runProgress } from '../../data/views/tuvi/runs'
import type { PageTranslator } from '../page.i18n'

export const runName = ({ kind, month }: TuviRun, t: PageTranslator, format: Format): string =>
  t(`runName_${kind}`, { month: month && format.monthName(month) })

/** How far a commission is, in a few words. */
export function runState(run: TuviRun, steps: readonly RunStep[], t: PageTranslator): string {
  // A finished run is told from its own record, without looking at the steps.
  if (run.done) return t('runStateFinished', run.done)
  const { done, total, waiting } = runProgress(steps)
  if (waiting) return t('runStateWaiting', { done, total })
  // The last step decides. If it is done, so is the run; otherwise, or without any steps, it reads
  // as ready.
  return t(steps.at(-1)?.state === 'done' ? 'runStateDone' : 'runStateReady', { done, total })
}
