/*
 * Puts the reasons for a match above a plate with the invoice they point to. The tally of reasons
 * stands in the head and ReasonPlates spells them out. The plate needs both an invoice and a
 * suggestion, because its state shows the band of the suggestion.
 */
import { Band, PanelHead, Plate } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { invoiceSubject } from '../../data/records/invoices'
import { daysBetween } from '../../data/values/dates'
import { matchDecision, reasonTally } from '../../data/views/bank/suggestions'
import type { BankLineProps } from '../bank-line-props'
import { paymentsWords } from '../payments.i18n'
import { ReasonPlates } from '../reasons'

/** The reasons, and the invoice that they speak for. */
export function WhyItFits({ line, world }: BankLineProps) {
  const { t, format } = useTexts(paymentsWords)
  const [invoice] = matchDecision(world, line).invoices
  const dueOn = invoice?.dueOn
  // An invoice without a due date leaves due undefined, so format.date is never called without a
  // date.
  const told = { cost: format.money(0), due: dueOn && format.date(dueOn) }
  // Paying on the due date itself isn't late. An invoice due on the 10th and paid on the 13th is
  // late, and the days are then counted from dueOn to the line's date. Without a due date a
  // payment can't be late.
  const isLate = dueOn !== undefined && line.date > dueOn
  return (
    <div>
      <PanelHead title={t('whyLabel')} sub={t('whyCount', { ...reasonTally(world, line) })} />
      <ReasonPlates line={line} world={world} label={t('whyLabel')} />
      {invoice && line.suggestion && (
        <Plate
          s="sug"
          title={t('tuviTitle', { number: invoice.number, title: format.text(invoiceSubject(invoice)) })}
          src={
            isLate
              ? t('tuviSrcLate', { ...told, days: t('days', { n: daysBetween(dueOn, line.date) }) })
              : t('tuviSrc', { ...told, date: format.date(line.date) })
          }
          state={
            <>
              {t('suggestion')} <Band b={line.suggestion.band} />
            </>
          }
        />
      )}
    </div>
  )
}
