/*
 * Works out which invoice counts today and what was cancelled around it, then builds text,
 * attachments and buttons from that pair. The buttons depend on whether the thread still waits for
 * a reply: a ready draft is offered if the records allow one, and writing by hand as long as the
 * note is unanswered. CancellationLink and InvoiceLink show the records behind the text.
 */
import { Attachment, Button, wholeCodes } from '@kavold/ui'
import { fillFigures } from '../../blocks/figures'
import { type Format, useTexts } from '../../blocks/format'
import { mailRecipient } from '../../data/records/customers'
import type { Invoice } from '../../data/records/invoices'
import {
  countingInvoice,
  replacedAndOwed,
  replacementBy,
  type TakenBack,
  takenBack,
} from '../../data/views/invoices/cancellations'
import { invoiceSums } from '../../data/views/sums'
import { proposesReply } from '../../data/views/threads/threads'
import { conversationWords } from '../conversation.i18n'
import { focusComposer } from '../thread-composer'
import { DraftButton } from './draft-button'
import { NoteFrame, type NoteProps, useAnswerNote } from './note-frame'

/** Says which of two invoices counts, and what happened to the other. */
export function InvoiceWhichNote(props: NoteProps) {
  const { world, thread, entry, refs } = props
  const { t, format } = useTexts(conversationWords)
  const answer = useAnswerNote(props)
  const asked = world.invoices.get(refs.invoiceId)
  // Stands after the hooks, which React needs called in the same order on every render.
  if (!asked) return null
  const counting = countingInvoice(world, asked)
  // With a counting invoice, this is the one it replaced. Without one, it is the cancellation of
  // the asked invoice itself, so the text can still say what happened.
  const cancelled = counting ? replacementBy(world, counting) : takenBack(world, asked)
  const isWaiting = proposesReply(world, thread, entry)
  // The same replacedAndOwed test decides in the draft writer, so the sentence about a draft
  // appears under the condition the draft itself needs.
  const hasDraft = isWaiting && replacedAndOwed(world, asked) !== undefined
  // The answer is stored first, and the field gets the focus only if that call gives a truthy
  // result. After a failed one the reader stays where they are.
  const writeMyself = async () => {
    if (await answer('write')) focusComposer(thread.id)
  }
  return (
    <NoteFrame
      entry={entry}
      text={fillFigures(
        [t(whichKey(counting, cancelled)), ...(hasDraft ? [t('noteInvoiceDraft')] : [])].join(' '),
        {
          number: counting?.number,
          gross: counting && format.money(invoiceSums(world, counting).grossCents),
          old: cancelled?.old.number,
          cancelledOn: cancelled && issueDay(cancelled.cancellation, format),
          cancellation: cancelled?.cancellation.number,
        },
        {
          reason: cancelled?.reason && format.text(cancelled.reason),
          name: mailRecipient(world.customers, asked).name,
        },
      )}
      attachments={
        cancelled && (
          <>
            <CancellationLink {...cancelled} />
            {counting && <InvoiceLink invoice={counting} />}
          </>
        )
      }
      quick={
        isWaiting &&
        (hasDraft || !entry.answered) && (
          <>
            <DraftButton world={world} threadId={thread.id} draft={{ kind: 'invoiceAnswer', about: asked.id }}>
              {t('quickDraft')}
            </DraftButton>
            {!entry.answered && (
              <Button sm kind={hasDraft ? 'quiet' : undefined} onClick={writeMyself}>
                {t('quickWriteSelf')}
              </Button>
            )}
          </>
        )
      }
      answer={!isWaiting && t('ansWrite')}
    />
  )
}

/**
 * A counting invoice that replaced another gives noteInvoiceWhich, one that replaced none gives
 * noteInvoiceOnly. Without a counting invoice the text is noteInvoiceGone, whether or not a
 * cancellation was found.
 */
function whichKey(counting: Invoice | undefined, cancelled: TakenBack | undefined) {
  if (!counting) return 'noteInvoiceGone'
  return cancelled ? 'noteInvoiceWhich' : 'noteInvoiceOnly'
}

/**
 * An invoice not yet issued has no day, and the text gets an empty string instead of a formatted
 * undefined.
 */
const issueDay = ({ issuedOn }: Invoice, format: Format) => (issuedOn === undefined ? '' : format.date(issuedOn))

/**
 * Takes the whole TakenBack by spreading, but links to the cancellation, not to the old invoice.
 */
function CancellationLink({ cancellation, reason }: TakenBack) {
  const { t, format } = useTexts(conversationWords)
  return (
    <Attachment
      icon="invoice"
      to={`/rechnung?id=${cancellation.id}`}
      title={wholeCodes(t('attCancellation', { number: cancellation.number }))}
      small={t('attCancellationSmall', {
        date: issueDay(cancellation, format),
        reason: reason && format.text(reason),
      })}
    />
  )
}

/**
 * Rendered only beside a cancellation link, since a single invoice with nothing cancelled needs no
 * telling apart.
 */
function InvoiceLink({ invoice }: { readonly invoice: Invoice }) {
  const { t, format } = useTexts(conversationWords)
  return (
    <Attachment
      icon="invoice"
      to={`/rechnungen?id=${invoice.id}`}
      title={wholeCodes(t('attInvoice', { number: invoice.number }))}
      small={t('attInvoiceSmall', { date: issueDay(invoice, format), checksum: invoice.checksum })}
    />
  )
}
