/*
 * Picks the pane for a thread by the records that threadRecords finds, and gives each pane the
 * same world and thread. The order of the checks decides: an invoice wins over an offer, an offer
 * over a month, and only then does the kind of the thread count.
 */
import { useWorld } from '../../../data/react'
import type { Thread } from '../../../data/records/threads'
import { threadRecords } from '../../../data/views/threads/threads'
import { ColleagueThreadPane } from './colleague-pane'
import { CustomerThreadPane } from './customer-pane'
import { InvoiceThreadPane } from './invoice-pane'
import { MonthThreadPane } from './month-pane'
import { OfferThreadPane } from './offer-pane'

/** The document of the conversation: where it stands, what hangs on it and who reads along. */
export function ThreadInspector({ thread }: { readonly thread: Thread }) {
  const world = useWorld()
  const { invoice, offer, customer, month, colleague } = threadRecords(world, thread)
  const place = { world, thread }
  if (invoice) return <InvoiceThreadPane {...place} invoice={invoice} />
  if (offer) return <OfferThreadPane {...place} offer={offer} />
  if (month !== undefined) return <MonthThreadPane {...place} month={month} />
  // A customer thread whose customer isn't found draws nothing.
  if (thread.kind === 'customer') return customer && <CustomerThreadPane {...place} customer={customer} />
  return thread.kind === 'colleague' && <ColleagueThreadPane {...place} colleague={colleague} />
}
