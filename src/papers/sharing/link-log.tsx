/*
 * Renders the log of one share as a timeline. shareLog derives the events from the share and
 * today's date, and each becomes a row whose light and words are chosen by the event's kind. The
 * words also draw on the share and the world, so a row can tell more than its event holds, such as
 * the sender's name.
 */
import { type Light, Timeline, TimelineRow, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { PaperShare } from '../../data/records/papers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { type ShareLogEvent, shareLog } from '../../data/views/papers/share-log'
import { trailWords } from '../../documents/trail/trail.i18n'
import { folderWords } from '../folder.i18n'

interface LinkLogProps {
  readonly share: PaperShare
  readonly world: World
}

/** What has happened to a link, from the request for it to its end. */
export function LinkLog({ share, world }: LinkLogProps) {
  const { t, format } = useTexts(folderWords)
  const describe = useDescribeEvent({ share, world })
  return (
    <Timeline label={t('logLabel')}>
      {shareLog(share, stampDate(world.now)).map((event, place) => {
        // The row's key includes the place in the list, which keeps two events of one kind with
        // the same stamp apart.
        const { s, title, body } = describe(event)
        return (
          <TimelineRow key={`${event.at} ${event.kind} ${place}`} when={format.stamp(event.at)} s={s} title={title}>
            {body}
          </TimelineRow>
        )
      })}
    </Timeline>
  )
}

interface EventText {
  readonly s: Light
  readonly title: string
  readonly body: string
}

/**
 * The hooks run here, once per render. The returned function calls none, so the map may call it
 * for however many events there are.
 */
function useDescribeEvent({ share, world }: LinkLogProps): (event: ShareLogEvent) => EventText {
  const { t, format } = useTexts(folderWords)
  const trail = useWords(trailWords)
  const { to, papers, sent, opens } = share
  // A share that is just a request has no sent, and the name is then undefined.
  const by = { name: world.people.get(sent?.by)?.name }
  return (event) => {
    switch (event.kind) {
      case 'requested': {
        const body = t('logRequestedBody', { name: to.name, papers: t('papersCount', { n: papers.length }) })
        return { s: 'wait', title: t('logRequested'), body }
      }
      case 'shared': {
        // Once the link has been opened, the row tells its days; until then it tells the end date
        // and who has yet to open it.
        if (opens.length > 0)
          return { s: 'none', title: t('logShared'), body: t('logSharedBody', { ...by, days: sent?.days }) }
        const until = sent && format.dated(sent.validUntil, stampDate(world.now))
        return {
          s: 'none',
          title: t('logSharedUnopened'),
          body: t('logSharedBodyUnopened', { ...by, until, to: to.name }),
        }
      }
      case 'opened': {
        const { device, minutes, saw, loaded } = event.open
        // The first opening has its own title, and from n = 2 on the title carries the number. In
        // the body, total counts the whole share, loaded just this opening.
        return {
          s: 'ok',
          title: event.n === 1 ? trail('opened') : trail('openedTimes', { n: event.n }),
          body: format.atStart(
            t('logOpenedBody', {
              device: trail(device === 'phone' ? 'devicePhone' : 'deviceDesktop'),
              minutes: trail('nMinutes', { n: minutes }),
              saw,
              total: papers.length,
              loaded: loaded.length,
            }),
          ),
        }
      }
      case 'loaded': {
        // The paper may be gone from the world by now; the row stays, with no title to fill in.
        const paper = world.papers.get(event.paper)
        return {
          s: 'ok',
          title: t('logLoaded', { paper: paper && format.text(paper.title) }),
          body: t('logLoadedBody'),
        }
      }
      case 'expired':
        return { s: 'none', title: t('logExpired'), body: t('logExpiredBody') }
      case 'withdrawn':
        return { s: 'none', title: t('logWithdrawn'), body: t('logWithdrawnBody') }
    }
  }
}
