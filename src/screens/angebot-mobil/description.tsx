import { useWords } from '@kavold/ui'
import { untakenSuggestions } from '../../data/records/figures'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { useFormat } from '../../view/format'
import { offerPhoneWords } from './offer-phone.i18n'

interface DescriptionProps {
  readonly world: World
  readonly offer: Offer
}

/** The spoken words that the offer was drafted from. */
export function Description({ world, offer: { description, lines } }: DescriptionProps) {
  const t = useWords(offerPhoneWords)
  const fmt = useFormat()
  if (!description) return null
  const { text, at, by } = description
  const entered = { date: fmt.date(stampDate(at)), time: fmt.time(at), name: world.people.get(by)?.name }
  const n = lines.filter((line) => line.suggestion).length
  const taken = n - untakenSuggestions(lines).length
  return (
    <blockquote className="docquote">
      „{fmt.text(text)}“ <cite>{n > 0 ? t('slipCite', { ...entered, n, taken }) : t('slipCiteNone', entered)}</cite>
    </blockquote>
  )
}
