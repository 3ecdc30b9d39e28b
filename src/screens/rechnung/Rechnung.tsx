/*
 * Puts the invoice screen together from one of two states. With an invoice in view it shows that
 * invoice, its checks and its next steps; without one it shows the builder for the chosen pack.
 * `useShownInvoice` decides which, and its customer feeds the hours pack. The overlays are mounted
 * in both cases and are opened from elsewhere by their id.
 */
import { Button, MainHead, useWords } from '@kavold/ui'
import { useWorld } from '../../data/react'
import { invoiceSteps } from '../../data/views/invoices/invoice-desk'
import { BillAgain } from '../../invoices/bill-again'
import { Work } from '../../shell/work'
import { BuildBar } from './build-bar'
import { BuildPackPane } from './build-pack-pane'
import { CancellationOverlay } from './cancellation-dialog'
import { FreeStart } from './free-start'
import { CreateDraftButton, HeadActions } from './head-actions'
import { HoursPreview } from './hours-preview'
import { InvoiceChecksPane } from './invoice-checks-pane'
import { invoiceScreenWords } from './invoice-screen.i18n'
import { InvoiceWork } from './invoice-work'
import { IssueOverlay } from './issue-dialog'
import { OffersToInvoice } from './offers-to-invoice'
import { SendInvoiceOverlay } from './send-dialog'
import { useShownInvoice } from './shown-invoice'
import { useFreePack, useHoursPack } from './use-packs'
import './rechnung.css'

/** The desk on which invoices are built, checked and issued. */
export default function Rechnung() {
  const t = useWords(invoiceScreenWords)
  const world = useWorld()
  const { pack, invoice, customerId, isMissing } = useShownInvoice(world)
  const hours = useHoursPack(world, customerId)
  const free = useFreePack(world)
  // This return has to stay below the hooks above, since React needs the same hooks in the same
  // order on each render.
  if (isMissing) return <MissingInvoice />

  // All three entries are made on each render, but only `builders[pack]` is used, and only while
  // there is no invoice. An element does nothing until it is rendered, so the other work areas
  // cost little. The hours entry has no button unless its preview holds an invoice.
  const builders = {
    offer: { work: <OffersToInvoice world={world} />, action: undefined },
    hours: {
      work: <HoursPreview world={world} pack={hours} />,
      action: hours.preview.invoice && <CreateDraftButton onClick={hours.create} />,
    },
    free: {
      work: <FreeStart world={world} pack={free} />,
      action: <CreateDraftButton disabled={!free.customer} onClick={free.create} />,
    },
  }
  const steps = invoice ? invoiceSteps(invoice) : []
  // A cancelled invoice can only be billed again, whatever its steps are. Any other invoice gets
  // its head actions if it has at least one step.
  const actions = invoice ? (
    invoice.state === 'cancelled' ? (
      <BillAgain world={world} invoice={invoice} />
    ) : (
      steps.length > 0 && <HeadActions world={world} invoice={invoice} steps={steps} />
    )
  ) : (
    builders[pack].action
  )
  const pane = invoice ? (
    <InvoiceChecksPane world={world} invoice={invoice} />
  ) : (
    <BuildPackPane world={world} pack={pack} hours={hours} />
  )
  // The key on `InvoiceWork` mounts it afresh for another invoice, so local state does not carry
  // over from one to the next. The bar gets the customer of the hours pack only while that pack is
  // chosen.
  return (
    <Work inspector={{ label: t('inspector'), children: pane }}>
      <MainHead look="explains" title={t('title')} sub={t('sub')} actions={actions} />
      <BuildBar
        pack={pack}
        invoice={invoice}
        customerId={pack === 'hours' ? hours.customerId : undefined}
        world={world}
      />
      {invoice ? <InvoiceWork key={invoice.id} world={world} invoice={invoice} /> : builders[pack].work}
      <IssueOverlay />
      <CancellationOverlay />
      <SendInvoiceOverlay />
    </Work>
  )
}

function MissingInvoice() {
  const t = useWords(invoiceScreenWords)
  return (
    <Work>
      <MainHead title={t('title')} sub={t('notFound')} actions={<Button to="/rechnungen">{t('toInvoices')}</Button>} />
    </Work>
  )
}
