/*
 * Renders the table of a deposit invoice as a single row: the share, the net total of the order it
 * is taken from, and the resulting amount.
 */
import type { Invoice } from '../../data/records/invoices'
import { DocTable } from '../../documents/sheet/doc-table'
import type { DocHandle } from '../../documents/sheet/use-doc'

interface DepositPositionsProps {
  readonly invoice: Invoice
  /**
   * Computed by the caller and printed as given; it is not derived here from share and order
   * total. A share of 4000 on 220000 cents goes with 88000, shown as 40 %, 2.200,00 € and 880,00
   * €.
   */
  readonly netCents: number
  readonly doc: DocHandle
  /** Names the table, in the language of the interface. */
  readonly label: string
}

/** The one position of a deposit invoice: a share of what was ordered. */
export function DepositPositions({ invoice, netCents, doc: { t, format }, label }: DepositPositionsProps) {
  const { deposit, lines } = invoice
  const [line] = lines
  // Only the first line is used. Without deposit data or without a line there is nothing to
  // describe, and no table is drawn.
  if (!deposit || !line) return null
  const share = format.rate(deposit.shareBp)
  const orderTotal = format.money(deposit.orderNetCents)
  return (
    <DocTable label={label} heads={[t('pos'), t('service'), t('share'), t('orderTotal'), t('total')]}>
      <tbody>
        <tr>
          <td>1</td>
          <td>
            <b>{format.text(line.text)}</b>
            {line.note && <small>{format.text(line.note)}</small>}
            <span className="q">{t('shareOf', { share, total: orderTotal })}</span>
          </td>
          <td className="num w">{share}</td>
          <td className="num w">{orderTotal}</td>
          <td className="num">{format.money(netCents)}</td>
        </tr>
      </tbody>
    </DocTable>
  )
}
