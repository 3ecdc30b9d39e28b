/*
 * Draws the parts of a call: a banner with the running time, a bar of buttons, the tiles of those
 * taking part, and a mark for pointing. Only the banner changes by itself, through `useCallClock`.
 * The rest shows what its props say, so who speaks or which button is pressed is the caller's to
 * keep.
 */
import type { ReactNode } from 'react'
import type { Address } from '../app'
import { classNames } from '../class-names'
import type { IconName } from '../icons/drawings'
import { Icon } from '../icons/icon'
import { Pressable } from '../pointing/pressable'
import { type Props, shows } from '../props'
import { useCallClock } from './use-call-clock'

/**
 * `startSeconds` is how long the call has already lasted. With 59 the banner shows "00:59", and
 * three seconds later "01:02". A new value starts the count again from there, so pass a steady
 * one, not one that grows with the call.
 */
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
  /**
   * Left undefined, the button has no `aria-pressed` and isn't announced as a toggle. Pass `false`
   * for a toggle that is off.
   */
  pressed?: boolean
  /** Ends the call. */
  end?: boolean
  to?: Address
  onClick?: () => void
  expanded?: boolean
  children: ReactNode
}>

export function CallButton({ icon, pressed, end, to, onClick, expanded, children }: CallButtonProps) {
  return (
    <Pressable
      to={to}
      onClick={onClick}
      className={classNames('callbtn', end && 'end')}
      aria-pressed={pressed}
      aria-expanded={expanded}
    >
      <Icon name={icon} />
      {children}
    </Pressable>
  )
}

/**
 * A list, so its children must be list items, as `CallTile` draws them.
 */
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
  /**
   * Only adds a class; what is seen still comes from `view`.
   */
  cam?: boolean
  name: ReactNode
  small?: ReactNode
  /** The microphone, on or off. */
  icon: IconName
}>

export function CallTile({ speaking, view, cam, name, small, icon }: CallTileProps) {
  // `data-speaking` is there with an empty value or not at all. A plain `false` would be written
  // out as text, and a selector for the bare attribute would still match.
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
