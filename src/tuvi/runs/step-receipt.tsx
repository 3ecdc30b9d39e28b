/*
 * Shows the receipt of a reading or counting step: what was taken in, with which tool, and what
 * came of it. The steps are derived again from the run and the world, and the one asked for is
 * found by its kind. Its facts then go to the part that fits that kind.
 */
import { KeyValueRows, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useWorld } from '../../data/react'
import type { TuviRun } from '../../data/records/assistant'
import { type RunStep, type RunStepOf, runSteps } from '../../data/views/tuvi/runs'
import { tuviPageWords } from '../page.i18n'

/** The steps that only read: their receipt says what was read, and with what. */
export type ReceiptStep = 'read' | 'counted'

/**
 * Narrows the type as well, so callers can pass the kind on as a receipt step. The kind named
 * "receipt" isn't one of them.
 */
export const isReceiptStep = (kind: RunStep['kind']): kind is ReceiptStep => kind === 'read' || kind === 'counted'

interface StepReceiptProps {
  readonly run: TuviRun
  readonly step: ReceiptStep
}

/** How a step of a commission was made. */
export function StepReceipt({ run, step: kind }: StepReceiptProps) {
  const t = useWords(tuviPageWords)
  const steps = runSteps(useWorld(), run)
  // A kind that the run lacks gives -1, and reading that place gives undefined, so nothing is
  // drawn. Otherwise the place plus 1 is the number the step has on the slip: the second step
  // shows 2.
  const place = steps.findIndex((step) => step.kind === kind)
  const step = steps[place]
  if (!step) return null
  return (
    <>
      <h2>{t('receiptTitle', { n: place + 1 })}</h2>
      {step.kind === 'read' && <ReadFacts step={step} />}
      {step.kind === 'counted' && <CountedFacts step={step} />}
    </>
  )
}

function ReadFacts({ step: { facts } }: { readonly step: RunStepOf<'read'> }) {
  const { t, format } = useTexts(tuviPageWords)
  // Renamed because this text takes its number as "count", not as "n".
  const { from, to, n: count } = facts
  return (
    <>
      <p className="sub">{t('receiptRead', { from: format.date(from), to: format.date(to), count })}</p>
      <KeyValueRows
        rows={[
          { dt: t('kvTool'), dd: t('kvToolRead') },
          { dt: t('kvLevel'), dd: t('kvLevelValue') },
          { dt: t('kvOut'), dd: t('kvOutRead') },
          { dt: t('kvCost'), dd: format.money(0), num: true },
        ]}
      />
    </>
  )
}

function CountedFacts({ step: { facts } }: { readonly step: RunStepOf<'counted'> }) {
  const t = useWords(tuviPageWords)
  // The matched lines fill one row; the rest goes into the next, together with how many are
  // suggested and how many unknown.
  const { matched, rest, suggested, unknown } = facts
  return (
    <>
      <p className="sub">{t('receiptCounted')}</p>
      <KeyValueRows
        rows={[
          { dt: t('kvCounted'), dd: t('kvCountedValue', { n: matched }) },
          { dt: t('kvOpen'), dd: t('kvOpenValue', { n: rest, sug: suggested, unk: unknown }) },
          { dt: t('kvEstimated'), dd: t('kvEstimatedValue') },
          { dt: t('kvLevel'), dd: t('kvLevelValue') },
          { dt: t('kvTool'), dd: t('kvToolCount') },
        ]}
      />
    </>
  )
}
