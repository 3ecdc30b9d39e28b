/*
 * Carries out the match of a payment to one or more invoices, for the panes that have settled
 * which ones. restAfterPayment compares the sum with what is due, and its flags steer everything
 * else: which note or choice is shown, whether the stamp is enabled, what the command is told and
 * what is said afterwards. RestChoice holds no state and reports back to InvoiceMatch.
 */
import { useWords } from '@kavold/ui'
import { useState } from 'react'
import { useTexts } from '../../blocks/format'
import { useRun } from '../../data/react'
import type { Invoice } from '../../data/records/invoices'
import { restAfterPayment } from '../../data/views/bank/suggestions'
import { invoiceNumbers } from '../../data/views/invoices/invoice-numbers'
import type { BankLineProps } from '../bank-line-props'
import { DismissButton } from '../dismiss-button'
import { HoldDecision } from '../hold-decision'
import { paidText } from '../paid-text'
import { paymentsWords } from '../payments.i18n'

interface InvoiceMatchProps extends BankLineProps {
  readonly invoices: readonly Invoice[]
}

/** Matches the payment to the invoices. Where it is less than the only one, a person says what happens to the rest. */
export function InvoiceMatch({ line, world, invoices }: InvoiceMatchProps) {
  const { t, format } = useTexts(paymentsWords)
  const run = useRun()
  // Giving up the rest is chosen to begin with. This counts only where RestChoice is shown;
  // elsewhere it has no effect.
  const [wantsWriteOff, setWantsWriteOff] = useState(true)
  // restCents has a sign: above zero money is missing, below zero too much came in. With 10000
  // due, a payment of 9500 leaves 500, and one of 10300 leaves -300, which is turned round below
  // to show the excess.
  const { dueCents, restCents, isPartial, canWriteOff, fits } = restAfterPayment(world, invoices, line)
  // Where the rest may be given up but the match is not partial, no choice is offered and the rest
  // is always written off. For a partial one the person's choice decides: true and true give true,
  // and picking the open rest gives false. Without canWriteOff it is false in any case.
  const writesOff = canWriteOff && (wantsWriteOff || !isPartial)

  const rest = format.money(restCents)
  const amount = format.money(line.amountCents)
  const ids = invoices.map(({ id }) => id)
  const facts = { amount, number: format.list(invoiceNumbers(world, ids)) }
  // The two flags are never both true, since partial requires that nothing is written off. The
  // message is chosen by the same values, in the same order, so it tells what the command was
  // asked to do. If neither applies, paidText speaks of invoices paid in full.
  const match = () =>
    run(
      ({ commands }) =>
        commands.bank.match(line.id, ids, { writeOffSmall: writesOff, partial: isPartial && !writesOff }),
      {
        say: writesOff
          ? t('matchedSaidSmall', { ...facts, diff: rest })
          : isPartial
            ? t('matchedSaidPart', { ...facts, rest })
            : paidText(world, line, invoices, t, format),
        undoable: false,
      },
    )
  // The first three blocks exclude each other through canWriteOff and isPartial, so at most one of
  // them is shown. The note on a sum that does not fit depends on fits alone and goes with a
  // disabled stamp. Dismissing is offered only while the line is a suggestion, as there is nothing
  // to put aside otherwise.
  return (
    <>
      {canWriteOff && isPartial && (
        <RestChoice
          rest={rest}
          max={format.money(world.workspace.smallAmountCents)}
          wantsWriteOff={wantsWriteOff}
          onChoose={setWantsWriteOff}
        />
      )}
      {isPartial && !canWriteOff && <p className="small">{t('partialOnly', { rest })}</p>}
      {canWriteOff && !isPartial && <p className="small">{t('splitWriteOff', { rest })}</p>}
      {!fits && (
        <p className="small">
          {restCents > 0
            ? t('splitShort', { due: format.money(dueCents), rest })
            : t('matchOver', { due: format.money(dueCents), over: format.money(-restCents) })}
        </p>
      )}
      <HoldDecision label={t(ids.length > 1 ? 'holdSplit' : 'holdMatch', { amount })} disabled={!fits} onStamp={match}>
        {line.state === 'suggested' && <DismissButton line={line} />}
      </HoldDecision>
    </>
  )
}

interface RestChoiceProps {
  readonly rest: string
  /** Up to how much may be given up. */
  readonly max: string
  /**
   * True gives up the rest, false leaves it open on the invoice.
   */
  readonly wantsWriteOff: boolean
  readonly onChoose: (wantsWriteOff: boolean) => void
}

/**
 * Both radios take their checked state from the one flag, so exactly one is set. The shared name
 * makes them a single group for the browser, with arrow keys moving between them.
 */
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
