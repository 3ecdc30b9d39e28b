import { useWorld } from '../../../data/react'
import type { Thread } from '../../../data/records/threads'
import { threadRecords } from '../../../data/views/threads/threads'
import { ColleaguePane } from './colleague-pane'
import { CustomerPane } from './customer-pane'
import { InvoicePane } from './invoice-pane'
import { MonthPane } from './month-pane'
import { OfferPane } from './offer-pane'

/** The document of the conversation: where it stands, what hangs on it and who reads along. */
export function ThreadInspector({ thread }: { readonly thread: Thread }) {
  const world = useWorld()
  const { invoice, offer, customer, month, colleague } = threadRecords(world, thread)
  const place = { world, thread }
  if (invoice) return <InvoicePane {...place} invoice={invoice} />
  if (offer) return <OfferPane {...place} offer={offer} />
  if (month !== undefined) return <MonthPane {...place} month={month} />
  if (thread.kind === 'customer') return customer && <CustomerPane {...place} customer={customer} />
  return thread.kind === 'colleague' && <ColleaguePane {...place} colleague={colleague} />
}
