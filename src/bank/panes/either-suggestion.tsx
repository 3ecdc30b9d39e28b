/*
 * Lets a person choose between the invoices that one payment fits, then matches it to the chosen
 * one. matchDecision supplies the candidates and the cards only set the picked id. InvoiceMatch
 * gets that invoice as a list of one and carries the decision out.
 */
import { useState } from 'react'
import { ChoiceCard, ChoiceCards } from '../../blocks/choice-cards'
import { useTexts } from '../../blocks/format'
import { invoiceSubject } from '../../data/records/invoices'
import { payerShortName } from '../../data/views/bank/payers'
import { matchDecision } from '../../data/views/bank/suggestions'
import { amountDue } from '../../data/views/invoices/invoices'
import type { BankLineProps } from '../bank-line-props'
import { useDueText } from '../due-text'
import { paymentsWords } from '../payments.i18n'
import { ReasonPlates } from '../reasons'
import { InvoiceMatch } from './invoice-match'

/** A payment that fits several invoices alike: a person picks the one that it pays. */
export function EitherSuggestionPane({ line, world }: BankLineProps) {
  const { t, format } = useTexts(paymentsWords)
  const dueText = useDueText(world)
  const { invoices } = matchDecision(world, line)
  // The first candidate is picked to begin with. That start value counts on the first render only,
  // so another line needs a fresh mount, which BankLinePane brings about with its key. The id is
  // kept instead of the invoice, so each render reads the invoice from the current candidates.
  const [pickedId, pick] = useState(invoices[0]?.id)
  // Undefined if the picked invoice is no longer among the candidates: no card is marked then, and
  // the match below is gone until a person picks again.
  const picked = invoices.find((invoice) => invoice.id === pickedId)
  const facts = { amount: format.money(line.amountCents), date: format.date(line.date), n: invoices.length }
  return (
    <>
      <h2>{t('paneIncoming', { name: payerShortName(line.counterparty) })}</h2>
      <p className="sub">{t('eitherSub', facts)}</p>
      <ChoiceCards label={t('pickLabel')}>
        {invoices.map((invoice, place) => {
          // Undefined for an invoice without a due date, whose card then has no note. An empty
          // days means that it is not overdue, which selects the plain 'dueOn' text.
          const due = dueText(invoice)
          return (
            <ChoiceCard
              key={invoice.id}
              label={`${invoice.number}, ${format.text(invoiceSubject(invoice))}`}
              amount={format.money(amountDue(invoice))}
              note={due && t(due.days ? 'eitherDue' : 'dueOn', due)}
              picked={invoice === picked}
              action={t(place === 0 ? 'pickThis' : 'pickOther')}
              onPick={() => pick(invoice.id)}
            />
          )
        })}
      </ChoiceCards>
      <ReasonPlates line={line} world={world} label={t('whyLabel')} />
      <p className="small muted">{t('eitherNote')}</p>
      {picked && <InvoiceMatch line={line} world={world} invoices={[picked]} />}
    </>
  )
}
