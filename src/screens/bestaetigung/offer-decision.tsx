/*
 * Shows the part of the offer page that belongs to its state: name field and buttons while the
 * client decides, then the confirmation, the refusal or the notice of expiry. Each part has its
 * own condition, drawn from the offer or from `page`, inside one lasting element.
 */
import { Notice } from '@kavold/ui'
import type { Ref } from 'react'
import { useTexts } from '../../blocks/format'
import { ClientNameField } from '../../client-page/confirming'
import type { Customer } from '../../data/records/customers'
import type { Offer } from '../../data/records/offers'
import { ConfirmOrDecline } from './confirm-or-decline'
import { ConfirmedOffer } from './confirmed-offer'
import { offerPageWords } from './offer-page.i18n'
import type { OfferPage } from './use-offer-page'

interface OfferDecisionProps {
  /**
   * Set on the `decide` element, which is drawn in every state, so the caller's ref holds through
   * the decision.
   */
  readonly ref: Ref<HTMLDivElement>
  readonly offer: Offer
  readonly customer: Customer
  readonly page: OfferPage
}

/** Where the client decides. The place stays when the decision is taken, so that the focus finds the outcome in it. */
export function OfferDecision({ ref, offer, customer, page }: OfferDecisionProps) {
  const { t, format } = useTexts(offerPageWords)
  const { firm } = page
  const until = format.date(offer.validUntil, 'long')
  // `ConfirmOrDecline` returns a fragment, so its panel's parent is the `decide` element, and that
  // is where it sends the focus after declining. A wrapper in between would vanish with the
  // buttons and take the focus along.
  return (
    <>
      {page.isDeciding && <ClientNameField confirming={page.confirming} />}
      <div ref={ref} className="decide" data-decision="">
        {page.isDeciding && <ConfirmOrDecline page={page} />}
        {offer.confirmation && (
          <ConfirmedOffer offer={offer} confirmation={offer.confirmation} customer={customer} page={page} />
        )}
        {offer.state === 'declined' && (
          <p className="small">
            {t('declinedText', { firm })} {page.isValid && t('declinedLink', { until })}
          </p>
        )}
        {page.status === 'expired' && (
          <Notice quiet title={t('expiredHead')}>
            <p>{t('expiredText', { firm, until })}</p>
          </Notice>
        )}
      </div>
    </>
  )
}
