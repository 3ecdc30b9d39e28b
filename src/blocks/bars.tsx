/*
 * Draws bars whose lengths come from CSS classes and not from inline styles. widthClass turns a
 * width into such a class, but only for multiples of 5 from 5 to 100, so callers have to round
 * first. The drawn part is hidden from screen readers or carries a label, and the figures stand
 * beside it as text. None of the components keeps state or works out a width from its value.
 */
import { classNames } from '@kavold/ui'
import type { Path } from '@kavold/ui/core'
import type { ReactNode } from 'react'
import { RecordLink } from '../browser/links'

/** The class of a width in steps of 5 per cent. Other widths have none. */
const widthClass = (width: number): string | undefined =>
  width >= 5 && width <= 100 && width % 5 === 0 ? `w-${width}` : undefined

/** `a` is proven, `n` plain, `u` unknown. */
type SplitKind = 'a' | 'n' | 'u'

/**
 * The bar counts as a single image, so label has to say in words what the parts show.
 */
export function SplitBar({
  label,
  parts,
}: {
  readonly label: string
  /**
   * The kind is both the class and the React key, so a kind may occur just once. A part whose
   * width has no class, such as 33, still gets its span, but without a width class.
   */
  readonly parts: readonly { readonly kind: SplitKind; readonly width: number }[]
}) {
  return (
    <div className="split-bar" role="img" aria-label={label}>
      {parts.map((part) => (
        <span key={part.kind} className={classNames(part.kind, widthClass(part.width))} />
      ))}
    </div>
  )
}

/**
 * Explains the kinds of a SplitBar, with the same class on each marker as on the part of the bar.
 * Here too the kind is the key, so each may have one item.
 */
export function SplitLegend({
  items,
}: {
  readonly items: readonly {
    readonly kind: SplitKind
    readonly title: string
    readonly meta?: string
    readonly value: string
  }[]
}) {
  return (
    <ul className="split-legend">
      {items.map((item) => (
        <li key={item.kind}>
          <i className={item.kind} />
          <b>{item.title}</b>
          {item.meta !== undefined && <span className="meta">{item.meta}</span>}
          <span className="eur">{item.value}</span>
        </li>
      ))}
    </ul>
  )
}

export function Bars({
  label,
  brief,
  children,
}: {
  readonly label: string
  /** Labels and values are so short that each bar stays one line. */
  readonly brief?: boolean
  /**
   * Meant for BarRow elements; the group gives them their common label.
   */
  readonly children: ReactNode
}) {
  return (
    <div className={classNames('bars', brief && 'brief')} role="group" aria-label={label}>
      {children}
    </div>
  )
}

export function BarRow({
  label,
  small,
  width,
  value,
  record,
}: {
  readonly label: ReactNode
  readonly small?: string
  /**
   * In per cent, and independent of value: nothing here checks that the two agree.
   */
  readonly width: number
  readonly value: string
  /**
   * Turns the label into a link to a record. Without it the label stays plain text.
   */
  readonly record?: { readonly to: Path; readonly id: string }
}) {
  // A width of 35 gives 'w-35'. For 0 or 33 there is no class, and the track stays empty instead
  // of showing a fill of the wrong length.
  const fill = widthClass(width)
  return (
    <div className="bar">
      <span className="lab">
        {record ? <RecordLink {...record}>{label}</RecordLink> : label}
        {small !== undefined && <small>{small}</small>}
      </span>
      <span className="track" aria-hidden="true">
        {fill && <span className={classNames('fill', fill)} />}
      </span>
      <span className="num">{value}</span>
    </div>
  )
}

/**
 * A single bar with its label and value above it. The track is hidden from screen readers, so
 * value must say everything on its own.
 */
export function Meter({
  label,
  value,
  width,
}: {
  readonly label: string
  readonly value: string
  readonly width: number
}) {
  // Follows the same steps as BarRow: 100 fills the track, while 102 has no class and leaves it
  // empty.
  const fill = widthClass(width)
  return (
    <div className="meter">
      <div className="row between">
        <span>{label}</span>
        <span className="num">{value}</span>
      </div>
      <div className="track" aria-hidden="true">
        {fill && <div className={classNames('fill', fill)} />}
      </div>
    </div>
  )
}
