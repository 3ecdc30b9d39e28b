/*
 * Follows an offer that can't be edited: a heading with its stand, a trail of steps, the margin,
 * and links to the history and the conversation. The trail is put together by useSteps from the
 * client's news and the outcome. The margin is reckoned from the lines together with the choice
 * the client confirmed. Nothing can be changed from here.
 */
import { Button, StepTrail, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { type DocumentLine, wasHandedOver } from '../../data/records/lines'
import type { Offer } from '../../data/records/offers'
import { findThread } from '../../data/records/threads'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { confirmedChoice } from '../../data/views/looks'
import { clientNews } from '../../data/views/offers/client-news'
import { daysWithClient, offerSentOn } from '../../data/views/offers/offer-details'
import { sentMargins } from '../../data/views/offers/offer-reckoning'
import { clientNewsText } from '../../offers/client-news'
import { clientNewsWords } from '../../offers/client-news.i18n'
import { offerEditorWords } from '../../offers/offer-editor.i18n'
import { MarginBlock } from './margin-block'
import { standWord, useOutcome } from './outcome'

interface SentPaneProps {
  readonly offer: Offer
  readonly lines: readonly DocumentLine[]
  readonly world: World
}

/** How far an offer has come that left the office. */
export function OfferSentPane({ offer, lines, world }: SentPaneProps) {
  const t = useWords(offerEditorWords)
  const isOver = offer.state !== 'sent'
  // An offer may have no conversation; the button to it is then left out.
  const thread = findThread(world.threads, 'offer', offer.id)
  return (
    <>
      <h2>{t(standWord(offer, stampDate(world.now)), { number: offer.number })}</h2>
      <p className="sub">{t(isOver ? 'paneOverSub' : 'paneSentSub')}</p>
      <StepTrail label={t('planLabel')} steps={useSteps(offer, world)} />
      <MarginBlock margins={sentMargins(lines, confirmedChoice(offer))} />
      <div className="actions">
        <Button sm to={`/angebote?id=${offer.id}`}>
          {t('toHistoryAction')}
        </Button>
        {thread && (
          <Button sm kind="quiet" to={`/gespraeche?id=${thread.id}`}>
            {t('toConversation')}
          </Button>
        )}
      </div>
    </>
  )
}

/** The path so far, and behind it either how it ended or how long there is to wait. */
function useSteps(offer: Offer, world: World) {
  const { t, format } = useTexts(offerEditorWords)
  const outcome = useOutcome(world, offer)
  const tNews = useWords(clientNewsWords)
  const news = clientNews(world, offer)
  // What has already happened, in order: the sending or handing over first, then the opening,
  // which has a step only once timesOpened is above 0. Both ways of ending the trail build on
  // this.
  const soFar = [
    {
      s: 'ok' as const,
      label: t(wasHandedOver(offer) ? 'planHandedOver' : 'planSent', { date: format.date(offerSentOn(offer)) }),
    },
    ...(news.timesOpened > 0 ? [{ s: 'ok' as const, label: clientNewsText(news, tNews) }] : []),
  ]
  // Exactly one step is current: the outcome if there is one, else the waiting. An offer opened
  // twice and unanswered has four steps, namely sent, opened, waiting and the expiry to come; once
  // confirmed it has three. An expired offer returns here as well, so its expiry isn't listed
  // twice.
  if (outcome) return [...soFar, { label: outcome.label, current: true }]
  return [
    ...soFar,
    { label: t('planWaiting', { day: daysWithClient(world, offer) }), current: true },
    { label: t('planExpires', { date: format.date(offer.validUntil) }) },
  ]
}
