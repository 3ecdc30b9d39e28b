/*
 * Offers one button as the next step after a cancelled invoice: a link to the invoice that took
 * its place, an action that makes a new draft, or a link to the offer. The action comes from
 * useBillAgain, which runs the command, reports the outcome and then opens the draft.
 */
import { Button, useToast, useWords } from '@kavold/ui'
import { useGo } from '../browser/links'
import { useRun } from '../data/react'
import { type Invoice, isWrittenFreely } from '../data/records/invoices'
import type { World } from '../data/records/world'
import { billedAgainBy, canBillAgain } from '../data/views/invoices/cancellations'
import { invoiceWords } from './invoice.i18n'

interface BillAgainProps {
  readonly invoice: Invoice
  readonly world: World
  readonly sm?: boolean
}

/** From a cancelled invoice to the one in its place, or to what that is made from. */
export function BillAgain({ invoice, world, sm = false }: BillAgainProps) {
  const t = useWords(invoiceWords)
  const bill = useBillAgain()
  // Looked up first, so that an invoice already billed again leads to its successor and doesn't
  // offer a further draft.
  const again = billedAgainBy(world, invoice)
  if (again) {
    return (
      <Button sm={sm} to={`/rechnung?id=${again.id}`}>
        {t(again.state === 'draft' ? 'finishAgain' : 'seeAgain')}
      </Button>
    )
  }
  return canBillAgain(world, invoice) ? (
    <Button kind="primary" sm={sm} icon="plus" onClick={() => bill(invoice)}>
      {t('billAgain')}
    </Button>
  ) : (
    <Button sm={sm} to={`/angebote?id=${invoice.offerId}`}>
      {t('toOffer')}
    </Button>
  )
}

function useBillAgain() {
  const t = useWords(invoiceWords)
  const toast = useToast()
  const run = useRun()
  const go = useGo()
  return async ({ id, number }: Invoice) => {
    const draft = await run(({ commands }) => commands.invoices.billAgain(id))
    // Without a draft there is nothing to report or open.
    if (!draft) return
    // The number is that of the cancelled invoice, not of the new draft.
    toast(t(isWrittenFreely(draft) ? 'billAgainSaid' : 'billAgainHoursSaid', { number }))
    go({ to: '/rechnung', search: { id: draft.id } })
  }
}
