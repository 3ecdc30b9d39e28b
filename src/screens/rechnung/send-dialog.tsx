/*
 * Previews the mail for an invoice and sends it on confirmation. The overlay looks up the invoice
 * and its customer and renders the dialog once it has both. `mailRecipient` then settles who gets
 * it, and whether that recipient has an email address switches the wording from sending to handing
 * over. The preview is filled from `invoiceLetter`, and a successful send closes the overlay.
 */
import {
  ActionsAtHand,
  Button,
  Dialog,
  DialogHead,
  Overlay,
  productHosts,
  useOverlay,
  useWords,
  wholeCodes,
} from '@kavold/ui'
import { useRun } from '../../data/react'
import { type Customer, mailRecipient, type Recipient } from '../../data/records/customers'
import { formalSalutation } from '../../data/records/letters'
import { ownerOf } from '../../data/records/people'
import { invoiceLetter } from '../../documents/invoice-letter'
import { MailPreview } from '../../documents/mail-preview'
import { MailTo } from '../../documents/mail-to'
import { mailToWords } from '../../documents/mail-to.i18n'
import { SendButton } from '../../documents/send-button'
import { useDoc } from '../../documents/sheet/use-doc'
import { UnmatchedPayments } from '../../invoices/unmatched-payments'
import { invoiceScreenWords } from './invoice-screen.i18n'
import { type InvoiceDialogProps, useInvoiceOverlay } from './use-invoice-overlay'

/** The look at the mail before an invoice goes out: opened as `ov-send-invoice` with the `invoiceId`. */
export function SendInvoiceOverlay() {
  const { invoice, world } = useInvoiceOverlay('ov-send-invoice')
  // The invoice may be undefined here, as the hook runs before anything is known to be open. The
  // check on both values below keeps the dialog free of missing records.
  const customer = world.customers.get(invoice?.customerId)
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
  const mailT = useWords(mailToWords)
  const run = useRun()
  // Worked out once and passed on to the preview, so the dialog's title, the spoken message and
  // the envelope speak of the same recipient.
  const recipient = mailRecipient(world.customers, invoice)
  const { name, email } = recipient
  // The same `send` command runs with or without an email address; just the message differs. The
  // dialog closes only on a truthy result, so after a failed run the preview and the button are
  // still there for another try.
  const send = async () => {
    const sent = await run(({ commands }) => commands.invoices.send(invoice.id), {
      say: t(email ? 'sentSaid' : 'handedOverSaid', { number: invoice.number, name }),
    })
    if (sent) close()
  }
  return (
    <Dialog wide>
      <DialogHead title={t('sendTitle')} sub={email ? t('sendSub', { name }) : mailT('passOn', { name })} />
      <UnmatchedPayments invoice={invoice} world={world} />
      <InvoiceMail invoice={invoice} customer={customer} recipient={recipient} world={world} />
      <ActionsAtHand>
        <SendButton label={t('sendNow')} byHand={email === ''} data-autofocus="" onClick={send} />
        <Button kind="quiet" onClick={close}>
          {t('sendBack')}
        </Button>
      </ActionsAtHand>
    </Dialog>
  )
}

function InvoiceMail({ invoice, customer, recipient, world }: SendInvoiceProps & { readonly recipient: Recipient }) {
  const t = useWords(invoiceScreenWords)
  // Two sources of words meet here. `t` gives the screen's own words, such as the sender line,
  // while `doc` gives the subject, the attachment line, the greeting's language and the date
  // format of the mail itself.
  const doc = useDoc(world)
  const { workspace } = world
  const { number, dueOn } = invoice
  // `template` is the body of the letter, and the `nodes` below supply its named parts, so a new
  // placeholder in the template needs an entry there too. `gross` and `rest` arrive ready for
  // display and are just set in bold. Without a `dueOn` the `due` part stays empty.
  const { template, gross, rest } = invoiceLetter(world, doc, invoice, 'mail')
  return (
    <MailPreview
      envelope={[
        <MailTo key="to" recipient={recipient} customerId={customer.id} />,
        t('sendFrom', { name: workspace.name, address: workspace.firm.email }),
      ]}
      doc={doc}
      subject={doc.t('mailInvoiceSubject', { number })}
      foot={
        <>
          {doc.t('mailInvoiceAttachment', { number })} <span className="mono">{productHosts.parvi}/r/…</span>
        </>
      }
      nodes={{
        greeting: formalSalutation(customer, doc.lang, recipient.name),
        number: wholeCodes(number),
        gross: <b>{gross}</b>,
        rest: <b>{rest}</b>,
        due: dueOn && doc.format.date(dueOn, 'numeric'),
        owner: ownerOf(world)?.name,
      }}
    >
      {template}
    </MailPreview>
  )
}
