/*
 * Puts together the client's page of one invoice. The record is first condensed into facts by
 * clientInvoice, and these facts then decide which signs, answers, notices and bank details
 * appear. The sheet and the questions work from the record and the world instead. Nothing is
 * stored here: the page is derived anew from its props on each render.
 */
import { Sign, Signs } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { AmountSign } from '../../client-page/amount-sign'
import { ClientQuestions } from '../../client-page/client-questions'
import { addresseeName, type Customer } from '../../data/records/customers'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { clientInvoice } from '../../data/views/invoices/client-invoices'
import { InvoiceSheet } from '../../invoices/sheet/invoice-sheet'
import { ClientShell } from '../../shell/client-shell'
import { BankBox } from './bank-box'
import { InvoiceAnswers } from './invoice-answers'
import { InvoiceBar } from './invoice-bar'
import { invoicePageWords } from './invoice-page.i18n'
import { InvoiceStateSign } from './invoice-state-sign'
import { RelatedInvoices } from './related-invoices'

interface InvoicePageBodyProps {
  readonly world: World
  readonly invoice: Invoice
  readonly customer: Customer
}

/**
 * The second sign depends on receivedCents: once it is set, the open rest is shown with the gross
 * amount beneath it, otherwise AmountSign shows the totals. isPayable governs both the bank box
 * and the closing note, so the note speaks of bank details only when they are on the page.
 */
export function InvoicePageBody({ world, invoice, customer }: InvoicePageBodyProps) {
  const { t, format } = useTexts(invoicePageWords)
  const facts = clientInvoice(world, invoice)
  const firm = world.workspace.name
  // The number may be absent on the record. The fallback keeps it a string, as the props of the
  // answers, the bar and the related invoices require.
  const number = invoice.number ?? ''
  const lead = t('lead', {
    number,
    date: format.date(facts.issuedOn, 'long'),
    customer: customer.name,
    name: addresseeName(world.customers, invoice),
  })

  return (
    <ClientShell title={t('title')} lead={lead} wide>
      <Signs>
        <InvoiceStateSign facts={facts} />
        {facts.receivedCents !== undefined ? (
          <Sign
            sm
            amount
            s="none"
            word={format.money(facts.dueCents)}
            by={t('restBy', { gross: format.money(facts.totals.grossCents) })}
          />
        ) : (
          <AmountSign totals={facts.totals} withoutVat={facts.withoutVat} />
        )}
      </Signs>
      <InvoiceAnswers firm={firm} number={number} facts={facts} />
      <RelatedInvoices number={number} facts={facts} />
      {facts.isPayable && <BankBox world={world} invoice={invoice} dueCents={facts.dueCents} />}
      <div>
        <InvoiceBar number={number} issuedOn={facts.issuedOn} />
        <InvoiceSheet invoice={invoice} world={world} positionsLabel={t('sheetLabel')} />
      </div>
      <ClientQuestions world={world} kind="invoice" about={invoice.id} title={t('askHead')} label={t('askList')} />
      <p className="small muted">{t('pageNote', { firm, content: t(facts.isPayable ? 'content' : 'contentOver') })}</p>
    </ClientShell>
  )
}
