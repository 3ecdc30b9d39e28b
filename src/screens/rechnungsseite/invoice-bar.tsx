/*
 * Renders the strip above the invoice sheet: a chip with the issue date, a button that hands over
 * to printPage, and an e-invoice button whose click only shows a toast naming the invoice, so no
 * file comes from it here.
 */
import { Button, Chip, useToast } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { printPage } from '../../browser/print'
import type { CivilDate } from '../../data/values/dates'
import { invoicePageWords } from './invoice-page.i18n'

/** Above the sheet: since when it is fixed, and how to keep it. */
export function InvoiceBar({ number, issuedOn }: { readonly number: string; readonly issuedOn: CivilDate }) {
  const { t, format } = useTexts(invoicePageWords)
  const toast = useToast()
  return (
    <div className="docbar">
      <Chip icon="lock">{t('issuedChip', { date: format.date(issuedOn, 'numeric') })}</Chip>
      <div className="actions">
        <Button sm kind="quiet" icon="download" onClick={printPage}>
          {t('pdf')}
        </Button>
        <Button sm kind="quiet" icon="file" onClick={() => toast(t('eInvoiceSaid', { number }))}>
          {t('eInvoice')}
        </Button>
      </div>
    </div>
  )
}
