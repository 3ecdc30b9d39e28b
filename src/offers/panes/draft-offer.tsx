/*
 * Sums up a draft in plates: the lines that already stand, the suggestions still waiting, and the
 * customer's open invoices. The first plate is always there; the other two appear only when their
 * count is above zero. The pane changes nothing itself, its buttons lead to the editor and to the
 * customer.
 */
import { Button, Plate, Plates } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { customerName } from '../../data/records/customers'
import { openInvoicesOf } from '../../data/views/invoices/owed'
import { draftContent } from '../../data/views/offers/offer-details'
import { offersWords } from '../offers.i18n'
import type { OfferViewProps } from './offer-view-props'

/** An offer that is being written: what is in it, and what the customer still owes. */
export function DraftOfferPane({ offer, world, title, gross }: OfferViewProps) {
  const { t, format } = useTexts(offersWords)
  // `count` and `netCents` fill the plate for the standing lines, `suggested` the one for
  // suggestions. The first shows a net sum while the second is given the gross one from the props,
  // so the two amounts aren't directly comparable.
  const { count, netCents, suggested } = draftContent(offer)
  return (
    <>
      <p className="sub">{t('subDraft', { title, object: offer.object && `, ${offer.object}` })}</p>
      <Plates label={t('plateStandLabel')}>
        <Plate
          s="ok"
          title={t('plateLinesStand', { n: count })}
          src={t('plateLinesStandSrc', { net: format.money(netCents) })}
          state={t('plateInSheet')}
        />
        {suggested > 0 && (
          <Plate
            s="sug"
            title={t('plateTuvi', { n: suggested })}
            src={t('plateTuviSrc', { n: suggested, gross })}
            state={t('plateSuggestion')}
          />
        )}
        <OpenInvoicesPlate offer={offer} world={world} />
      </Plates>
      <div className="actions">
        <Button sm to={`/angebot?id=${offer.id}`}>
          {t('keepWriting')}
        </Button>
        <Button sm kind="quiet" to={`/kunden?id=${offer.customerId}`}>
          {t('seeCustomer')}
        </Button>
      </div>
    </>
  )
}

/**
 * A component of its own, so that the lookup by customer and the early exit stay out of the pane.
 * It covers all open invoices of the customer, not just those that came from this offer.
 */
function OpenInvoicesPlate({ offer: { customerId }, world }: Pick<OfferViewProps, 'offer' | 'world'>) {
  const { t, format } = useTexts(offersWords)
  // `daysMissing` chooses the wording: above zero the plate says how many days, at zero it names
  // only the number of invoices and the sum.
  const { count: n, dueCents, daysMissing } = openInvoicesOf(world, customerId)
  // The customer's name and the sum are worked out only after this exit, since nothing is drawn
  // without open invoices.
  if (n === 0) return null
  const customer = customerName(world, customerId)
  const sum = format.money(dueCents)
  return (
    <Plate
      s="wait"
      title={n === 1 ? t('plateOpenInvoicesOne', { customer }) : t('plateOpenInvoices', { n, customer })}
      src={
        daysMissing > 0
          ? t('plateOpenLate', { n, sum, days: t('nDays', { n: daysMissing }) })
          : t('plateOpenQuiet', { n, sum })
      }
      state={t('plateAttention')}
    />
  )
}
