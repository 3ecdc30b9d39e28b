import { type ReactNode, useId } from 'react'
import type { Address } from '../app'
import { classNames } from '../class-names'
import type { IconName } from '../icons/drawings'
import type { Light } from '../light'
import { StatusLight } from '../light/status-light'
import { GridWrap } from '../parts/grid-wrap'
import { wholeCodes } from '../parts/whole-codes'
import { Pressable } from '../pointing/pressable'
import { type Props, shows } from '../props'
import { LongList, type LongListProps, usePlaceInList } from './long-list'

/** A column of figures stands at the right: `{ end: 'Amount' }`. */
type LedgerColumn = string | { readonly end: string }

type LedgerProps = Props<{
  label: string
  columns: readonly LedgerColumn[]
  /** What stands in place of the rows when there are none. */
  empty?: ReactNode
  /** Without room a row folds by the parts that its cells name. Set to false where the screen folds it in its own way. */
  folds?: boolean
  className?: string
  /** A `tfoot`. */
  foot?: ReactNode
  /** How many rows there are, where not all may be drawn. */
  count?: number
  children?: ReactNode
}>

/** A table of records. Its rows are `LedgerRow`s, and `LedgerGroup`s between them. */
export function Ledger({ label, columns, empty, folds = true, className, foot, count, children }: LedgerProps) {
  return (
    <GridWrap>
      <table
        className={classNames('ledger', folds && 'folds', className)}
        aria-label={label}
        aria-rowcount={count === undefined ? undefined : headRows + count}
      >
        <thead>
          <tr>
            {columns.map((column) => {
              const [title, look] = typeof column === 'string' ? [column] : [column.end, 'num']
              return (
                <th key={title} scope="col" className={look}>
                  {title}
                </th>
              )
            })}
          </tr>
        </thead>
        <tbody>
          {children}
          {shows(empty) && (
            <tr>
              <td colSpan={columns.length}>{empty}</td>
            </tr>
          )}
        </tbody>
        {foot}
      </table>
    </GridWrap>
  )
}

const headRows = 1

type LongLedgerProps<Item> = Omit<LedgerProps, 'count' | 'children'> & Omit<LongListProps<Item>, 'gap'>

/** A ledger that grows with the years: it draws the rows that somebody may see. */
export function LongLedger<Item extends { readonly id: string }>(props: LongLedgerProps<Item>) {
  const { items, chosen, children, ...ledger } = props
  return (
    <Ledger {...ledger} count={items.length}>
      <LongList items={items} chosen={chosen} gap="tr">
        {children}
      </LongList>
    </Ledger>
  )
}

/** For a row that isn't a `LedgerRow`: its place in the whole ledger, the head included. */
export function useRowIndex(): number | undefined {
  const place = usePlaceInList()
  return place === undefined ? undefined : headRows + place + 1
}

type LedgerGroupProps = Props<{
  title: ReactNode
  note?: ReactNode
  /** How many columns the title covers. */
  span: number
  /** The cells after the title. */
  children?: ReactNode
}>

/** The heading of the rows that follow. */
export function LedgerGroup({ title, note, span, children }: LedgerGroupProps) {
  return (
    <tr className="grp" aria-rowindex={useRowIndex()}>
      <th colSpan={span} scope="rowgroup">
        {title} {shows(note) && <span className="muted">{note}</span>}
      </th>
      {children}
    </tr>
  )
}

type LedgerRowProps = Props<{
  id?: string
  s?: Light
  /** The light's word, for those who don't see it. */
  word?: ReactNode
  name: ReactNode
  about?: ReactNode
  /** The row is the chosen one. */
  selected?: boolean
  onSelect?: () => void
  to?: Address
  /** A cell that stands before the name, as the day of a bank line. */
  before?: ReactNode
  /** The cells after the name. */
  children?: ReactNode
}>

/** One record. Its name chooses it, or leads to it; pressing anywhere in the row does the same. */
export function LedgerRow(props: LedgerRowProps) {
  const { id, s, word, about, selected, before, children } = props
  const aboutId = useId()
  const name = <RowName {...props} aboutId={aboutId} />
  return (
    <tr id={id} className={selected ? 'is-on' : undefined} aria-rowindex={useRowIndex()}>
      {before}
      <td data-part="name">
        {s ? (
          <span className="cellw">
            <StatusLight s={s} size="s" word={word} />
            {name}
          </span>
        ) : (
          name
        )}
        {shows(about) && <small id={aboutId}>{wholeCodes(about)}</small>}
      </td>
      {children}
    </tr>
  )
}

/** Two records may share their name, as two payments of one customer do: what stands under it is read with it. */
function RowName({ name, about, aboutId, to, onSelect, selected }: LedgerRowProps & { aboutId: string }) {
  if (to === undefined && !onSelect) return <b>{name}</b>
  return (
    <Pressable
      to={to}
      onClick={onSelect}
      className="rowbtn"
      aria-current={selected}
      aria-describedby={shows(about) ? aboutId : undefined}
      data-row=""
    >
      {name}
    </Pressable>
  )
}

/**
 * What a cell tells of its record. Where a row folds, the name leads it and this says where the rest goes.
 * - `amount`: the one number that counts, beside the name
 * - `side`: small, under the amount
 * - `party`: whom it concerns, right under the name
 * - `state`: a line of its own
 * - `fact`: small, several in a line
 * - `rest`: left out, so only for what the inspector tells too
 */
type LedgerPart = 'amount' | 'side' | 'party' | 'state' | 'fact' | 'rest'

type LedgerCellProps = Props<{
  as: LedgerPart
  /** The word of its column, repeated where the row folds and the heading is gone. */
  label?: string
  /** Figures: at the right, on one line. An amount always is one. */
  num?: boolean
  /** Text that stands at the right, in a column of its own width. */
  end?: boolean
  /** A word in place of a number. */
  word?: boolean
  /** Small, under the first line. */
  small?: ReactNode
  children?: ReactNode
}>

export function LedgerCell({ as, label, num, end, word, small, children }: LedgerCellProps) {
  return (
    <td
      className={classNames((num || as === 'amount') && 'num', end && 'end', word && 'word') || undefined}
      data-part={as}
      data-label={label}
    >
      {wholeCodes(children)}
      {shows(small) && <small>{wholeCodes(small)}</small>}
    </td>
  )
}

/** The amount that counts, where it belongs to what another cell tells. */
export function LedgerSum({ children }: { children: ReactNode }) {
  return <small className="sum">{children}</small>
}

type StateCellProps = Props<{
  s: Light
  glyph?: IconName
  word: ReactNode
  /** What there is to add. */
  line?: ReactNode
  label?: string
}>

/** How the record stands. */
export function StateCell({ s, glyph, word, line, label }: StateCellProps) {
  return (
    <td data-part="state" data-label={label}>
      <span className="cellw">
        <StatusLight s={s} size="s" glyph={glyph} />
        {word}
      </span>
      {shows(line) && <small>{wholeCodes(line)}</small>}
    </td>
  )
}
