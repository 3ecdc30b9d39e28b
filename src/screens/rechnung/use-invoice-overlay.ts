import { useOpenOverlay } from '@kavold/ui'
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
export function useInvoiceOverlay(): Omit<InvoiceDialogProps, 'invoice'> & { readonly invoice: Invoice | undefined } {
  const { payload } = useOpenOverlay()
  const world = useWorld()
  return { invoice: world.invoices.get(String(payload?.invoiceId)), world }
}
