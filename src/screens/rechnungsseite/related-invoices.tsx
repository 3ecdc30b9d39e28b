/*
 * Explains to the client how this invoice relates to others for the same work. One notice looks
 * back to the cancelled invoice that this one replaces, the other says that this one was itself
 * cancelled. They are tested independently, so an invoice in the middle of a chain can show both.
 */
import { Notice, wholeCodes } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { ClientInvoice } from '../../data/views/invoices/client-invoices'
import { invoicePageWords } from './invoice-page.i18n'

interface RelatedInvoicesProps {
  readonly number: string
  readonly facts: ClientInvoice
}

/** Which invoice counts when there is more than one for the same work. */
export function RelatedInvoices({
  number,
  facts: { status, isPayable, replaces, cancellation, replacedBy },
}: RelatedInvoicesProps) {
  // The request to pay only this invoice is slipped into the first notice while isPayable holds,
  // and carries its own trailing space because the next sentence follows the placeholder directly.
  // The sentence naming the successor likewise starts with a space, as it is appended to the
  // cancellation text.
  const { t, format } = useTexts(invoicePageWords)
  return (
    <>
      {replaces && (
        <Notice quiet s="none" title={t('replacesHead', { old: replaces.number })}>
          <p>
            {wholeCodes(
              t('replacesText', {
                old: replaces.number,
                issued: format.date(replaces.issuedOn),
                date: format.date(replaces.cancellation.issuedOn),
                cancel: replaces.cancellation.number,
                reason: replaces.reason && format.text(replaces.reason),
                pay: isPayable ? t('replacesPay') : '',
              }),
            )}
          </p>
        </Notice>
      )}
      {status === 'cancelled' && (
        <Notice quiet s="none" title={t('cancelledHead')}>
          <p>
            {wholeCodes(
              t('cancelledText', { number, date: format.date(cancellation.issuedOn), cancel: cancellation.number }),
            )}
            {replacedBy && wholeCodes(t('cancelledNew', { number: replacedBy.number }))}
          </p>
        </Notice>
      )}
    </>
  )
}
