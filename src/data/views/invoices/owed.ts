import type { Invoice } from '../../records/invoices'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import { stampDate } from '../../values/dates'
import { groupBy } from '../../values/lists'
import { oncePerWorld } from '../once'
import { amountDue, daysOverdue, invoiceBucket, openInvoices } from './invoices'

export interface OpenInvoices {
  readonly count: number
  readonly dueCents: number
  /** Of the one that is overdue longest, without those whose money seems to have arrived. */
  readonly daysMissing: number
}

const openByCustomer = oncePerWorld((world) => groupBy(openInvoices(world), (invoice) => invoice.customerId))

/** The customer's invoices that are open or overdue today. */
export const unpaidInvoices = (world: World, customerId: string): readonly Invoice[] =>
  openByCustomer(world).get(customerId) ?? []

/** What a customer still owes. */
export function openInvoicesOf(world: World, customerId: string): OpenInvoices {
  const today = stampDate(world.now)
  const open = unpaidInvoices(world, customerId)
  const missing = open.filter((invoice) => invoiceBucket(world, invoice, today) === 'overdue')
  return {
    count: open.length,
    dueCents: sum(open.map(amountDue)),
    daysMissing: Math.max(0, ...missing.map((invoice) => daysOverdue(invoice, today))),
  }
}
