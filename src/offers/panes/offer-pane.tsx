/*
 * Works out the status of an offer for today and hands the offer to the view that belongs to it.
 * The title, the gross sum and the contact are formatted here once, so the views get finished
 * strings and needn't agree on how to derive them.
 */
import type { ComponentType } from 'react'
import { useTexts } from '../../blocks/format'
import { addresseeName, customerName } from '../../data/records/customers'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { type OfferStatus, offerStatus } from '../../data/views/offers/offers'
import { offerSums } from '../../data/views/sums'
import { offersWords } from '../offers.i18n'
import { ConfirmedOfferPane } from './confirmed-offer'
import { DeclinedOfferPane } from './declined-offer'
import { DraftOfferPane } from './draft-offer'
import { ExpiredOfferPane } from './expired-offer'
import type { OfferViewProps } from './offer-view-props'
import { WaitingOfferPane } from './waiting-offer'

/**
 * Sent and opened offers share one view, which tells them apart itself. `satisfies` makes the
 * compiler reject this table if a status has no view.
 */
const views = {
  draft: DraftOfferPane,
  sent: WaitingOfferPane,
  opened: WaitingOfferPane,
  confirmed: ConfirmedOfferPane,
  declined: DeclinedOfferPane,
  expired: ExpiredOfferPane,
} satisfies Record<OfferStatus, ComponentType<OfferViewProps>>

/** Where one offer stands, and the next steps that fit. */
export function OfferPane({ offer, world }: { readonly offer: Offer; readonly world: World }) {
  const { t, format } = useTexts(offersWords)
  // The status depends on the day as well as on the record, so an offer can get another view
  // merely because the world's date has moved on. The view is keyed by the offer's id: switching
  // offers mounts it anew, and a price choice made for one doesn't carry over to the next.
  const View = views[offerStatus(offer, stampDate(world.now))]
  return (
    <>
      <h2>{t('paneTitle', { number: offer.number, customer: customerName(world, offer.customerId) })}</h2>
      <View
        key={offer.id}
        offer={offer}
        world={world}
        title={format.text(offer.title)}
        gross={format.money(offerSums(world, offer).grossCents)}
        contact={addresseeName(world.customers, offer)}
      />
    </>
  )
}
