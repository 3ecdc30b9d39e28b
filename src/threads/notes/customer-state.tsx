/*
 * Builds the assistant's note on a customer from what customerMatters finds at the moment of
 * rendering. Each finding adds one sentence, and fillFigures then puts the numbers into the joined
 * text. The same findings decide which buttons appear and whether an earlier answer still holds,
 * so text and actions can't drift apart.
 */
import { Button, useWords } from '@kavold/ui'
import { fillFigures } from '../../blocks/figures'
import { useTexts } from '../../blocks/format'
import { errorWords } from '../../data/errors.i18n'
import type { Invoice } from '../../data/records/invoices'
import { addDays, stampDate, stampOf } from '../../data/values/dates'
import { draftGaps } from '../../data/views/invoices/invoices'
import { invoiceSums } from '../../data/views/sums'
import { customerMatters } from '../../data/views/threads/subjects'
import { morningTime } from '../../tuvi/messages/later'
import { conversationWords } from '../conversation.i18n'
import { NoteFrame, type NoteProps, useAnswerNote } from './note-frame'

/** Says what is open with a customer: an invoice that isn't issued, money that has none, what isn't paid. */
export function CustomerStateNote(props: NoteProps) {
  const { world, entry, refs } = props
  const { t, format } = useTexts(conversationWords)
  const tError = useWords(errorWords)
  const answer = useAnswerNote(props)
  const { draft, money, unpaid } = customerMatters(world, refs)
  // Only the first gap is named in the text, even if the draft has several.
  const [missing] = draft ? draftGaps(world, draft) : []
  // The order is fixed: draft, money, unpaid. With no draft, a payment without an invoice and two
  // unpaid invoices, the text is noteCustomerBank followed by noteCustomerOpen with n = 2.
  const sentences = [
    ...(draft ? [t(draftKey(draft, missing !== undefined))] : []),
    ...(money ? [t(money.invoice ? 'noteCustomerMatch' : 'noteCustomerBank')] : []),
    ...(unpaid.length > 0 ? [t('noteCustomerOpen', { n: unpaid.length })] : []),
  ]
  // The draft goes before the first unpaid invoice. With neither, there is no button to open one.
  const invoice = draft ?? unpaid[0]
  // Also decides whether the answer is shown. Once the payment has an invoice, an earlier
  // "tomorrow" gives way to the quick replies that apply then.
  const withoutInvoice = money !== undefined && !money.invoice
  // Counted from the world's clock, not the browser's, and joined with morningTime when the button
  // is pressed.
  const tomorrow = addDays(stampDate(world.now), 1)
  return (
    <NoteFrame
      entry={entry}
      text={
        sentences.length === 0
          ? t('noteCustomerNone')
          : fillFigures(
              sentences.join(' '),
              {
                gross: draft && format.money(invoiceSums(world, draft).grossCents),
                amount: money && format.moneySigned(money.line.amountCents),
                date: money && format.date(money.line.date),
                number: money?.invoice?.number,
              },
              { missing: missing && tError(`what_${missing}`) },
            )
      }
      quick={
        (invoice || withoutInvoice) && (
          <>
            {invoice && (
              <Button sm to={`/rechnung?id=${invoice.id}`}>
                {t(invoice.kind === 'deposit' ? 'quickOpenInvoice' : 'aOpenInvoice')}
              </Button>
            )}
            {withoutInvoice && (
              <Button sm kind="quiet" onClick={() => answer('tomorrow', stampOf(tomorrow, morningTime))}>
                {t('quickTomorrow')}
              </Button>
            )}
          </>
        )
      }
      answer={withoutInvoice && t('ansTomorrow', { time: morningTime })}
    />
  )
}

/**
 * Gaps change the sentence for a deposit invoice alone; other kinds get the same one whether
 * complete or not.
 */
function draftKey({ kind }: Invoice, isIncomplete: boolean) {
  if (kind !== 'deposit') return 'noteCustomerInvoice'
  return isIncomplete ? 'noteCustomerDraft' : 'noteCustomerReady'
}
