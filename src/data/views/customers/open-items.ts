/*
 * Collects what is unsettled with one customer into a single list. Each kind has its own builder,
 * and customerOpenItems strings their results together: the order of the kinds is the order of the
 * spreads, and sorting happens only within a kind. Unpaid invoices feed the overdue, money and
 * open items; unsettled bank lines feed the money and prepay items. The builders for these
 * therefore have to agree on who takes what, or an entry would show twice or be lost.
 */
import type { BankLine } from '../../records/bank'
import type { Invoice } from '../../records/invoices'
import { type Job, type TimeEntry, workedHoursMilli } from '../../records/jobs'
import type { Offer } from '../../records/offers'
import type { Paper, PaperShare } from '../../records/papers'
import type { World } from '../../records/world'
import { stampDate } from '../../values/dates'
import { ascending, descending } from '../../values/lists'
import { isWaitingLine, suggestingBankLine, unsettledLines } from '../bank/bank'
import { customerForLine } from '../bank/payers'
import { type ToldKind, toldPayment } from '../bank/suggestions'
import { daysOverdue, invoiceBucket } from '../invoices/invoices'
import { unpaidInvoices } from '../invoices/owed'
import { unbilledTimeEntries } from '../jobs/time'
import { oncePerWorldAndId } from '../once'
import { paperLight, papersByExpiry, shareRequests } from '../papers/papers'
import { invoiceDrafts } from './ledger'
import { type OfferWord, offerStageWord, offerWordOrder, unbilledOffers } from './offer-words'

/** Something between the firm and a customer that isn't settled. */
export type CustomerOpenItem =
  | { readonly kind: 'overdue'; readonly invoice: Invoice; readonly days: number }
  | {
      /**
       * One item per bank line, not per invoice: a line that may pay three invoices is listed
       * once. An overdue invoice keeps its own item beside it.
       */
      readonly kind: 'money'
      readonly line: BankLine
      /** Those of the customer that the line may pay. */
      readonly invoices: readonly Invoice[]
      readonly payment: ToldKind
      /** What a partial payment lacks. */
      readonly restCents: number
    }
  | { readonly kind: 'open'; readonly invoice: Invoice }
  | { readonly kind: 'draft'; readonly invoice: Invoice }
  /** Money without an invoice; with a job once it is noted as a deposit, as long as there is that job. */
  | { readonly kind: 'prepay'; readonly line: BankLine; readonly job: Job | undefined }
  | { readonly kind: 'offer'; readonly offer: Offer; readonly word: OfferWord }
  | { readonly kind: 'papers'; readonly share: PaperShare; readonly problem: Paper | undefined }
  | {
      /**
       * One item for all the unbilled entries together.
       */
      readonly kind: 'time'
      readonly customerId: string
      readonly entries: readonly TimeEntry[]
      readonly hoursMilli: number
    }
  | { readonly kind: 'request'; readonly job: Job }

/**
 * Picks the member of the union with that kind, so that each builder is held to the fields of its
 * own items.
 */
type ItemOf<Kind extends CustomerOpenItem['kind']> = Extract<CustomerOpenItem, { readonly kind: Kind }>

/** Everything that is open with the customer, what presses most first. */
export const customerOpenItems = oncePerWorldAndId((world, customerId): readonly CustomerOpenItem[] => [
  ...overdueItems(world, customerId),
  ...moneyItems(world, customerId),
  ...openItems(world, customerId),
  ...invoiceDrafts(world, customerId).map((invoice) => ({ kind: 'draft', invoice }) as const),
  ...prepaidItems(world, customerId),
  ...offerItems(world, customerId),
  ...paperItems(world, customerId),
  ...timeItems(world, customerId),
  ...[...world.jobs.values()]
    .filter((job) => job.customerId === customerId && job.stage === 'request')
    .map((job) => ({ kind: 'request', job }) as const),
])

/**
 * The longest overdue come first: 34 days before 3. A waiting payment doesn't take an invoice off
 * this list.
 */
function overdueItems(world: World, customerId: string): readonly ItemOf<'overdue'>[] {
  const today = stampDate(world.now)
  return unpaidInvoices(world, customerId)
    .filter((invoice) => invoiceBucket(world, invoice, today) === 'overdue')
    .map((invoice) => ({ kind: 'overdue', invoice, days: daysOverdue(invoice, today) }) as const)
    .toSorted(descending(({ days }) => days))
}

