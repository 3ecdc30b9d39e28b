import { useEffect } from 'react'
import { useSearchId, useSetSearchParam, useTab } from '../../browser/selection'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { draftToGoOnWith, type InvoicePack, invoicePack, invoicePacks } from '../../data/views/invoices/invoice-desk'

interface ShownInvoice {
  readonly pack: InvoicePack
  /** Without one, the desk shows what the pack can be built from. */
  readonly invoice: Invoice | undefined
  /** Whose recorded time the address names; empty when it names nobody's. */
  readonly customerId: string
  /** The address names an invoice that isn't there. */
  readonly isMissing: boolean
}

/** The invoice or the customer's time that the address names, else the first draft of the pack that it names. */
export function useShownInvoice(world: World): ShownInvoice {
  const id = useSearchId('')
  const [tab] = useTab(invoicePacks)
  const setSearch = useSetSearchParam()
  const named = world.invoices.get(id)
  const draft = id === '' ? draftToGoOnWith(world, tab) : undefined
  const draftId = draft?.id

  // Written down, so that the sheet stays in view when it is issued.
  useEffect(() => {
    if (draftId !== undefined) setSearch('id', draftId)
  })
  const invoice = named ?? draft
  const customerId = tab === 'hours' && world.customers.has(id) ? id : ''
  const isMissing = id !== '' && !named && customerId === ''
  return { pack: invoice ? invoicePack(invoice) : tab, invoice, customerId, isMissing }
}
