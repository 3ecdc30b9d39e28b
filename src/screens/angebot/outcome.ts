/*
 * Puts the stand of an offer into words: standWord gives the key for a heading, useOutcome the
 * light and the dated label of an ending. Expiry is judged by the day passed in or by the world's
 * clock.
 */
import type { Light } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { wasHandedOver } from '../../data/records/lines'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { type CivilDate, stampDate } from '../../data/values/dates'
import { offerStatus } from '../../data/views/offers/offers'
import { offerEditorWords } from '../../offers/offer-editor.i18n'

/** The key of the words that name the offer with its stand. */
export function standWord(offer: Offer, today: CivilDate) {
  const status = offerStatus(offer, today)
  // Opened and sent share their words here. Other statuses go into the key as they are, 'expired'
  // giving 'stand_expired', so a new status needs a text of that name.
  if (status === 'sent' || status === 'opened') return wasHandedOver(offer) ? 'stand_handedOver' : 'stand_sent'
  return `stand_${status}` as const
}

/** How an offer ended, and when; nothing while the client can still decide. */
export function useOutcome(world: World, offer: Offer): { readonly s: Light; readonly label: string } | undefined {
  const { t, format } = useTexts(offerEditorWords)
  const { confirmation, declination, validUntil } = offer
  const on = (at: string) => ({ date: format.date(stampDate(at)) })
  // Recorded answers come before the date, so an offer confirmed in time doesn't turn into an
  // expired one later.
  if (confirmation) return { s: 'sign', label: t('confirmedOn', on(confirmation.at)) }
  if (declination) return { s: 'stop', label: t('declinedOn', on(declination.at)) }
  if (offerStatus(offer, stampDate(world.now)) === 'expired')
    return { s: 'stop', label: t('expiredOn', on(validUntil)) }
  return undefined
}
