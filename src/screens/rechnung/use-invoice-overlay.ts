/*
 * Ties the three invoice dialogs to what they were opened with. The payload carries just an id,
 * and the hook looks it up in the current world on each render, so a dialog works on the record
 * found there.
 */
import { usePayload } from '@kavold/ui'
import { useWorld } from '../../data/react'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-issue': { readonly invoiceId: string }
    'ov-storno': { readonly invoiceId: string }
    'ov-send-invoice': { readonly invoiceId: string }
  }
}

export interface InvoiceDialogProps {
  readonly invoice: Invoice
  readonly world: World
}

/** The invoice that the open dialog is about, if it names one. */
export function useInvoiceOverlay(
  id: 'ov-issue' | 'ov-storno' | 'ov-send-invoice',
): Omit<InvoiceDialogProps, 'invoice'> & { readonly invoice: Invoice | undefined } {
  const payload = usePayload(id)
  const world = useWorld()
  // Without a payload the lookup runs with undefined, so the caller has to handle a missing
  // invoice.
  return { invoice: world.invoices.get(payload?.invoiceId), world }
}
