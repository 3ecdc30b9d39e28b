/*
 * Builds the notifications of a locked phone from the open messages, the waiting conversation and
 * the flag for a new answer. The texts are fetched without handing in a customer's name or an
 * amount, and new ones must keep to that, since anybody can see a locked screen. Quick replies are
 * recorded through useAnswer without unlocking; only the button for seeing more hands control back
 * to the page.
 */
import { Button, NotificationCard, NotificationText, PhoneLockView, QuickReplies, useWords } from '@kavold/ui'
import { dayName, useTexts } from '../../blocks/format'
import type { TuviMessage, TuviMessageKind } from '../../data/records/assistant'
import type { World } from '../../data/records/world'
import { type Stamp, stampClock, stampDate, stampOf } from '../../data/values/dates'
import { isMoreThanDue } from '../../data/views/bank/suggestions'
import { clientNews } from '../../data/views/offers/client-news'
import { nextFollowUpDay } from '../../data/views/offers/offer-details'
import { latestWaitingAt } from '../../data/views/threads/threads'
import { openMessages } from '../../data/views/tuvi/messages'
import { laterNow, morningTime, paymentLaterHours } from '../../tuvi/messages/later'
import { useAnswer } from '../../tuvi/messages/use-answer'
import { messageWords } from '../../tuvi/messages.i18n'
import './lock-screen.css'
import { tuviPhoneWords } from './tuvi-phone.i18n'

/**
 * Takes the first match, so it is the newest only as long as openMessages lists the newest first.
 */
const newestOpenMessage = (world: World, kind: TuviMessageKind): TuviMessage | undefined =>
  openMessages(world).find((message) => message.kind === kind)

interface TuviLockScreenProps {
  readonly world: World
  /** A question was asked meanwhile. */
  readonly hasAnswer: boolean
  readonly onUnlock: () => void
}

/** What the assistant shows on a locked phone: that something waits, but never whose or how much. */
export function TuviLockScreen({ world, hasAnswer, onUnlock }: TuviLockScreenProps) {
  const { t, format } = useTexts(tuviPhoneWords)
  const opened = newestOpenMessage(world, 'opened')
  const payment = newestOpenMessage(world, 'payment')
  const waitingAt = latestWaitingAt(world)
  const today = stampDate(world.now)
  // Something from today shows its time, anything older its date, as a bare time would look like
  // today's.
  const arrivedAt = (at: Stamp) => (stampDate(at) === today ? format.time(at) : format.date(stampDate(at)))
  // Each source of a notification has to be counted here, or the line for an empty screen would
  // stand beside it.
  const isQuiet = !opened && !payment && waitingAt === null && !hasAnswer
  return (
    <PhoneLockView time={stampClock(world.now)} date={format.date(stampDate(world.now), 'weekday')}>
      {hasAnswer && (
        <NotificationCard from={t('title')} time={stampClock(world.now)}>
          <NotificationText>{t('lockAnswer')}</NotificationText>
        </NotificationCard>
      )}
      {opened && <OpenedNotification message={opened} world={world} onSee={onUnlock} />}
      {payment && <PaymentNotification message={payment} world={world} />}
      {waitingAt !== null && (
        <NotificationCard from={t('lockTalkFrom')} time={arrivedAt(waitingAt)} quiet tuvi={false}>
          <NotificationText>{t('lockTalk')}</NotificationText>
        </NotificationCard>
      )}
      {isQuiet && <p className="small muted">{t('lockNothing')}</p>}
      <p className="small muted">{t('lockNote')}</p>
    </PhoneLockView>
  )
}

interface NotificationProps {
  readonly message: TuviMessage
  readonly world: World
}

function OpenedNotification({ message, world, onSee }: NotificationProps & { readonly onSee: () => void }) {
  const { t, format } = useTexts(tuviPhoneWords)
  const messages = useWords(messageWords)
  // The hooks run before the early return below, because React needs the same hooks in each
  // render.
  const answer = useAnswer(message)
  const offer = world.offers.get(message.refs.offerId)
  const wait = () => {
    // The offer may be gone from the world; without it there is no day to wait for, and nothing is
    // recorded.
    if (!offer) return
    // The same day goes into the words and into the stored time, so what is said and when the
    // message returns agree.
    const day = nextFollowUpDay(offer, stampDate(world.now))
    answer('wait', t('lockAnsWait', { day: dayName(day, format) }), { until: stampOf(day, morningTime) })
  }
  // Without an offer, one opening is assumed, which leads to the text for an opened offer. A count
  // of zero gives the unread text instead.
  const { asksIn, timesOpened } = offer ? clientNews(world, offer) : { timesOpened: 1 }
  // The conversation's own notification tells of a question.
  if (asksIn) return null
  return (
    <NotificationCard from={t('title')} time={stampClock(message.at)}>
      <NotificationText>{t(timesOpened === 0 ? 'lockUnread' : 'lockOpened')}</NotificationText>
      <QuickReplies>
        <Button sm onClick={wait}>
          {messages('quickWait')}
        </Button>
        <Button sm onClick={onSee}>
          {t('see')}
        </Button>
      </QuickReplies>
    </NotificationCard>
  )
}

function PaymentNotification({ message, world }: NotificationProps) {
  const t = useWords(tuviPhoneWords)
  const messages = useWords(messageWords)
  const answer = useAnswer(message)
  // The hours given here are passed again with the answer; changing only one of the two would make
  // the words promise another time than the one recorded.
  const later = laterNow(world, messages, paymentLaterHours)
  // The bank line can be missing, and then the plain payment text is used.
  const line = world.bank.get(message.refs.lineId)
  return (
    <NotificationCard from={t('title')} time={stampClock(message.at)}>
      <NotificationText>{t(line && isMoreThanDue(world, line) ? 'lockPaymentOver' : 'lockPayment')}</NotificationText>
      <QuickReplies>
        <Button sm onClick={() => answer('round', messages('ansRound'))}>
          {messages('quickRound')}
        </Button>
        <Button sm onClick={() => answer('later', later.said, { hours: paymentLaterHours })}>
          {later.label}
        </Button>
      </QuickReplies>
    </NotificationCard>
  )
}
