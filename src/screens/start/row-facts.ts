/*
 * Puts the rows of the day into words. boardRowFacts finds the record in the map that belongs to
 * the row's kind and gives it to one builder, which reads what else it needs from the world. The
 * builders change nothing and keep nothing, so the same row, world, translator and format tell the
 * same. Only papers bring a date; the other rows leave their place to the amount.
 */
import type { Light, Translator } from '@kavold/ui/core'
import { dayLabel, type Format } from '../../blocks/format'
import type { BankLine } from '../../data/records/bank'
import { customerName, wasReminderHandedOver } from '../../data/records/customers'
import { untakenSuggestions } from '../../data/records/figures'
import { type Invoice, type InvoiceKind, invoiceSubject } from '../../data/records/invoices'
import type { Offer } from '../../data/records/offers'
import type { Paper } from '../../data/records/papers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { payerShortName } from '../../data/views/bank/payers'
import { reasonTally, toldPayment } from '../../data/views/bank/suggestions'
import type { RingingRow } from '../../data/views/day/start-board'
import { lastSentReminder, waitingReminder } from '../../data/views/invoices/dunning'
import { daysOverdue, draftGaps } from '../../data/views/invoices/invoices'
import { coveredAhead } from '../../data/views/invoices/paid-ahead'
import { paperDaysLeft, paperLight } from '../../data/views/papers/papers'
import type { startWords } from './start.i18n'

type StartTranslator = Translator<(typeof startWords)['en']>

/** What a row of the day says, beside its amount. */
interface RowFacts {
  readonly s: Light
  /**
   * True or absent, as the type has no false. That is why paperFacts spreads it in under a
   * condition.
   */
  readonly rings?: true
  readonly title: string
  readonly meta: string
  readonly state: string
  /** In place of an amount. */
  readonly date?: string
}

/** Where a row is told: the world, and the words and formats of the interface. */
interface Telling {
  readonly world: World
  readonly t: StartTranslator
  readonly format: Format
}

/** None when the record of the row is gone. */
export function boardRowFacts({ kind, recordId }: RingingRow, telling: Telling): RowFacts | undefined {
  const { offers, bank, invoices, papers } = telling.world
  // Kinds whose records share a map share a case and part after the lookup. If the lookup finds
  // nothing, undefined is passed on and the board leaves the row out.
  switch (kind) {
    case 'confirmed':
    case 'offerDraft': {
      const offer = offers.get(recordId)
      return offer && (kind === 'confirmed' ? confirmedFacts(offer, telling) : offerDraftFacts(offer, telling))
    }
    case 'payment': {
      const line = bank.get(recordId)
      // A line that has lost its suggestion counts as gone too, as there is nothing left to
      // decide.
      return line?.suggestion && paymentFacts(line, telling)
    }
    case 'overdue':
    case 'invoiceDraft': {
      const invoice = invoices.get(recordId)
      return invoice && (kind === 'overdue' ? overdueFacts(invoice, telling) : invoiceDraftFacts(invoice, telling))
    }
    case 'paper': {
      const paper = papers.get(recordId)
      return paper && paperFacts(paper, telling)
    }
  }
}

function confirmedFacts(offer: Offer, { world, t, format }: Telling): RowFacts {
  // The day of the confirmation, or the offer's own date where no confirmation is recorded.
  const date = format.date(stampDate(offer.confirmation?.at ?? offer.date))
  return {
    s: 'sign',
    title: t('rowConfirmedTitle', { customer: customerName(world, offer.customerId) }),
    meta: t('rowConfirmedMeta', { title: format.text(offer.title), number: offer.number, date }),
    state: t('rowConfirmedState'),
  }
}

function paymentFacts(line: BankLine, { world, t, format }: Telling): RowFacts {
  const { kind, invoices, restCents, fits } = toldPayment(world, line)
  const words = { today: t('today'), yesterday: t('yesterday') }
  const when = dayLabel(line.date, stampDate(world.now), words, format)
  // An invoice without a number is named by its id, so the sentence still has a name for it.
  const numbers = invoices.map((invoice) => invoice.number ?? invoice.id)
  // With one invoice b is undefined; only the text for either reads it.
  const [a, b] = numbers
  // One entry for each kind of payment. They are functions so that only the chosen one runs, and
  // reasons are tallied for a single alone.
  const told = {
    single: () => ({
      meta: t('rowPaymentSingle', { when, number: a }),
      state: t('rowPaymentStateSingle', { n: reasonTally(world, line).total }),
    }),
    split: () => ({
      meta: t('rowPaymentSplit', { when, n: invoices.length }),
      state: t('rowPaymentStateSplit'),
    }),
    either: () => ({ meta: t('rowPaymentEither', { when, a, b }), state: t('rowPaymentStateEither') }),
    partial: () => ({
      meta: t('rowPaymentShort', { when, rest: format.money(restCents), number: a }),
      state: t('rowPaymentStateShort'),
    }),
    together: () => ({
      meta: t('rowPaymentTogether', { when, number: a }),
      state: t('rowPaymentStateShort'),
    }),
    // Here restCents is below zero, so the sign is turned for display: 20000 cents on an invoice
    // of 11900 leave -8100, told as 81.00 too much.
    over: () => ({
      meta: t('rowPaymentOver', { when, over: format.money(-restCents), number: format.list(numbers) }),
      state: t('rowPaymentStateShort'),
    }),
  }
  // The order of the spreads counts. The entry for the kind brings meta and state, and if the
  // payment doesn't fit, the last spread replaces the state alone. Placed earlier, it would be
  // overwritten. Spreading false adds nothing.
  return {
    s: 'sug',
    rings: true,
    title: t('rowPaymentTitle', { name: payerShortName(line.counterparty) }),
    ...told[kind](),
    ...(!fits && { state: t('rowPaymentStateShort') }),
  }
}

