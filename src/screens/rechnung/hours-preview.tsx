/*
 * Shows a customer's unbilled time as the invoice and timesheet it would become. All of it comes
 * from the pack's preview, which belongs to the chosen customer; picking another one goes back
 * through `choose`, and a new preview comes in. Nothing is stored here.
 */
import { useTexts } from '../../blocks/format'
import { CustomerField } from '../../customers/customer-field'
import { customerName } from '../../data/records/customers'
import type { World } from '../../data/records/world'
import { InvoiceSheet } from '../../invoices/sheet/invoice-sheet'
import { TimesheetSheet } from '../../invoices/sheet/timesheet-sheet'
import { invoiceScreenWords } from './invoice-screen.i18n'
import type { HoursPack } from './use-packs'

interface HoursPreviewProps {
  readonly world: World
  readonly pack: HoursPack
}

/** What a customer's recorded time would be billed with, before the draft is made. */
export function HoursPreview({ world, pack: { customers, customerId, choose, preview } }: HoursPreviewProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  const { entries, hoursMilli, invoice } = preview
  const [first] = entries
  // Both checks are needed: the sheet takes the invoice, and the note below reads the title and
  // date of the first entry.
  if (!invoice || !first) return <p className="docnote">{t('hoursNone')}</p>
  // With a single customer there is nothing to pick, so the field is left out. A customer id that
  // is not found in the world is shown as its own name. The note gives the total hours, but the
  // title and date of the first entry only.
  return (
    <div className="stack invoice-work">
      {customers.length > 1 && (
        <div className="customer-field">
          <CustomerField
            label={t('hoursCustomer')}
            customers={customers.map((id) => ({ id, name: world.customers.get(id)?.name ?? id }))}
            chosen={customerId}
            onChoose={choose}
          />
        </div>
      )}
      <p className="small muted">
        {t('hoursNote', {
          customer: customerName(world, customerId),
          title: format.text(first.title),
          date: format.date(first.date),
          hours: format.hours(hoursMilli),
        })}
      </p>
      <InvoiceSheet invoice={invoice} world={world} positionsLabel={t('sheetLabel')} />
      <TimesheetSheet entries={entries} world={world} label={t('timesheetLabel')} />
    </div>
  )
}
