/*
 * Draws the assistant's card about a payment on the bank account and the invoice it seems to fit.
 * The bank line is read anew on each render, so the card changes its head and text once the line
 * has been matched, put aside or found to exceed what is due. The buttons lead to the payment, put
 * it in the round or bring the message back later. What was answered is then told in the line
 * below.
 */
import { Button, MessageText } from '@kavold/ui'
import type { ReactNode } from 'react'
import { fillFigures } from '../../blocks/figures'
import { type Format, useTexts } from '../../blocks/format'
import { useWorld } from '../../data/react'
import type { TuviMessage } from '../../data/records/assistant'
import type { BankLine } from '../../data/records/bank'
import type { World } from '../../data/records/world'
import { payerShortName } from '../../data/views/bank/payers'
import { isMoreThanDue, suggestionReasons } from '../../data/views/bank/suggestions'
import { linePutInRound } from '../../data/views/tuvi/messages'
import { type MessageTranslator, messageWords } from '../messages.i18n'
import { laterNow, laterSaid, paymentLaterHours } from './later'
import { MessageFrame } from './message-frame'
import { useAnswer } from './use-answer'

/** A payment on the account fits an invoice. */
export function PaymentCard({ message }: { readonly message: TuviMessage }) {
  const { t, format } = useTexts(messageWords)
  const world = useWorld()
  const answer = useAnswer(message)
  const line = world.bank.get(message.refs.lineId)
  if (!line) return null

  // A match counts before a suggestion, and only the first invoice is named, even if the payment
  // covers three. Without either, the id is empty.
  const [invoiceId = ''] = (line.match ?? line.suggestion)?.invoiceIds ?? []
  // An empty number means that no invoice was found. The source and the text both test for it, so
  // it must not be replaced with a placeholder.
  const number = world.invoices.get(invoiceId)?.number ?? ''
  // The same hours go into the label, the sentence and the stored answer. Changing them in one
  // place only would promise a wrong time.
  const later = laterNow(world, t, paymentLaterHours)
  return (
    <MessageFrame
      message={message}
      head={t(line.state === 'suggested' && !isMoreThanDue(world, line) ? 'paymentHead' : 'paymentPastHead')}
      source={t(number ? 'whySrc_payment' : 'whySrc_paymentLine', { date: format.date(line.date), number })}
      quick={
        <>
          <Button sm to={`/zahlungen?id=${line.id}`}>
            {t('quickSee')}
          </Button>
          <Button sm kind="quiet" onClick={() => answer('round', t('ansRound'))}>
            {t('quickRound')}
          </Button>
          <Button sm kind="quiet" onClick={() => answer('later', later.said, { hours: paymentLaterHours })}>
            {later.label}
          </Button>
        </>
      }
      line={answerLine(world, message, line, t)}
    >
      <MessageText>{paymentText(world, line, number, t, format)}</MessageText>
    </MessageFrame>
  )
}

function answerLine(world: World, message: TuviMessage, { state }: BankLine, t: MessageTranslator): string {
  // The round is checked first, whatever the state of the line. The sentence about later holds
  // only while the line is still a suggestion.
  if (linePutInRound(world, message)) return t('ansRound')
  return state === 'suggested' ? laterSaid(message, t) : ''
}

/** A line that was matched or put aside since then has lost its suggestion. */
function paymentText(world: World, line: BankLine, number: string, t: MessageTranslator, format: Format): ReactNode {
  // Only reasons that hold are put into words. If none does, the plain text is used below.
  const reasons = suggestionReasons(world, line)
    .filter((reason) => reason.state === 'ok')
    .map((reason) => t(`reasonWord_${reason.kind}`))
  // The order matters. A missing number wins over everything, so a matched line whose invoice
  // can't be found still reads as unfit; and a matched line is never described as paying too much.
  const template =
    number === ''
      ? t('paymentUnfit')
      : line.state === 'matched'
        ? t('paymentMatched')
        : isMoreThanDue(world, line)
          ? t('paymentOver')
          : t(reasons.length > 0 ? 'paymentText' : 'paymentTextPlain')
  const figures = {
    amount: format.money(line.amountCents),
    payer: payerShortName(line.counterparty),
    date: format.date(line.date),
    number,
  }
  return fillFigures(template, figures, { reasons: format.list(reasons) })
}
