/*
 * Lists the invoices of a payment as a ledger, one row each, with the payment's amount in the
 * foot. Rows and rest come from the same matchDecision, so the foot belongs to exactly these
 * invoices. The pane and the sheet both use it, and it changes nothing.
 */
import { Ledger, LedgerCell, LedgerRow } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import { invoiceSubject } from '../data/records/invoices'
import { stampDate } from '../data/values/dates'
import { matchDecision } from '../data/views/bank/suggestions'
import { amountDue } from '../data/views/invoices/invoices'
import type { BankLineProps } from './bank-line-props'
import { useDueText } from './due-text'
import { paymentsWords } from './payments.i18n'

/** The invoices that a payment is for. Each takes exactly what is open on it. */
export function SplitTable({ line, world }: BankLineProps) {
  const { t, format } = useTexts(paymentsWords)
  const dueText = useDueText(world)
  // The foot shows the rest with its sign turned: a restCents of 500 reads as minus 500 cents, and
  // one of -500 as plus 500.
  const { invoices, restCents } = matchDecision(world, line)
  return (
    <Ledger
      label={t('splitTable')}
      columns={[t('colInvoice'), t('colDue'), { end: t('colOpen') }, { end: t('colPart') }]}
      foot={
        <tfoot>
          <tr>
            <td colSpan={3}>{t('splitSum', { rest: format.money(-restCents) })}</td>
            <td className="num">{format.money(line.amountCents)}</td>
          </tr>
        </tfoot>
      }
    >
      {invoices.map((invoice) => {
        const title = format.text(invoiceSubject(invoice))
        // An invoice that has no issue date yet shows the day of world.now in its place.
        const issued = format.date(invoice.issuedOn ?? stampDate(world.now))
        // Fills two columns, what is open and what the payment takes, since each invoice is taken
        // whole. A payment that doesn't come out even therefore shows in the foot and not in a
        // row.
        const open = format.money(amountDue(invoice))
        // There may be no due text, and the cell then stays empty. The small note on the days is
        // left out as well when days is 0 or missing.
        const due = dueText(invoice)
        return (
          <LedgerRow key={invoice.id} name={invoice.number} about={t('splitRowTitle', { title, issued })}>
            <LedgerCell as="fact" label={t('colDue')} small={due?.days && t('ago', due)}>
              {due?.due}
            </LedgerCell>
            <LedgerCell as="rest" num>
              {open}
            </LedgerCell>
            <LedgerCell as="amount">{open}</LedgerCell>
          </LedgerRow>
        )
      })}
    </Ledger>
  )
}
