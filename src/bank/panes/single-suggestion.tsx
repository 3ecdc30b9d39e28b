/*
 * Shows a payment line next to the one invoice it seems to pay: a heading with the payer, a
 * sentence with the facts, the reasons and the rule note. Nothing is stamped here. The button
 * opens the 'ov-match' overlay and hands over just the line's id, so the sheet there looks the
 * line up again.
 */
import { Button, useOverlay, wholeCodes } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { payerShortName } from '../../data/views/bank/payers'
import { matchDecision } from '../../data/views/bank/suggestions'
import type { BankLineProps } from '../bank-line-props'
import { paymentsWords } from '../payments.i18n'
import { ReasonPlates, RuleNote } from '../reasons'

/** A payment that fits one invoice. */
export function SingleSuggestionPane({ line, world }: BankLineProps) {
  const { t, format } = useTexts(paymentsWords)
  const { open } = useOverlay()
  // An empty list leaves invoice undefined, and the sentence is then built with no number instead
  // of the pane throwing.
  const [invoice] = matchDecision(world, line).invoices
  const facts = { amount: format.money(line.amountCents), date: format.date(line.date), number: invoice?.number }
  return (
    <>
      <h2>{t('paneIncoming', { name: payerShortName(line.counterparty) })}</h2>
      <p className="sub">{wholeCodes(t('suggestSub', facts))}</p>
      <ReasonPlates line={line} world={world} label={t('whyLabel')} />
      <RuleNote line={line} world={world} />
      <div className="actions">
        <Button sm icon="stamp" onClick={() => open('ov-match', { lineId: line.id })}>
          {t('openMatch')}
        </Button>
      </div>
    </>
  )
}
