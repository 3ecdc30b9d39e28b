/*
 * Draws the morning message in two forms: in full at the desk, and as a short notification on the
 * phone. Both take their text, the reminder action and the line about the answer from
 * `useMorningLetter`, so they say the same. The desk form adds the follow-up action and the list
 * of places.
 */
import {
  AnsweredMeta,
  Button,
  MessageText,
  NotificationCard,
  NotificationText,
  QuickReplies,
  useWords,
} from '@kavold/ui'
import { useWorld } from '../../data/react'
import type { TuviMessage } from '../../data/records/assistant'
import { stampClock } from '../../data/values/dates'
import { messageWords } from '../messages.i18n'
import { MessageFrame } from './message-frame'
import { MorningPlaceRow } from './morning-place-row'
import { useMorningLetter } from './use-morning-letter'

interface MorningLetterProps {
  readonly message: TuviMessage
}

/** Where money moves today, as a message at the desk. */
export function MorningLetter({ message }: MorningLetterProps) {
  const t = useWords(messageWords)
  const world = useWorld()
  // `follow` can be missing, and its button is then left out; `remind` is offered in either case.
  const { text, places, follow, remind, line } = useMorningLetter(message)
  // Also serves as the time named in the rule when the standing order isn't found.
  const time = stampClock(message.at)
  // Passing `asks` keeps the frame from working it out from the records: the letter rings until it
  // is answered. Opened offers are keyed by their id because there may be several; payments and
  // reminders are keyed by kind, which holds only while each appears at most once.
  return (
    <MessageFrame
      message={message}
      head={t('morningHead')}
      asks={!message.answered}
      rule={t('whyRule_morning', { time: world.orders.get(message.order)?.at ?? time })}
      source={t('whySrc_morning', { time })}
      quick={
        <>
          {follow && (
            <Button sm onClick={follow.run}>
              {follow.label}
            </Button>
          )}
          <Button sm kind="quiet" onClick={remind.run}>
            {remind.label}
          </Button>
        </>
      }
      line={line}
    >
      <MessageText>{text}</MessageText>
      {places.length > 0 && (
        <ul className="list slip-rows" aria-label={t('morningPlaces')}>
          {places.map((place) => (
            <MorningPlaceRow key={place.kind === 'opened' ? place.offerId : place.kind} place={place} world={world} />
          ))}
        </ul>
      )}
    </MessageFrame>
  )
}

/** The letter as a notification on the phone. */
export function MorningLetterCompact({ message }: MorningLetterProps) {
  const t = useWords(messageWords)
  const { text, remind, line } = useMorningLetter(message)
  // Decides between replies and outcome, so the two are never shown together. An answered letter
  // with an empty line shows just its text.
  const isAnswered = message.answered !== undefined
  return (
    <NotificationCard from={t('morningHead')} time={stampClock(message.at)} answered={isAnswered}>
      <NotificationText>{text}</NotificationText>
      {isAnswered ? (
        line !== '' && <AnsweredMeta who={t('you')}>{line}</AnsweredMeta>
      ) : (
        <QuickReplies>
          <Button sm to="/tuvi-mobil">
            {t('readMessages')}
          </Button>
          <Button sm kind="quiet" onClick={remind.run}>
            {remind.label}
          </Button>
        </QuickReplies>
      )}
    </NotificationCard>
  )
}
