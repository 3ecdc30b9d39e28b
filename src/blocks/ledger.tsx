import { classNames, GridWrap, type IconName, type Light, StatusLight } from '@kavold/ui'
import type { ReactNode } from 'react'

interface LedgerProps {
  readonly label: string
  /** The last one holds figures. */
  readonly columns: readonly string[]
  /** What stands in place of the rows when there are none. */
  readonly empty: string | false
  readonly className?: string
  readonly children: ReactNode
}

/** A table of records, one of which can be chosen. */
export function Ledger({ label, columns, empty, className, children }: LedgerProps) {
  return (
    <GridWrap>
      <table className={classNames('ledger', className)} aria-label={label}>
        <thead>
          <tr>
            {columns.map((column, at) => (
              <th key={column} className={at === columns.length - 1 ? 'num' : undefined}>
                {column}
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          {children}
          {empty !== false && (
            <tr>
              <td colSpan={columns.length}>{empty}</td>
            </tr>
          )}
        </tbody>
      </table>
    </GridWrap>
  )
}

interface LedgerRowProps {
  readonly name: ReactNode
  readonly about: ReactNode
  readonly selected: boolean
  readonly onSelect: () => void
  /** The further cells. */
  readonly children: ReactNode
}

/** Its first cell names the record and chooses it. */
export function LedgerRow({ name, about, selected, onSelect, children }: LedgerRowProps) {
  return (
    <tr className={selected ? 'is-on' : undefined}>
      <td>
        <button type="button" className="rowbtn" aria-current={selected} onClick={onSelect}>
          {name}
        </button>
        <small>{about}</small>
      </td>
      {children}
    </tr>
  )
}

interface StateCellProps {
  readonly s: Light
  readonly glyph?: IconName | undefined
  readonly word: string
  readonly line: string
}

/** How the record stands: a light, a word, and what there is to add. */
export function StateCell({ s, glyph, word, line }: StateCellProps) {
  return (
    <td>
      <span className="cellw">
        <StatusLight s={s} size="s" glyph={glyph} />
        {word}
      </span>
      <small>{line}</small>
    </td>
  )
}
