/*
 * Shows why and at what price an offer was lost, and lets the user start over from a copy. The
 * figures are derived from the offer and the world on each render, while copying goes through a
 * command and then leaves the page for the new draft.
 */
import { Button, KeyValueRows } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useGo } from '../../browser/links'
import { useRun } from '../../data/react'
import { declinedOffers } from '../../data/views/day/results'
import { offeredPrice } from '../../data/views/offers/offer-details'
import { qtyWithUnit } from '../../documents/units'
import { offersWords } from '../offers.i18n'
import { OfferDecisionStamp } from './decision-stamp'
import type { OfferViewProps } from './offer-view-props'

/** An offer that the client turned down: why, at what price, and the way to a new one. */
export function DeclinedOfferPane({ offer, world, title, gross }: OfferViewProps) {
  const { t, format } = useTexts(offersWords)
  const run = useRun()
  const go = useGo()
  // If `only` is set, the price row names its quantity and unit beside the net sum. Otherwise it
  // gives the net sum alone, as no single quantity would describe the price.
  const { netCents, only } = offeredPrice(offer)
  const net = format.money(netCents)
  // Counted over the whole world, not just for this customer, to set this refusal beside the
  // others.
  const { byPrice, total } = declinedOffers(world)

  const copy = async () => {
    const draft = await run(({ commands }) => commands.offers.copyAsNew(offer.id))
    // Goes to the copy by its own id; if the command returns nothing, the declined offer stays in
    // view.
    if (draft) go({ to: '/angebot', search: { id: draft.id } })
  }
  return (
    <>
      <p className="sub">{t('subDeclined', { title, gross })}</p>
      <OfferDecisionStamp offer={offer} world={world} decision="declined" />
      <KeyValueRows
        rows={[
          {
            dt: t('kvYourPrice'),
            dd: only
              ? t('kvYourPriceValue', { net, qty: qtyWithUnit(only.qtyMilli, only.unit, format.lang) })
              : t('kvYourPriceNet', { net }),
          },
          { dt: t('kvThisYear'), dd: t('kvThisYearValue', { byPrice, total }) },
        ]}
      />
      <div className="actions">
        <Button sm onClick={copy}>
          {t('copyAsNew')}
        </Button>
        <Button sm kind="quiet" to="/auswertung">
          {t('seeQuota')}
        </Button>
      </div>
    </>
  )
}
