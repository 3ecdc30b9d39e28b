/*
 * Switches between the ways to build an invoice and offers the sheet as a file once there is an
 * invoice. The choice lives in the address and not in state: choosing a tab navigates, and the new
 * `pack` comes back as a prop. A ref remembers what was in view under each tab, so that going back
 * can take it up again.
 */
import { Button, useToast, useWords } from '@kavold/ui'
import { useRef } from 'react'
import { Segments } from '../../blocks/segments'
import { useGo } from '../../browser/links'
import { printPage } from '../../browser/print'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { type InvoicePack, inViewOf, invoicePacks } from '../../data/views/invoices/invoice-desk'
import { invoiceScreenWords } from './invoice-screen.i18n'

/**
 * The `satisfies` clause makes a pack without a word key a type error.
 */
const packKeys = {
  offer: 'fromOffer',
  hours: 'fromHours',
  free: 'fromFree',
} as const satisfies Record<InvoicePack, string>

interface BuildBarProps {
  readonly pack: InvoicePack
  readonly invoice: Invoice | undefined
  /** Whose recorded time is in view, where no invoice is. */
  readonly customerId: string | undefined
  readonly world: World
}

/** What the invoice is built from, and its sheet as a file. */
export function BuildBar({ pack, invoice, customerId, world }: BuildBarProps) {
  const t = useWords(invoiceScreenWords)
  const go = useGo()
  // A ref and not state, because it is read only when a tab is chosen and a change to it needs no
  // render. It is lost when the bar unmounts.
  const seen = useRef<Partial<Record<InvoicePack, string | undefined>>>({})
  const choose = (tab: InvoicePack) => {
    // Noted under the old tab before the lookup. Going from `offer` with invoice `a` to `hours`
    // stores `a` for `offer`, then asks with what `hours` last held, which is undefined on a first
    // visit, and with the customer of `a`.
    seen.current[pack] = invoice?.id ?? customerId
    const id = inViewOf(world, tab, seen.current[tab], invoice?.customerId ?? customerId)
    // Without an id the key is left out of the search altogether and not passed as undefined.
    go({ to: '/rechnung', search: id === undefined ? { tab } : { tab, id } })
  }
  return (
    <div className="docbar">
      <b>{t('buildFrom')}</b>
      <Segments
        label={t('buildLabel')}
        options={invoicePacks.map((value) => ({ value, text: t(packKeys[value]) }))}
        chosen={pack}
        onChoose={choose}
      />
      {invoice && <Files invoice={invoice} />}
    </div>
  )
}

function Files({ invoice: { state, number } }: { readonly invoice: Invoice }) {
  const t = useWords(invoiceScreenWords)
  const toast = useToast()
  return (
    <div className="actions">
      <Button kind="quiet" sm icon="download" onClick={printPage}>
        {t('pdf')}
      </Button>
      <Button
        kind="quiet"
        sm
        icon="file"
        onClick={() => toast(state === 'draft' ? t('eInvoiceDraft') : t('eInvoiceIssued', { number }))}
      >
        {t('eInvoice')}
      </Button>
    </div>
  )
}
