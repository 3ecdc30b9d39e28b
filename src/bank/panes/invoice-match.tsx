import { useWords } from '@kavold/ui'
import { useState } from 'react'
import { useTexts } from '../../blocks/format'
import { useRun } from '../../data/react'
import type { Invoice } from '../../data/records/invoices'
import { restAfterPayment } from '../../data/views/bank/suggestions'
import { amountDue } from '../../data/views/invoices/invoices'
import type { BankLineProps } from '../bank-line-props'
import { HoldDecision } from '../hold-decision'
import { paymentsWords } from '../payments.i18n'

interface InvoiceMatchProps extends BankLineProps {
  readonly invoice: Invoice
}

/** Matches the payment to one invoice. Where it is less, a person says what happens to the rest. */
export function InvoiceMatch({ line, world, invoice }: InvoiceMatchProps) {
  const { t, format } = useTexts(paymentsWords)
  const run = useRun()
  const [wantsWriteOff, setWantsWriteOff] = useState(true)
  const { restCents, isPartial, canWriteOff } = restAfterPayment(world, amountDue(invoice), line.amountCents)
  const writesOff = canWriteOff && wantsWriteOff

  const rest = format.money(restCents)
  const facts = { amount: format.money(line.amountCents), number: invoice.number }
  const match = () =>
    run(
      ({ commands }) =>
        commands.bank.match(line.id, [invoice.id], { writeOffSmall: writesOff, partial: isPartial && !writesOff }),
      {
        say: writesOff
          ? t('matchedSaidSmall', { ...facts, diff: rest })
          : isPartial
            ? t('matchedSaidPart', { ...facts, rest })
            : t('matchedSaid', { ...facts, numbers: invoice.number, date: format.date(line.date) }),
        undoable: false,
      },
    )
  return (
    <>
      {canWriteOff && (
        <RestChoice
          rest={rest}
          max={format.money(world.workspace.smallAmountCents)}
          wantsWriteOff={wantsWriteOff}
          onChoose={setWantsWriteOff}
        />
      )}
      {isPartial && !canWriteOff && <p className="small">{t('partialOnly', { rest })}</p>}
      <HoldDecision label={t('holdMatch', facts)} onStamp={match} />
    </>
  )
}

interface RestChoiceProps {
  readonly rest: string
  /** Up to how much may be given up. */
  readonly max: string
  readonly wantsWriteOff: boolean
  readonly onChoose: (wantsWriteOff: boolean) => void
}

function RestChoice({ rest, max, wantsWriteOff, onChoose }: RestChoiceProps) {
  const t = useWords(paymentsWords)
  return (
    <div className="choice">
      <span className="lab">{t('partialChoice')}</span>
      <div className="optrow col" role="radiogroup" aria-label={t('partialChoice')}>
        <label className="opt boxed">
          <input type="radio" name="rest" checked={wantsWriteOff} onChange={() => onChoose(true)} />
          <span>{t('partialWriteOff', { max })}</span>
        </label>
        <label className="opt boxed">
          <input type="radio" name="rest" checked={!wantsWriteOff} onChange={() => onChoose(false)} />
          <span>{t('partialOpen', { rest })}</span>
        </label>
      </div>
    </div>
  )
}
