/*
 * Renders one of two buttons for an offer: a link when the world already holds an invoice for it,
 * otherwise an action that has one created and then opens it. The remaining props go to whichever
 * button is shown, so both look alike.
 */
import { Button, useWords } from '@kavold/ui'
import type { ComponentProps } from 'react'
import { useGo } from '../browser/links'
import { useRun } from '../data/react'
import type { World } from '../data/records/world'
import { draftInvoiceOf, issuedInvoiceOf } from '../data/views/offers/offer-details'
import { offersWords } from './offers.i18n'

interface OfferInvoiceButtonProps extends Pick<ComponentProps<typeof Button>, 'sm' | 'kind' | 'icon'> {
  readonly offerId: string
  readonly world: World
}

/** Leads from a confirmed offer to its invoice, and writes it where there is none. */
export function OfferInvoiceButton({ offerId, world, ...look }: OfferInvoiceButtonProps) {
  const t = useWords(offersWords)
  const run = useRun()
  const go = useGo()
  const draft = draftInvoiceOf(world, offerId)
  // A draft wins over an issued invoice, and `draft` alone decides the label below: with both
  // present, the button opens the draft under the deposit wording.
  const invoice = draft ?? issuedInvoiceOf(world, offerId)
  if (invoice)
    return (
      <Button {...look} to={`/rechnung?id=${invoice.id}`}>
        {t(draft ? 'openDepositInvoice' : 'openInvoice')}
      </Button>
    )
  const write = async () => {
    const written = await run(({ commands }) => commands.invoices.createFromOffer(offerId))
    // Navigates only if the command returned an invoice; otherwise the user stays where they are.
    if (written) go({ to: '/rechnung', search: { id: written.id } })
  }
  return (
    <Button {...look} onClick={write}>
      {t('writeInvoice')}
    </Button>
  )
}
