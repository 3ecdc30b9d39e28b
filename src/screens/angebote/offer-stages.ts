/*
 * Holds the table of offer stages and turns an offer's stage into what a row shows. The strip of
 * totals walks the table in its order, while offerState looks up a single entry for the light and
 * the word. offerRowLine adds the detail that matters at that stage, from the offer itself or from
 * what the client did with it.
 */
import type { IconName, Light } from '@kavold/ui'
import { dayLabel, type Format } from '../../blocks/format'
import { wasHandedOver } from '../../data/records/lines'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { stampClock, stampDate } from '../../data/values/dates'
import { clientNews } from '../../data/views/offers/client-news'
import { draftContent, offerSentOn } from '../../data/views/offers/offer-details'
import { jobOfOffer, type OfferStatus } from '../../data/views/offers/offers'
import { type ClientNewsTranslator, clientNewsText, type OffersTranslator } from '../../offers/client-news'
import type { offersWords } from '../../offers/offers.i18n'

interface OfferStage {
  /**
   * The strip also uses this as the key of its label, so offersWords needs a word under each stage
   * name.
   */
  readonly stage: OfferStatus
  readonly s: Light
  /** In place of the light's own glyph. */
  readonly glyph?: IconName
  /**
   * Key of the text that takes the number of offers as n.
   */
  readonly count: keyof (typeof offersWords)['en']
  /** How a row says it. */
  readonly word: keyof (typeof offersWords)['en']
}

/** The stages of an offer in their order. The light of a stage is also that of its offers. */
export const offerStageStrip = [
  { stage: 'draft', s: 'none', count: 'metaDraft', word: 'stateDraft' },
  { stage: 'sent', s: 'wait', count: 'metaSent', word: 'stateSent' },
  { stage: 'opened', s: 'wait', count: 'metaOpened', word: 'stateOpened' },
  { stage: 'confirmed', s: 'sign', count: 'metaConfirmed', word: 'stateConfirmed' },
  { stage: 'declined', s: 'stop', glyph: 'x', count: 'metaDeclined', word: 'stateDeclined' },
  { stage: 'expired', s: 'stop', count: 'metaExpired', word: 'stateExpired' },
] as const satisfies readonly OfferStage[]

/** The light of an offer in the list, and its word. */
export function offerState(
  world: World,
  offer: Offer,
  stage: OfferStatus,
  t: OffersTranslator,
): { readonly s: Light; readonly glyph?: IconName; readonly word: string } {
  // A stage missing from the table would be shown as a draft, the first entry.
  const found = offerStageStrip.find((entry) => entry.stage === stage) ?? offerStageStrip[0]
  // Only the word differs here; the light stays that of a sent offer.
  if (stage === 'sent' && wasHandedOver(offer)) return { ...found, word: t('stateHandedOver') }
  // The job is looked up only for a confirmed offer. Without a job, or with one at another stage,
  // the word remains stateConfirmed.
  const inWork = stage === 'confirmed' && jobOfOffer(world, offer.id)?.stage === 'inWork'
  return { ...found, word: t(inWork ? 'stateInWork' : found.word) }
}

/** What there is to add to the state of an offer. */
export function offerRowLine(
  offer: Offer,
  stage: OfferStatus,
  world: World,
  t: OffersTranslator,
  tNews: ClientNewsTranslator,
  format: Format,
): string {
  const news = clientNews(world, offer)
  const times = clientNewsText(news, tNews)
  switch (stage) {
    case 'draft': {
      // Two open suggestions give "2 lines from Tuvi wait"; with none the line says the draft is
      // not sent yet.
      const { suggested: n } = draftContent(offer)
      return n > 0 ? t('lineDraftSuggestions', { n }) : t('lineDraft')
    }
    case 'sent':
      return t('lineSent', { date: format.date(offerSentOn(offer)) })
    case 'opened': {
      // Without a recorded opening the current time stands in, so the day reads as today.
      const at = news.lastOpenedAt ?? world.now
      const words = { today: t('today'), yesterday: t('yesterday') }
      const day = dayLabel(stampDate(at), stampDate(world.now), words, format)
      // When the news has asksIn set, its text stands alone, without the day and time of the last
      // opening.
      return news.asksIn ? times : t('lineOpened', { times, when: `${day} ${stampClock(at)}` })
    }
    case 'confirmed': {
      // The offer's own date stands in when there is no confirmation, so there is a date to
      // format; by is then undefined.
      const { by, at = offer.date } = offer.confirmation ?? {}
      return t('lineConfirmed', { by, date: format.date(stampDate(at)) })
    }
    case 'declined': {
      // Same fallback for the date. The reason is formatted only when there is one.
      const { reason, at = offer.date } = offer.declination ?? {}
      return t('lineDeclined', { date: format.date(stampDate(at)), reason: reason && format.text(reason) })
    }
    case 'expired':
      return t('lineExpired', { date: format.date(offer.validUntil), times })
  }
}
