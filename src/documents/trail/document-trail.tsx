/*
 * Renders a document's recorded events as a timeline: they are sorted by their stamps,
 * describeTrailEvent words each one, and every event becomes one row.
 */
import { Timeline, TimelineRow, useWords } from '@kavold/ui'
import type { TrailEntry } from '../../data/records/lines'
import { descending } from '../../data/values/lists'
import { trailWords } from './trail.i18n'
import { describeTrailEvent, type TrailContext } from './trail-event'

interface DocumentTrailProps {
  readonly events: readonly TrailEntry[]
  readonly label: string
  readonly ctx: TrailContext
}

/** What happened to an offer or an invoice, newest first. Events of one moment keep their order. */
export function DocumentTrail({ events, label, ctx }: DocumentTrailProps) {
  const t = useWords(trailWords)
  // toSorted works on a copy, so the caller's readonly array stays as it is, and its stable sort
  // leaves equal stamps in recorded order.
  const newestFirst = events.toSorted(descending(({ at }) => at))
  return (
    <Timeline label={label}>
      {newestFirst.map((event, place) => {
        const { s, title, body } = describeTrailEvent(event, t, ctx)
        return (
          <TimelineRow key={`${event.at} ${event.kind} ${place}`} when={ctx.format.stamp(event.at)} s={s} title={title}>
            {typeof body === 'string' ? ctx.format.atStart(body) : body}
          </TimelineRow>
        )
      })}
    </Timeline>
  )
}
