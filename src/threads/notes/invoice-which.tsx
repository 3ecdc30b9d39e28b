import { Attachment, Button, wholeCodes } from '@kavold/ui'
import { fillFigures } from '../../blocks/figures'
import { type Format, useTexts } from '../../blocks/format'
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
  const { t, format } = useTexts(conversationWords)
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
      text={replaced ? whichCounts(world, invoice, replaced, t, format) : onlyInvoice(world, invoice, t, format)}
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

const countingFigures = (world: World, invoice: Invoice, format: Format) => ({
  number: invoice.number,
  gross: format.money(invoiceSums(world, invoice).grossCents),
})

const onlyInvoice = (world: World, invoice: Invoice, t: ConversationTranslator, format: Format) =>
  fillFigures(t('noteInvoiceOnly'), countingFigures(world, invoice, format))

const issueDay = ({ issuedOn }: Invoice, format: Format) => (issuedOn === undefined ? '' : format.date(issuedOn))

function whichCounts(
  world: World,
  invoice: Invoice,
  { old, cancellation, reason }: Replacement,
  t: ConversationTranslator,
  format: Format,
) {
  const customer = world.customers.get(invoice.customerId)
  return fillFigures(
    t('noteInvoiceWhich'),
    {
      ...countingFigures(world, invoice, format),
      old: old.number,
      cancelledOn: issueDay(cancellation, format),
      cancellation: cancellation.number,
    },
    {
      reason: reason && format.text(reason),
      name: (customer && mailContact(customer, invoice.contactId)?.name) ?? customer?.name,
    },
  )
}

function BothInvoices({ invoice, replaced }: { readonly invoice: Invoice; readonly replaced: Replacement }) {
  const { t, format } = useTexts(conversationWords)
  const { cancellation, reason } = replaced
  return (
    <>
      <Attachment
        icon="invoice"
        to={`/rechnungen?id=${cancellation.id}`}
        title={wholeCodes(t('attCancellation', { number: cancellation.number }))}
        small={t('attCancellationSmall', {
          date: issueDay(cancellation, format),
          reason: reason && format.text(reason),
        })}
      />
      <Attachment
        icon="invoice"
        to={`/rechnungen?id=${invoice.id}`}
        title={wholeCodes(t('attInvoice', { number: invoice.number }))}
        small={t('attInvoiceSmall', { date: issueDay(invoice, format), checksum: invoice.checksum })}
      />
    </>
  )
}
