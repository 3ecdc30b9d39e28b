/*
 * Draws the assistant's card about an overdue invoice and the reminder letter prepared for it. The
 * waiting letter steers the card: with it come the present head, the amount in the letter and, if
 * there is a day to call by, the buttons. Without it the card looks back and tells of the last
 * letter sent, or that there is none to send. Choosing to call first stores a day, which the card
 * then reads back for its answer line.
 */
import { Button, MessageText } from '@kavold/ui'
import type { ReactNode } from 'react'
import { fillFigures } from '../../blocks/figures'
import { type Format, useTexts } from '../../blocks/format'
import { useWorld } from '../../data/react'
import type { TuviMessage } from '../../data/records/assistant'
import { customerName } from '../../data/records/customers'
import type { Invoice, Reminder } from '../../data/records/invoices'
import { findThread } from '../../data/records/threads'
import type { World } from '../../data/records/world'
import { stampDate, stampOf } from '../../data/values/dates'
import { lastSentReminder, waitingReminder } from '../../data/views/invoices/dunning'
import { callFirstUntil, dueInLetter, letterStand } from '../../data/views/invoices/dunning-letters'
import { invoiceStatus, openCents } from '../../data/views/invoices/invoices'
import { clientWroteSince } from '../../data/views/threads/threads'
import { type MessageTranslator, messageWords } from '../messages.i18n'
import { morningTime } from './later'
import { MessageFrame } from './message-frame'
import { useAnswer } from './use-answer'

/** The next letter to an overdue invoice is written. */
export function ReminderCard({ message }: { readonly message: TuviMessage }) {
  const { t, format } = useTexts(messageWords)
  const world = useWorld()
  const answer = useAnswer(message)
  const invoice = world.invoices.get(message.refs.invoiceId)
  // The customer has to be on record as well, because the text names them.
  if (!invoice || !world.customers.has(invoice.customerId)) return null

  const letter = waitingReminder(world, invoice)
  // Undefined without a letter, and then the buttons are left out. Otherwise this day is both said
  // to the person and stored, at the morning time, as the end of the wait.
  const waitsUntil = letter && callFirstUntil(world, letter)
  const { answered } = message
  return (
    <MessageFrame
      message={message}
      head={t(letter ? 'reminderHead' : 'reminderPastHead')}
      source={t('whySrc_reminder', { number: invoice.number })}
      quick={
        waitsUntil && (
          <>
            <Button sm to={`/rechnungen?tab=reminders&id=${invoice.id}`}>
              {t('quickPreview')}
            </Button>
            <Button
              sm
              kind="quiet"
              onClick={() =>
                answer('callFirst', t('ansCallFirst', { date: format.date(waitsUntil) }), {
                  until: stampOf(waitsUntil, morningTime),
                })
              }
            >
              {t('quickCallFirst')}
            </Button>
          </>
        )
      }
      line={letter && answered?.until ? t('ansCallFirst', { date: format.date(stampDate(answered.until)) }) : ''}
    >
      <MessageText>{reminderText(world, invoice, letter, t, format)}</MessageText>
    </MessageFrame>
  )
}

function reminderText(
  world: World,
  invoice: Invoice,
  prepared: Reminder | undefined,
  t: MessageTranslator,
  format: Format,
): ReactNode {
  const today = stampDate(world.now)
  const sent = lastSentReminder(invoice)
  // Stays undefined when no letter has gone out; the texts that use it are chosen only when one
  // has.
  const sentOn = sent && format.date(stampDate(sent.sentAt))
  const isOwed = invoiceStatus(invoice, today) === 'overdue'
  // A prepared letter brings its own amount, which is asked for separately from the open sum of
  // the invoice. An invoice without a due day shows today instead.
  const figures = {
    number: invoice.number,
    amount: format.money(prepared ? dueInLetter(world, invoice, prepared) : openCents(world, invoice)),
    due: format.date(invoice.dueOn ?? today),
  }
  const customer = customerName(world, invoice.customerId)
  // A waiting letter goes first. An earlier one that was sent is then mentioned only in the "last"
  // sentence, which is empty for a first reminder.
  if (prepared) {
    // Looks in the invoice's thread for anything the client wrote after the last letter was sent,
    // since the wording differs once they have replied.
    const isAnswered = sent && clientWroteSince(world, findThread(world.threads, 'invoice', invoice.id), sent.sentAt)
    const last = sent
      ? t(isAnswered ? 'reminderAnswered' : 'reminderLast', { step: t(`stepWord_${sent.step}`), date: sentOn })
      : ''
    // Putting the letter off changes only the template; the figures stay the same.
    const isPutOff = letterStand(prepared, today) === 'postponed'
    return fillFigures(t(isPutOff ? 'reminderPutOff' : 'reminderText'), figures, {
      customer,
      last,
      step: t(`stepWord_${prepared.step}`),
    })
  }
  // Reached only when no letter waits. The last one is named while the invoice is still overdue,
  // with its own step and date.
  if (isOwed && sent)
    return fillFigures(t('reminderSent'), figures, { customer, step: t(`stepWord_${sent.step}`), date: sentOn })
  // Left for an invoice that isn't overdue any more, or for which no letter was ever sent.
  return fillFigures(t('reminderNone'), figures, { customer })
}
