/*
 * Gathers who was given a paper from two sources: the share links that were sent, and the earlier
 * recipients noted on the paper itself. Both are brought into one shape, so that they can be
 * sorted together by the day the paper was given.
 */
import type { Customer } from '../../records/customers'
import type { Paper } from '../../records/papers'
import type { World } from '../../records/world'
import { type CivilDate, stampDate } from '../../values/dates'
import { descending } from '../../values/lists'

interface PaperRecipient {
  readonly customer?: Customer
  readonly name: string
  readonly on: CivilDate
  /** The day the link was first opened. */
  readonly opened: CivilDate | null
  /** The day the paper was first loaded. */
  readonly loaded: CivilDate | null
}

/** Who received a paper, newest first. A share that was withdrawn before anybody opened it counts as not given. */
export const paperRecipients = (world: World, paperId: string): readonly PaperRecipient[] =>
  [...sharedWith(world, paperId), ...earlierRecipients(world, world.papers.get(paperId))].sort(
    descending((recipient) => recipient.on),
  )

/**
 * Works through `flatMap`, so a share that doesn't count returns an empty list and vanishes. An
 * expired link still counts.
 */
const sharedWith = (world: World, paperId: string): readonly PaperRecipient[] =>
  [...world.paperShares.values()].flatMap(({ to, papers, sent, withdrawn, opens }) => {
    if (!sent || !papers.includes(paperId) || (withdrawn && opens.length === 0)) return []
    const customer = to.customerId === undefined ? undefined : world.customers.get(to.customerId)
    const opening = opens[0]
    // Takes the first load of this very paper over all openings; loads of other papers in the same
    // share are passed over.
    const load = opens.flatMap((open) => open.loaded).find((loaded) => loaded.paperId === paperId)
    // The name in the customer's record goes before the one written on the share.
    return {
      ...(customer && { customer }),
      name: customer?.name ?? to.name,
      on: stampDate(sent.at),
      opened: opening ? stampDate(opening.at) : null,
      loaded: load ? stampDate(load.at) : null,
    }
  })

/**
 * These entries hold no openings, so both days stay null. If the customer's record is gone, the
 * name is empty.
 */
const earlierRecipients = (world: World, paper: Paper | undefined): readonly PaperRecipient[] =>
  (paper?.earlier ?? []).map(({ customerId, on }) => {
    const customer = world.customers.get(customerId)
    return { ...(customer && { customer }), name: customer?.name ?? '', on, opened: null, loaded: null }
  })
