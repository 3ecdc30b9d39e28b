import { Button, useToast, useWords } from '@kavold/ui'
import { Segments } from '../../blocks/segments'
import { useGo } from '../../browser/links'
import { printPage } from '../../browser/print'
import type { Invoice } from '../../data/records/invoices'
import { type InvoicePack, invoicePacks } from '../../data/views/invoices/invoice-desk'
import { invoiceScreenWords } from './invoice-screen.i18n'

const packKeys = {
  offer: 'fromOffer',
  hours: 'fromHours',
  free: 'fromFree',
} as const satisfies Record<InvoicePack, string>

interface BuildBarProps {
  readonly pack: InvoicePack
  readonly invoice: Invoice | undefined
}

/** What the invoice is built from, and its sheet as a file. */
export function BuildBar({ pack, invoice }: BuildBarProps) {
  const t = useWords(invoiceScreenWords)
  const go = useGo()
  return (
    <div className="docbar">
      <b>{t('buildFrom')}</b>
      <Segments
        label={t('buildLabel')}
        options={invoicePacks.map((value) => ({ value, text: t(packKeys[value]) }))}
        chosen={pack}
        onChoose={(tab) => go({ to: '/rechnung', search: { tab } })}
      />
      {invoice && <Files invoice={invoice} />}
    </div>
  )
}

function Files({ invoice: { state, number } }: { readonly invoice: Invoice }) {
  const t = useWords(invoiceScreenWords)
  const toast = useToast()
  return (
    <div className="actions">
      <Button kind="quiet" sm icon="download" onClick={printPage}>
        {t('pdf')}
      </Button>
      <Button
        kind="quiet"
        sm
        icon="file"
        onClick={() => toast(state === 'draft' ? t('eInvoiceDraft') : t('eInvoiceIssued', { number }))}
      >
        {t('eInvoice')}
      </Button>
    </div>
  )
}
