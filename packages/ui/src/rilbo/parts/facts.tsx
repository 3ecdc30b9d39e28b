/*
 * Draws facts as description lists, a list of effects and a timeline, all from props and without
 * state. Rows given as data become pairs inside the same list element that callers can also fill
 * by hand. Texts pass through `wholeCodes` on their way, which wraps codes only when the value is
 * a plain string; an element or a mix of children comes back as it is.
 */
import type { ReactNode } from 'react'
import { classNames } from '../class-names'
import type { IconName } from '../icons/drawings'
import { Icon } from '../icons/icon'
import type { Light } from '../light'
import { StatusLight } from '../light/status-light'
import { type Props, shows } from '../props'
import { wholeCodes } from './whole-codes'

type ListLook = { label?: string; lines?: boolean; className?: string }

export function KeyValue({ label, lines = true, className, children }: Props<ListLook & { children?: ReactNode }>) {
  return (
    <dl className={classNames('kv', lines && 'lines', className)} aria-label={label}>
      {children}
    </dl>
  )
}

export type KeyValueRow = Props<{
  dt: ReactNode
  dd: ReactNode
  /** A number: it stands at the right. */
  num?: boolean
  /** A code. */
  mono?: boolean
}>

/**
 * `look` is handed on untouched, so rows without a `lines` value still get the default of true
 * from `KeyValue`. Keys are positions: after a reordering, state inside a cell stays with the
 * place, not with its row.
 */
export function KeyValueRows({ rows, ...look }: Props<ListLook & { rows: readonly KeyValueRow[] }>) {
  return (
    <KeyValue {...look}>
      {rows.map(({ dt, dd, num, mono }, place) => (
        <KeyValuePair key={place} dt={dt} dd={dd} num={num} mono={mono} />
      ))}
    </KeyValue>
  )
}

const KeyValuePair = ({ dt, dd, num, mono }: KeyValueRow) => (
  <>
    <dt>{dt}</dt>
    <dd className={classNames(num && 'num', mono && 'mono') || undefined}>{wholeCodes(dd)}</dd>
  </>
)

/** What an action will do, said before it is taken. */
export function EffectList({ items }: { items: readonly { icon: IconName; text: ReactNode }[] }) {
  return (
    <ul className="effect">
      {items.map(({ icon, text }, place) => (
        <li key={place}>
          <Icon name={icon} size="s" />
          <span>{wholeCodes(text)}</span>
        </li>
      ))}
    </ul>
  )
}

export function Timeline({ label, children }: { label: string; children: ReactNode }) {
  return (
    <div className="tl" role="list" aria-label={label}>
      {children}
    </div>
  )
}

type TimelineRowProps = Props<{ when: ReactNode; s: Light; title: ReactNode; children?: ReactNode }>

/**
 * Its `listitem` role needs the `list` role that `Timeline` sets around it. Children land in a
 * paragraph, so they should be inline content; a 0 still shows, while false or an empty string
 * draws no paragraph.
 */
export function TimelineRow({ when, s, title, children }: TimelineRowProps) {
  return (
    <div className="tl-row" role="listitem">
      <p className="tl-when">{when}</p>
      <div className="tl-rail">
        <StatusLight s={s} size="s" />
      </div>
      <div className="tl-body">
        <b>{wholeCodes(title)}</b>
        {shows(children) && <p>{wholeCodes(children)}</p>}
      </div>
    </div>
  )
}
