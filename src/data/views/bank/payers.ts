import type { BankLine } from '../../records/bank'
import type { Customer, CustomerDetails } from '../../records/customers'
import type { Invoice } from '../../records/invoices'
import type { World } from '../../records/world'

const asCompared = (name: string) => name.trim().toLowerCase()

/** One of the names holds the other, as "Adler Holding SE" holds "Adler Holding". An empty name is nobody's. */
function isAmong(names: readonly string[], counterparty: string): boolean {
  const from = asCompared(counterparty)
  if (from === '') return false
  return names.map(asCompared).some((name) => name !== '' && (from.includes(name) || name.includes(from)))
}

/** What a customer is called, and was before that was changed: money may still come under the old name. */
const detailsEver = (customer: Customer): readonly CustomerDetails[] => [customer, ...(customer.earlier ?? [])]

const payerNames = (customer: Customer) => [
  ...detailsEver(customer).flatMap(({ contacts }) => contacts.map(({ name }) => name)),
  customer.payer?.name ?? '',
]

/** Money from someone unknown whose name is like that of the customer's payer or of one of its contacts. */
export function findPaymentFrom(world: World, customer: Customer): BankLine | undefined {
  for (const line of world.bank.values()) {
    if (line.state === 'unknown' && line.amountCents > 0 && isAmong(payerNames(customer), line.counterparty))
      return line
  }
  return undefined
}

/** The customer whose name, payer or contact the line names. */
export function customerForLine(world: World, line: BankLine): Customer | undefined {
  for (const customer of world.customers.values()) {
    const names = [...payerNames(customer), ...detailsEver(customer).map(({ name }) => name)]
    if (isAmong(names, line.counterparty)) return customer
  }
  return undefined
}

/** The invoice that is being written for whoever paid. */
export function draftForLine(world: World, line: BankLine): Invoice | undefined {
  const customer = customerForLine(world, line)
  if (!customer) return undefined
  for (const invoice of world.invoices.values()) {
    if (invoice.customerId === customer.id && invoice.state === 'draft') return invoice
  }
  return undefined
}

/** A firm without its legal form. */
export const payerShortName = (name: string): string =>
  name.replace(/\s(?:gGmbH|GmbH|GbR|AG|UG|KG|OHG|e\.\s?V\.)$/i, '').trim()