/** Those of the customer's unpaid invoices that a waiting line may pay. */
function payableBy(world: World, customerId: string, line: BankLine): readonly Invoice[] {
  // A line that isn't waiting, or has no suggestion, falls back to the empty object and so names
  // no invoice.
  const { invoiceIds = [], alternativeIds = [] } = (isWaitingLine(line) && line.suggestion) || {}
  // The suggested invoices stand before the alternatives, and the result is sorted by this list:
  // with `b` suggested and `a` as the alternative, `b` comes first.
  const named = [...invoiceIds, ...alternativeIds]
  return unpaidInvoices(world, customerId)
    .filter(({ id }) => named.includes(id))
    .toSorted(ascending(({ id }) => named.indexOf(id)))
}

/**
 * Oldest payment first. A line that names invoices of two customers appears with both, each time
 * with that customer's invoices only.
 */
const moneyItems = (world: World, customerId: string): readonly ItemOf<'money'>[] =>
  unsettledLines(world)
    .flatMap((line): readonly ItemOf<'money'>[] => {
      const invoices = payableBy(world, customerId, line)
      // The line names nothing that this customer still has to pay, so it is no item of theirs.
      if (invoices.length === 0) return []
      const { kind: payment, restCents } = toldPayment(world, line)
      return [{ kind: 'money', line, invoices, payment, restCents }]
    })
    .toSorted(ascending(({ line }) => line.date))

/**
 * The sorting comes before the mapping, as it needs the invoice itself. A missing due date counts
 * as an empty text and so precedes every date.
 */
const openItems = (world: World, customerId: string): readonly ItemOf<'open'>[] =>
  unpaidInvoices(world, customerId)
    .filter((invoice) => {
      const isOpen = invoiceBucket(world, invoice, stampDate(world.now)) === 'open'
      // An invoice with a suggesting line is left to moneyItems, which lists it with its payment.
      return isOpen && !suggestingBankLine(world, invoice.id)
    })
    .toSorted(ascending((invoice) => invoice.dueOn ?? ''))
    .map((invoice) => ({ kind: 'open', invoice }))

/**
 * Finds money from the customer that no invoice accounts for, in the order of the unsettled lines.
 */
const prepaidItems = (world: World, customerId: string): readonly ItemOf<'prepay'>[] =>
  unsettledLines(world).flatMap((line): readonly ItemOf<'prepay'>[] => {
    // Only money coming in can be a prepayment.
    if (line.amountCents <= 0) return []
    const isNoted = line.match?.kind === 'prepayment'
    // A noted prepayment passes at once. Any other line has to be unknown and must not point to an
    // unpaid invoice of this customer, or it would stand here and among the money items.
    if (!isNoted && (line.state !== 'unknown' || payableBy(world, customerId, line).length > 0)) return []
    const job = world.jobs.get(line.match?.jobId)
    // The job's customer goes before the payer found for the line. That payer also steps in when
    // the noted job no longer exists.
    const payerId = job?.customerId ?? customerForLine(world, line)?.id
    return payerId === customerId ? [{ kind: 'prepay', line, job }] : []
  })

/**
 * Both keys run through one descending order, so the word's index is negated: confirmed has 0 and
 * draft has -3, which puts confirmed first. Within a word the highest number leads.
 */
const offerItems = (world: World, customerId: string): readonly ItemOf<'offer'>[] =>
  unbilledOffers(world, customerId)
    .map((offer) => ({ kind: 'offer', offer, word: offerStageWord(world, offer) }) as const)
    .toSorted(
      descending(
        ({ word }) => -offerWordOrder.indexOf(word),
        ({ offer }) => offer.number,
      ),
    )

/**
 * Every request for papers is listed, even when all its papers are in order; `problem` is then
 * undefined. Otherwise it is the first one not in order, as papersByExpiry sorts them.
 */
const paperItems = (world: World, customerId: string): readonly ItemOf<'papers'>[] =>
  shareRequests(world)
    .filter((share) => share.to.customerId === customerId)
    .map((share) => ({
      kind: 'papers',
      share,
      problem: papersByExpiry(world).find(
        (paper) => share.papers.includes(paper.id) && paperLight(paper, stampDate(world.now)) !== 'ok',
      ),
    }))

function timeItems(world: World, customerId: string): readonly ItemOf<'time'>[] {
  const entries = unbilledTimeEntries(world, customerId)
  // Without entries there is no item, rather than one of zero hours.
  return entries.length > 0 ? [{ kind: 'time', customerId, entries, hoursMilli: workedHoursMilli(entries) }] : []
}
