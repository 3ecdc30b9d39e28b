/*
 * Draws the lines of a document as a table, one row for each, and holds no state of its own.
 * PositionsTable settles what concerns the whole row, such as its number and classes, and passes
 * the remaining props to Service for the cell with the text. Handlers are optional, and leaving
 * one out takes its control off the sheet, so the same table serves for reading and for editing.
 * Clicks hand the line back to the caller, and a row changes only when new props arrive.
 */
import { Button, classNames, Pointer, type Props, StatusLight, useLanguage } from '@kavold/ui'
import type { ReactNode } from 'react'
import { isUntaken, lineTotals } from '../../data/records/figures'
import type { DocumentLine } from '../../data/records/lines'
import { positionNumbers } from '../position-numbers'
import { qtyWithUnit } from '../units'
import { DocTable } from './doc-table'
import type { DocHandle } from './use-doc'

/** What a person may do with the suggested lines, in the language of the interface. */
export interface SuggestionActions {
  readonly sourceLabel: (line: DocumentLine) => string
  /**
   * The visible word on the button; `takeLabel` replaces it for screen readers.
   */
  readonly take: string
  /** Tells the button of one line from that of the next. */
  readonly takeLabel: (line: DocumentLine) => string
  readonly onTake: (line: DocumentLine) => void
}

/** What a screen marks on the lines of a sheet. */
export type LineMarks = Props<{
  /**
   * Compared with the ids of the lines, so null or undefined marks no row.
   */
  selected?: string | null
  /**
   * With it the text of a line becomes a button, and the note under optional lines is left out.
   */
  onSelect?: (line: DocumentLine) => void
  /** Lines that are being spoken of. */
  called?: ReadonlySet<string>
  /** What points at a line, by the line's id. */
  pointers?: ReadonlyMap<string, ReactNode>
}>

type PositionsTableProps = LineMarks &
  Props<{
    lines: readonly DocumentLine[]
    doc: DocHandle
    /** Names the table, in the language of the interface. */
    label: string
    /**
     * Without these, untaken suggestions keep their row class but get no source or button.
     */
    suggestions?: SuggestionActions
    /** The optional lines that the client chose. */
    chosen?: ReadonlySet<string>
  }>

/**
 * `selected` and `called` are taken out here because they only style the row; `rest` carries
 * suggestions, onSelect, chosen and pointers on to Service.
 */
export function PositionsTable({ lines, doc, label, selected, called, ...rest }: PositionsTableProps) {
  const { t, format, lang } = doc
  // Read by place in the map below, so it has to be made from this same array in the same order.
  const numbers = positionNumbers(lines)
  return (
    <DocTable label={label} heads={[t('pos'), t('service'), t('qty'), t('unitPrice'), t('total')]}>
      <tbody>
        {lines.map((line, place) => (
          <tr
            key={line.id}
            className={
              classNames(
                line.suggestion && 'is-sug',
                line.suggestion?.taken && 'is-accepted',
                line.optional && 'is-opt',
                line.id === selected && 'is-on',
                called?.has(line.id) && 'is-called',
              ) || undefined
            }
          >
            <td>{numbers[place]}</td>
            <td>
              <Service line={line} doc={doc} isSelected={line.id === selected} {...rest} />
            </td>
            <td className="num w">{qtyWithUnit(line.qtyMilli, line.unit, lang)}</td>
            <td className="num w">{format.money(line.unitPriceCents)}</td>
            <td className="num">{format.money(lineTotals(line).netCents)}</td>
          </tr>
        ))}
      </tbody>
    </DocTable>
  )
}

/**
 * Picked from the table's props so that the types of what `rest` hands down stay in step.
 */
type ServiceProps = Pick<PositionsTableProps, 'doc' | 'suggestions' | 'onSelect' | 'chosen' | 'pointers'> & {
  readonly line: DocumentLine
  readonly isSelected: boolean
}

function Service({ line, doc, isSelected, suggestions, onSelect, chosen, pointers }: ServiceProps) {
  // `lang` is the paper's and formats quantities; `language` below is the interface's and tags the
  // row of suggestion actions, whose labels come from the caller.
  const { t, format, lang } = doc
  const language = useLanguage()
  const text = format.text(line.text)
  // Checked against undefined further down, so a pointer of 0 or null would still get its Pointer
  // around it.
  const pointer = pointers?.get(line.id)
  // Both tests must hold: flat with a qtyMilli of 1000 takes 'qtyAtFlat', while flat with 2000, or
  // another unit with 1000, takes 'qtyAt'. Either text gets the same quantity and price.
  const atPrice = line.unit === 'flat' && line.qtyMilli === 1000 ? 'qtyAtFlat' : 'qtyAt'
  return (
    <>
      {onSelect ? (
        <button type="button" className="rowbtn" aria-current={isSelected} onClick={() => onSelect(line)}>
          {text}
        </button>
      ) : (
        <b>{text}</b>
      )}{' '}
      <span className="tag opt-only">{t(chosen?.has(line.id) ? 'chosen' : 'optional')}</span>
      {pointer !== undefined && <Pointer>{pointer}</Pointer>}
      {line.note && <small>{format.text(line.note)}</small>}
      {line.optional && !onSelect && <small>{t('optionalNote')}</small>}
      <span className="q">
        {t(atPrice, { qty: qtyWithUnit(line.qtyMilli, line.unit, lang), price: format.money(line.unitPriceCents) })}
      </span>
      {suggestions && isUntaken(line) && (
        <div className="rowacts sug-only" lang={language}>
          <StatusLight s="sug" size="s" />
          <span>{suggestions.sourceLabel(line)}</span>
          <Button sm aria-label={suggestions.takeLabel(line)} onClick={() => suggestions.onTake(line)}>
            {suggestions.take}
          </Button>
        </div>
      )}
    </>
  )
}
