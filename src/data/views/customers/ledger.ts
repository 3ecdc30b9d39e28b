/*
 * Sums up where each customer stands with money, and sorts and searches the customers by it.
 * customerFacts joins the invoice summary, the offer groups and the figures from withPaidSince,
 * and picks one light from them. customersInLedgerOrder does that for the whole world and sorts
 * the result; findCustomers only filters that list, so what it finds keeps the order. Nothing here
 * changes a record: a new world brings new facts.
 */
import { fold, type Light } from '@kavold/ui/core'
import type { Customer } from '../../records/customers'
import type { Invoice } from '../../records/invoices'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import { type CivilDate, stampDate } from '../../values/dates'
import { ascending, groupBy } from '../../values/lists'
import { hasMoneyWaiting, suggestingBankLine } from '../bank/bank'
import { toldPayment } from '../bank/suggestions'
import { invoiceBucket } from '../invoices/invoices'
import { openInvoicesOf, unpaidInvoices } from '../invoices/owed'
import { coveredAhead } from '../invoices/paid-ahead'
import { oncePerRecord, oncePerWorld } from '../once'
import { invoiceSums } from '../sums'
import { type OfferGroup, offerGroups } from './offer-words'
import { agreedDays, withPaidSince } from './paid-since'

/**
 * An invoice that is no draft gets the key undefined, so no lookup by customer id comes upon it.
 */
const draftsByCustomer = oncePerWorld((world) =>
  groupBy(world.invoices.values(), (invoice) => (invoice.state === 'draft' ? invoice.customerId : undefined)),
)

/**
 * A customer without drafts gets an empty list, so that callers can count and map without a check.
 */
export const invoiceDrafts = (world: World, customerId: string): readonly Invoice[] =>
  draftsByCustomer(world).get(customerId) ?? []

export interface InvoiceSummary {
  /** The overdue ones count too. */
  readonly open: number
  readonly overdue: number
  readonly oldestDays: number
  /** How many of the open ones a waiting payment is for. */
  readonly withMoney: number
  /** What the payment of the only open invoice lacks. */
  readonly shortCents: number | null
  /** When the only open invoice is due, unless it is paid ahead. */
  readonly onlyDue: CivilDate | null
  readonly drafts: number
  /**
   * Gross, like the figures of the offer groups.
   */
  readonly draftCents: number
  readonly outstandingCents: number
}

function invoiceSummary(world: World, customerId: string): InvoiceSummary {
  const today = stampDate(world.now)
  const open = unpaidInvoices(world, customerId)
  const drafts = invoiceDrafts(world, customerId)
  const { daysMissing, dueCents } = openInvoicesOf(world, customerId)
  const overdue = open.filter((invoice) => invoiceBucket(world, invoice, today) === 'overdue').length
  // Set with exactly one open invoice. With two or more, a single shortfall or due date would
  // leave open which invoice it is about, so both stay null.
  const only = open.length === 1 ? open[0] : undefined
  // The chain for onlyDue can end in false, undefined or a missing date; the closing `|| null`
  // makes one null of them all.
  return {
    open: open.length,
    overdue,
    oldestDays: daysMissing,
    withMoney: open.filter(({ id }) => hasMoneyWaiting(world, id)).length,
    shortCents: only ? shortfall(world, only) : null,
    onlyDue: (overdue === 0 && only && !coveredAhead(world, only) && only.dueOn) || null,
    drafts: drafts.length,
    draftCents: sum(drafts.map((invoice) => invoiceSums(world, invoice).grossCents)),
    outstandingCents: dueCents,
  }
}

/**
 * Goes from the invoice to the bank line that suggests it, and from there to what that payment is
 * told to be. Null stands for no such line as well as for a payment that isn't partial.
 */
function shortfall(world: World, invoice: Invoice): number | null {
  const line = suggestingBankLine(world, invoice.id)
  const decision = line && toldPayment(world, line)
  return decision?.kind === 'partial' ? decision.restCents : null
}

/** What presses most with the money of a customer, the most pressing first. */
export const customerLights = ['stop', 'sug', 'wait', 'none'] as const satisfies readonly Light[]
/**
 * Taken from the list, so a light can't exist without a place in the order: mostPressingFirst
 * sorts by its index there.
 */