/** How long the invoice is late, the last letter, and the one that is ready. */
function overdueFacts(invoice: Invoice, { world, t, format }: Telling): RowFacts {
  const { number, dueOn } = invoice
  // For the state a prepared letter goes before cover ahead, and that before the due date. The
  // meta goes by the last sent letter on its own, so a row can tell of one letter sent and the
  // next one ready.
  const prepared = waitingReminder(world, invoice)
  const ahead = coveredAhead(world, invoice)
  const days = t('nDays', { n: daysOverdue(invoice, stampDate(world.now)) })
  const lastSent = lastSentReminder(invoice)
  return {
    s: 'stop',
    title: t('rowOverdueTitle', { customer: customerName(world, invoice.customerId), days }),
    meta: lastSent
      ? t(wasReminderHandedOver(world, invoice, lastSent.sentAt) ? 'rowOverdueHandedOver' : 'rowOverdueSent', {
          number,
          step: t(`stepMid_${lastSent.step}`),
          date: format.date(stampDate(lastSent.sentAt)),
        })
      : t('rowOverdueNone', { number }),
    state: prepared
      ? t('rowOverdueDraft', { step: t(`step_${prepared.step}`) })
      : ahead
        ? t('rowOverduePaid', { date: format.date(ahead.on) })
        : t('rowOverdueSince', { date: dueOn && format.date(dueOn) }),
  }
}

/**
 * Partial, because the other kinds share rowDraftStandard. The values are typed as exact keys,
 * which a plain string would lose for t.
 */
const draftTitles: Partial<Record<InvoiceKind, 'rowDraftDeposit' | 'rowDraftHours' | 'rowDraftRecurring'>> = {
  deposit: 'rowDraftDeposit',
  hours: 'rowDraftHours',
  recurring: 'rowDraftRecurring',
}

function invoiceDraftFacts(invoice: Invoice, { world, t, format }: Telling): RowFacts {
  // No jobId and a job that is no longer there both give undefined; the title is then the
  // invoice's own subject.
  const job = invoice.jobId === undefined ? undefined : world.jobs.get(invoice.jobId)
  const title = format.text(job?.title ?? invoiceSubject(invoice))
  // Only the number of gaps is told: one gap gives rowDraftMissing with n = 1, none gives
  // rowDraftReady.
  const missing = draftGaps(world, invoice).length
  return {
    s: 'wait',
    title: t(draftTitles[invoice.kind] ?? 'rowDraftStandard', { customer: customerName(world, invoice.customerId) }),
    meta: invoice.deposit
      ? t('rowDraftMetaDeposit', { title, share: format.rate(invoice.deposit.shareBp) })
      : t('rowDraftMeta', { title }),
    state: missing > 0 ? t('rowDraftMissing', { n: missing }) : t('rowDraftReady'),
  }
}

function offerDraftFacts(offer: Offer, { world, t, format }: Telling): RowFacts {
  // Suggestions not yet taken go before everything else: with one of them the state is
  // rowOfferTuvi with n = 1, however many lines there are. Only at 0 do the lines decide between
  // ready and empty.
  const suggested = untakenSuggestions(offer.lines).length
  return {
    s: 'wait',
    title: t('rowOfferTitle', { title: format.text(offer.title) }),
    meta: t('rowOfferMeta', { number: offer.number, customer: customerName(world, offer.customerId) }),
    state:
      suggested > 0
        ? t('rowOfferTuvi', { n: suggested })
        : t(offer.lines.length > 0 ? 'rowOfferReady' : 'rowOfferEmpty'),
  }
}

function paperFacts(paper: Paper, { world, t, format }: Telling): RowFacts {
  const today = stampDate(world.now)
  // paperLight alone decides whether the paper has expired; the days left only word the state of
  // one that still runs.
  const isExpired = paperLight(paper, today) === 'stop'
  // Without validUntil this is an empty string, not undefined, so the board shows no amount in its
  // place.
  const date = paper.validUntil ? format.dated(paper.validUntil, today) : ''
  const left = paperDaysLeft(paper, today) ?? 0
  // The last day has its own words. On 5 October a paper valid until that day has 0 days left and
  // gets rowPaperToday; one valid until the 6th has 1 and gets rowPaperExpiring. For an expired
  // paper the result goes unused.
  const running = left === 0 ? t('rowPaperToday') : t('rowPaperExpiring', { date, days: t('nDays', { n: left }) })
  return {
    s: isExpired ? 'stop' : 'wait',
    ...(!isExpired && { rings: true }),
    title: format.text(paper.title),
    meta: t('rowPaperMeta'),
    state: isExpired ? t('rowPaperExpired', { date }) : running,
    date,
  }
}
