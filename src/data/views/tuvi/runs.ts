/*
 * Works out the steps of a commission and counts how many are behind it. A month preparation is
 * rebuilt from the month's checks, bank lines and receipts, so its steps can change although the
 * run did not. Other kinds are read from the result in run.done. Both ways give the same union of
 * steps, so runProgress can count them without knowing the kind.
 */
import type { Light } from '@kavold/ui/core'
import type { RunChoice, TuviRun } from '../../records/assistant'
import type { World } from '../../records/world'
import { type CivilDate, endOfMonth, type MonthId, monthOf } from '../../values/dates'
import { descending, groupBy } from '../../values/lists'
import { monthState, receiptsOfMonth } from '../months/months'
import { oncePerWorld } from '../once'
import { bankLineOfReceipt } from '../receipts/account'

/** `waiting` for the person, `planned` until nothing before it waits. */
type RunStepState = 'done' | 'prepared' | 'waiting' | 'planned'

/**
 * The kind fixes the shape of the facts. The light and the state are set separately: a receipt
 * step that is done can have the light "sign" or "ok".
 */
interface Step<Kind extends string, Facts> {
  readonly kind: Kind
  readonly s: Extract<Light, 'ok' | 'sug' | 'wait' | 'sign' | 'none'>
  readonly state: RunStepState
  readonly facts: Facts
}
interface Counted {
  readonly n: number
}

/** A step of a commission. Steps are read off the records each time: nothing stores how far the assistant is. */
export type RunStep =
  | Step<'read', Counted & { readonly from: CivilDate; readonly to: CivilDate }>
  | Step<
      'counted',
      { readonly matched: number; readonly rest: number; readonly suggested: number; readonly unknown: number }
    >
  | Step<'proposals', Counted>
  | Step<
      'receipt',
      { readonly supplier: string; readonly date: CivilDate | undefined; readonly answered: RunChoice | undefined }
    >
  | Step<'package', { readonly month: MonthId }>
  | Step<'found' | 'drafted' | 'sent', Counted>

/**
 * Lets a builder promise one kind of step and still be spread into the whole list.
 */
export type RunStepOf<Kind extends RunStep['kind']> = Extract<RunStep, { readonly kind: Kind }>

/**
 * Lines in another state get undefined as their key, so a lookup by month does not meet them.
 */
const suggestedByMonth = oncePerWorld((world) =>
  groupBy(world.bank.values(), (line) => (line.state === 'suggested' ? monthOf(line.date) : undefined)),
)

/** The first expense of the month that lacks its receipt: the one thing that the assistant asks about. */
function missingReceipt(world: World, { answer }: TuviRun, month: MonthId): readonly RunStepOf<'receipt'>[] {
  // What counts is the lack of a document, not the receipt's state. The search stops at the first
  // one, so further gaps add no step.
  const receipt = receiptsOfMonth(world, month).find(({ document }) => !document)
  if (!receipt) return []
  const line = bankLineOfReceipt(world, receipt)
  // The step remains after an answer, as the document may still be lacking: no answer waits,
  // "mine" gets the light "sign", another choice "ok".
  const answered = answer?.choice
  return [
    {
      kind: 'receipt',
      s: answered === undefined ? 'wait' : answered === 'mine' ? 'sign' : 'ok',
      state: answered === undefined ? 'waiting' : 'done',
      facts: { supplier: receipt.supplier, date: line?.date, answered },
    },
  ]
}

function monthSteps(world: World, run: TuviRun): readonly RunStep[] {
  const { month = '' } = run
  const state = monthState(world, month)
  // A month without a state gives no steps, and the progress then reads 0 of 0.
  if (!state) return []
  // Here `done` is the number of bank lines dealt with, not the result of the run.
  const { total, done, open } = state.checks.bank
  const suggested = suggestedByMonth(world).get(month)?.length ?? 0
  // The two numbers come from separate counts, so the difference is held at 0. With 2 open and 1
  // suggested, 1 is unknown.
  const unknown = Math.max(0, open - suggested)
  const from = `${month}-01`
  const receipt = missingReceipt(world, run, month)
  const waits = receipt.some((step) => step.state === 'waiting')
  // The package is decided in this order: a closed month is done even if a receipt still waits, a
  // waiting receipt keeps it planned, and otherwise it is prepared.
  return [
    { kind: 'read', s: 'ok', state: 'done', facts: { n: total, from, to: endOfMonth(from) } },
    { kind: 'counted', s: 'ok', state: 'done', facts: { matched: done, rest: open, suggested, unknown } },
    { kind: 'proposals', s: 'sug', state: 'prepared', facts: { n: suggested } },
    ...receipt,
    {
      kind: 'package',
      ...(state.state === 'closed'
        ? { s: 'ok', state: 'done' }
        : waits
          ? { s: 'none', state: 'planned' }
          : { s: 'sug', state: 'prepared' }),
      facts: { month },
    },
  ]
}

export function runSteps(world: World, run: TuviRun): readonly RunStep[] {
  if (run.kind === 'monthPrepare') return monthSteps(world, run)
  // Until the result is there, such a run has no steps, since all three counts come from it.
  if (!run.done) return []
  const { found, drafted, sent } = run.done
  return [
    { kind: 'found', s: 'ok', state: 'done', facts: { n: found } },
    { kind: 'drafted', s: 'sug', state: 'prepared', facts: { n: drafted } },
    { kind: 'sent', s: 'ok', state: 'done', facts: { n: sent } },
  ]
}

export interface RunProgress {
  readonly done: number
  readonly total: number
  /** A step needs the person. */
  readonly waiting: boolean
}

/**
 * Prepared counts as done because nothing is left for the assistant there. A planned step lowers
 * the count without setting `waiting`, so the two must be read apart.
 */
export const runProgress = (steps: readonly RunStep[]): RunProgress => ({
  done: steps.filter(({ state }) => state === 'done' || state === 'prepared').length,
  total: steps.length,
  waiting: steps.some(({ state }) => state === 'waiting'),
})

/**
 * Only the time is compared, and the sort is stable, so runs of the same minute keep the world's
 * order.
 */
export const runsNewestFirst = oncePerWorld((world): readonly TuviRun[] =>
  [...world.runs.values()].toSorted(descending(({ at }) => at)),
)