type CustomerLight = (typeof customerLights)[number]

export interface CustomerFacts {
  readonly customer: Customer
  readonly light: CustomerLight
  readonly invoices: InvoiceSummary
  readonly offers: readonly OfferGroup[]
  readonly agreedDays: number
}

/**
 * The light needs the invoices and the offers first, as it is chosen from both.
 */
export function customerFacts(world: World, customer: Customer): CustomerFacts {
  const invoices = invoiceSummary(world, customer.id)
  const offers = offerGroups(world, customer.id)
  // One unpaid invoice with a suggesting line is enough, whatever the others wait for.
  const isMoneyIn = unpaidInvoices(world, customer.id).some(({ id }) => suggestingBankLine(world, id))
  // A draft of either sort counts, an invoice or an offer.
  const hasDraft = invoices.drafts > 0 || offers.some(({ word }) => word === 'draft')
  // The first that holds wins. A customer with one overdue invoice, a suggested payment and a
  // draft gets 'stop'; once nothing is overdue it is 'sug', and without the payment 'wait'.
  const light = invoices.overdue > 0 ? 'stop' : isMoneyIn ? 'sug' : hasDraft ? 'wait' : 'none'
  return {
    customer: withPaidSince(world, customer),
    light,
    invoices,
    offers,
    agreedDays: agreedDays(world, customer.id),
  }
}

/** Nothing presses, yet an invoice is still open. */
export const owesInTime = ({ light, invoices }: CustomerFacts): boolean =>
  light === 'none' && invoices.outstandingCents > 0

/** The offers that a customer's row has room to name, and what they come to. */
export function leadingOffers(offers: readonly OfferGroup[]) {
  // The groups come in the order of offerWordOrder, so the first two matter most. Of confirmed,
  // sent and draft, the drafts are neither named nor in the sum.
  const named = offers.slice(0, 2)
  return { named, grossCents: sum(named.map((group) => group.grossCents)) }
}

/**
 * A later key decides only where the earlier ones are equal. The minus puts large amounts first:
 * of two customers at 'stop', the one owing 50,000 cents precedes the one owing 20,000. Unknown
 * revenue counts as 0.
 */
const mostPressingFirst = ascending<CustomerFacts>(
  ({ light }) => customerLights.indexOf(light),
  ({ invoices }) => -invoices.outstandingCents,
  ({ customer }) => -(customer.revenueNetCents ?? 0),
)

/**
 * The name decides when light, debt and revenue are all equal. The revenue compared is the one
 * that withPaidSince brought up to now, since the facts are built before the sorting.
 */
export const customersInLedgerOrder = oncePerWorld((world): readonly CustomerFacts[] => {
  const names = new Intl.Collator()
  return [...world.customers.values()]
    .map((customer) => customerFacts(world, customer))
    .toSorted((a, b) => mostPressingFirst(a, b) || names.compare(a.customer.name, b.customer.name))
})

/** The first year of which it is known how soon customers paid. */
export const earliestTrendYear = oncePerWorld((world): number | null => {
  // Without the check for an empty list, Math.min would give Infinity for a world without trends.
  const years = [...world.customers.values()].flatMap(({ paymentTrend }) => paymentTrend.map(({ year }) => year))
  return years.length > 0 ? Math.min(...years) : null
})

/**
 * The line breaks keep the fields apart: a word of the query contains no whitespace, so it can't
 * match the end of one field together with the start of the next.
 */
const searchText = oncePerRecord(({ name, city, street, object = '', contacts }: Customer) =>
  fold([name, city, street, object, ...contacts.map((contact) => contact.name)].join('\n')),
)

/** The customers of whom every word of the query is known, wherever it stands. */
export function findCustomers(world: World, query: string): readonly CustomerFacts[] {
  // An empty query splits into one empty word, which every text includes, so all customers are
  // found. A leading space adds such a word too and excludes nobody.
  const words = fold(query).split(/\s+/)
  return customersInLedgerOrder(world).filter(({ customer }) =>
    words.every((word) => searchText(customer).includes(word)),
  )
}
