import type { Translator } from '@kavold/ui/core'
import type { ClientNews } from '../data/views/offers/client-news'
import type { clientNewsWords } from './client-news.i18n'
import type { offersWords } from './offers.i18n'

export type OffersTranslator = Translator<(typeof offersWords)['en']>

export type ClientNewsTranslator = Translator<(typeof clientNewsWords)['en']>

/** How often the client has opened the version that was sent last, or the question that came of it. */
export function clientNewsText({ asksIn, timesOpened: n }: ClientNews, t: ClientNewsTranslator): string {
  if (asksIn) return t('asked')
  if (n === 0) return t('timesNone')
  return n === 1 ? t('timesOnce') : t('timesN', { n })
}
