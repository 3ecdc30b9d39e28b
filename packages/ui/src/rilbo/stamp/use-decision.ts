/*
 * Holds the state of one decision, from undecided to an outcome and back. Through decide, ok and
 * later are committed at once, while stop only opens the reason and waits for confirmStop, which
 * commits it with the trimmed text. A commit starts the landing, tells the caller and raises a
 * toast.
 */
import { useEffect, useRef, useState } from 'react'
import { useKitWords } from '../i18n/use-words'
import { useToast } from '../toast/toast'
import type { StampState } from './stamp-imprint'
import { landingMs } from './use-nudge'

export type DecisionOutcome = 'ok' | 'stop' | 'later'

export const decisionOutcomes = {
  ok: { stamp: 'sign', word: 'decisionOk' },
  stop: { stamp: 'stop', word: 'decisionStop' },
  later: { stamp: 'later', word: 'decisionLater' },
} as const satisfies Record<DecisionOutcome, { stamp: StampState; word: string }>

export interface DecisionState {
  readonly outcome: DecisionOutcome | undefined
  /** The reason for declining is being asked for. */
  readonly reasonOpen: boolean
  readonly reason: string
  readonly setReason: (reason: string) => void
  /** The stamp has just been set. */
  readonly landing: boolean
  /** Takes a decision. `stop` first asks for the reason. */
  readonly decide: (outcome: DecisionOutcome) => void
  readonly confirmStop: () => void
  readonly cancelStop: () => void
  /** Back to undecided, as when the command behind the decision fails. */
  readonly reset: () => void
}

interface DecisionOptions {
  /**
   * Read on the first render only. An outcome given here is simply there: it doesn't land, and
   * onDecide isn't called for it.
   */
  initial?: DecisionOutcome | undefined
  onDecide?: ((outcome: DecisionOutcome, reason: string) => void) | undefined
}

export function useDecision({ initial, onDecide }: DecisionOptions = {}): DecisionState {
  const t = useKitWords()
  const toast = useToast()
  const [outcome, setOutcome] = useState(initial)
  const [reasonOpen, setReasonOpen] = useState(false)
  const [reason, setReason] = useState('')
  const [landing, setLanding] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const commit = (decided: DecisionOutcome, why: string) => {
    setOutcome(decided)
    setReasonOpen(false)
    setLanding(true)
    // Without this, a second commit within 460 ms would have its landing cut short by the timer of
    // the first.
    clearTimeout(timer.current)
    timer.current = setTimeout(() => setLanding(false), landingMs)
    // Comes after the outcome is set, so a caller that fails at once can call reset from here and
    // its update wins.
    onDecide?.(decided, why)
    toast(t('decisionToast', { word: t(decisionOutcomes[decided].word) }))
  }

  return {
    outcome,
    reasonOpen,
    reason,
    setReason,
    landing,
    decide: (decided) => (decided === 'stop' ? setReasonOpen(true) : commit(decided, '')),
    confirmStop: () => commit('stop', reason.trim()),
    // The typed reason is kept for the next time it is asked for; reset empties it.
    cancelStop: () => setReasonOpen(false),
    reset() {
      setOutcome(undefined)
      setReason('')
      setReasonOpen(false)
    },
  }
}
