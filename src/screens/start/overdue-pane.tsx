/*
 * Shows one overdue invoice: how late it is, the trail of its reminders, and the letter if
 * letterInRun finds one. That letter steers much of the pane, from the wording under the heading
 * to the target of the last button. Days are counted up to the date of world.now, not to the clock
 * of the browser.
 */
import { Button, StepTrail, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { customerName, wasReminderHandedOver } from '../../data/records/customers'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { letterInRun } from '../../data/views/invoices/dunning-letters'
import { amountDue, daysOverdue } from '../../data/views/invoices/invoices'
import { DunningOverlay } from '../../invoices/dunning/dunning-overlay'
import { ReminderLetter } from '../../invoices/dunning/reminder-letter'
import { invoiceWords } from '../../invoices/invoice.i18n'
import { dunningPathSteps } from '../../invoices/invoice-state'
import { PaidAhead } from '../../invoices/paid-ahead'
import { startWords } from './start.i18n'

interface OverdueInvoicePaneProps {
  readonly invoice: Invoice
  readonly world: World
}

/** How late the invoice is, the way of its reminders, and the letter that is ready. */
export function OverdueInvoicePane({ invoice, world }: OverdueInvoicePaneProps) {
  const { t, format } = useTexts(startWords)
  const tInvoice = useWords(invoiceWords)
  const { id, number, customerId, dueOn } = invoice
  // daysOverdue counts whole dates, so the time of day is dropped first.
  const today = stampDate(world.now)
  const letter = letterInRun(world, id)
  // Undefined without a letter and also with one that hasn't gone out. The sentence tells the two
  // apart: overdueSubNone for the first, overdueSub for the second.
  const sentAt = letter?.reminder.sentAt
  // Drawn only from two steps on, as a single step makes no trail.
  const path = dunningPathSteps(world, invoice, tInvoice, format)
  // Shared by all four sentences. Those for a sent letter add its step and date.
  const figures = {
    gross: format.money(amountDue(invoice)),
    due: dueOn && format.date(dueOn),
    days: t('nDays', { n: daysOverdue(invoice, today) }),
  }
  // Writing to the customer is offered unless a letter is prepared, so it is there without any
  // letter too. The quiet button leads to the reminders with a letter, and to the invoice without
  // one.
  return (
    <>
      <h2>
        {number}, {customerName(world, customerId)}
      </h2>
      <p className="sub">
        {letter && sentAt
          ? t(wasReminderHandedOver(world, invoice, sentAt) ? 'overdueSubHandedOver' : 'overdueSubSent', {
              ...figures,
              step: t(`step_${letter.reminder.step}`),
              date: format.date(stampDate(sentAt)),
            })
          : t(letter ? 'overdueSub' : 'overdueSubNone', figures)}
      </p>
      {path.length > 1 && <StepTrail label={t('pathLabel')} steps={path} />}
      <PaidAhead invoice={invoice} world={world} />
      {letter && <ReminderLetter invoice={invoice} world={world} />}
      <div className="actions">
        {letter?.reminder.state !== 'prepared' && (
          <Button sm to={`/gespraeche?id=${id}`}>
            {tInvoice('writeCustomer')}
          </Button>
        )}
        <Button sm kind="quiet" to={letter ? `/rechnungen?tab=reminders&id=${id}` : `/rechnung?id=${id}`}>
          {t(letter ? 'toRun' : 'openInvoice')}
        </Button>
      </div>
      {/* The letter opens the preview of the whole run. */}
      <DunningOverlay />
    </>
  )
}
