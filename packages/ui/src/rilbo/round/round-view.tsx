import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { classNames } from '../class-names'
import { useKitWords } from '../i18n/use-words'
import type { IconName } from '../icons/drawings'
import { Button } from '../light/button'
import type { Props } from '../props'
import { useHoldHandle } from '../stamp/hold'
import { HoldButton } from '../stamp/hold-button'
import { makeAnnouncer } from '../toast/announce'
import type { RoundState } from './use-round'

type RoundHeadProps = Pick<RoundState, 'index' | 'total' | 'answers' | 'finished'> & {
  /** The way out. */
  leave: ReactNode
}

export function RoundHead({ index, total, answers, finished, leave }: RoundHeadProps) {
  const t = useKitWords()
  const mark = (place: number) => (answers[place] ? 'done' : place === index && !finished ? 'on' : '')
  return (
    <div className="round-head">
      <p className="round-count">
        <span>{finished ? total : index + 1}</span>{' '}
        <small>
          {t('roundOf')} <span>{total}</span>
        </small>
      </p>
      <div className="round-track" aria-hidden="true">
        {answers.map((_, place) => (
          <i key={place} data-s={mark(place)} />
        ))}
      </div>
      {leave}
    </div>
  )
}

/** A voice of its own: the outcome of the item before is still being told. */
const announce = makeAnnouncer()

/** Has read aloud what the round shows next, once it comes. */
export function useRoundNews(text: string): void {
  const onCome = useEffectEvent(() => announce(text))
  useEffect(() => onCome(), [])
}

type RoundItemProps = Pick<RoundState, 'index' | 'total'> & {
  title: string
  /** How much it is about. */
  amount: string
  /** What else is said of it when it comes. */
  sub?: string
  children: ReactNode
}

/** One question of the round. Each is an element of its own: a key held for one would go on for the next. */
export function RoundItem({ index, total, title, amount, sub = '', children }: RoundItemProps) {
  const t = useKitWords()
  const name = `${title} ${amount}, ${index + 1} ${t('roundOf')} ${total}`
  useRoundNews(`${name}. ${sub}`)
  return (
    <div className="round-item" role="group" aria-label={name}>
      {children}
    </div>
  )
}

export function RoundKeys({ children }: { children?: ReactNode }) {
  const t = useKitWords()
  return (
    <p className="keys">
      {children ?? (
        <>
          <span>
            <kbd>1</kbd> {t('keysHold')}
          </span>{' '}
          <span>
            <kbd>2</kbd> <kbd>3</kbd> <kbd>4</kbd> {t('keysAnswer')}
          </span>{' '}
          <span>
            <kbd>J</kbd> <kbd>K</kbd> {t('keysMove')}
          </span>{' '}
          <span>{t('keysUndo')}</span>
        </>
      )}
    </p>
  )
}

export function RoundAnswers({ children, className }: Props<{ children: ReactNode; className?: string }>) {
  return <div className={classNames('round-answers', className)}>{children}</div>
}

type RoundOkProps = Props<{
  round: RoundState
  /** The answer binds: it is stamped. */
  hold?: boolean
  disabled?: boolean
  icon?: IconName
  children: ReactNode
}>

/** The ok button of an item. The key 1 holds it when it stamps, and presses it at once when it doesn't. */
export function RoundOk({ round, hold, disabled, icon, children }: RoundOkProps) {
  const ok = () => round.answer('ok')
  if (hold)
    return (
      <HoldButton icon={icon} disabled={disabled} holdRef={round.holdRef} onStamp={ok}>
        {children}
      </HoldButton>
    )
  return (
    <PlainOk round={round} disabled={disabled} icon={icon} onClick={ok}>
      {children}
    </PlainOk>
  )
}

function PlainOk({ round, disabled, icon, onClick, children }: RoundOkProps & { onClick: () => void }) {
  useHoldHandle(round.holdRef, { start: onClick, end: () => {} })
  return (
    <Button kind="primary" disabled={disabled} icon={icon} onClick={onClick}>
      {children}
    </Button>
  )
}
