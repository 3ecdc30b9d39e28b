/*
 * Builds the steps of a trail from a paper's record and today's date, and keeps nothing. The trail
 * opens with the date the paper has counted from. A renewal on record decides the rest; without
 * one, the date from renewalDueOn does.
 */
import type { StepTrail } from '@kavold/ui'
import type { ComponentProps } from 'react'
import type { Format } from '../blocks/format'
import type { Paper } from '../data/records/papers'
import type { CivilDate } from '../data/values/dates'
import { renewalDueOn } from '../data/views/papers/papers'
import type { FolderTranslator } from './state-text'

type Steps = ComponentProps<typeof StepTrail>['steps']

/** The path of a paper's renewal, from the version that counts to the next one. */
export function renewalTrailSteps(paper: Paper, today: CivilDate, t: FolderTranslator, format: Format): Steps {
  const { validFrom, issuedOn, renewal } = paper
  const since = { s: 'ok', label: t('stepSince', { date: format.date(validFrom ?? issuedOn, 'numeric') }) } as const
  const next = { label: t('stepNew') }

  if (renewal?.stage === 'draft')
    return [since, { current: true, label: t('stepDraft') }, { label: t('stepApply') }, next]
  // Any stage but draft counts as applied; without appliedOn the step shows today.
  if (renewal) {
    const date = format.date(renewal.appliedOn ?? today, 'numeric')
    return [since, { s: 'ok', label: t('stepDraft') }, { current: true, label: t('stepApplied', { date }) }, next]
  }

  const reminderOn = renewalDueOn(paper)
  if (reminderOn === null) return [since]
  // A paper that came so late was never brought up.
  if (reminderOn < issuedOn) return [since, { ...next, current: true }]
  const label = t('stepReminder', { date: format.dated(reminderOn, today) })
  // On the reminder day itself the reminder is already done: with both dates at 2026-10-04 the new
  // paper is the current step.
  return reminderOn > today
    ? [since, { current: true, label }, next]
    : [since, { s: 'ok', label }, { ...next, current: true }]
}
