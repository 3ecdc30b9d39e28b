/*
 * Renders the side pane beside an invoice, split on whether its state is `draft`. A draft gets a
 * title, a ready sign once `draftGaps` returns nothing, and plates for address, period, lines and
 * number. Any other state gets one outcome text and the stamp belonging to it. VAT panel and
 * history follow in both cases. Everything is derived from the `invoice` and `world` props on each
 * render, and the pane itself keeps no state.
 */
import { Panel, Plate, Plates, Sign, useOverlay, useWords, wholeCodes } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { addresseeName } from '../../data/records/customers'
import type { Invoice } from '../../data/records/invoices'
import { wasHandedOver } from '../../data/records/lines'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { nextInvoiceNumber } from '../../data/views/invoices/invoice-numbers'
import { draftGaps } from '../../data/views/invoices/invoices'
import { InvoiceTrail } from '../../invoices/invoice-trail'
import { invoiceScreenWords } from './invoice-screen.i18n'
import { CancellationStamp, IssueStamp } from './invoice-stamps'
import { VatPanel } from './vat-panel'

interface InvoiceChecksProps {
  readonly invoice: Invoice
  readonly world: World
}

/** How the invoice on the sheet stands: what it needs or who stamped it, and what happened to it. */
export function InvoiceChecksPane({ invoice, world }: InvoiceChecksProps) {
  const t = useWords(invoiceScreenWords)
  return (
    <>
      {invoice.state === 'draft' ? (
        <BeforeIssuing invoice={invoice} world={world} />
      ) : (
        <AfterIssuing invoice={invoice} world={world} />
      )}
      <VatPanel invoice={invoice} world={world} />
      <Panel title={t('historyTitle')} sub={t('historySub')}>
        <InvoiceTrail invoice={invoice} world={world} />
      </Panel>
    </>
  )
}

/**
 * The ready sign and the plates below ask `draftGaps` separately, with the same arguments. A
 * single gap of any kind hides the sign, while the plates stay in view either way.
 */
function BeforeIssuing(props: InvoiceChecksProps) {
  const t = useWords(invoiceScreenWords)
  return (
    <>
      <h2>{t('beforeTitle')}</h2>
      <p className="sub">{t('beforeSub')}</p>
      {draftGaps(props.world, props.invoice).length === 0 && (
        <Sign sm s="wait" word={t('signDraft')} by={t('byReady')} />
      )}
      <CheckPlates {...props} />
    </>
  )
}

/**
 * `useOutcomeText` is a hook although it is called inside the JSX, so it has to stay
 * unconditional: moving it into a branch would break React's rule on hook order.
 */
function AfterIssuing({ invoice, world }: InvoiceChecksProps) {
  const t = useWords(invoiceScreenWords)
  const { number, state } = invoice
  return (
    <>
      <h2>{wholeCodes(t(state === 'cancelled' ? 'paneCancelled' : 'paneIssued', { number }))}</h2>
      <p className="sub">{wholeCodes(useOutcomeText(invoice, world))}</p>
      <Stamped invoice={invoice} world={world} />
    </>
  )
}

/** What has become of an invoice with a number, in a sentence or two. */
function useOutcomeText(invoice: Invoice, world: World): string {
  // The order of the checks decides the text. Cancelled comes first, then the cancellation kind,
  // then paid, and only after that whether it was sent. An invoice that is paid but has no
  // `sentAt` therefore reads as paid, not as unsent.
  const { state, kind, cancels = '', paid, sentAt, dueOn } = invoice
  const { t, format } = useTexts(invoiceScreenWords)
  if (state === 'cancelled') return t('standCancelled')
  if (kind === 'cancellation') return t('standCancellation', { number: world.invoices.get(cancels)?.number })
  if (paid) return t('standPaid', { paid: format.date(paid.on) })
  // Without a `dueOn` nothing is formatted, and the empty value goes into the text as it is.
  const due = dueOn && format.date(dueOn)
  if (sentAt === undefined) return t('standUnsent', { due })
  return t(wasHandedOver(invoice) ? 'standHandedOver' : 'standSent', { sent: format.date(stampDate(sentAt)), due })
}

/**
 * Address and lines are judged by `draftGaps`, but period and number directly by the invoice's own
 * fields. With gaps of `address` and `lines` and a period set, the plates read stop, ok, stop, and
 * then the number. The address plate is the one that can be clicked while it is missing: it opens
 * the customer's details.
 */
function CheckPlates({ invoice, world }: InvoiceChecksProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  const { open } = useOverlay()
  const gaps = draftGaps(world, invoice)
  const customer = world.customers.get(invoice.customerId)
  const name = addresseeName(world.customers, invoice)
  // A `number` of null means that none has been given yet. The plate then previews
  // `nextInvoiceNumber` in its title and has the neutral sign instead of ok.
  const { servicePeriod, number } = invoice
  return (
    <Plates label={t('platesLabel')}>
      {gaps.includes('address') ? (
        <Plate
          s="stop"
          title={t('plateCustomer')}
          src={t('plateCustomerNone', { name: customer?.name })}
          state={t('plateCustomerMissing')}
          onClick={() => open('ov-kunde-details', { customerId: invoice.customerId })}
        />
      ) : (
        <Plate
          s="ok"
          title={t('plateCustomer')}
          src={t('plateCustomerSrc', { name, street: customer?.street })}
          state={t('plateCustomerState')}
        />
      )}
      <Plate
        s={servicePeriod ? 'ok' : 'stop'}
        title={t('platePeriod')}
        src={servicePeriod ? format.period(servicePeriod.from, servicePeriod.to) : t('platePeriodNone')}
        state={t(servicePeriod ? 'platePeriodSet' : 'platePeriodMissing')}
      />
      {gaps.includes('lines') ? (
        <Plate s="stop" title={t('plateLines')} src={t('plateLinesSrc')} state={t('plateLinesMissing')} />
      ) : (
        <Plate s="ok" title={t('plateSums')} src={t('plateSumsSrc')} state={t('plateSumsState')} />
      )}
      <Plate
        s={number === null ? 'none' : 'ok'}
        title={t('plateNumber', { number: number ?? nextInvoiceNumber(world) })}
        src={t('plateNumberSrc')}
        state={t(number === null ? 'plateNumberAtStamp' : 'plateNumberGiven')}
      />
    </Plates>
  )
}

/** The name under the stamp of an issued invoice. */
function issuerOf(world: World, issued: Invoice | undefined): string | undefined {
  // Takes the first trail entry of kind `issued`. If there is no such entry, or no invoice was
  // passed at all, the workspace owner's id is looked up instead, so the name is undefined only
  // when the person found that way has no record or no name.
  const by = issued?.trail.find(({ kind }) => kind === 'issued')?.by
  return world.people.get(by ?? world.workspace.ownerId)?.name
}

/** A cancelled invoice shows the stamp that cancelled it, not its own. */
function Stamped({ invoice, world }: InvoiceChecksProps) {
  if (invoice.state === 'cancelled') {
    // The cancellation is an invoice of its own, so whoever cancelled is found under its `issued`
    // entry, not in the trail of the invoice on the sheet.
    const cancellation = world.invoices.get(invoice.cancelledBy)
    return <CancellationStamp invoice={invoice} world={world} name={issuerOf(world, cancellation)} />
  }
  // With `issuedAt` undefined no stamp is drawn. This check matters because `IssueStamp` would
  // otherwise fall back to `world.now` and show the current time as the time of issue.
  return invoice.issuedAt && <IssueStamp invoice={invoice} world={world} name={issuerOf(world, invoice)} />
}
