import { useDecision, useOverlay, useToast } from '@kavold/ui'
import { useRun, useWorld } from '../../data/react'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import type { CommandResult } from '../../data/repository/commands'
import type { Repository } from '../../data/repository/repository'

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
  readonly close: () => void
}

/** The invoice that the open dialog is about, if it names one. */
export function useInvoiceOverlay(): Omit<InvoiceDialogProps, 'invoice'> & { readonly invoice: Invoice | undefined } {
  const { payload, close } = useOverlay()
  const world = useWorld()
  return { invoice: world.invoices.get(String(payload?.invoiceId)), world, close }
}

/** A stamp that binds: it says itself what it did, and offers no way back. Refused, it can be held again. */
export function useBindingStamp<T>(
  command: (repository: Repository) => Promise<CommandResult<T>>,
  said: (value: T) => string,
) {
  const { outcome, landing, decide, reset } = useDecision()
  const run = useRun()
  const toast = useToast()
  return {
    isStamped: outcome !== undefined,
    landing,
    async stamp() {
      decide('ok')
      const value = await run(command)
      if (value === undefined) reset()
      else toast(said(value))
    },
  }
}
