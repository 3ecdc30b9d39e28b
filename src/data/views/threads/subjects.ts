import type { BankLine } from '../../records/bank'
import type { Invoice } from '../../records/invoices'
import type { Handover } from '../../records/jobs'
import type { Offer } from '../../records/offers'
import type { Receipt } from '../../records/receipts'
import type { NoteRefs, Thread } from '../../records/threads'
import type { World } from '../../records/world'
import type { MonthId } from '../../values/dates'
import { descending } from '../../values/lists'
import { waitingLinesOf } from '../bank/bank'
import { likelyInvoice } from '../bank/unexplained'
import { invoiceDrafts } from '../customers/ledger'
import { unpaidInvoices } from '../invoices/owed'
import { receiptsOfMonth } from '../months/months'

/** What stands between a month and its close. */
interface MonthWork {
  readonly lines: { readonly suggested: number; readonly unknown: number }
  readonly uncategorized: readonly Receipt[]
  readonly missing: readonly Receipt[]
}

export function monthWork(world: World, month: MonthId): MonthWork {
  const waiting = waitingLinesOf(world, month)
  const suggested = waiting.filter((line) => line.state === 'suggested').length
  const receipts = receiptsOfMonth(world, month)
  return {
    lines: { suggested, unknown: waiting.length - suggested },
    uncategorized: receipts.filter((receipt) => receipt.document && receipt.category === null),
    missing: receipts.filter((receipt) => !receipt.document),
  }
}

type ConfirmedOffer = Offer & { readonly confirmation: NonNullable<Offer['confirmation']> }

/** The offer that the customer confirmed last. */
export const lastConfirmedOffer = ({ offers }: World, customerId: string): ConfirmedOffer | undefined =>
  [...offers.values()]
    .filter((offer): offer is ConfirmedOffer => offer.customerId === customerId && offer.confirmation !== undefined)
    .toSorted(descending((offer) => offer.confirmation.at))[0]

/** Work that the customer approved on site, beyond the offer. */
export const extrasOf = ({ handovers }: World, customerId: string): readonly Handover[] =>
  [...handovers.values()].filter((handover) => handover.kind === 'extra' && handover.customerId === customerId)

/** Money that a note spoke of and that nobody has matched yet. */
interface UnexplainedLine {
  readonly line: BankLine
  /** What it may be for, once the payer owes something. */
  readonly invoice: Invoice | undefined
}

function unexplainedLine(world: World, { lineId }: NoteRefs): UnexplainedLine | undefined {
  const line = world.bank.get(lineId)
  return line?.state === 'unknown' ? { line, invoice: likelyInvoice(world, line) } : undefined
}

export const unexplainedLines = (world: World, { entries }: Thread): readonly UnexplainedLine[] =>
  entries.flatMap(({ note }) => unexplainedLine(world, note?.refs ?? {}) ?? [])

/** What is open with the customer of a note. */
export function customerMatters(world: World, refs: NoteRefs) {
  const { customerId = '' } = refs
  return {
    draft: invoiceDrafts(world, customerId)[0],
    money: unexplainedLine(world, refs),
    unpaid: unpaidInvoices(world, customerId),
  }
}
