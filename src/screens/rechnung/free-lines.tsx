/*
 * Edits the lines of a free draft: change a quantity, remove a line, or add one from the price
 * search. Each action runs a command, and the table is drawn again from the invoice's lines, so
 * the record stays the one source of truth. Only the text being typed and the id of the line last
 * added are held locally. The editor and the adding field share no state; they meet through the
 * line id, which is also the DOM id of the row.
 */
import { Board, BoardHead, Button, GridWrap, useWords } from '@kavold/ui'
import { useEffect, useRef, useState } from 'react'
import { useTexts } from '../../blocks/format'
import { leaveRow } from '../../browser/leave-row'
import { useRun } from '../../data/react'
import { lineTotals } from '../../data/records/figures'
import type { Invoice } from '../../data/records/invoices'
import type { DocumentLine } from '../../data/records/lines'
import type { PriceItem } from '../../data/records/price-book'
import { QuantityField, useTypedQuantity } from '../../documents/quantity-field'
import { perUnit, qtyWithUnit } from '../../documents/units'
import { PriceSearch } from '../../prices/price-search'
import { invoiceScreenWords } from './invoice-screen.i18n'

/** The lines of a free draft, with what can be changed about them. */
export function FreeLinesEditor({ invoice: { id, lines, replaces } }: { readonly invoice: Invoice }) {
  const t = useWords(invoiceScreenWords)
  // An empty draft shows no table at all; `AddFreeLine` is a separate component and does not
  // depend on it.
  if (lines.length === 0) return null
  return (
    <Board>
      <BoardHead title={t('freeLines')} sub={t(replaces ? 'freeLinesAgain' : 'freeLinesSub')} no={lines.length} />
      <GridWrap>
        <table className="ledger free-lines" aria-label={t('freeLines')}>
          <thead>
            <tr>
              <th>{t('colLine')}</th>
              <th>{t('colQty')}</th>
              <th className="num">{t('colNet')}</th>
              <th>
                <span className="vh">{t('removeLine', { text: '' })}</span>
              </th>
            </tr>
          </thead>
          <tbody>
            {lines.map((line) => (
              <LineRow key={line.id} invoiceId={id} line={line} />
            ))}
          </tbody>
        </table>
      </GridWrap>
    </Board>
  )
}

interface LineProps {
  readonly invoiceId: string
  readonly line: DocumentLine
}

function LineRow({ invoiceId, line }: LineProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  const run = useRun()
  const text = format.text(line.text)
  // The row carries the line id as its DOM id, because `AddFreeLine` finds the row by it to scroll
  // there.
  return (
    <tr id={line.id}>
      <td>
        <b>{text}</b>
        <small>{perUnit(line.unit, format.lang)}</small>
      </td>
      <td>
        {/* The key lets the field show a quantity afresh that was changed elsewhere, as by an undo. */}
        <LineQuantity key={line.qtyMilli} invoiceId={invoiceId} line={line} />
      </td>
      <td className="num">{format.money(lineTotals(line).netCents)}</td>
      <td>
        <Button
          kind="quiet"
          sm
          icon="x"
          aria-label={t('removeLine', { text })}
          onClick={({ currentTarget }) => {
            // Called before the command, while the button still sits in its row. Once the line is
            // removed, React takes the row out of the table.
            leaveRow(currentTarget.closest('tr'))
            run(({ commands }) => commands.invoices.removeLine(invoiceId, line.id), { say: t('lineRemoved', { text }) })
          }}
        />
      </td>
    </tr>
  )
}

function LineQuantity({ invoiceId, line }: LineProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  const run = useRun()
  const quantity = useTypedQuantity(line.qtyMilli)
  // Runs when the field loses focus, so a quantity is stored once and not with each key press.
  const leave = async () => {
    const qtyMilli = quantity.read()
    // Input that reads as null and a quantity that did not change both end here, without a command
    // or a message.
    if (qtyMilli === null || qtyMilli === line.qtyMilli) return
    const values = { text: format.text(line.text), qty: qtyWithUnit(qtyMilli, line.unit, format.lang) }
    // With 2000 stored and 3000 read, the command gets 3000. On success the line comes back with
    // 3000, which changes the key in `LineRow` and mounts the field anew. A null result leaves the
    // key at 2000, so the typed text has to be put back by hand.
    const changed = await run(({ commands }) => commands.invoices.setLineQuantity(invoiceId, line.id, qtyMilli), {
      say: t('qtyChanged', values),
    })
    // The field shows what the sheet bills.
    if (changed === null) quantity.type(format.qty(line.qtyMilli))
  }
  return <QuantityField quantity={quantity} label={t('qtyLabel', { text: format.text(line.text) })} onBlur={leave} />
}

/** Adds a line, and brings its quantity into view. */
export function AddFreeLine({ invoice: { id: invoiceId, lines } }: { readonly invoice: Invoice }) {
  const field = useRef<HTMLInputElement>(null)
  const { t, format } = useTexts(invoiceScreenWords)
  const run = useRun()
  // Holds the id of the last added line, and the effect below waits for it to turn up among the
  // invoice's lines.
  const [added, setAdded] = useState('')
  const isListed = lines.some(({ id }) => id === added)
  // Scrolling has to wait until the row is in the page, and the command's result may arrive before
  // that. Depending on `isListed` runs the effect again at the render that brings the line.
  // `nearest` leaves the page still when the row is already in view.
  useEffect(() => {
    if (isListed) document.getElementById(added)?.scrollIntoView({ block: 'nearest' })
  }, [added, isListed])
  const add = async ({ id, name }: PriceItem) => {
    const line = await run(({ commands }) => commands.invoices.addLine(invoiceId, id), {
      say: t('lineAdded', { text: format.text(name) }),
    })
    // Without a line in the result nothing was added, so the earlier id stays and nothing scrolls.
    if (line) setAdded(line.id)
  }
  // The search counts as the start only while the draft has no lines; the ref gives it the input
  // element to work with.
  return <PriceSearch words={invoiceScreenWords} field={field} isStart={lines.length === 0} pricedOnly onChoose={add} />
}
