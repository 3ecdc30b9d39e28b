/*
 * Shows one commission as a slip: who gave it and when, how far it is, and its steps in order. The
 * steps are derived from the run and the world, and their progress decides whether the slip rings.
 * Which receipt is open is held by the parent; a step row only reports the wish to see one.
 */
import { SlipCard } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useWorld } from '../../data/react'
import type { TuviRun } from '../../data/records/assistant'
import { stampClock, stampDate } from '../../data/values/dates'
import { runProgress, runSteps } from '../../data/views/tuvi/runs'
import { tuviPageWords } from '../page.i18n'
import { RunStepRow } from './run-step-row'
import { runState } from './run-texts'
import type { ReceiptStep } from './step-receipt'

interface RunSlipProps {
  readonly run: TuviRun
  /** The step whose receipt lies beside the work. */
  readonly shownReceipt: ReceiptStep | undefined
  readonly onReceipt: (step: ReceiptStep) => void
}

/** A commission with its steps, and the one question on which it waits. */
export function RunSlip({ run, shownReceipt, onReceipt }: RunSlipProps) {
  const { t, format } = useTexts(tuviPageWords)
  const world = useWorld()
  // The rows are keyed by the kind of step, so a kind may occur only once in a run. Their numbers
  // come from the place in this list, starting at 1.
  const steps = runSteps(world, run)
  // A waiting step sets both the slip's state and its ringing. The note below the slip depends on
  // the last step instead, and only shows while the run isn't done.
  const { waiting } = runProgress(steps)
  const name = world.people.get(run.by)?.name
  const day = stampDate(run.at)
  return (
    <>
      <SlipCard
        number={run.id}
        state={waiting ? 'wait' : 'ok'}
        ringing={waiting}
        commission={t('quote', { text: format.text(run.ask) })}
        by={
          day === stampDate(world.now)
            ? t('runByToday', { name, time: stampClock(run.at) })
            : t('runByDate', { name, date: format.date(day, 'weekday') })
        }
        progress={runState(run, steps, t)}
        steps={steps.map((step, place) => (
          <RunStepRow
            key={step.kind}
            run={run}
            step={step}
            number={place + 1}
            isShown={step.kind === shownReceipt}
            onReceipt={onReceipt}
          />
        ))}
        not={[t('notAssign'), t('notNumber'), t('notClose')]}
        foot={[t('slipFootRules'), t('slipFootModels'), t('slipFootCost', { cost: format.money(0) })]}
      />
      {!run.done && steps.at(-1)?.state === 'prepared' && <p className="small muted slip-done">{t('slipDone')}</p>}
    </>
  )
}
