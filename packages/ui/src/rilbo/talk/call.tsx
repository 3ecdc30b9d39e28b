import type { ReactNode } from 'react'
import type { Address } from '../app'
import { classNames } from '../class-names'
import type { IconName } from '../icons/drawings'
import { Icon } from '../icons/icon'
import { Link } from '../pointing/link'
import { type Props, shows } from '../props'
import { useCallClock } from './use-call-clock'

export function CallBanner({ startSeconds, children }: Props<{ startSeconds: number; children?: ReactNode }>) {
  const time = useCallClock(startSeconds)
  return (
    <div className="call-banner">
      <span className="live">{time}</span>
      {children}
    </div>
  )
}

export function CallBar({ label, children }: { label: string; children: ReactNode }) {
  return (
    <div className="callbar" role="toolbar" aria-label={label}>
      {children}
    </div>
  )
}

type CallButtonProps = Props<{
  icon: IconName
  pressed?: boolean
  /** Ends the call. */
  end?: boolean
  to?: Address
  onClick?: () => void
  expanded?: boolean
  children: ReactNode
}>

export function CallButton({ icon, pressed, end, to, onClick, expanded, children }: CallButtonProps) {
  const className = classNames('callbtn', end && 'end')
  const content = (
    <>
      <Icon name={icon} />
      {children}
    </>
  )
  if (to !== undefined)
    return (
      <Link to={to} className={className} onClick={onClick}>
        {content}
      </Link>
    )
  return (
    <button type="button" className={className} aria-pressed={pressed} aria-expanded={expanded} onClick={onClick}>
      {content}
    </button>
  )
}

export function CallTiles({ label, children }: { label: string; children: ReactNode }) {
  return (
    <ul className="tiles" aria-label={label}>
      {children}
    </ul>
  )
}

type CallTileProps = Props<{
  speaking?: boolean
  /** The person's initials, or the text that stands for their camera. */
  view: ReactNode
  cam?: boolean
  name: ReactNode
  small?: ReactNode
  /** The microphone, on or off. */
  icon: IconName
}>

export function CallTile({ speaking, view, cam, name, small, icon }: CallTileProps) {
  return (
    <li className="tile" data-speaking={speaking ? '' : undefined}>
      <span className={classNames('tile-view', cam && 'cam')}>{view}</span>
      <span className="tile-name">
        <span>
          {name}
          {shows(small) && <small>{small}</small>}
        </span>
        <Icon name={icon} />
      </span>
    </li>
  )
}

/** Marks what a caller points at in a shared document. */
export function Pointer({ children }: { children: ReactNode }) {
  return (
    <span className="ptr">
      <Icon name="pointer" />
      {children}
    </span>
  )
}
