/*
 * Gathers what the world knows about a confirmed offer, its invoices, its job and its unbilled
 * rest, and turns it into a subtitle, the client's stamp, a list of rows and the next actions. All
 * of it is derived from `offer` and `world` on each render; the pane keeps no state. The rows
 * about the invoice come from `useInvoiceRows`, which looks for a matching payment only once a
 * draft exists.
 */
import { Button, KeyValueRows, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { Invoice } from '../../data/records/invoices'
import { findPaymentFrom } from '../../data/views/bank/payers'
import { clientNews } from '../../data/views/offers/client-news'
import { confirmedLines, draftInvoiceOf, issuedInvoiceOf, offerSentOn } from '../../data/views/offers/offer-details'
import { unbilledCents } from '../../data/views/offers/offer-list'
import { jobOfOffer } from '../../data/views/offers/offers'
import { invoiceSums } from '../../data/views/sums'
import { clientNewsText } from '../client-news'
import { clientNewsWords } from '../client-news.i18n'
import { OfferInvoiceButton } from '../offer-invoice-button'
import { offersWords } from '../offers.i18n'
import { AnswerQuestion } from './answer-question'
import { OfferDecisionStamp } from './decision-stamp'
import type { OfferViewProps } from './offer-view-props'

/** An offer that has become an order: the client's stamp, and the way to the invoice. */
export function ConfirmedOfferPane({ offer, world, title, gross }: OfferViewProps) {
  const { t, format } = useTexts(offersWords)
  const tNews = useWords(clientNewsWords)
  const date = format.date(offerSentOn(offer))
  const news = clientNews(world, offer)
  // Looked up apart from the issued invoice because they serve different places: the draft feeds
  // the invoice rows, the issued one the subtitle and the row for the rest.
  const invoice = draftInvoiceOf(world, offer.id)
  const issued = issuedInvoiceOf(world, offer.id)
  // Shown only beside an issued invoice and only above zero. Before any billing the whole sum
  // would be open, which the subtitle already tells.
  const rest = unbilledCents(world, offer)
  const job = jobOfOffer(world, offer.id)
  // Work in progress wins over billing in the subtitle: an offer with an issued invoice still
  // reads as in work while its job is at that stage.
  const inWork = job?.stage === 'inWork'
  // The row names the optional lines and the total only if the offer had optional ones; otherwise
  // the plain count is enough.
  const { count: n, total, optional } = confirmedLines(offer)
  const invoiceRows = useInvoiceRows(world, offer.customerId, invoice)
  return (
    <>
      <p className="sub">
        {issued && !inWork
          ? t('subBilled', { title, gross, number: issued.number })
          : t(inWork ? 'subInWork' : 'subConfirmed', { title, gross })}
      </p>
      <OfferDecisionStamp offer={offer} world={world} decision="confirmed" />
      <KeyValueRows
        rows={[
          {
            dt: t('kvSent'),
            // Whoever stamped the offer has read it, even if no opening was noted.
            dd: news.timesOpened === 0 ? date : t('kvSentValue', { date, times: clientNewsText(news, tNews) }),
          },
          { dt: t('kvChosen'), dd: optional > 0 ? t('kvChosenSome', { n, total, optional }) : t('kvChosenAll', { n }) },
          ...invoiceRows,
          ...(issued && rest > 0
            ? [{ dt: t('kvRest'), dd: t('kvRestValue', { rest: format.money(rest), gross }) }]
            : []),
        ]}
      />
      <div className="actions">
        <AnswerQuestion offer={offer} world={world} />
        <OfferInvoiceButton sm offerId={offer.id} world={world} />
        <Button sm kind="quiet" to={job ? `/vorgaenge?id=${job.id}` : '/vorgaenge'}>
          {t('inJob')}
        </Button>
      </div>
    </>
  )
}

/** The invoice that is being written, and the money that may already be there for it. */
function useInvoiceRows(world: OfferViewProps['world'], customerId: string, invoice: Invoice | undefined) {
  const { t, format } = useTexts(offersWords)
  // Without a draft there is a single row about the file, also when an invoice has already been
  // issued.
  if (!invoice) return [{ dt: t('kvFile'), dd: t('kvFileValue') }]
  const customer = world.customers.get(customerId)
  // An unknown customer skips the search, so the payment is then missing just as if none had been
  // found.
  const payment = customer && findPaymentFrom(world, customer)
  // The share is in basis points: 3000 / 100 gives 30 percent. An invoice without a deposit shows
  // 0.
  const deposit = {
    dt: t('kvDeposit'),
    dd: t('kvDepositValue', {
      share: (invoice.deposit?.shareBp ?? 0) / 100,
      gross: format.money(invoiceSums(world, invoice).grossCents),
    }),
  }
  if (!payment) return [deposit]
  const values = { amount: format.money(payment.amountCents), date: format.date(payment.date) }
  return [deposit, { dt: t('kvIncoming'), dd: t('kvIncomingValue', values) }]
}
