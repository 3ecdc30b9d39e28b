import type { ReactNode } from 'react'
import { classNames } from '../class-names'
import type { IconName } from '../icons/drawings'
import type { Light } from '../light'
import { StatusLight } from '../light/status-light'
import { type Props, shows } from '../props'

/** A table whose cells are lights. Its children are a `thead` and a `tbody`; a wide one stands in a `GridWrap`. */
export function LightGrid({ label, children }: { label: string; children: ReactNode }) {
  return (
    <table className="tgrid" aria-label={label}>
      {children}
    </table>
  )
}

type GridRowProps = Props<{ on?: boolean; called?: boolean; pointed?: boolean; children: ReactNode }>

export function GridRow({ on, called, pointed, children }: GridRowProps) {
  return (
    <tr className={classNames(on && 'is-on', called && 'is-called', pointed && 'is-pointed') || undefined}>
      {children}
    </tr>
  )
}

export function RowHeader({ title, meta }: Props<{ title: ReactNode; meta?: ReactNode }>) {
  return (
    <th scope="row">
      {title}
      {shows(meta) && <span className="meta">{meta}</span>}
    </th>
  )
}

type LightCellProps = Props<{
  s: Light
  glyph?: IconName
  /** The light's word, for a cell that is only read. */
  word?: ReactNode
  /** The name of a cell that can be pressed. */
  label?: string
  pressed?: boolean
  onClick?: () => void
}>

export function LightCell({ s, glyph, word, label, pressed, onClick }: LightCellProps) {
  return (
    <td className="c">
      {onClick ? (
        <button
          type="button"
          className="lightbtn"
          data-row=""
          aria-label={label}
          aria-pressed={pressed}
          onClick={onClick}
        >
          <StatusLight s={s} glyph={glyph} />
        </button>
      ) : (
        <StatusLight s={s} glyph={glyph} word={word} />
      )}
    </td>
  )
}
