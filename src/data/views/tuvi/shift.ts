/*
 * Gathers today's messages, openings of offers and runs from the world into one list, sorted by
 * time with the earliest first. Each source is filtered by the same `isToday` and mapped to a
 * `ShiftEvent` with its light, so the sort needs only `at`.
 */
import type { Light } from '@kavold/ui/core'
import type { TuviMessageKind, TuviRun } from '../../records/assistant'
import { type Stamp, stampDate } from '../../values/dates'
import { ascending } from '../../values/lists'
import { oncePerWorld } from '../once'
import { type RunProgress, runProgress, runSteps } from './runs'

/** Something that the assistant did today: it wrote, noticed that a client opened an offer, or began a commission. */
export type ShiftEvent = { readonly at: Stamp; readonly s: Light } & (
  | { readonly kind: TuviMessageKind | 'seen' }
  | { readonly kind: 'run'; readonly run: TuviRun; readonly progress: RunProgress }
)

/**
 * A new message kind fails to compile until it has a light here.
 */
const messageLights = {
  morning: 'ok',
  reminder: 'sug',
  payment: 'sug',
  opened: 'sug',
  paper: 'ok',
} as const satisfies Record<TuviMessageKind, Light>

export const todayShift = oncePerWorld((world): readonly ShiftEvent[] => {
  // Compares dates, not elapsed hours: at 00:10 a message of 23:50 is no longer part of the shift.
  const isToday = ({ at }: { readonly at: Stamp }) => stampDate(at) === stampDate(world.now)
  return [
    ...[...world.messages.values()]
      .filter(isToday)
      .map(({ at, kind }): ShiftEvent => ({ at, kind, s: messageLights[kind] })),
    ...[...world.offers.values()]
      .flatMap(({ opens }) => opens.filter(isToday))
      .map(({ at }): ShiftEvent => ({ at, kind: 'seen', s: 'ok' })),
    ...[...world.runs.values()].filter(isToday).map((run): ShiftEvent => {
      const progress = runProgress(runSteps(world, run))
      return { at: run.at, kind: 'run', s: progress.waiting ? 'wait' : 'ok', run, progress }
    }),
  ].toSorted(ascending(({ at }) => at))
})
