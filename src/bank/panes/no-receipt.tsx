/*
 * Shows an expense that still has no receipt, together with a candidate for it where there is one.
 * The receipt record can be there without its document, and its candidate is then put forward as a
 * suggestion, with a band for how well it fits. Nothing is decided here: the button leads to the
 * receipt under the id that the line carries.
 */
import { Band, Button, KeyValueRows, Plate } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { monthOf } from '../../data/values/dates'
import { expensesWithoutReceipt } from '../../data/views/bank/bank'
import { candidateFit } from '../../data/views/receipts/reading'
import type { BankLineProps } from '../bank-line-props'
import { paymentsWords } from '../payments.i18n'

/** An expense whose receipt nobody has found yet. */
export function NoReceiptPane({ line, world }: BankLineProps) {
  const { t, format } = useTexts(paymentsWords)
  const { counterparty, date, receiptId, reference } = line
  // Expenses have negative amounts, while the sentence names the plain sum: -4990 is shown as 4990
  // cents.
  const cents = Math.abs(line.amountCents)
  const receipt = world.receipts.get(receiptId)
  // Undefined both without a receipt and without a candidate. The plate still checks the two,
  // because candidateFit needs both.
  const candidate = receipt?.candidate
  // The count in the last row covers the whole month in which the line falls, not this expense
  // alone.
  return (
    <>
      <h2>{t('paneOutgoing', { name: counterparty })}</h2>
      <p className="sub">{t('noReceiptSub', { amount: format.money(cents), date: format.date(date), reference })}</p>
      {receipt && candidate && (
        <Plate
          s="sug"
          title={t('reasonInbox')}
          src={t('noReceiptInbox', {
            date: format.date(candidate.receivedOn),
            number: candidate.documentNumber,
            gross: format.money(candidate.grossCents),
          })}
          state={
            <>
              {t('suggestion')} <Band b={candidateFit(world, receipt, candidate).band} />
            </>
          }
        />
      )}
      <KeyValueRows
        rows={[
          { dt: t('kvWithout'), dd: t('kvWithoutValue') },
          {
            dt: t('kvMonth', { month: format.monthName(date) }),
            dd: t('kvMonthValue', { n: expensesWithoutReceipt(world, monthOf(date)) }),
          },
        ]}
      />
      <div className="actions">
        <Button sm to={`/belege?id=${receiptId}`}>
          {t('openReceipt')}
        </Button>
      </div>
    </>
  )
}
