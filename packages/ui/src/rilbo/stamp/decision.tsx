/*
 * Shows the result of a decision from the state that useDecision gives: both parts draw nothing
 * until an outcome is set, and vanish again after a reset.
 */
import type { ReactNode } from 'react'
import { useKitWords } from '../i18n/use-words'
import type { Props } from '../props'
import { StampImprint } from './stamp-imprint'
import { type DecisionState, decisionOutcomes } from './use-decision'

type DecisionStampProps = {
  d: DecisionState
  stamp: Props<{ seal?: ReactNode; name: ReactNode; detail?: ReactNode; code?: ReactNode }>
}

/** The imprint of a decision, once it is taken. */
export function DecisionStamp({ d, stamp }: DecisionStampProps) {
  const t = useKitWords()
  if (!d.outcome) return null
  const { stamp: s, word } = decisionOutcomes[d.outcome]
  // The spread comes first, so the decision settles the ink and the landing; a seal of the
  // caller's own still replaces the translated word.
  return <StampImprint {...stamp} s={s} seal={stamp.seal ?? t(word)} landing={d.landing} />
}

/** What can be done after a decision. */
export function DecisionActions({ d, children }: { d: DecisionState; children: ReactNode }) {
  return d.outcome ? <div className="actions">{children}</div> : null
}
