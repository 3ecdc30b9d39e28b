/*
 * Shows a draft's amount, a payment that seems to come from its customer, and a plate for each
 * thing that is proven, set or missing. The pane itself changes nothing: it leads to the invoice
 * page, and the address plate opens the customer's details. What is missing comes from
 * `draftGaps`, the same source that the state line of a draft uses, so pane and line agree on
 * address and lines.
 */
import { Button, KeyValueRows, Plate, Plates, useOverlay, wholeCodes } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { findPaymentFrom } from '../../data/views/bank/payers'
import { draftGaps } from '../../data/views/invoices/invoices'
import { invoiceSums } from '../../data/views/sums'
import { invoiceWords } from '../invoice.i18n'
import { kindWord } from '../invoice-state'

interface DraftInvoiceProps {
  readonly invoice: Invoice
  readonly world: World
}

/** An invoice that is being built: what it still needs before it gets its number. */
export function DraftInvoicePane({ invoice, world }: DraftInvoiceProps) {
  const { t, format } = useTexts(invoiceWords)
  const customer = world.customers.get(invoice.customerId)
  const offer = world.offers.get(invoice.offerId)
  // Searched by customer, not by invoice, so the payment needn't belong to this draft. Without a
  // customer there is no search.
  const payment = customer && findPaymentFrom(world, customer)
  const amount = {
    dt: t('kvAmount'),
    dd: t('kvAmountValue', { gross: format.money(invoiceSums(world, invoice).grossCents) }),
  }
  // Undefined without a payment, and the row is then left out instead of shown empty.
  const incoming = payment && {
    dt: t('kvIncoming'),
    dd: t('kvIncomingValue', { amount: format.money(payment.amountCents), date: format.date(payment.date) }),
  }
  return (
    <>
      <h2>
        {kindWord(t, invoice.kind)}, {customer?.name}
      </h2>
      <p className="sub">{offer ? wholeCodes(t('subDraft', { offer: offer.number })) : t('subDraftOwn')}</p>
      <DraftPlates invoice={invoice} world={world} />
      <KeyValueRows rows={incoming ? [amount, incoming] : [amount]} />
      <div className="actions">
        <Button sm to={`/rechnung?id=${invoice.id}`}>
          {t('openInvoice')}
        </Button>
      </div>
    </>
  )
}

function DraftPlates({ invoice, world }: DraftInvoiceProps) {
  const { t, format } = useTexts(invoiceWords)
  // A draft without an offer, or with one not yet confirmed, gets no plate for it; that isn't
  // counted as missing.
  const confirmation = world.offers.get(invoice.offerId)?.confirmation
  // The period has a plate either way, set or missing. Address and lines show up only as gaps, so
  // a complete draft has no plate for them.
  const { servicePeriod: period } = invoice
  // Used by the address plate alone: an address belongs to the customer, so it is mended there and
  // not on the invoice.
  const { open } = useOverlay()
  const gaps = draftGaps(world, invoice)
  return (
    <Plates label={t('stateOfDraft')}>
      {confirmation && (
        <Plate
          s="ok"
          title={t('plateOfferConfirmed')}
          src={t('plateOfferConfirmedSrc', { by: confirmation.by, date: format.date(stampDate(confirmation.at)) })}
          state={t('plateProven')}
        />
      )}
      {period ? (
        <Plate
          s="ok"
          title={t('plateServicePeriod')}
          src={format.period(period.from, period.to)}
          state={t('plateSet')}
        />
      ) : (
        <Plate s="stop" title={t('plateServicePeriod')} src={t('plateServicePeriodSrc')} state={t('plateMissing')} />
      )}
      {gaps.includes('address') && (
        <Plate
          s="stop"
          title={t('missing_address')}
          src={t('plateAddressSrc')}
          state={t('plateMissing')}
          onClick={() => open('ov-kunde-details', { customerId: invoice.customerId })}
        />
      )}
      {gaps.includes('lines') && (
        <Plate s="stop" title={t('missing_lines')} src={t('plateLinesSrc')} state={t('plateMissing')} />
      )}
    </Plates>
  )
}
