/*
 * Gathers the facts about document numbers from the stored numbering and the invoices. Both
 * circles first pass through `numberingFor` with today's date, so a circle stored for a past year
 * is read as begun anew before its last and next numbers are formed. The newest cancellation and
 * reminder are searched among the invoices instead.
 */
import { documentNumber, numberingFor } from '../../records/history'
import type { ReminderStep } from '../../records/invoices'
import type { Numbering } from '../../records/workspace'
import type { World } from '../../records/world'
import { type CivilDate, stampDate } from '../../values/dates'
import { descending } from '../../values/lists'
import { lastSentReminder } from '../invoices/dunning'

/** One series of numbers: what was given last this year, and what comes next. */
interface NumberCircle {
  readonly prefix: string
  /**
   * Undefined while nothing was numbered this year, that is while `next` is still 1.
   */
  readonly last: string | undefined
  readonly next: string
}

interface NumberCircleFacts {
  readonly offer: NumberCircle
  readonly invoice: NumberCircle
  /** The newest cancellation invoice's. */
  readonly cancellation: string | undefined
  /** The newest letter that went out. */
  readonly reminder: { readonly step: ReminderStep; readonly number: string | null } | undefined
  readonly newYear: { readonly date: CivilDate; readonly first: string }
}

const circleOf = (numbering: Numbering): NumberCircle => ({
  prefix: numbering.prefix,
  last: numbering.next > 1 ? documentNumber({ ...numbering, next: numbering.next - 1 }) : undefined,
  next: documentNumber(numbering),
})

export function numberCircleFacts({ workspace, invoices, now }: World): NumberCircleFacts {
  const today = stampDate(now)
  const invoice = numberingFor(workspace.numbering.invoice, today)
  // Counted from the circle as it stands today, not from the stored year: on 2026-12-31 this gives
  // 2027.
  const year = invoice.year + 1
  const [cancellation] = [...invoices.values()]
    .filter(({ kind, number, issuedAt }) => kind === 'cancellation' && number !== null && issuedAt !== undefined)
    .toSorted(descending(({ issuedAt }) => issuedAt ?? ''))
  // Each invoice adds its last sent reminder or nothing, so the first after sorting is the newest
  // of all.
  const [letter] = [...invoices.values()]
    .flatMap((invoice) => {
      const sent = lastSentReminder(invoice)
      return sent ? [{ ...sent, number: invoice.number }] : []
    })
    .toSorted(descending(({ sentAt }) => sentAt))
  return {
    offer: circleOf(numberingFor(workspace.numbering.offer, today)),
    invoice: circleOf(invoice),
    cancellation: cancellation?.number ?? undefined,
    reminder: letter && { step: letter.step, number: letter.number },
    newYear: { date: `${year}-01-01`, first: documentNumber({ ...invoice, year, next: 1 }) },
  }
}
