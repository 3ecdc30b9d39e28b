import { type ComponentProps, type ReactNode, useRef } from 'react'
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
  const shared = {
    id,
    className: classNames('rilbo', mini && 'mini', mini && rings && 'rings', mini && open && 'is-open', className),
    'data-decision': '',
    'data-ground': '',
  }
  if (to !== undefined)
    return (
      <Link to={to} {...shared}>
        {children}
      </Link>
    )
  if (onSelect)
    return (
      // biome-ignore lint/a11y/useValidAnchor: a button may not hold the paragraphs of a board
      <a
        href="#"
        {...shared}
        aria-current={open ? 'true' : undefined}
        onClick={(event) => {
          event.preventDefault()
          onSelect()
        }}
      >
        {children}
      </a>
    )
  if (mini) return <div {...shared}>{children}</div>
  if (rows)
    return (
      <div {...shared} className={classNames(shared.className, 'full')}>
        {children}
      </div>
    )
  return <PlainBoard {...shared}>{children}</PlainBoard>
}

function PlainBoard({ className, ...rest }: ComponentProps<'div'>) {
  const board = useRef<HTMLDivElement>(null)
  const cards = usePinsCards(board)
  return <div ref={board} className={classNames(className, cards && 'pins-cards')} {...rest} />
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
