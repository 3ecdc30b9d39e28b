import { Button, useWords } from '@kavold/ui'
import { fillFigures } from '../../blocks/figures'
import { useTexts } from '../../blocks/format'
import { errorWords } from '../../data/errors.i18n'
import { addDays, stampDate, stampOf } from '../../data/values/dates'
import { draftGaps } from '../../data/views/invoices/invoices'
import { invoiceSums } from '../../data/views/sums'
import { morningTime } from '../../tuvi/messages/later'
import { conversationWords } from '../conversation.i18n'
import { NoteFrame, type NoteProps, useAnswerNote } from './note-frame'

/** Says what is open with a customer: an invoice that isn't issued, money that has none. */
export function CustomerStateNote(props: NoteProps) {
  const { world, entry, refs } = props
  const { t, format } = useTexts(conversationWords)
  const missingWords = useWords(errorWords)
  const answer = useAnswerNote(props)
  const invoice = world.invoices.get(refs.invoiceId ?? '')
  const line = world.bank.get(refs.lineId ?? '')
  const [missing] = invoice ? draftGaps(world, invoice) : []
  const sentences = [
    ...(invoice?.state === 'draft' ? [t(missing ? 'noteCustomerDraft' : 'noteCustomerReady')] : []),
    ...(line?.state === 'unknown' ? [t('noteCustomerBank')] : []),
  ]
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
                gross: invoice && format.money(invoiceSums(world, invoice).grossCents),
                amount: line && format.moneySigned(line.amountCents),
                date: line && format.date(line.date),
              },
              { missing: missing && missingWords(`what_${missing}`) },
            )
      }
      quick={
        <>
          {invoice && (
            <Button sm to={`/rechnung?id=${invoice.id}`}>
              {t('quickOpenInvoice')}
            </Button>
          )}
          <Button sm kind="quiet" onClick={() => answer('tomorrow', stampOf(tomorrow, morningTime))}>
            {t('quickTomorrow')}
          </Button>
        </>
      }
      answer={entry.answered?.choice === 'tomorrow' ? t('ansTomorrow', { time: morningTime }) : undefined}
    />
  )
}
