import { GridWrap, useWords, wholeCodes } from '@kavold/ui'
import { useFormat } from '../blocks/format'
import type { BankLine } from '../data/records/bank'
import type { World } from '../data/records/world'
import { stampDate } from '../data/values/dates'
import { matchDecision } from '../data/views/bank/suggestions'
import { amountDue } from '../data/views/invoices/invoices'
import { useDueText } from './due-text'
import { paymentsWords } from './payments.i18n'

interface SplitTableProps {
  readonly line: BankLine
  readonly world: World
  /** Without head and due dates, for the narrow sheet beside the account. */
  readonly brief?: boolean
}

/** The invoices that a payment is for, each with its part. */
export function SplitTable({ line, world, brief }: SplitTableProps) {
  const t = useWords(paymentsWords)
  const format = useFormat()
  const dueText = useDueText(world)
  const { invoices, restCents } = matchDecision(world, line)
  return (
    <GridWrap>
      <table className="ledger" aria-label={t('splitTable')}>
        {!brief && (
          <thead>
            <tr>
              <th scope="col">{t('colInvoice')}</th>
              <th scope="col">{t('colDue')}</th>
              <th scope="col" className="num">
                {t('colOpen')}
              </th>
              <th scope="col" className="num">
                {t('colPart')}
              </th>
            </tr>
          </thead>
        )}
        <tbody>
          {invoices.map((invoice) => {
            const title = format.text(invoice.title)
            const issued = format.date(invoice.issuedOn ?? stampDate(world.now))
            const open = format.money(amountDue(invoice))
            const due = dueText(invoice)
            return (
              <tr key={invoice.id}>
                <td>
                  <b>{wholeCodes(invoice.number)}</b>
                  <small>{t('splitRowTitle', { title, issued })}</small>
                </td>
                {!brief && (
                  <>
                    <td>{due?.days ? t('dueSince', due) : due?.due}</td>
                    <td className="num">{open}</td>
                  </>
                )}
                <td className="num">{open}</td>
              </tr>
            )
          })}
        </tbody>
        <tfoot>
          <tr>
            <td colSpan={brief ? 1 : 3}>{t('splitSum', { rest: format.money(-restCents) })}</td>
            <td className="num">{format.money(line.amountCents)}</td>
          </tr>
        </tfoot>
      </table>
    </GridWrap>
  )
}
