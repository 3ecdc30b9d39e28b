/*
 * Picks one of four signs for an offer. What is recorded on the offer goes before its status: a
 * confirmation comes first, then a declination, and the status is asked only when neither exists.
 */
import { Sign } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { Offer } from '../../data/records/offers'
import { stampDate } from '../../data/values/dates'
import type { OfferStatus } from '../../data/views/offers/offers'
import { offerPageWords } from './offer-page.i18n'

interface OfferStateSignProps {
  readonly offer: Offer
  readonly status: OfferStatus
}

/** Where the offer stands, in the client's words. */
export function OfferStateSign({ offer, status }: OfferStateSignProps) {
  const { t, format } = useTexts(offerPageWords)
  const { confirmation, declination } = offer
  const until = format.date(offer.validUntil, 'long')
  if (confirmation) {
    // The one stamp yields both the day, through stampDate, and the time.
    const { by: name, at } = confirmation
    const by = t('signDoneBy', { name, date: format.date(stampDate(at), 'numeric'), time: format.time(at) })
    return <Sign sm s="sign" word={t('signDone')} by={by} />
  }
  if (declination) {
    const { by: name, at } = declination
    const by = t('signDeclinedBy', { name, date: format.date(stampDate(at), 'numeric') })
    return <Sign sm s="stop" word={t('signDeclined')} by={by} />
  }
  // Reached only without an answer, so an offer that was confirmed in time doesn't turn into an
  // expired one after its last day.
  if (status === 'expired') return <Sign sm s="stop" word={t('signExpired')} by={t('signExpiredBy', { until })} />
  return <Sign sm s="wait" word={t('signWait')} by={t('signWaitBy', { until })} />
}
