import type { Customer } from '../../records/customers'
import { invoiceTotals } from '../../records/figures'
import type { Invoice } from '../../records/invoices'
import type { World } from '../../records/world'
import { roundDiv, sum } from '../../values/amounts'
import { daysBetween, type Stamp } from '../../values/dates'
import { ascending, groupBy } from '../../values/lists'
import { oncePerRecord, oncePerWorld } from '../once'

const invoicesByCustomer = oncePerWorld((world) => groupBy(world.invoices.values(), ({ customerId }) => customerId))

/** Its payment is in the customer's own figures, even if it was taken back since. */
const wasPaidBy = ({ paid, trail }: Invoice, day: Stamp): boolean =>
  (paid !== undefined && (paid.at ?? paid.on) <= day) || trail.some(({ kind, at }) => kind === 'paid' && at <= day)

/** What the invoices behind the customer's averages gave them to pay: a term changed since then didn't hold for them. */
export const agreedDays = (world: World, customerId: string): number =>
  (invoicesByCustomer(world).get(customerId) ?? [])
    .filter(({ state, kind }) => state !== 'draft' && kind !== 'cancellation')
    .toSorted(ascending(({ issuedOn }) => issuedOn ?? ''))[0]?.paymentDays ?? world.workspace.paymentDays

/** How many days the invoices took to be paid, on average. Money may have come first. */
const averageDays = (invoices: readonly Invoice[]): number | null =>
  invoices.length === 0
    ? null
    : roundDiv(
        sum(invoices.map(({ issuedOn, paid }) => (issuedOn && paid ? Math.max(0, daysBetween(issuedOn, paid.on)) : 0))),
        invoices.length,
      )

const netCents = oncePerRecord((invoice: Invoice) => invoiceTotals(invoice).netCents)
const netOf = (invoices: readonly Invoice[]) => sum(invoices.map(netCents))

function addPaidSince(world: World, customer: Customer): Customer {
  const { id, figuresOf = '', paymentDays, paidInvoiceCount, revenueNetCents } = customer
  const invoices = invoicesByCustomer(world).get(id) ?? []
  const added = invoices.filter((invoice) => invoice.paid && !wasPaidBy(invoice, figuresOf))
  const gone = invoices.filter((invoice) => !invoice.paid && wasPaidBy(invoice, figuresOf))
  if (added.length + gone.length === 0) return customer
  return {
    ...customer,
    paymentDays: paymentDays ?? averageDays(added),
    paidInvoiceCount: paidInvoiceCount + added.length - gone.length,
    revenueNetCents: (revenueNetCents ?? 0) + netOf(added) - netOf(gone),
  }
}

const customersToday = oncePerWorld(
  (world) => new Map([...world.customers].map(([id, customer]) => [id, addPaidSince(world, customer)])),
)

/** The customer with paid invoices and revenue as of now: their record holds them as of the day that it names. */
export const withPaidSince = (world: World, customer: Customer): Customer =>
  customersToday(world).get(customer.id) ?? customer
