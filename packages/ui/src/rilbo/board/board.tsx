import { type ReactNode, useRef } from 'react'
import type { Address } from '../app'
import { classNames } from '../class-names'
import { Tick } from '../light/tick'
import { wholeCodes } from '../parts/whole-codes'
import { Link } from '../pointing/link'
import { type Props, shows } from '../props'
import { usePinsCards } from './pins-cards'

type BoardProps = Props<{
  mini?: boolean
  /** Draws the eye. Small boards only, like `open`. */
  rings?: boolean
  /** What the board leads to is open beside it. */
  open?: boolean
  /** A list that is worked off: few rows stay rows, where they would otherwise turn into slips of paper. */
  rows?: boolean
  id?: string
  to?: Address
  onSelect?: () => void
  className?: string
  children: ReactNode
}>

export function Board({ mini, rings, open, rows, id, to, onSelect, className, children }: BoardProps) {
  const classes = classNames('rilbo', mini && 'mini', mini && rings && 'rings', mini && open && 'is-open', className)
  if (to !== undefined)
    return (
      <Link to={to} id={id} className={classes}>
        {children}
      </Link>
    )
  if (onSelect)
    return (
      // biome-ignore lint/a11y/useValidAnchor: a button may not hold the paragraphs of a board
      <a
        href="#"
        id={id}
        className={classes}
        aria-current={open ? 'true' : undefined}
        onClick={(event) => {
          event.preventDefault()
          onSelect()
        }}
      >
        {children}
      </a>
    )
  if (mini)
    return (
      <div id={id} className={classes}>
        {children}
      </div>
    )
  return rows ? (
    <div id={id} className={classNames(classes, 'full')}>
      {children}
    </div>
  ) : (
    <PlainBoard id={id} className={classes}>
      {children}
    </PlainBoard>
  )
}

function PlainBoard({ id, className, children }: Props<{ id?: string; className: string; children: ReactNode }>) {
  const board = useRef<HTMLDivElement>(null)
  const cards = usePinsCards(board)
  return (
    <div ref={board} id={id} className={classNames(className, cards && 'pins-cards')}>
      {children}
    </div>
  )
}

type BoardHeadProps = Props<{
  title: ReactNode
  sub?: ReactNode
  /** Large at the right: how many, or how much. */
  no?: ReactNode
  meta?: ReactNode
  children?: ReactNode
}>

export function BoardHead({ title, sub, no, meta, children }: BoardHeadProps) {
  return (
    <div className="rilbo-head">
      {!shows(sub) ? (
        <p className="title">{wholeCodes(title)}</p>
      ) : (
        <p className="title has-sub">
          <span className="t">{wholeCodes(title)}</span> <small>{wholeCodes(sub)}</small>
        </p>
      )}
      {shows(no) && (
        <p className="no">
          <Tick value={no} />
        </p>
      )}
      {children}
      {shows(meta) && <p className="meta">{wholeCodes(meta)}</p>}
    </div>
  )
}

export function BoardRows({ children, className }: Props<{ children?: ReactNode; className?: string }>) {
  return <div className={classNames('rilbo-rows', className)}>{children}</div>
}

export function BoardMore({ children }: { children: ReactNode }) {
  return (
    <div className="rilbo-more">
      <p className="small muted">{children}</p>
    </div>
  )
}
