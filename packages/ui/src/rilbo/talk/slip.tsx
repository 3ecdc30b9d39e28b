import type { ReactNode } from 'react'
import { useKitWords } from '../i18n/use-words'
import { Icon } from '../icons/icon'
import type { Light } from '../light'
import { StatusLight } from '../light/status-light'
import { type Props, shows } from '../props'

/** The light of each state that a step can be in. A running step is unlit and shows a bar. */
export const slipStepLights = {
  ok: 'ok',
  run: 'none',
  sug: 'sug',
  wait: 'wait',
  sign: 'sign',
  unk: 'unk',
  none: 'none',
} as const satisfies Record<string, Light>
export type SlipStepState = keyof typeof slipStepLights

type SlipStepProps = Props<{
  state: SlipStepState
  title: ReactNode
  meta?: ReactNode
  word: ReactNode
  action?: ReactNode
  /** What the step asks the person. */
  ask?: ReactNode
}>

export function SlipStep({ state, title, meta, word, action, ask }: SlipStepProps) {
  return (
    <li className="slip-step" data-s={state} data-decision="">
      <StatusLight s={slipStepLights[state]} size="s" />
      <span>
        <b>{title}</b>
        <span className="meta">
          {meta}
          {shows(meta) && ' '}
          <span className="state">{word}</span>
        </span>
      </span>
      {action}
      {state === 'run' && (
        <div className="run">
          <div className="slot-bar" />
        </div>
      )}
      {ask}
    </li>
  )
}

type SlipCardProps = Props<{
  number: ReactNode
  state: Light
  ringing?: boolean
  commission: ReactNode
  /** Who gave it, and when. */
  by: ReactNode
  progress: ReactNode
  /** `SlipStep`s. */
  steps: ReactNode
  /** What the assistant does not do here. */
  not: readonly string[]
  foot?: readonly ReactNode[]
}>

/** A run slip: what the assistant was asked to do, and how far it has come. */
export function SlipCard({ number, state, ringing, commission, by, progress, steps, not, foot }: SlipCardProps) {
  const t = useKitWords()
  return (
    <div className="slip">
      <div className="slip-head">
        <StatusLight s={state} rings={ringing} />
        <h2>{t('runSlip')}</h2>
        <span className="no">{number}</span>
      </div>
      <blockquote className="slip-ask">
        {commission}
        <cite>
          {by}. {t('slipState')}: {progress}
        </cite>
      </blockquote>
      <ol className="slip-steps">{steps}</ol>
      <div className="slip-not">
        <b>{t('tuviNever')}</b>
        <ul>
          {not.map((text) => (
            <li key={text}>
              <Icon name="lock" />
              <span>{text}</span>
            </li>
          ))}
        </ul>
      </div>
      {foot && (
        <div className="slip-foot">
          {foot.map((text, place) => (
            <span key={place}>{text}</span>
          ))}
        </div>
      )}
    </div>
  )
}
