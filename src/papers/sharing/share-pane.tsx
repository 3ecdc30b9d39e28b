import { stampDate } from '../../data/values/dates'
import { shareStatus } from '../../data/views/papers/papers'
import { LinkPane } from './link-pane'
import { RequestPane } from './request-pane'
import type { SharePaneProps } from './share-pane-props'

/** A request for papers that waits for an answer, or a link with its log. */
export function SharePane({ share, world }: SharePaneProps) {
  const status = shareStatus(share, stampDate(world.now))
  if (status === 'requested') return <RequestPane share={share} world={world} />
  return <LinkPane share={share} world={world} isActive={status === 'active'} />
}
