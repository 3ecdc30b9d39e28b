/*
 * Explains that the offer has run out and lets the user extend it. The chosen prices live in this
 * pane's state: `ExtensionPrices` shows and changes them, and `extend` sends them with the
 * command. Once the offer has a `next` version, both the choice and the extend button give way to
 * a link to that version.
 */
import { Button, Notice } from '@kavold/ui'
import { useState } from 'react'
import { useTexts } from '../../blocks/format'
import { useRun } from '../../data/react'
import { mailRecipient } from '../../data/records/customers'
import { daysBetween, stampDate } from '../../data/values/dates'
import { openUntil } from '../../data/views/looks'
import { offerSentOn } from '../../data/views/offers/offer-details'
import { offersWords } from '../offers.i18n'
import { AnswerQuestion } from './answer-question'
import { type ExtensionChoice, ExtensionPrices } from './extension-prices'
import type { OfferViewProps } from './offer-view-props'

/** An offer whose time is up. It can be offered again, at the old prices or at those of today. */
export function ExpiredOfferPane({ offer, world, title, gross, contact }: OfferViewProps) {
  const { t, format } = useTexts(offersWords)
  const run = useRun()
  // Starts with the old prices. `ExtensionPrices` may render nothing, and then this value can't
  // change, so the offer is extended at the prices it had.
  const [prices, setPrices] = useState<ExtensionChoice>('kept')
  // Taken from the world's clock and not from the browser's, so the days since expiry fit the rest
  // of the data.
  const today = stampDate(world.now)
  const { id, next, validUntil } = offer

  const extend = () =>
    run(({ commands }) => commands.offers.extend(id, prices), {
      say: t(mailRecipient(world.customers, offer).email ? 'extended' : 'extendedByHand', {
        version: offer.version + 1,
        until: format.date(openUntil(world, validUntil)),
        contact,
      }),
    })
  return (
    <>
      <p className="sub">
        {t('subExpired', {
          title,
          gross,
          sent: format.date(offerSentOn(offer)),
          until: format.date(validUntil),
        })}
      </p>
      <Notice quiet s="stop" title={t('noticeExpired', { days: t('days', { n: daysBetween(validUntil, today) }) })}>
        <p>{t('noticeExpiredText', { contact, date: format.date(validUntil, 'long') })}</p>
      </Notice>
      {!next && <ExtensionPrices offer={offer} world={world} choice={prices} onChoose={setPrices} />}
      <div className="actions">
        <AnswerQuestion offer={offer} world={world} />
        {next ? (
          <Button sm to={`/angebot?id=${id}`}>
            {t('openVersion', { n: next.version })}
          </Button>
        ) : (
          <Button sm onClick={extend}>
            {t('extend')}
          </Button>
        )}
      </div>
    </>
  )
}
