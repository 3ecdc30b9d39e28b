import { useWords } from '@kavold/ui'
import { useSearchId } from '../../browser/selection'
import { useWorld } from '../../data/react'
import { ClientShell } from '../../shell/client-shell'
import { InvoicePageBody } from './invoice-page'
import { invoicePageWords } from './invoice-page.i18n'

const sampleInvoice = 'inv-0139'

/** The page on which a client reads an invoice and finds what a transfer needs. */
export default function Rechnungsseite() {
  const t = useWords(invoicePageWords)
  const world = useWorld()
  const invoice = world.invoices.get(useSearchId(sampleInvoice))
  const customer = world.customers.get(invoice?.customerId)
  if (invoice?.state === 'draft')
    return (
      <ClientShell title={t('draftHead')}>
        <p>{t('draftText', { firm: world.workspace.name })}</p>
      </ClientShell>
    )
  // A cancellation has no page of its own: the page of the cancelled invoice tells of it.
  if (!invoice || !customer || invoice.kind === 'cancellation')
    return (
      <ClientShell title={t('missingHead')}>
        <p>{t('missingText')}</p>
      </ClientShell>
    )
  return <InvoicePageBody key={invoice.id} world={world} invoice={invoice} customer={customer} />
}
