/*
 * Picks the pane that fits an invoice's bucket, worked out for the world's current day, so an
 * unpaid invoice can move on as that day changes.
 */
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { invoiceBucket } from '../../data/views/invoices/invoices'
import { CancelledInvoicePane } from './cancelled-invoice'
import { DraftInvoicePane } from './draft-invoice'
import { IssuedInvoicePane } from './issued-invoice'

interface InvoicePaneProps {
  readonly invoice: Invoice
  readonly world: World
  /** Shows the invoice's dunning letter. */
  readonly toLetter: (invoiceId: string) => void
}

/** Where one invoice stands, and the next steps that fit. */
export function InvoicePane({ invoice, world, toLetter }: InvoicePaneProps) {
  const bucket = invoiceBucket(world, invoice, stampDate(world.now))
  if (bucket === 'draft') return <DraftInvoicePane invoice={invoice} world={world} />
  if (bucket === 'cancelled') return <CancelledInvoicePane invoice={invoice} world={world} />
  // Open, overdue and paid invoices share this pane, and one without a bucket is treated as open.
  // Only here is `toLetter` passed on.
  return <IssuedInvoicePane invoice={invoice} world={world} bucket={bucket ?? 'open'} toLetter={toLetter} />
}
