/*
 * Draws the assistant's card about an offer that may need a follow-up. The message leads to the
 * offer, the offer to its customer, and one follow-up need is then worked out from them. That need
 * picks the head, the buttons, the text and the step trail, so these parts can't contradict each
 * other. A press on the wait button goes through the answer hook, and the stored day comes back
 * later as the card's answer line.
 */
import { Button, buttonClass, callAddress, MessageText, StepTrail, useOverlay, useWords } from '@kavold/ui'
import { dayName, type Format, useTexts } from '../../blocks/format'
import { useWorld } from '../../data/react'
import type { TuviMessage } from '../../data/records/assistant'
import { addressee, addresseeName } from '../../data/records/customers'
import { wasHandedOver } from '../../data/records/lines'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { addDays, type CivilDate, type Stamp, stampClock, stampDate, stampOf } from '../../data/values/dates'
import { clientNews } from '../../data/views/offers/client-news'
import { type FollowUpNeed, followUpNeed, isFollowUpDue } from '../../data/views/offers/follow-up'
import { nextFollowUpDay } from '../../data/views/offers/offer-details'
import { type MessageTranslator, messageWords } from '../messages.i18n'
import { followUpText } from './follow-up-text'
import { morningTime } from './later'
import { MessageFrame } from './message-frame'
import { useAnswer } from './use-answer'

/** An offer was opened and isn't confirmed: a follow-up is ready. */
export function OpenedCard({ message }: { readonly message: TuviMessage }) {
  const { t, format } = useTexts(messageWords)
  const world = useWorld()
  const { open } = useOverlay()
  const answer = useAnswer(message)
  const offer = world.offers.get(message.refs.offerId)
  const customer = world.customers.get(offer?.customerId)
  // The customer is found through the offer, so a missing offer ends here too. All hooks stand
  // above this return, which keeps their order the same on every render.
  if (!offer || !customer) return null

  const today = stampDate(world.now)
  const { lastOpenedAt } = clientNews(world, offer)
  // Serves both the sentence that is said on waiting and the stored stamp, so the two name the
  // same day.
  const nextDay = nextFollowUpDay(offer, today)
  // Used twice: with the next day when the person chooses to wait, and with the day from the
  // stored answer afterwards. The second must not use the next day, as that is worked out from
  // today and can move on.
  const waits = (day: CivilDate) => t('ansWait', { day: dayName(day, format), customer: customer.name })
  const need = followUpNeed(world, offer, message.at)
  const { answered } = message
  return (
    <MessageFrame
      message={message}
      head={need.kind === 'opened' || need.kind === 'written' ? t('openedHead') : t(`openedHead_${need.kind}`)}
      source={
        lastOpenedAt
          ? t('whySrc_opened', { date: format.date(stampDate(lastOpenedAt)), time: stampClock(lastOpenedAt) })
          : t('whySrc_openedNone')
      }
      quick={
        need.kind === 'asked' ? (
          <Button sm to={`/gespraeche?id=${need.threadId}`}>
            {t('quickAnswer')}
          </Button>
        ) : (
          <>
            <Button sm onClick={() => open('ov-antwort', { draft: { kind: 'followUp', about: offer.id } })}>
              {t('quickDraft')}
            </Button>
            <Button
              sm
              kind="quiet"
              onClick={() => answer('wait', waits(nextDay), { until: stampOf(nextDay, morningTime) })}
            >
              {t('quickWait')}
            </Button>
            <CallLink offer={offer} />
          </>
        )
      }
      line={isFollowUpDue(need) && answered?.until ? waits(stampDate(answered.until)) : ''}
    >
      <MessageText>
        {need.kind === 'opened' ? openedText(world, offer, t, format) : followUpText(world, offer, need, t, format)}
      </MessageText>
      <StepTrail label={t('trailLabel')} steps={followUpPath(offer, need, t, format)} />
    </MessageFrame>
  )
}

function openedText(world: World, offer: Offer, t: MessageTranslator, format: Format): string {
  // The default steps in only when no opening is on record: the offer's own date then stands in,
  // so that there is still a day to name.
  const { lastOpenedAt = offer.date, timesOpened: n } = clientNews(world, offer)
  return t('openedText', {
    name: addresseeName(world.customers, offer),
    until: format.date(offer.validUntil),
    template: t('tplFollowUp'),
    when: openedWhen(lastOpenedAt, stampDate(world.now), t, format),
    n,
  })
}

/**
 * Compares calendar days, not hours gone by. An offer opened at 23:50 and looked at ten past
 * midnight was opened "yesterday", though only twenty minutes lie between.
 */
function openedWhen(at: Stamp, today: CivilDate, t: MessageTranslator, format: Format): string {
  const day = stampDate(at)
  const time = stampClock(at)
  if (day === today) return t('openedWhenToday', { time })
  if (day === addDays(today, -1)) return t('openedWhenYesterday', { time })
  return t('openedWhenDate', { date: format.date(day), time })
}

/**
 * Keeps the trail short: of five openings the last three in the list are shown, of two both.
 */
const shownOpenings = 3

/** What has happened to the offer, and what the assistant has in mind. */
function followUpPath(offer: Offer, need: FollowUpNeed, t: MessageTranslator, format: Format) {
  const { sentAt, opens } = offer
  // Builds a finished step. It carries only the date, so two openings on one day read the same.
  const done = (key: 'trailSent' | 'trailHandedOver' | 'trailOpened' | 'trailWritten', at: Stamp) => ({
    s: 'ok' as const,
    label: t(key, { date: format.date(stampDate(at)) }),
  })
  // An offer without a sending stamp gets no first step. The openings follow in the order in which
  // the offer holds them.
  const past = [
    ...(sentAt ? [done(wasHandedOver(offer) ? 'trailHandedOver' : 'trailSent', sentAt)] : []),
    ...opens.slice(-shownOpenings).map(({ at }) => done('trailOpened', at)),
  ]
  // Comes before the check for a due follow-up, since a written one moves the current step on from
  // the draft to the call.
  if (need.kind === 'written') return [...past, done('trailWritten', need.at), { label: t('trailCall'), current: true }]
  // While a follow-up is due, the draft is current and the call comes after it. For the other
  // kinds the trail ends with what has happened, and no step is current.
  return isFollowUpDue(need) ? [...past, { label: t('trailDraft'), current: true }, { label: t('trailCall') }] : past
}

/** Dials the client's number, or leads to the call about the offer when there is none. */
function CallLink({ offer }: { readonly offer: Offer }) {
  const t = useWords(messageWords)
  const { customers } = useWorld()
  const phone = addressee(customers, offer)?.phone
  // A missing or empty number falls through to the link below, so the button is there either way
  // and bears the same label.
  if (phone)
    return (
      <a className={buttonClass('quiet', true)} href={callAddress(phone)}>
        {t('quickCall')}
      </a>
    )
  return (
    <Button sm kind="quiet" to={`/ruf?id=${offer.id}`}>
      {t('quickCall')}
    </Button>
  )
}
