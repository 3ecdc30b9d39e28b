/*
 * Explains a payment that falls short of its invoice and leaves the decision to InvoiceMatch.
 * matchDecision supplies the figures for the sentence and decides how the reasons are headed: a
 * rest that may be written off gets the label for an almost fitting payment.
 */
import { wholeCodes } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { payerShortName } from '../../data/views/bank/payers'
import { matchDecision } from '../../data/views/bank/suggestions'
import type { BankLineProps } from '../bank-line-props'
import { paymentsWords } from '../payments.i18n'
import { ReasonPlates } from '../reasons'
import { InvoiceMatch } from './invoice-match'

/** A payment that is less than its invoice. */
export function PartialSuggestionPane({ line, world }: BankLineProps) {
  const { t, format } = useTexts(paymentsWords)
  const { invoices, dueCents, restCents, canWriteOff } = matchDecision(world, line)
  // The sentence names the first invoice only, whereas the whole list goes on to InvoiceMatch.
  // With an empty list nothing is shown.
  const [invoice] = invoices
  if (!invoice) return null
  // With 50000 cents due and 48000 paid, gross shows the 50000 and missing the 2000 that are left.
  const facts = {
    amount: format.money(line.amountCents),
    date: format.date(line.date),
    number: invoice.number,
    gross: format.money(dueCents),
    missing: format.money(restCents),
  }
  return (
    <>
      <h2>{t('paneIncoming', { name: payerShortName(line.counterparty) })}</h2>
      <p className="sub">{wholeCodes(t('partialSub', facts))}</p>
      <ReasonPlates line={line} world={world} label={t(canWriteOff ? 'whyAlmostLabel' : 'whyLabel')} />
      <InvoiceMatch line={line} world={world} invoices={invoices} />
    </>
  )
}
