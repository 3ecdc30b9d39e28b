/*
 * Draws the text of a slip as one labelled image and highlights the values that were read from it.
 * The marks are gathered once from the document, then handed down with each line: the line is
 * split into two columns if it can be, and each text is cut into marked and plain pieces. Nothing
 * is drawn for a document without slip lines.
 */
import { Fragment } from 'react'
import { useFormat } from '../blocks/format'
import type { ReceiptDocument } from '../data/records/receipts'
import './receipt-slip.css'
import { isRuled, slipColumns, slipMarks } from './slip-lines'

interface ReceiptSlipProps {
  readonly document: ReceiptDocument
  readonly label: string
}

/** The photographed slip, marked where its fields were read. A mail and an entry by hand have none. */
export function ReceiptSlip({ document, label }: ReceiptSlipProps) {
  const format = useFormat()
  const { slip, fields, grossCents, vatCents, date } = document
  if (slip.length === 0) return null
  // Marks are found by comparing text, so each value must be written as the slip writes it: the
  // date 2025-03-09 is sought as 09.03.2025. An amount that the slip prints otherwise than
  // `format.decimal` does stays unmarked.
  const marks = [fields.supplier.value, format.decimal(grossCents), format.decimal(vatCents), slipDate(date)]
  return (
    <div className="shot">
      <div className="sheet bon" role="img" aria-label={label}>
        {slip.map((line, place) => (
          <Fragment key={place}>
            <SlipLine text={format.text(line)} marks={marks} isFirst={place === 0} />
            {isRuled(place, slip.length) && <hr />}
          </Fragment>
        ))}
      </div>
    </div>
  )
}

/** Slips write a day in this way in every language. */
const slipDate = (date: string) => date.split('-').toReversed().join('.')

interface SlipLineProps {
  readonly text: string
  readonly marks: readonly string[]
  readonly isFirst: boolean
}

function SlipLine({ text, marks, isFirst }: SlipLineProps) {
  // Columns are tried before `isFirst`, so a first line with a wide gap is set in two columns and
  // not in bold.
  const columns = slipColumns(text)
  if (columns)
    return (
      <span className="l">
        <Marked text={columns[0]} marks={marks} />
        <Marked text={columns[1]} marks={marks} />
      </span>
    )
  return isFirst ? (
    <b>
      <Marked text={text} marks={marks} />
    </b>
  ) : (
    <Marked text={text} marks={marks} />
  )
}

const Marked = ({ text, marks }: Pick<SlipLineProps, 'text' | 'marks'>) => (
  <span>
    {slipMarks(text, marks).map((piece, place) =>
      piece.isMarked ? <mark key={place}>{piece.text}</mark> : piece.text,
    )}
  </span>
)
