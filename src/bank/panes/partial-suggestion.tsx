import { useWords, wholeCodes } from '@kavold/ui'
import { useState } from 'react'
import { useFormat } from '../../blocks/format'
import { useRun } from '../../data/react'
import { payerShortName } from '../../data/views/bank/payers'
import { matchDecision } from '../../data/views/bank/suggestions'
import { HoldDecision } from '../hold-decision'
import { paymentsWords } from '../payments.i18n'
import { ReasonPlates } from '../reasons'
import type { LinePaneProps } from './bank-line-pane'

/** A payment that is less than its invoice. A small rest can be given up. */
export function PartialSuggestionPane({ line, world }: LinePaneProps) {
  const t = useWords(paymentsWords)
  const format = useFormat()
  const run = useRun()
  const { invoices, dueCents, restCents, canWriteOff } = matchDecision(world, line)
  const [wantsWriteOff, setWantsWriteOff] = useState(true)
  const [invoice] = invoices
  if (!invoice) return null

  const writesOff = canWriteOff && wantsWriteOff
  const amount = format.money(line.amountCents)
  const rest = format.money(restCents)
  const { number } = invoice
  const match = () =>
    run(
      ({ commands }) =>
        commands.bank.match(line.id, [invoice.id], writesOff ? { writeOffSmall: true } : { partial: true }),
      {
        say: writesOff
          ? t('matchedSaidSmall', { amount, number, diff: rest })
          : t('matchedSaidPart', { amount, number, rest }),
        undoable: false,
      },
    )
  const facts = { amount, date: format.date(line.date), number, gross: format.money(dueCents), missing: rest }
  return (
    <>
      <h2>{t('paneIncoming', { name: payerShortName(line.counterparty) })}</h2>
      <p className="sub">{wholeCodes(t('partialSub', facts))}</p>
      <ReasonPlates line={line} world={world} label={t(canWriteOff ? 'whyAlmostLabel' : 'whyLabel')} />
      {canWriteOff ? (
        <div className="choice">
          <span className="lab">{t('partialChoice')}</span>
          <div className="optrow col" role="radiogroup" aria-label={t('partialChoice')}>
            <label className="opt boxed">
              <input type="radio" name="rest" checked={wantsWriteOff} onChange={() => setWantsWriteOff(true)} />
              <span>{t('partialWriteOff', { max: format.money(world.workspace.smallAmountCents) })}</span>
            </label>
            <label className="opt boxed">
              <input type="radio" name="rest" checked={!wantsWriteOff} onChange={() => setWantsWriteOff(false)} />
              <span>{t('partialOpen', { rest })}</span>
            </label>
          </div>
        </div>
      ) : (
        <p className="small">{t('partialOnly', { rest })}</p>
      )}
      <HoldDecision label={t('holdMatch', { amount })} onStamp={match} />
    </>
  )
}
