/*
 * Turns the stamps kept on a share into one list of events. No event is stored: the list is worked
 * out anew from the share and the given day.
 */
import type { PaperShare, ShareOpening } from '../../records/papers'
import type { CivilDate, Stamp } from '../../values/dates'
import { descending } from '../../values/lists'

export type ShareLogEvent = { readonly at: Stamp } & (
  | { readonly kind: 'requested' | 'shared' | 'expired' | 'withdrawn' }
  /** The nth opening. */
  | { readonly kind: 'opened'; readonly n: number; readonly open: ShareOpening }
  | { readonly kind: 'loaded'; readonly paper: string }
)

/** What has happened to a link, newest first. An opening stands above what was loaded in its minute. */
export function shareLog({ request, sent, opens, withdrawn }: PaperShare, today: CivilDate): readonly ShareLogEvent[] {
  // The order matters for equal stamps, which the stable sort leaves as they are: an opening has
  // to come before its loads. `n` counts by place in `opens`. A withdrawn link gets no 'expired'
  // event, whichever day came first.
  const events: readonly ShareLogEvent[] = [
    ...(request ? [{ kind: 'requested', at: request.at } as const] : []),
    ...(sent ? [{ kind: 'shared', at: sent.at } as const] : []),
    ...opens.flatMap((open, place) => [
      { kind: 'opened', at: open.at, n: place + 1, open } as const,
      ...open.loaded.map(({ paperId, at }) => ({ kind: 'loaded', at, paper: paperId }) as const),
    ]),
    ...(sent && !withdrawn && sent.validUntil <= today
      ? [{ kind: 'expired', at: `${sent.validUntil}T00:00` } as const]
      : []),
    ...(withdrawn ? [{ kind: 'withdrawn', at: withdrawn.at } as const] : []),
  ]
  return events.toSorted(descending(({ at }) => at))
}
