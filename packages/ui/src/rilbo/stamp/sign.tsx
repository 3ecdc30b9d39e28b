/*
 * Renders a status as a word, with a light before it and a note after it where these apply.
 */
import type { ReactNode } from 'react'
import { classNames } from '../class-names'
import type { Light } from '../light'
import { StatusLight } from '../light/status-light'
import { wholeCodes } from '../parts/whole-codes'
import { type Props, shows } from '../props'

type SignProps = Props<{
  /**
   * For 'later' the light is drawn as 'none', while data-s still says 'later'.
   */
  s: Light | 'later'
  word: ReactNode
  by?: ReactNode
  sm?: boolean
  /** The word is an amount. It has no light. */
  amount?: boolean
  light?: boolean
  lightSize?: 's' | 'l'
}>

/** Says in one word where a thing stands. */
export function Sign({ s, word, by, sm, amount, light = true, lightSize }: SignProps) {
  // The data-outcome mark lets focus-after-stamp find this element when the place has no enabled
  // hold button to go on to.
  return (
    <div className={classNames('sign', sm && 'sm', amount && 'amount')} data-s={s} data-outcome="">
      {light && !amount && <StatusLight s={s === 'later' ? 'none' : s} size={lightSize} />}
      <span className="word">{word}</span>
      {shows(by) && <span className="by">{wholeCodes(by)}</span>}
    </div>
  )
}

export function Signs({ children }: { children: ReactNode }) {
  return <div className="signs">{children}</div>
}
