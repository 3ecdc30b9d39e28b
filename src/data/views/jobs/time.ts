import type { TimeEntry } from '../../records/jobs'
import type { Receipt } from '../../records/receipts'
import type { World } from '../../records/world'
import { groupBy } from '../../values/lists'
import { oncePerWorld } from '../once'

/**
 * What a cancelled invoice by effort billed can be billed anew with other time. The work of any other is more than its
 * hours: it is billed again as a whole, or from its offer.
 */
function isBilled({ invoices }: World, billedOn: string | undefined): boolean {
  const invoice = invoices.get(billedOn)
  return billedOn !== undefined && !(invoice?.state === 'cancelled' && invoice.kind === 'hours')
}

const unbilledByCustomer = oncePerWorld((world) =>
  groupBy(world.timeEntries.values(), (entry) => (isBilled(world, entry.billedOn) ? undefined : entry.customerId)),
)

export const unbilledTimeEntries = (world: World, customerId: string): readonly TimeEntry[] =>
  unbilledByCustomer(world).get(customerId) ?? []

/** What the invoice's timesheet lists. */
export const billedTimeEntries = (world: World, invoiceId: string): readonly TimeEntry[] =>
  [...world.timeEntries.values()].filter(
    ({ billedOn, billedBefore = [] }) => billedOn === invoiceId || billedBefore.includes(invoiceId),
  )

/** In the order of their first such entry. */
export const customersWithUnbilledTime = (world: World): readonly string[] => [...unbilledByCustomer(world).keys()]

const passedOnByCustomer = oncePerWorld((world) =>
  groupBy(world.receipts.values(), ({ document, passOn }) =>
    document && passOn && !isBilled(world, passOn.billedOn) ? passOn.customerId : undefined,
  ),
)

/** Expenses with a receipt that the customer's next hours invoice passes on. */
export const unbilledPassedOnReceipts = (world: World, customerId: string): readonly Receipt[] =>
  passedOnByCustomer(world).get(customerId) ?? []
