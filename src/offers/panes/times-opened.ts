import type { Translator } from '@kavold/ui/core'
import type { Offer } from '../../data/records/offers'
import type { offersWords } from '../offers.i18n'

export type OffersTranslator = Translator<(typeof offersWords)['en']>

/** How often the client has opened the version that was sent last. */
export function timesOpenedText({ opens }: Offer, t: OffersTranslator): string {
  if (opens.length === 0) return t('timesNone')
  return opens.length === 1 ? t('timesOnce') : t('timesN', { n: opens.length })
}
