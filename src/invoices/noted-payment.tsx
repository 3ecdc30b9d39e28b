import { Plate } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import type { Invoice } from '../data/records/invoices'
import type { World } from '../data/records/world'
import { notedBeyondDue } from '../data/views/bank/unexplained'
import { invoiceWords } from './invoice.i18n'

interface NotedPaymentProps {
  readonly invoice: Invoice
  readonly world: World
}

/** Says that the client has paid more than the invoice asks for, before anybody reminds them of it. */
export function NotedPayment({ invoice, world }: NotedPaymentProps) {
  const { t, format } = useTexts(invoiceWords)
  const payment = notedBeyondDue(world, invoice)
  if (!payment) return null
  const facts = { amount: format.money(payment.amountCents), date: format.date(payment.date) }
  return <Plate s="wait" title={t('plateIncoming', facts)} src={t('plateNotedSrc')} state={t('plateNoted')} />
}
