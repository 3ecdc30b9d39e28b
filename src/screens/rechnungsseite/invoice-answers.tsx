/*
 * Turns the derived facts of one invoice into a short list of questions and answers for the
 * client. A cancelled invoice yields nothing, and payments made ahead yield a single row that
 * closes the matter. Otherwise there is a row for the amount and one for the date, and a row about
 * where to transfer joins them only while the invoice is payable.
 */
import { useTexts } from '../../blocks/format'
import { AnswerRow, Answers } from '../../client-page/answers'
import type { ClientInvoice } from '../../data/views/invoices/client-invoices'
import { invoicePageWords } from './invoice-page.i18n'

interface InvoiceAnswersProps {
  readonly firm: string
  readonly number: string
  readonly facts: ClientInvoice
}

/** What the client pays, until when and where to. Whoever owes nothing isn't told how to pay it. */
export function InvoiceAnswers({ firm, number, facts }: InvoiceAnswersProps) {
  const { t, format } = useTexts(invoicePageWords)
  // receivedCents is compared with undefined further down, not tested for truth, so even a value
  // of 0 would choose the wording for a part payment.
  const { status, isPayable, receivedCents, paidAhead, dueCents, subject } = facts
  if (status === 'cancelled') return null
  if (paidAhead)
    return (
      <Answers label={t('qaLabelPaid')}>
        <AnswerRow icon="euro" title={t('qPaid')}>
          {t('qPaidAhead', {
            n: paidAhead.count,
            amount: format.money(paidAhead.cents),
            date: format.date(paidAhead.on),
          })}
        </AnswerRow>
      </Answers>
    )

  const due = format.date(facts.dueOn)
  const when =
    status === 'paid'
      ? t('qWhenPaid', { date: format.date(facts.paidOn) })
      : t(status === 'overdue' ? 'qWhenLate' : 'qWhenOpen', { due, firm })
  // Feeds every wording of the amount row: the plain text takes it as it is, the titled one adds
  // the subject, and the one for a part payment adds what has arrived and what is open.
  const invoice = { gross: format.money(facts.totals.grossCents), date: format.date(facts.issuedOn, 'numeric') }
  const whole = subject ? t('qPayText', { ...invoice, title: format.text(subject) }) : t('qPayTextPlain', invoice)
  return (
    <Answers label={t(isPayable ? 'qaLabel' : 'qaLabelPaid')}>
      <AnswerRow icon="euro" title={t(isPayable ? 'qPay' : 'qPaid')}>
        {receivedCents === undefined
          ? whole
          : t('qPayRest', { ...invoice, due: format.money(dueCents), received: format.money(receivedCents) })}
      </AnswerRow>
      <AnswerRow icon="calendar" title={t(isPayable ? 'qWhen' : 'qWhenOver')}>
        {when}
      </AnswerRow>
      {isPayable && (
        <AnswerRow icon="bank" title={t('qWhere')}>
          {t('qWhereText', { number })}
        </AnswerRow>
      )}
    </Answers>
  )
}
