import { Attachment, Button, useWords, wholeCodes } from '@kavold/ui'
import { fillFigures } from '../../blocks/figures'
import { type Format, useFormat } from '../../blocks/format'
import { mailContact } from '../../data/records/customers'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { type Replacement, replacementBy } from '../../data/views/invoices/cancellations'
import { invoiceSums } from '../../data/views/sums'
import { type ConversationTranslator, conversationWords } from '../conversation.i18n'
import { focusComposer } from '../thread-composer'
import { DraftButton } from './draft-button'
import { NoteFrame, type NoteProps, useAnswerNote } from './note-frame'

/** Says which of two invoices counts, and what happened to the other. */
export function InvoiceWhichNote(props: NoteProps) {
  const { world, thread, entry, refs } = props
  const t = useWords(conversationWords)
  const fmt = useFormat()
  const answer = useAnswerNote(props)
  const invoice = world.invoices.get(refs.invoiceId ?? '')
  if (!invoice) return null
  const replaced = replacementBy(world, invoice)
  const writeMyself = async () => {
    if (await answer('write')) focusComposer(thread.id)
  }
  return (
    <NoteFrame
      entry={entry}
      text={replaced ? whichCounts(world, invoice, replaced, t, fmt) : onlyInvoice(world, invoice, t, fmt)}
      attachments={replaced && <BothInvoices invoice={invoice} replaced={replaced} />}
      quick={
        <>
          <DraftButton world={world} draft={{ kind: 'invoiceAnswer', about: invoice.id }}>
            {t('quickDraft')}
          </DraftButton>
          <Button sm kind="quiet" onClick={writeMyself}>
            {t('quickWriteSelf')}
          </Button>
        </>
      }
    />
  )
}

const countingFigures = (world: World, invoice: Invoice, fmt: Format) => ({
  number: invoice.number,
  gross: fmt.money(invoiceSums(world, invoice).grossCents),
})

const onlyInvoice = (world: World, invoice: Invoice, t: ConversationTranslator, fmt: Format) =>
  fillFigures(t('noteInvoiceOnly'), countingFigures(world, invoice, fmt))

const issueDay = ({ issuedOn }: Invoice, fmt: Format) => (issuedOn === undefined ? '' : fmt.date(issuedOn))

function whichCounts(
  world: World,
  invoice: Invoice,
  { old, cancellation, reason }: Replacement,
  t: ConversationTranslator,
  fmt: Format,
) {
  const customer = world.customers.get(invoice.customerId)
  return fillFigures(
    t('noteInvoiceWhich'),
    {
      ...countingFigures(world, invoice, fmt),
      old: old.number,
      cancelledOn: issueDay(cancellation, fmt),
      cancellation: cancellation.number,
    },
    {
      reason: reason && fmt.text(reason),
      name: (customer && mailContact(customer, invoice.contactId)?.name) ?? customer?.name,
    },
  )
}

function BothInvoices({ invoice, replaced }: { readonly invoice: Invoice; readonly replaced: Replacement }) {
  const t = useWords(conversationWords)
  const fmt = useFormat()
  const { cancellation, reason } = replaced
  return (
    <>
      <Attachment
        icon="invoice"
        to={`/rechnungen?id=${cancellation.id}`}
        title={wholeCodes(t('attCancellation', { number: cancellation.number }))}
        small={t('attCancellationSmall', { date: issueDay(cancellation, fmt), reason: reason && fmt.text(reason) })}
      />
      <Attachment
        icon="invoice"
        to={`/rechnungen?id=${invoice.id}`}
        title={wholeCodes(t('attInvoice', { number: invoice.number }))}
        small={t('attInvoiceSmall', { date: issueDay(invoice, fmt), checksum: invoice.checksum })}
      />
    </>
  )
}
