import type { ElementType, ReactNode } from 'react'
import type { Address } from '../app'
import { classNames } from '../class-names'
import type { IconName } from '../icons/drawings'
import { Icon } from '../icons/icon'
import type { Light } from '../light'
import { StatusLight } from '../light/status-light'
import { wholeCodes } from '../parts/whole-codes'
import { usePointedClass } from '../pointing/pointing'
import { Pressable } from '../pointing/pressable'
import { type Props, shows } from '../props'

type RowProps = Props<{
  s?: Light
  rings?: boolean
  small?: boolean
  glyph?: IconName
  /** In place of the light: a person's chip or an icon. */
  leading?: ReactNode
  title: ReactNode
  meta?: ReactNode
  /** What comes next, in a few words. */
  state?: ReactNode
  val?: ReactNode
  to?: Address
  /** A phone number that the row calls. */
  call?: string
  onClick?: () => void
  /** Whether the row is the chosen one. Rows that can't be chosen leave it out. */
  current?: boolean
  chev?: boolean
  /** The element of a row that leads nowhere. */
  as?: ElementType
  id?: string
  className?: string
  actions?: ReactNode
  ariaLabel?: string
  children?: ReactNode
}>

export function Row(props: RowProps) {
  const { to, call, onClick, current, as = 'div', id, className, ariaLabel } = props
  const isStatic = to === undefined && call === undefined && !onClick
  return (
    <Pressable
      to={to}
      call={call}
      onClick={onClick}
      as={as}
      id={id}
      className={classNames('np', isStatic && 'static', usePointedClass(id), className)}
      aria-current={current}
      aria-label={ariaLabel}
      data-row={isStatic ? undefined : ''}
    >
      <RowContent {...props} />
    </Pressable>
  )
}

function RowContent({ s, rings, small, glyph, leading, title, meta, state, val, chev, actions, children }: RowProps) {
  return (
    <>
      {leading ?? (s && <StatusLight s={s} size={small ? 's' : undefined} rings={rings} glyph={glyph} />)}
      <span>
        <b>{wholeCodes(title)}</b>
        {(shows(meta) || shows(state)) && (
          <span className="meta">
            {wholeCodes(meta)}
            {shows(meta) && shows(state) && ' '}
            {shows(state) && <span className="state">{wholeCodes(state)}</span>}
          </span>
        )}
      </span>
      {shows(val) && <span className="val">{val}</span>}
      {chev && <Icon name="chev" className="chev" />}
      {shows(actions) && <div className="actions">{actions}</div>}
      {children}
    </>
  )
}
