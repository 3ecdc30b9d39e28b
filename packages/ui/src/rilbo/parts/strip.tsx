import type { ReactNode } from 'react'
import type { Address } from '../app'
import { classNames } from '../class-names'
import type { IconName } from '../icons/drawings'
import type { Light } from '../light'
import { StatusLight } from '../light/status-light'
import { Pressable } from '../pointing/pressable'
import { type Props, shows } from '../props'

type StripProps = Props<{
  label: string
  tight?: boolean
  /** The cells lead from one to the next. */
  steps?: boolean
  /** Without room each sum is a line of its own; `brief` ones are one line high, `pairs` stand two by two. */
  narrow?: 'brief' | 'pairs'
  children: ReactNode
}>

/** Sums side by side. */
export function Strip({ label, tight, steps, narrow, children }: StripProps) {
  const looks = classNames(tight && 'tight', narrow)
  if (steps)
    return (
      <nav className={classNames('strip steps', looks)} aria-label={label}>
        {children}
      </nav>
    )
  return (
    <div className={classNames('strip', looks)} role="group" aria-label={label}>
      {children}
    </div>
  )
}

type StripCellProps = Props<{
  lab: ReactNode
  s?: Light
  glyph?: IconName
  eur: ReactNode
  meta?: ReactNode
  to?: Address
}>

export function StripCell({ lab, s, glyph, eur, meta, to }: StripCellProps) {
  return (
    <Pressable to={to} as="div">
      <span className="lab">
        {s && <StatusLight s={s} size="s" glyph={glyph} />}
        {lab}
      </span>
      <b className="eur">{eur}</b>
      {shows(meta) && <span className="meta">{meta}</span>}
    </Pressable>
  )
}
