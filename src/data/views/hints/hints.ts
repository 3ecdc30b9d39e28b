/*
 * Turns the records of one world into the bell's hints. One small function per kind picks the
 * records that matter and maps them to a key, a group, a light, the facts for the sentence and a
 * target page. deriveHints joins their lists in a fixed order, hintsForPerson then narrows the
 * result by a person's settings, and unreadWaitingCount compares the keys with those already read.
 * The day comes from world.now throughout, so the functions agree on what is recent or overdue.
 * Keys are built from the kind and mostly a record id, so a hint keeps its key when it is derived
 * anew.
 */
import { customerName } from '../../records/customers'
import { noticeSettingsOf } from '../../records/notices'
import type { Person } from '../../records/people'
import type { World } from '../../records/world'
import { addDays, type CivilDate, daysBetween, stampDate } from '../../values/dates'
import { descending } from '../../values/lists'
import { isWaitingLine, suggestedInvoiceIds } from '../bank/bank'
import { dueReminder } from '../invoices/dunning'
import { amountDue, daysOverdue, draftGaps, invoiceBucket } from '../invoices/invoices'
import { firstOpenMonth, monthState } from '../months/months'
import { clientNews, offerStage } from '../offers/client-news'
import { oncePerWorld } from '../once'
import { paperDaysLeft, paperLight, papersDue } from '../papers/papers'
import { ruleOfReceipt } from '../receipts/account'
import { invoiceSums, offerSums } from '../sums'
import { type Hint, type HintOf, hintCategory } from './hint-kinds'

/** From how many days on an overdue invoice is worth a hint of its own. */
const longOverdueDays = 14
/** How long before its end an opened offer is brought up. */
const offerEndsDays = 30
/**
 * The fewest openings that count: an offer opened twice gives no hint.
 */
const oftenOpened = 3
/**
 * Counted back from today with the limit included: an offer last opened on the 5th still shows on
 * the 7th and is gone on the 8th.
 */
const openedDays = 2
/**
 * Shared by confirmed offers and mailed receipts, so changing it moves both.
 */
const newsDays = 7
const consentDays = 30

/**
 * Read from the world and not from the system clock, so that hints derived from one world stay the
 * same however late they are asked for.
 */
const today = (world: World): CivilDate => stampDate(world.now)

/** Whether the day lies at most so many days back. */
const isRecent = (world: World, day: CivilDate, days: number): boolean => day >= addDays(today(world), -days)

/**
 * Takes suggested lines from before today, while paymentsOfToday takes today's, so one bank line
 * can't give both hints. If several invoices are suggested, the first lends its number; if it
 * isn't found, the number stays empty.
 */
const matches = (world: World): readonly HintOf<'match'>[] =>
  [...world.bank.values()]
    .filter((line) => line.state === 'suggested' && line.suggestion?.band === 3 && line.date < today(world))
    .map((line) => ({
      key: `match:${line.id}`,
      group: 'wait',
      kind: 'match',
      s: 'sug',
      facts: {
        cents: line.amountCents,
        on: line.date,
        payer: line.counterparty,
        invoice: world.invoices.get(suggestedInvoiceIds(line)[0])?.number ?? '',
      },
      target: { to: '/zahlungen', search: { id: line.id } },
    }))

/** Only invoices that are still overdue: a letter written before the money came is of no use. */
function reminders(world: World): readonly HintOf<'reminders'>[] {
  const due = [...world.invoices.values()].filter(
    (invoice) => invoiceBucket(world, invoice, today(world)) === 'overdue' && dueReminder(world, invoice),
  )
  // Without this, the single summary below would appear with a count of 0.
  if (due.length === 0) return []
  // The set drops repeated names: three invoices, two of them to the same customer, give a count
  // of 3 but two names. Customers who share a name merge as well.
  const names = new Set(due.map((invoice) => customerName(world, invoice.customerId)))
  // One hint stands for the whole pile. Its key holds no id, so once it is read it stays read even
  // when the count or the names change.
  return [
    {
      key: 'reminders',
      group: 'wait',
      kind: 'reminders',
      s: 'sug',
      facts: { count: due.length, names: [...names].join(', ') },
      target: { to: '/rechnungen', search: { tab: 'reminders' } },
    },
  ]
}

/**
 * A draft without gaps gives no hint. Facts carry the deposit flag as 1 or 0, next to the number
 * of gaps.
 */
