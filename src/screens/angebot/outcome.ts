import type { Light } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { offerStatus } from '../../data/views/offers/offers'
import { offerEditorWords } from '../../offers/offer-editor.i18n'

/** How an offer ended, and when; nothing while the client can still decide. */
export function useOutcome(world: World, offer: Offer): { readonly s: Light; readonly label: string } | undefined {
  const { t, format } = useTexts(offerEditorWords)
  const { confirmation, declination, validUntil } = offer
  const on = (at: string) => ({ date: format.date(stampDate(at)) })
  if (confirmation) return { s: 'sign', label: t('confirmedOn', on(confirmation.at)) }
  if (declination) return { s: 'stop', label: t('declinedOn', on(declination.at)) }
  if (offerStatus(offer, stampDate(world.now)) === 'expired')
    return { s: 'stop', label: t('expiredOn', on(validUntil)) }
  return undefined
}
