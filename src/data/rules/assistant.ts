/*
 * Records what people decide about the assistant's messages and runs, and puts those decisions
 * into effect. An answer to a message is checked first, then carried out on the offer, paper or
 * reminder it concerns, and what came of it is stored with the message. Runs are created with a
 * ready-worded task in three languages and can be answered while neither done nor answered. The
 * remaining functions set a single flag on a stored record.
 */
import type { RunChoice, StandingOrder, TuviChoice, TuviMessage, TuviRun } from '../records/assistant'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { type MonthId, type Stamp, stampDate } from '../values/dates'
import { formatDate } from '../values/format'
import { type Text3, text3 } from '../values/text3'
import { allowedAnswers, findOpenRun, laterStamp, nextRunId } from '../views/tuvi/assistant'
import { requireRecord } from './guards'
import { setOfferFollowUp } from './offers'
import { followPaper } from './papers'
import { postponeReminder } from './reminders'

export interface AnswerOptions {
  /** The offer to follow, when the message names none or several. */
  readonly offerId?: string
  /** In how many hours the message comes back. */
  readonly hours?: number
  /**
   * When the message comes back, as an exact time; 'wait' and 'callFirst' need it, 'later' works
   * from hours instead.
   */
  readonly until?: Stamp
}

/** What an answer sets in motion, and what of it the message remembers. */
function carryOut(
  ctx: TransactionContext,
  by: string,
  { kind, refs }: TuviMessage,
  choice: TuviChoice,
  { offerId = refs.offerId, hours, until }: AnswerOptions,
): { readonly until?: Stamp; readonly offerId?: string } {
  // Returned fields are merged into the stored answer, so an empty object means there is nothing
  // extra to remember.
  switch (choice) {
    case 'follow':
      if (kind === 'paper') {
        followPaper(ctx, refs.paperId ?? '', true)
        return {}
      }
      // An offer given in the options wins over the one in the message; with neither, there is
      // nothing to follow.
      if (!offerId) throw new DomainError('missing', { what: 'offer' })
      setOfferFollowUp(ctx, offerId, true)
      return { offerId }
    case 'later':
      return { until: laterStamp(ctx.now, hours) }
    case 'wait':
      if (!until) throw new DomainError('missing', { what: 'until' })
      return { until }
    case 'callFirst':
      if (!refs.invoiceId || !until) throw new DomainError('missing', { what: 'invoice' })
      // The reminder takes only the date: an until of 2026-10-08T09:00 postpones it to 2026-10-08.
      postponeReminder(ctx, by, refs.invoiceId, stampDate(until))
      return { until }
    // These choices are recorded without changing another record.
    case 'call':
    case 'round':
    case 'renew':
      return {}
  }
}

/** A person's decision on a message of the assistant. Each message is answered once. */
export function answerMessage(
  ctx: TransactionContext,
  by: string,
  messageId: string,
  choice: TuviChoice,
  options: AnswerOptions = {},
): TuviMessage {
  const message = requireRecord(ctx.world.messages, messageId, 'message')
  if (message.answered) throw new DomainError('state', { what: messageId, state: 'answered' })
  // Which choices fit depends on the kind of message; this has to pass before carryOut changes
  // anything.
  if (!allowedAnswers[message.kind].includes(choice)) throw new DomainError('invalid', { what: choice })
  // Runs before the answer is stored, so an error thrown here comes before the message is marked
  // as answered.
  const outcome = carryOut(ctx, by, message, choice, options)
  const answered: TuviMessage = { ...message, answered: { choice, by, at: ctx.now, ...outcome } }
  ctx.set('messages', answered)
  return answered
}

function askOf(kind: TuviRun['kind'], month: MonthId): Text3 {
  if (kind === 'followUps')
    return text3(
      'Angebote ohne Antwort nachfassen.',
      'Follow up offers without an answer.',
      'Yanıtsız teklifleri takip et.',
    )
  // formatDate gets a full date, so the month is given its first day: '2026-09' becomes
  // '2026-09-01'.
  const name = (language: 'de' | 'en' | 'tr') => formatDate(`${month}-01`, language, 'monthName')
  return text3(
    `Bereite den Monatsabschluss ${name('de')} vor.`,
    `Prepare the close of ${name('en')}.`,
    `${name('tr')} ay kapanışını hazırla.`,
  )
}

/** Commissions the assistant for a month; one of a kind at a time. */
export function giveRun(ctx: TransactionContext, by: string, kind: TuviRun['kind'], monthId: MonthId): TuviRun {
  const month = requireRecord(ctx.world.months, monthId, 'month')
  if (month.state === 'closed') throw new DomainError('state', { what: monthId, state: 'closed' })
  const open = findOpenRun(ctx.world, kind, monthId)
  // The error carries the open run's id, so the caller can point to it.
  if (open) throw new DomainError('exists', { name: open.id })
  const run: TuviRun = {
    id: nextRunId(ctx.world),
    kind,
    ask: askOf(kind, monthId),
    by,
    at: ctx.now,
    month: monthId,
  }
  ctx.set('runs', run)
  return run
}

/** What the person does with a run that the assistant hasn't finished. */
export function answerRun(ctx: TransactionContext, by: string, runId: string, choice: RunChoice): TuviRun {
  const run = requireRecord(ctx.world.runs, runId, 'run')
  // A finished run can't be answered even when it has no answer yet; done is reported first when
  // both are set.
  if (run.done) throw new DomainError('state', { what: runId, state: 'done' })
  if (run.answer) throw new DomainError('state', { what: runId, state: 'answered' })
  const answered: TuviRun = { ...run, answer: { choice, at: ctx.now, by } }
  ctx.set('runs', answered)
  return answered
}

export function switchOrder(ctx: TransactionContext, orderId: string, on: boolean): StandingOrder {
  const order: StandingOrder = { ...requireRecord(ctx.world.orders, orderId, 'order'), on }
  ctx.set('orders', order)
  return order
}

/** Lets the assistant keep an eye on an invoice or a receipt. */
export function followRecord(ctx: TransactionContext, kind: 'invoice' | 'receipt', id: string, follow: boolean): void {
  if (kind === 'invoice') ctx.set('invoices', { ...requireRecord(ctx.world.invoices, id, 'invoice'), follow })
  else ctx.set('receipts', { ...requireRecord(ctx.world.receipts, id, 'receipt'), follow })
}
