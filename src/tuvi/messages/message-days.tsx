/*
 * Lists the assistant's messages under one mark per day. The messages are grouped by the date part
 * of their stamp, and each group is drawn as a day mark followed by its cards.
 */
import { DayMark, MessageList } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useWorld } from '../../data/react'
import type { TuviMessage } from '../../data/records/assistant'
import { stampDate } from '../../data/values/dates'
import { groupBy } from '../../data/values/lists'
import { allMessages } from '../../data/views/tuvi/messages'
import { messageWords } from '../messages.i18n'
import { MessageCard } from './message-card'

/** Every message of the assistant, answered or not, the newest day first. */
export function MessageDays({ label }: { readonly label: string }) {
  const { t, format } = useTexts(messageWords)
  // Nothing here sorts: the order of the days and of the messages within them rests on what
  // `allMessages` returns.
  const messages = useWorld(allMessages)
  const today = useWorld((world) => stampDate(world.now))
  return (
    <MessageList label={label}>
      {[...groupBy(messages, ({ at }) => stampDate(at))].map(([date, ofDay]) => {
        // Each day is named by weekday and date; today's group wraps that same text in the words
        // for today.
        const day = format.date(date, 'weekday')
        return <MessageDayGroup key={date} messages={ofDay} label={date === today ? t('today', { day }) : day} />
      })}
    </MessageList>
  )
}

interface MessageDayGroupProps {
  readonly messages: readonly TuviMessage[]
  readonly label: string
}

/** A day's mark and its messages. */
function MessageDayGroup({ messages, label }: MessageDayGroupProps) {
  // A fragment, so that marks and cards become direct children of the one `MessageList` and not of
  // a list per day.
  return (
    <>
      <DayMark>{label}</DayMark>
      {messages.map((message) => (
        <MessageCard key={message.id} message={message} />
      ))}
    </>
  )
}