const incompleteInvoices = (world: World): readonly HintOf<'incompleteInvoice'>[] =>
  [...world.invoices.values()]
    .filter((invoice) => invoice.state === 'draft' && draftGaps(world, invoice).length > 0)
    .map((invoice) => ({
      key: `incompleteInvoice:${invoice.id}`,
      group: 'wait',
      kind: 'incompleteInvoice',
      s: 'wait',
      facts: {
        customer: customerName(world, invoice.customerId),
        cents: invoiceSums(world, invoice).grossCents,
        missing: draftGaps(world, invoice).length,
        deposit: invoice.kind === 'deposit' ? 1 : 0,
      },
      target: { to: '/rechnung', search: { id: invoice.id } },
    }))

/**
 * Gives one hint at most, for the first open month. Later months stay silent until that one is
 * closed.
 */
function monthToClose(world: World): readonly HintOf<'closeMonth'>[] {
  const month = firstOpenMonth(world)
  const state = month && monthState(world, month.id)
  // Covers two cases: no open month, where the missing value is passed on from above, and a month
  // with nothing left to do. The month fact below adds a first day to the id, so 2026-09 becomes
  // 2026-09-01.
  if (!state || state.openItems === 0) return []
  const { bank, receipts, expenses } = state.checks
  return [
    {
      key: `closeMonth:${state.id}`,
      group: 'wait',
      kind: 'closeMonth',
      s: 'wait',
      facts: {
        month: `${state.id}-01`,
        open: state.openItems,
        bank: bank.open,
        receipts: receipts.open,
        expenses: expenses.open,
      },
      target: { to: '/runde' },
    },
  ]
}

/**
 * The days are worked out once and carried along for the filter, the order and the facts. An
 * invoice 14 days overdue is in, one of 13 days is out, and the longest overdue comes first. The
 * same invoice may also be counted in the reminders hint, as neither excludes the other.
 */
const longOverdue = (world: World): readonly HintOf<'overdueInvoice'>[] =>
  [...world.invoices.values()]
    .filter((invoice) => invoiceBucket(world, invoice, today(world)) === 'overdue')
    .map((invoice) => ({ invoice, days: daysOverdue(invoice, today(world)) }))
    .filter(({ days }) => days >= longOverdueDays)
    .toSorted(descending(({ days }) => days))
    .map(({ invoice, days }) => ({
      key: `overdueInvoice:${invoice.id}`,
      group: 'due',
      kind: 'overdueInvoice',
      s: 'stop',
      facts: {
        number: invoice.number ?? '',
        customer: customerName(world, invoice.customerId),
        days,
        cents: amountDue(invoice),
      },
      target: { to: '/rechnung', search: { id: invoice.id } },
    }))

/**
 * papersDue makes the choice here. The light follows the paper's own state, where the other kinds
 * use a fixed one.
 */
const expiringPapers = (world: World): readonly HintOf<'paperExpires'>[] =>
  papersDue(world).map((paper) => ({
    key: `paperExpires:${paper.id}`,
    group: 'due',
    kind: 'paperExpires',
    s: paperLight(paper, today(world)),
    facts: { title: paper.title, until: paper.validUntil ?? '', days: paperDaysLeft(paper, today(world)) ?? 0 },
    target: { to: '/mappe', search: { id: paper.id } },
  }))

/**
 * An offer can show up here and in openedOffers too: this one is about its end, that one about
 * fresh interest.
 */
const unconfirmedOffers = (world: World): readonly HintOf<'offerNotConfirmed'>[] =>
  [...world.offers.values()]
    .filter((offer) => {
      // With an end 30 days ahead the offer is in, with 31 it is out. There is no lower limit:
      // past the end the count is negative and passes, so the stage check alone decides then.
      const left = daysBetween(today(world), offer.validUntil)
      return offerStage(world, offer) === 'opened' && left <= offerEndsDays
    })
    .map((offer) => ({
      key: `offerNotConfirmed:${offer.id}`,
      group: 'due',
      kind: 'offerNotConfirmed',
      s: 'wait',
      facts: {
        number: offer.number,
        customer: customerName(world, offer.customerId),
        until: offer.validUntil,
        opens: clientNews(world, offer).timesOpened,
        cents: offerSums(world, offer).grossCents,
      },
      target: { to: '/angebote', search: { id: offer.id } },
    }))

/**
 * Unlike matches, this doesn't look at the band: a waiting line counts even with a weak
 * suggestion. The number of suggested invoices goes along as refs.
 */
const paymentsOfToday = (world: World): readonly HintOf<'incomingPayment'>[] =>
  [...world.bank.values()]
    .filter((line) => isWaitingLine(line) && line.date === today(world))
    .map((line) => ({
      key: `incomingPayment:${line.id}`,
      group: 'in',
      kind: 'incomingPayment',
      s: 'sug',
      facts: {
        cents: line.amountCents,
        payer: line.counterparty,
        on: line.date,
        time: line.time ?? '',
        refs: suggestedInvoiceIds(line).length,
      },
      target: { to: '/zahlungen', search: { id: line.id } },
    }))

