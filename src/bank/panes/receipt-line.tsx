/*
 * Shows an expense together with the receipt that it was matched to. Receipt, document, category
 * and job may each be absent, and what is absent is left out, so the pane can shrink to a heading
 * and one sentence. It changes nothing and only links to the receipt.
 */
import { Button, KeyValueRows } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { BankLineProps } from '../bank-line-props'
import { paymentsWords } from '../payments.i18n'

/** An expense and its receipt. */
export function ReceiptLinePane({ line, world }: BankLineProps) {
  const { t, format } = useTexts(paymentsWords)
  const { amountCents, counterparty, date, match, receiptId, reference } = line
  // The receipt named by the match comes first; the one on the line itself is used only if the
  // match names none.
  const receipt = world.receipts.get(match?.receiptId ?? receiptId)
  // The document of the receipt, which hides the browser's global of the same name in this
  // function.
  const document = receipt?.document
  const category = world.categories.get(receipt?.category)
  const job = world.jobs.get(receipt?.jobId)
  // An absent document or job leaves undefined in the list, and the filter takes it out. A receipt
  // with a job but no document therefore gives a single row, and with no rows at all the table is
  // not rendered.
  const rows = [
    document && {
      dt: t('kvReceipt'),
      dd: t('kvReceiptValue', { source: t(`source_${document.source}`), date: format.date(document.receivedOn) }),
    },
    document && {
      dt: t('kvNetVat'),
      dd: t('kvNetVatValue', { net: format.money(document.netCents), vat: format.money(document.vatCents) }),
    },
    job && { dt: t('kvJob'), dd: format.text(job.title) },
  ].filter((row) => typeof row === 'object' && row !== null)
  return (
    <>
      <h2>{t('paneOutgoing', { name: counterparty })}</h2>
      <p className="sub">
        {t('receiptSub', {
          amount: format.money(Math.abs(amountCents)),
          date: format.date(date),
          reference,
          category: category && format.text(category.name),
        })}
      </p>
      {rows.length > 0 && <KeyValueRows rows={rows} />}
      {receipt && (
        <div className="actions">
          <Button sm to={`/belege?id=${receipt.id}`}>
            {t('openReceipt')}
          </Button>
        </div>
      )}
    </>
  )
}
