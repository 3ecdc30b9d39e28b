/*
 * Draws one step of a commission with its texts, its state in a word, and at most one button. The
 * kind of step decides what the button does: reading and counting open their receipt, while
 * proposals and a prepared package lead to the page where the work goes on. A step of the kind
 * "receipt" is something else, namely a missing document, and asks a question while it waits. The
 * answer is sent as a command, and the row redraws from the changed run.
 */
import { Button, SlipStep, useWords } from '@kavold/ui'
import type { ReactNode } from 'react'
import { type Format, useTexts } from '../../blocks/format'
import { useRun } from '../../data/react'
import type { RunChoice, TuviRun } from '../../data/records/assistant'
import { followUpDays } from '../../data/views/offers/offer-details'
import type { RunStep } from '../../data/views/tuvi/runs'
import { type PageTranslator, tuviPageWords } from '../page.i18n'
import { isReceiptStep, type ReceiptStep } from './step-receipt'

interface RunStepRowProps {
  readonly run: TuviRun
  readonly step: RunStep
  /** Its place on the slip, from 1. */
  readonly number: number
  /** Its receipt lies beside the work. */
  readonly isShown: boolean
  readonly onReceipt: (step: ReceiptStep) => void
}

export function RunStepRow({ run, step, number, isShown, onReceipt }: RunStepRowProps) {
  const { t, format } = useTexts(tuviPageWords)
  // The kind and the state together place the question: it appears only under a "receipt" step
  // that is waiting, and goes once the state changes.
  const { kind, s, state } = step
  return (
    <SlipStep
      state={s}
      {...stepTexts(step, t, format)}
      word={stepWord(step, t)}
      action={
        isReceiptStep(kind) ? (
          <Button sm kind="quiet" aria-current={isShown} onClick={() => onReceipt(kind)}>
            {t('receipt')}
            <span className="vh"> {number}</span>
          </Button>
        ) : (
          wayOn(step, t)
        )
      }
      ask={kind === 'receipt' && state === 'waiting' && <ReceiptQuestion runId={run.id} />}
    />
  )
}

/** Every suggestion that the step made has been decided since. */
const isUsedUp = (step: RunStep): boolean => step.kind === 'proposals' && step.facts.n === 0

/** Where the person goes on with what the step has prepared. */
function wayOn(step: RunStep, t: PageTranslator): ReactNode {
  const { kind, state } = step
  // Has to come before the test for proposals, or a step with nothing left to decide would still
  // link to the round.
  if (isUsedUp(step)) return null
  if (kind === 'proposals')
    return (
      <Button sm kind="quiet" to="/runde">
        {t('toRound')}
      </Button>
    )
  // Gives false for the other kinds and for a package that isn't prepared, and React draws nothing
  // for false.
  return (
    kind === 'package' &&
    state === 'prepared' && (
      <Button sm kind="quiet" to="/monat">
        {t('stepPackageGo')}
      </Button>
    )
  )
}

function stepTexts(
  step: RunStep,
  t: PageTranslator,
  format: Format,
): { readonly title: string; readonly meta: string } {
  // Each case narrows the facts to those of its kind. There is no default, so under strict null
  // checks a new kind without a case fails to compile here.
  switch (step.kind) {
    case 'read': {
      const { n, from, to } = step.facts
      return { title: t('stepRead', { n }), meta: t('stepReadMeta', { from: format.date(from), to: format.date(to) }) }
    }
    case 'counted':
      return { title: t('stepCounted', step.facts), meta: t('stepCountedMeta') }
    case 'proposals':
      // With no suggestions left, the title still gets its count of 0, and only the line beneath
      // changes.
      return {
        title: t('stepProposals', step.facts),
        meta: t(step.facts.n === 0 ? 'stepProposalsNone' : 'stepProposalsMeta', step.facts),
      }
    case 'receipt': {
      const { supplier, date } = step.facts
      // Leaves out whichever part is missing, so that no stray comma remains: a supplier without a
      // date gives just the supplier.
      const expense = [supplier, date && format.date(date)].filter(Boolean).join(', ')
      return { title: t('stepReceipt'), meta: t('stepReceiptMeta', { expense }) }
    }
    case 'package':
      return { title: t('stepPackage'), meta: t('stepPackageMeta') }
    case 'found':
      // The number of days is the shared follow-up constant, not a fact of this run.
      return { title: t('stepFound', step.facts), meta: t('stepFoundMeta', { days: followUpDays }) }
    case 'drafted':
      return { title: t('stepDrafted', step.facts), meta: t('stepDraftedMeta') }
    case 'sent':
      return { title: t('stepSent', step.facts), meta: t('stepSentMeta') }
  }
}

function stepWord(step: RunStep, t: PageTranslator): string {
  // The special words come first: a receipt that was answered shows the choice made, and used-up
  // proposals count as done whatever their state says. Only then does the state give the word,
  // except for a prepared package, which has its own.
  if (step.kind === 'receipt' && step.facts.answered) return t(`wordAnswer_${step.facts.answered}`)
  if (isUsedUp(step)) return t('word_done')
  return step.kind === 'package' && step.state === 'prepared' ? t('wordReady') : t(`word_${step.state}`)
}

/** The answer only says who sees to the receipt: nothing is written or sent with it. */
function ReceiptQuestion({ runId }: { readonly runId: string }) {
  const t = useWords(tuviPageWords)
  const run = useRun()
  // Sends the choice for this run and hands over the sentence to say. The two buttons differ only
  // in these two values.
  const answer = (choice: RunChoice, say: string) =>
    run(({ commands }) => commands.tuvi.answerRun(runId, choice), { say })
  return (
    <div className="ask">
      <p>{t('askReceipt')}</p>
      <Button sm onClick={() => answer('request', t('runDecidedRequest'))}>
        {t('askRequest')}
      </Button>
      <Button sm onClick={() => answer('mine', t('runDecidedMine'))}>
        {t('askMine')}
      </Button>
    </div>
  )
}
