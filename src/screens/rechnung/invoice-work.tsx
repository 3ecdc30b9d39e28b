/*
 * Stacks the working column of the invoice screen around the sheet. Which tools appear depends on
 * the state, on the pack from `invoicePack` and on whether the invoice is written freely. Once the
 * invoice stops being a draft the tools drop out, while the sheet and the timesheet of an `hours`
 * invoice stay.
 */
import { Button, useWords } from '@kavold/ui'
import { customerName } from '../../data/records/customers'
import { type Invoice, isWrittenFreely } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { invoicePack } from '../../data/views/invoices/invoice-desk'
import { billedTimeEntries, customersWithUnbilledTime } from '../../data/views/jobs/time'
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
  // The tools for drafts go by the pack, but the timesheet goes by `invoice.kind` and ignores the
  // state, so it remains in view after issuing.
  const pack = invoicePack(invoice)
  // One flag drives both the editor above the sheet and the add button below it, so the two appear
  // and vanish together.
  const isFree = isDraft && isWrittenFreely(invoice)
  return (
    <div className="stack invoice-work">
      {isDraft && pack === 'hours' && <MoreTime world={world} />}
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

/** The way from a draft to the recorded time that it leaves out. */
function MoreTime({ world }: Pick<InvoiceWorkProps, 'world'>) {
  const t = useWords(invoiceScreenWords)
  // One button for each customer id returned. The link puts a customer id, not an invoice id, into
  // `id`; together with `tab=hours` the screen reads it as that customer's recorded time.
  const customers = customersWithUnbilledTime(world)
  if (customers.length === 0) return null
  return (
    <div className="actions">
      <span className="small muted">{t('hoursMore')}</span>
      {customers.map((id) => (
        <Button key={id} sm kind="quiet" to={`/rechnung?tab=hours&id=${id}`}>
          {customerName(world, id)}
        </Button>
      ))}
    </div>
  )
}
