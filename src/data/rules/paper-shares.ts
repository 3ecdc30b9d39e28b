/*
 * Sends papers out by a link with an end day, and takes such a link back. Both functions ask for
 * the right to send first and finish their checks before they write, so a refusal sets nothing.
 * Whether a share is active is worked out from its record and the day, and withdrawing adds a mark
 * to the record instead of deleting it.
 */
import { type PaperShare, type ShareDays, shareDays } from '../records/papers'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { addDays, stampDate } from '../values/dates'
import { isEmailAddress } from '../values/email'
import { tidy } from '../values/tidy'
import { shareStatus } from '../views/papers/papers'
import { openRequestFor } from '../views/papers/share-recipients'
import { requireRecord, requireRight } from './guards'
import { freeNumberedId } from './ids'
import { requireUsable } from './papers'

export interface NewShare extends Pick<PaperShare, 'papers' | 'to' | 'about' | 'offerId'> {
  readonly days: ShareDays
  readonly allowDownload: boolean
}

/** Sends papers by a link that ends. A request that waits from the same address is answered by it. */
export function sharePapers(ctx: TransactionContext, by: string, input: NewShare): PaperShare {
  requireRight(ctx.world, by, 'send')
  const { papers, days, allowDownload, about, offerId } = input
  if (papers.length === 0) throw new DomainError('missing', { what: 'papers' })
  // The type holds only at compile time, so a number outside the list can still arrive here.
  if (!shareDays.includes(days)) throw new DomainError('missing', { what: 'validity' })
  // Tidied before the check and the search below, so that a stray space neither fails the address
  // nor hides a waiting request.
  const to = { ...input.to, email: tidy(input.to.email) }
  if (!isEmailAddress(to.email)) throw new DomainError('missing', { what: 'email' })
  const today = stampDate(ctx.now)
  for (const id of papers) requireUsable(requireRecord(ctx.world.papers, id, 'paper'), today)

  const sent = { at: ctx.now, by, validUntil: addDays(today, days), days, allowDownload }
  const request = openRequestFor(ctx.world, to)
  // An answered request keeps its own id, `to` and opens, and gets the papers and `sent` of this
  // call.
  const share: PaperShare = request
    ? { ...request, papers, sent }
    : {
        id: freeNumberedId(ctx.world.paperShares, (n) => `sh-${n}`),
        to,
        papers,
        ...(about && { about }),
        ...(offerId && { offerId }),
        sent,
        opens: [],
      }
  ctx.set('paperShares', share)
  return share
}

/** Ends a link before its day. */
export function withdrawShare(ctx: TransactionContext, by: string, shareId: string): PaperShare {
  requireRight(ctx.world, by, 'send')
  const share = requireRecord(ctx.world.paperShares, shareId, 'share')
  const status = shareStatus(share, stampDate(ctx.now))
  // A link that has expired or was withdrawn before can't be ended again; the error carries the
  // status found.
  if (status !== 'active') throw new DomainError('state', { what: shareId, state: status })
  const withdrawn: PaperShare = { ...share, withdrawn: { by, at: ctx.now } }
  ctx.set('paperShares', withdrawn)
  return withdrawn
}
