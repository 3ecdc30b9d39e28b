/*
 * Shows an offer that is out with the client: when and to whom it went, whether it was opened, its
 * history, and the plan for following up. The pane reads the sending record and the client's news,
 * while `FollowPlan` derives its steps from the same offer and world. `FollowToggle` is the only
 * part that changes data, through a command. Nothing is held in local state, so what is on screen
 * follows from the props.
 */
import { Button, Panel, PlateNote, Sign, StepTrail, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { usePerson, useRun } from '../../data/react'
import { customerName } from '../../data/records/customers'
import { wasHandedOver } from '../../data/records/lines'
import type { Offer } from '../../data/records/offers'
import { findThread } from '../../data/records/threads'
import type { World } from '../../data/records/world'
import { clientNews, offerStage } from '../../data/views/offers/client-news'
import { followedUpOn } from '../../data/views/offers/follow-up'
import { daysWithClient, followUpOn, offerSentOn } from '../../data/views/offers/offer-details'
import { sendingRecord } from '../../data/views/offers/offer-editor'
import { DocumentTrail } from '../../documents/trail/document-trail'
import { clientNewsWords } from '../client-news.i18n'
import { offersWords } from '../offers.i18n'
import { AnswerQuestion } from './answer-question'
import type { OfferViewProps } from './offer-view-props'
import './waiting-offer.css'

/** An offer that the client can still confirm. */
export function WaitingOfferPane({ offer, world, title, gross }: OfferViewProps) {
  const { t, format } = useTexts(offersWords)
  const tNews = useWords(clientNewsWords)
  const me = usePerson()
  const { id, trail, validUntil } = offer
  // Date and recipient come from the sending record, not from the `contact` prop, so the subtitle
  // names the one it was sent to.
  const { on, to: contact } = sendingRecord(world, offer)
  // The sign under the subtitle takes the first that fits: an open question, then no opening yet,
  // then the number of openings. A question therefore hides the count.
  const { asksIn, timesOpened: n } = clientNews(world, offer)
  return (
    <>
      <p className="sub">
        {t(wasHandedOver(offer) ? 'subHandedOver' : 'subSent', {
          title,
          gross,
          sent: format.date(on),
          contact,
          until: format.date(validUntil),
        })}
      </p>
      <Sign
        sm
        s="wait"
        word={t('signWait')}
        by={asksIn ? tNews('asked') : n === 0 ? tNews('signWaitByNone') : t('signWaitByN', { n })}
      />
      <div className="actions">
        <AnswerQuestion offer={offer} world={world} />
        <Button sm to={`/angebot?id=${id}`}>
          {t('openSheet')}
        </Button>
        <Button sm kind="quiet" to={`/bestaetigung?id=${id}`}>
          {t('clientPage')}
        </Button>
      </div>
      <DocumentTrail
        events={trail}
        label={t('historyLabel')}
        ctx={{ people: world.people, me, format, thread: findThread(world.threads, 'offer', id) }}
      />
      <Panel title={t('planLabel')} className="follow-plan">
        <PlateNote>
          <p>{t(followedUpOn(world, offer) ? 'followNoteSent' : 'followNote')}</p>
          <FollowPlan offer={offer} world={world} />
        </PlateNote>
        <div className="actions">
          <FollowToggle offer={offer} world={world} />
        </div>
      </Panel>
    </>
  )
}

interface OfferProps {
  readonly offer: Offer
  readonly world: World
}

/** The assistant's steps until the client decides, or the time is up. */
function FollowPlan({ offer, world }: OfferProps) {
  const { t, format } = useTexts(offersWords)
  // Decides the wording of the current step, and whether the expiry date is listed at the end.
  const opened = offerStage(world, offer) === 'opened'
  const day = daysWithClient(world, offer)
  // One value moves the follow-up across the current step: once it has a date it stands before it
  // as done, until then after it as planned. It never appears on both sides.
  const followedOn = followedUpOn(world, offer)
  return (
    <StepTrail
      label={t('planLabel')}
      steps={[
        {
          s: 'ok',
          label: t(wasHandedOver(offer) ? 'planHandedOver' : 'planSent', { date: format.date(offerSentOn(offer)) }),
        },
        ...(followedOn ? [{ s: 'ok' as const, label: t('planFollowedUp', { date: format.date(followedOn) }) }] : []),
        { current: true, label: t(opened ? 'planWaiting' : 'planWaitingNone', { day }) },
        ...(followedOn ? [] : [{ label: t('planFollow', { date: format.date(followUpOn(offer)) }) }]),
        ...(opened ? [{ label: t('planExpires', { date: format.date(offer.validUntil) }) }] : []),
      ]}
    />
  )
}

/**
 * An offer without the `followUp` field counts as not followed, so the first click switches it on.
 */
function FollowToggle({ offer: { id, number, customerId, followUp = false }, world }: OfferProps) {
  const t = useWords(offersWords)
  const run = useRun()
  // Sends the opposite of the value on screen, and the message tells the new state: if following
  // was on, it says that it is now off. Only the message for switching on names the customer.
  const toggle = () =>
    run(({ commands }) => commands.offers.setFollowUp(id, !followUp), {
      say: followUp ? t('followOff', { number }) : t('followOn', { number, customer: customerName(world, customerId) }),
    })
  return (
    <Button sm data-follow="" aria-pressed={followUp} onClick={toggle}>
      {t(followUp ? 'following' : 'follow')}
    </Button>
  )
}
