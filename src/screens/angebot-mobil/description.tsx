import { useTexts } from '../../blocks/format'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { suggestedLines } from '../../data/views/offers/field-offers'
import { offerPhoneWords } from './offer-phone.i18n'

interface DescriptionProps {
  readonly world: World
  readonly offer: Offer
}

/** The spoken words that the offer was drafted from. */
export function Description({ world, offer }: DescriptionProps) {
  const { t, format } = useTexts(offerPhoneWords)
  if (!offer.description) return null
  const { text, at, by } = offer.description
  const entered = { date: format.date(stampDate(at)), time: format.time(at), name: world.people.get(by)?.name }
  const { count: n, taken } = suggestedLines(offer)
  // What nobody took didn't go out with the offer, so that nothing tells of it any more.
  const isDraft = offer.state === 'draft'
  return (
    <blockquote className="docquote">
      {t('quoted', { text: format.text(text) })}{' '}
      <cite>
        {n > 0 ? t('slipCite', { ...entered, n, taken }) : t(isDraft ? 'slipCiteNone' : 'slipCiteOnly', entered)}
      </cite>
    </blockquote>
  )
}
