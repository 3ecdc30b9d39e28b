import { useWords } from '@kavold/ui'
import { useState } from 'react'
import { ChoiceCard, ChoiceCards } from '../../blocks/choice-cards'
import { useFormat } from '../../blocks/format'
import { useRun } from '../../data/react'
import { payerShortName } from '../../data/views/bank/payers'
import { matchDecision } from '../../data/views/bank/suggestions'
import { amountDue } from '../../data/views/invoices/invoices'
import { useDueText } from '../due-text'
import { HoldDecision } from '../hold-decision'
import { paymentsWords } from '../payments.i18n'
import { ReasonPlates } from '../reasons'
import type { LinePaneProps } from './bank-line-pane'

/** A payment that fits several invoices alike: a person picks the one that it pays. */
export function EitherSuggestionPane({ line, world }: LinePaneProps) {
  const t = useWords(paymentsWords)
  const format = useFormat()
  const dueText = useDueText(world)
  const run = useRun()
  const { invoices } = matchDecision(world, line)
  const [pickedId, pick] = useState(invoices[0]?.id)
  const amount = format.money(line.amountCents)
  const date = format.date(line.date)

  const match = async () => {
    const picked = invoices.find((invoice) => invoice.id === pickedId)
    if (!picked) return
    await run(({ commands }) => commands.bank.match(line.id, [picked.id]), {
      say: t('matchedSaid', { amount, numbers: picked.number, date }),
      undoable: false,
    })
  }
  return (
    <>
      <h2>{t('paneIncoming', { name: payerShortName(line.counterparty) })}</h2>
      <p className="sub">{t('eitherSub', { amount, date, n: invoices.length })}</p>
      <ChoiceCards label={t('pickLabel')}>
        {invoices.map((invoice, place) => {
          const due = dueText(invoice)
          return (
            <ChoiceCard
              key={invoice.id}
              label={`${invoice.number}, ${format.text(invoice.title)}`}
              amount={format.money(amountDue(invoice))}
              note={due && t(due.days ? 'eitherDue' : 'dueOn', due)}
              picked={invoice.id === pickedId}
              action={t(place === 0 ? 'pickThis' : 'pickOther')}
              onPick={() => pick(invoice.id)}
            />
          )
        })}
      </ChoiceCards>
      <ReasonPlates line={line} world={world} label={t('whyLabel')} />
      <p className="small muted">{t('eitherNote')}</p>
      <HoldDecision label={t('holdMatch', { amount })} onStamp={match} />
    </>
  )
}
