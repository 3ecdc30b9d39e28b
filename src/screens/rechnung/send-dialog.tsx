import {
  Button,
  Dialog,
  DialogHead,
  fillWithNodes,
  Overlay,
  productHosts,
  useOverlay,
  useWords,
  wholeCodes,
} from '@kavold/ui'
import { useRun } from '../../data/react'
import { type Customer, mailContact } from '../../data/records/customers'
import { formalSalutation } from '../../data/records/letters'
import { ownerOf } from '../../data/records/people'
import { amountDue } from '../../data/views/invoices/invoices'
import { invoiceSums } from '../../data/views/sums'
import { MailPreview } from '../../documents/mail-preview'
import { namingTheRest } from '../../documents/part-paid'
import { useDoc } from '../../documents/sheet/use-doc'
import { invoiceScreenWords } from './invoice-screen.i18n'
import { type InvoiceDialogProps, useInvoiceOverlay } from './use-invoice-overlay'

/** The look at the mail before an invoice goes out: opened as `ov-send-invoice` with the `invoiceId`. */
export function SendInvoiceOverlay() {
  const { invoice, world } = useInvoiceOverlay()
  const customer = world.customers.get(invoice?.customerId ?? '')
  return (
    <Overlay id="ov-send-invoice">
      {invoice && customer && <SendInvoiceDialog invoice={invoice} customer={customer} world={world} />}
    </Overlay>
  )
}

interface SendInvoiceProps extends InvoiceDialogProps {
  readonly customer: Customer
}

function SendInvoiceDialog({ invoice, customer, world }: SendInvoiceProps) {
  const { close } = useOverlay()
  const t = useWords(invoiceScreenWords)
  const run = useRun()
  const name = mailContact(customer, invoice.contactId)?.name ?? customer.name
  const send = async () => {
    const sent = await run(({ commands }) => commands.invoices.send(invoice.id), {
      say: t('sentSaid', { number: invoice.number, name }),
    })
    if (sent) close()
  }
  return (
    <Dialog wide>
      <DialogHead title={t('sendTitle')} sub={t('sendSub', { name })} />
      <InvoiceMail invoice={invoice} customer={customer} world={world} />
      <div className="actions">
        <Button kind="primary" icon="send" data-autofocus="" onClick={send}>
          {t('sendNow')}
        </Button>
        <Button kind="quiet" onClick={close}>
          {t('sendBack')}
        </Button>
      </div>
    </Dialog>
  )
}

function InvoiceMail({ invoice, customer, world }: Omit<SendInvoiceProps, 'close'>) {
  const t = useWords(invoiceScreenWords)
  const doc = useDoc(world)
  const { workspace } = world
  const { number, dueOn } = invoice
  const contact = mailContact(customer, invoice.contactId)
  return (
    <MailPreview
      envelope={[
        t('sendTo', { address: contact?.email }),
        t('sendFrom', { name: workspace.name, address: workspace.firm.email }),
      ]}
      doc={doc}
      subject={doc.t('mailInvoiceSubject', { number })}
      foot={
        <>
          {doc.t('mailInvoiceAttachment', { number })} <span className="mono">{productHosts.parvi}/r/…</span>
        </>
      }
    >
      {fillWithNodes(namingTheRest(doc, doc.t('mailInvoiceBody'), invoice.received !== undefined), {
        greeting: formalSalutation(customer, doc.lang, contact?.name),
        number: wholeCodes(number),
        gross: <b>{doc.format.money(invoiceSums(world, invoice).grossCents)}</b>,
        rest: <b>{doc.format.money(amountDue(invoice))}</b>,
        due: dueOn && doc.format.date(dueOn, 'numeric'),
        owner: ownerOf(world)?.name,
      })}
    </MailPreview>
  )
}
