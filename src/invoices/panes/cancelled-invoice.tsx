/*
 * Shows a cancelled invoice with its follow-ups: the heading and actions, then a timeline that
 * runs from the newest sheet to the oldest. Replacement and cancellation are looked up in the
 * world by the ids on the cancelled invoice, and each gets its row only if it is found, while the
 * invoice itself closes the chain in any case.
 */
import { Button, Timeline, TimelineRow, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { customerName } from '../../data/records/customers'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { invoiceSums } from '../../data/views/sums'
import { BillAgain } from '../bill-again'
import { invoiceWords } from '../invoice.i18n'

interface CancelledInvoiceProps {
  readonly invoice: Invoice
  readonly world: World
}

/** An invoice that was taken back, and the sheets that came in its place. */
export function CancelledInvoicePane({ invoice, world }: CancelledInvoiceProps) {
  const t = useWords(invoiceWords)
  // `replacedBy` serves only to choose the subtitle here; the replacement itself is looked up in
  // the chain.
  const { id, number, customerId, replacedBy } = invoice
  const customer = customerName(world, customerId)
  return (
    <>
      <h2>{t('paneCancelled', { number })}</h2>
      <p className="sub">{t(replacedBy ? 'subCancelled' : 'subCancelledOnly', { customer })}</p>
      <div className="actions">
        <BillAgain sm invoice={invoice} world={world} />
        <Button sm to={`/rechnung?id=${id}`}>
          {t('openInvoice')}
        </Button>
      </div>
      <CancellationChain invoice={invoice} world={world} />
      <p className="small muted">{t('stornoNote')}</p>
    </>
  )
}

/** From the right invoice back to the one that it replaces. */
function CancellationChain({ invoice, world }: CancelledInvoiceProps) {
  const { t, format } = useTexts(invoiceWords)
  const replacement = world.invoices.get(invoice.replacedBy)
  const cancellation = world.invoices.get(invoice.cancelledBy)
  // The reason is read from the invoice's own trail, not from the cancellation. Without such an
  // entry or without facts it is undefined, and the row goes out without formatting it.
  const reason = invoice.trail.find(({ kind }) => kind === 'cancellation')?.facts?.reason
  // A sheet without an issue date is shown with today's.
  const day = ({ issuedOn }: Invoice) => format.date(issuedOn ?? stampDate(world.now))
  // Works out the sum for each record separately, so replacement and cancelled invoice may show
  // different amounts.
  const gross = (record: Invoice) => format.money(invoiceSums(world, record).grossCents)
  return (
    <Timeline label={t('stornoChain')}>
      {replacement && (
        <TimelineRow when={day(replacement)} s="sign" title={t('stornoNewIssued', { number: replacement.number })}>
          {t('stornoNewBody', { gross: gross(replacement) })}
        </TimelineRow>
      )}
      {cancellation && (
        <TimelineRow when={day(cancellation)} s="sign" title={t('stornoDone', { number: cancellation.number })}>
          {t('stornoDoneBody', { reason: reason && format.text(reason) })}
        </TimelineRow>
      )}
      <TimelineRow when={day(invoice)} s="none" title={t('stornoWas', { number: invoice.number })}>
        {t('stornoWasBody', { gross: gross(invoice) })}
      </TimelineRow>
    </Timeline>
  )
}
