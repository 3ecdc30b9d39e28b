/*
 * Tells the person what was just confirmed: date, amount, category, job and whether payment is
 * still open. The receipt comes from the moment of confirming, while names are looked up in the
 * current world.
 */
import { Notice } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import type { DocumentedReceipt } from '../../data/views/receipts/lists'
import { categoryName } from '../../receipts/receipt-texts'
import { receiptPhoneWords } from './receipt-phone.i18n'

/** A receipt as it was shown when it was confirmed, and the category that it got. */
export interface FiledReceipt {
  readonly receipt: DocumentedReceipt
  /**
   * Kept apart from the receipt, whose copy dates from before the confirmation and may hold just a
   * suggestion.
   */
  readonly category: string
}

export function FiledNotice({ filed, world }: { readonly filed: FiledReceipt; readonly world: World }) {
  const { t, format } = useTexts(receiptPhoneWords)
  const { document, jobId, booking } = filed.receipt
  const job = world.jobs.get(jobId)
  // Every kind except `none` and `open` counts as paid, including any kind added later.
  const isPaid = booking.kind !== 'none' && booking.kind !== 'open'
  return (
    <Notice quiet s="ok" title={t('doneHead')}>
      <p>
        {t('doneText', {
          date: format.date(document.date, 'numeric'),
          gross: format.money(document.grossCents),
          category: categoryName(world, format, filed.category),
          job: job && t('doneJob', { job: format.text(job.title) }),
          waits: isPaid ? '' : t('doneWaits'),
        })}
      </p>
    </Notice>
  )
}
