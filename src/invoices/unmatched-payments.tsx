import { Plate } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import type { Invoice } from '../data/records/invoices'
import type { World } from '../data/records/world'
import { linesForInvoice } from '../data/views/bank/unexplained'
import { invoiceWords } from './invoice.i18n'

interface UnmatchedPaymentsProps {
  readonly invoice: Invoice
  readonly world: World
}

/** Money on the account that may be for the invoice: a look at it comes before asking the client again. */
export function UnmatchedPayments({ invoice, world }: UnmatchedPaymentsProps) {
  const { t, format } = useTexts(invoiceWords)
  return linesForInvoice(world, invoice).map((line) => (
    <Plate
      key={line.id}
      s="unk"
      title={t('plateIncoming', { amount: format.money(line.amountCents), date: format.date(line.date) })}
      src={t('plateUnmatchedSrc')}
      state={t('plateUnmatched')}
      to={`/zahlungen?id=${line.id}`}
    />
  ))
}