const openedOffers = (world: World): readonly HintOf<'offerOpened'>[] =>
  [...world.offers.values()].flatMap((offer) => {
    // Takes the last entry as the latest opening, so the list has to be kept in order of time.
    const last = offer.opens.at(-1)
    // The length check already rules out an empty list; testing last as well tells the type
    // checker that it is there.
    if (offer.state !== 'sent' || offer.opens.length < oftenOpened || !last) return []
    // The stamp is cut to its day first, because isRecent compares plain days.
    if (!isRecent(world, stampDate(last.at), openedDays)) return []
    return {
      key: `offerOpened:${offer.id}`,
      group: 'in',
      kind: 'offerOpened',
      s: 'wait',
      facts: {
        number: offer.number,
        customer: customerName(world, offer.customerId),
        times: offer.opens.length,
        at: last.at,
      },
      target: { to: '/angebote', search: { id: offer.id } },
    }
  })

const confirmedOffers = (world: World): readonly HintOf<'offerConfirmed'>[] =>
  [...world.offers.values()].flatMap((offer) => {
    const on = stampDate(offer.confirmation?.at ?? '')
    // The state is tested first, so the day of an offer without a confirmation is not compared.
    if (offer.state !== 'confirmed' || !isRecent(world, on, newsDays)) return []
    return {
      key: `offerConfirmed:${offer.id}`,
      group: 'in',
      kind: 'offerConfirmed',
      s: 'sign',
      facts: {
        number: offer.number,
        customer: customerName(world, offer.customerId),
        on,
        cents: offerSums(world, offer).grossCents,
      },
      target: { to: '/angebote', search: { id: offer.id } },
    }
  })

/** The latest one only: mailed receipts come in all the time. */
function mailedReceipt(world: World): readonly HintOf<'receiptByMail'>[] {
  // Pairing the receipt with its document keeps the narrowed type for the steps below. With no
  // mailed receipt, latest is undefined.
  const [latest] = [...world.receipts.values()]
    .flatMap((receipt) => (receipt.document?.source === 'mail' ? { receipt, document: receipt.document } : []))
    .toSorted(descending(({ document }) => document.receivedOn))
  // Checking the newest is enough: if it is too old, the others are as well.
  if (!latest || !isRecent(world, latest.document.receivedOn, newsDays)) return []
  const { receipt, document } = latest
  // Without a rule name, the spread below adds nothing, so the fact is absent and not set to
  // undefined.
  const rule = ruleOfReceipt(world, receipt)?.name
  return [
    {
      key: `receiptByMail:${receipt.id}`,
      group: 'in',
      kind: 'receiptByMail',
      s: 'ok',
      facts: { supplier: receipt.supplier, cents: document.grossCents, ...(rule && { rule }) },
      target: { to: '/belege', search: { id: receipt.id } },
    },
  ]
}

/**
 * The limit is included: a consent that ends in exactly 30 days gives the hint, one of 31 days
 * doesn't. One that has already ended keeps giving it.
 */
const endingConsent = (world: World): readonly HintOf<'bankConsent'>[] =>
  world.account.consentUntil > addDays(today(world), consentDays)
    ? []
    : [
        {
          key: 'bankConsent',
          group: 'sys',
          kind: 'bankConsent',
          s: 'wait',
          facts: { until: world.account.consentUntil },
          target: { to: '/verbindungen' },
        },
      ]

/** The short notices that the bell collects. Nothing stores them: they follow from the world. */
export const deriveHints = oncePerWorld((world): readonly Hint[] => [
  ...matches(world),
  ...reminders(world),
  ...incompleteInvoices(world),
  ...monthToClose(world),
  ...longOverdue(world),
  ...expiringPapers(world),
  ...unconfirmedOffers(world),
  ...paymentsOfToday(world),
  ...openedOffers(world),
  ...confirmedOffers(world),
  ...mailedReceipt(world),
  ...endingConsent(world),
])

/** Those that the person wants to see in the app. */
export function hintsForPerson(hints: readonly Hint[], person: Person | undefined): readonly Hint[] {
  // The switches belong to categories, so a new kind of hint needs an entry in hintCategory before
  // it can be looked up here.
  const { grid } = noticeSettingsOf(person)
  return hints.filter((hint) => grid[hintCategory[hint.kind]].app)
}

/**
 * Hints of the groups due, in and sys don't add to this number, even when unread.
 */
export const unreadWaitingCount = (hints: readonly Hint[], read: ReadonlySet<string>): number =>
  hints.filter((hint) => hint.group === 'wait' && !read.has(hint.key)).length
