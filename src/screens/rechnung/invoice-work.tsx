import { useWords } from '@kavold/ui'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { invoicePack } from '../../data/views/invoices/invoice-desk'
import { billedTimeEntries } from '../../data/views/jobs/time'
import { InvoiceSheet } from '../../invoices/sheet/invoice-sheet'
import { TimesheetSheet } from '../../invoices/sheet/timesheet-sheet'
import { DraftSettings } from './draft-settings'
import { AddFreeLine, FreeLinesEditor } from './free-lines'
import { invoiceScreenWords } from './invoice-screen.i18n'
import { OfferSourceTable } from './offer-source'

interface InvoiceWorkProps {
  readonly world: World
  readonly invoice: Invoice
}

/** The invoice as the client gets it, and around a draft what it still needs. */
export function InvoiceWork({ world, invoice }: InvoiceWorkProps) {
  const t = useWords(invoiceScreenWords)
  const isDraft = invoice.state === 'draft'
  const pack = invoicePack(invoice)
  const isFree = isDraft && pack === 'free'
  return (
    <div className="stack invoice-work">
      {isDraft && <DraftSettings invoice={invoice} world={world} />}
      {isFree && <FreeLinesEditor invoice={invoice} />}
      <InvoiceSheet invoice={invoice} world={world} positionsLabel={t('sheetLabel')} />
      {invoice.kind === 'hours' && (
        <TimesheetSheet entries={billedTimeEntries(world, invoice.id)} world={world} label={t('timesheetLabel')} />
      )}
      {isDraft && pack === 'offer' && <OfferSourceTable invoice={invoice} world={world} />}
      {isFree && <AddFreeLine invoice={invoice} />}
    </div>
  )
}
