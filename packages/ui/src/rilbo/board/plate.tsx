import type { ReactNode } from 'react'
import type { Address } from '../app'
import { classNames } from '../class-names'
import type { Light } from '../light'
import { StatusLight } from '../light/status-light'
import { wholeCodes } from '../parts/whole-codes'
import { usePointAt, usePointedClass } from '../pointing/pointing'
import { Pressable } from '../pointing/pressable'
import { type Props, shows } from '../props'

type PlateProps = Props<{
  s: Light
  title: ReactNode
  /** Where the fact comes from. */
  src?: ReactNode
  state?: ReactNode
  to?: Address
  onClick?: () => void
  open?: boolean
  id?: string
  hidden?: boolean
  /** The plate is an item of a list. */
  item?: boolean
  /** The id of a row or plate that lights up while this one is pointed at. */
  pointAt?: string
  className?: string
  children?: ReactNode
}>

/** One fact with its light and its source. */
export function Plate(props: PlateProps) {
  const { s, title, src, state, to, onClick, open, id, hidden, item, pointAt, className, children } = props
  return (
    <Pressable
      to={to}
      onClick={onClick}
      as={item ? 'li' : 'div'}
      id={id}
      hidden={hidden}
      className={classNames('plate', open && 'open', usePointedClass(id), className)}
      data-s={s}
      {...usePointAt(pointAt)}
    >
      <StatusLight s={s} size="s" />
      <span>
        <b>{wholeCodes(title)}</b>
        {shows(src) && <span className="src">{wholeCodes(src)}</span>}
      </span>
      {shows(state) && <span className="state">{state}</span>}
      {children}
    </Pressable>
  )
}

type PlatesProps = Props<{
  list?: boolean
  /** They speak for one thing: with room enough, each is one line of evidence. */
  reasons?: boolean
  label: string
  children: ReactNode
}>

export function Plates({ list, reasons, label, children }: PlatesProps) {
  const className = classNames('plates', reasons && 'reasons')
  if (list)
    return (
      <ul className={className} aria-label={label}>
        {children}
      </ul>
    )
  return (
    <div className={className} role="group" aria-label={label}>
      {children}
    </div>
  )
}

export function PlateNote({ children }: { children: ReactNode }) {
  return <div className="plate-note">{children}</div>
}
