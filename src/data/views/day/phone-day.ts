import type { Invoice, ReminderStep } from '../../records/invoices'
import { type Appointment, findThread } from '../../records/threads'
import type { World } from '../../records/world'
import { type Stamp, stampDate } from '../../values/dates'
import { ascending } from '../../values/lists'
import { lastSentReminder, type SentReminder, waitingReminder } from '../invoices/dunning'
import { amountDue, invoiceBucket } from '../invoices/invoices'
import { offerStage } from '../offers/client-news'
import { oncePerWorld } from '../once'
import { offerSums } from '../sums'
import { isFromGuest, threadMessages } from '../threads/threads'

const phoneRingingKinds = ['payment', 'offer', 'overdue', 'receipt'] as const
type PhoneRingingKind = (typeof phoneRingingKinds)[number]

export interface PhoneRingingRow {
  readonly id: string
  readonly kind: PhoneRingingKind
  readonly recordId: string
  readonly cents: number
}

/** The one that most money hangs on; among equals the first. */
function largest<T extends { readonly id: string }>(
  kind: PhoneRingingKind,
  records: readonly T[],
  centsOf: (record: T) => number,
): readonly PhoneRingingRow[] {
  const [top] = records.toSorted(ascending((record) => -centsOf(record)))
  return top ? [{ id: `${kind}:${top.id}`, kind, recordId: top.id, cents: centsOf(top) }] : []
}

/** At most four things that ring on the phone: the largest of each kind. */
export const phoneRingingRows = oncePerWorld((world): readonly PhoneRingingRow[] => {
  const today = stampDate(world.now)
  const lines = [...world.bank.values()]
  const payments = lines.filter((line) => line.state === 'suggested' && line.amountCents > 0)
  const opened = [...world.offers.values()].filter((offer) => offerStage(world, offer) === 'opened')
  const overdue = [...world.invoices.values()].filter((invoice) => invoiceBucket(world, invoice, today) === 'overdue')
  return [
    ...largest('payment', payments, (line) => line.amountCents),
    ...largest('offer', opened, (offer) => offerSums(world, offer).grossCents),
    ...largest('overdue', overdue, amountDue),
    ...largest(
      'receipt',
      lines.filter((line) => line.state === 'noReceipt'),
      (line) => Math.abs(line.amountCents),
    ),
  ]
})

export const nextAppointments = (world: World, count = 2): readonly Appointment[] =>
  [...world.appointments.values()]
    .filter(({ at }) => at >= world.now)
    .toSorted(ascending(({ at }) => at))
    .slice(0, count)

/** What somebody on the way should know of an overdue invoice. */
interface OverdueNews {
  /** When the client asked something that nobody has answered. */
  readonly askedAt: Stamp | undefined
  readonly callBackAt: Stamp | undefined
  readonly prepared: ReminderStep | undefined
  readonly lastSent: SentReminder | undefined
}

export function overdueNews(world: World, invoice: Invoice): OverdueNews {
  const last = threadMessages(findThread(world.threads, 'invoice', invoice.id)).at(-1)
  const callBack = [...world.appointments.values()].find(
    ({ kind, invoiceId, at }) => kind === 'callback' && invoiceId === invoice.id && at >= world.now,
  )
  return {
    askedAt: last && isFromGuest(world, last) ? last.at : undefined,
    callBackAt: callBack?.at,
    prepared: waitingReminder(world, invoice)?.step,
    lastSent: lastSentReminder(invoice),
  }
}
