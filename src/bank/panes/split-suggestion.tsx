/*
 * Shows a payment line that covers several invoices: a sentence that counts them, the table of the
 * invoices and a button. The sentence and SplitTable both read matchDecision for the same line, so
 * the count and the rows agree. The button stamps nothing and passes the line's id to the
 * 'ov-split' overlay.
 */
import { Button, useOverlay } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { payerShortName } from '../../data/views/bank/payers'
import { matchDecision } from '../../data/views/bank/suggestions'
import type { BankLineProps } from '../bank-line-props'
import { paymentsWords } from '../payments.i18n'
import { SplitTable } from '../split-table'

/** One payment for several invoices. */
export function SplitSuggestionPane({ line, world }: BankLineProps) {
  const { t, format } = useTexts(paymentsWords)
  const { open } = useOverlay()
  // A restCents of exactly 0 means that payment and invoices come out even. Any other value, above
  // or below, picks the sentence that also names dueCents.
  const { invoices, dueCents, restCents } = matchDecision(world, line)
  const facts = { amount: format.money(line.amountCents), date: format.date(line.date), n: invoices.length }
  return (
    <>
      <h2>{t('paneIncoming', { name: payerShortName(line.counterparty) })}</h2>
      <p className="sub">
        {restCents === 0 ? t('splitSub', facts) : t('splitSubOff', { ...facts, due: format.money(dueCents) })}
      </p>
      <SplitTable line={line} world={world} />
      <div className="actions">
        <Button sm icon="stamp" onClick={() => open('ov-split', { lineId: line.id })}>
          {t('openSplit')}
        </Button>
      </div>
    </>
  )
}
