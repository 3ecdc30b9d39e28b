/*
 * Draws the stream of a conversation, with a mark for each day and a row for each item. Entries go
 * on to `ThreadEntryMessage`. Trail events and the milestones of a month are first brought into
 * one shape of light, title and body, so that a single piece of markup serves both.
 */
import { DayMark, MessageEvent, MessageList, useWords, wholeCodes } from '@kavold/ui'
import { Fragment } from 'react'
import { type Format, useTexts } from '../blocks/format'
import { usePerson } from '../data/react'
import type { Thread } from '../data/records/threads'
import type { World } from '../data/records/world'
import { stampDate } from '../data/values/dates'
import { groupBy } from '../data/values/lists'
import { monthState } from '../data/views/months/months'
import { type TimelineItem, threadTimeline } from '../data/views/threads/threads'
import { trailWords } from '../documents/trail/trail.i18n'
import { describeTrailEvent, type TrailEventText } from '../documents/trail/trail-event'
import { type ConversationTranslator, conversationWords } from './conversation.i18n'
import { ThreadEntryMessage } from './thread-entry'

interface ThreadTimelineProps {
  readonly world: World
  readonly thread: Thread
}

/** What was said, and what happened to the document meanwhile, day by day. */
export function ThreadTimeline({ world, thread }: ThreadTimelineProps) {
  const { t, format } = useTexts(conversationWords)
  const today = stampDate(world.now)
  // Grouping goes by the date part of the stamp. Nothing is sorted here, so the order of days and
  // rows rests on what `threadTimeline` returns.
  const days = groupBy(threadTimeline(world, thread), (item) => stampDate(item.at))
  return (
    <MessageList label={t('streamLabel')}>
      {[...days].map(([day, items]) => {
        // Only the shown text is formatted. The check for today compares the plain dates, so it
        // does not depend on the language.
        const date = format.date(day, 'weekday')
        return (
          <Fragment key={day}>
            <DayMark>{day === today ? t('today', { day: date }) : date}</DayMark>
            {items.map((item, place) => (
              <TimelineItemRow key={keyOf(item, place)} world={world} thread={thread} item={item} />
            ))}
          </Fragment>
        )
      })}
    </MessageList>
  )
}

/** Events have no id, and two of one kind may share their moment. */
const keyOf = (item: TimelineItem, place: number) => (item.kind === 'entry' ? item.entry.id : `${item.kind} ${place}`)

function TimelineItemRow({ world, thread, item }: ThreadTimelineProps & { readonly item: TimelineItem }) {
  const { t, format } = useTexts(conversationWords)
  const trail = useWords(trailWords)
  const me = usePerson()
  // The hooks above also run for entries, which make no use of them, because a hook must not stand
  // behind this return.
  if (item.kind === 'entry') return <ThreadEntryMessage world={world} thread={thread} entry={item.entry} />
  const { s, title, body } =
    item.kind === 'event'
      ? describeTrailEvent(item.event, trail, { people: world.people, me, format })
      : describeMilestone(world, item, t, format)
  return (
    <MessageEvent s={s} time={format.time(item.at)}>
      <b>{wholeCodes(title)}</b>
      {body && <>, {wholeCodes(body)}</>}
    </MessageEvent>
  )
}

/**
 * What remains are the month kinds. A new kind of timeline item would land here as well, and the
 * compiler would then ask for its case in `describeMilestone`.
 */
type Milestone = Exclude<TimelineItem, { readonly kind: 'entry' | 'event' }>

/** What a month has behind it. */
function describeMilestone(world: World, item: Milestone, t: ConversationTranslator, format: Format): TrailEventText {
  switch (item.kind) {
    case 'monthEnd': {
      // A month without a state counts as not closed and therefore gets the open remark.
      const isClosed = monthState(world, item.month)?.state === 'closed'
      const month = format.monthName(item.month)
      // Spreading `false` adds nothing, so a closed month has no `body` and its row shows the
      // title alone.
      return { s: 'none', title: t('monthEnd', { month }), ...(!isClosed && { body: t('monthEndOpen') }) }
    }
    case 'monthClosed':
      return {
        s: 'sign',
        title: t('monthClosed'),
        body: t('monthClosedBy', { name: world.people.get(item.by)?.name }),
      }
    case 'monthHandedOver':
      return { s: 'ok', title: t('monthHanded'), body: t('monthHandedTo', { to: item.to }) }
  }
}
