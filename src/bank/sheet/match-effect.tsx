/*
 * Lists what will change once the payment is stamped, so that a person can read it beforehand. The
 * invoices come from matchDecision, and from them follow the pay days and the months of income.
 * The kind picks the list: a match names its one invoice, a split speaks of its invoices together.
 */
import { EffectList, Panel } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { matchDecision } from '../../data/views/bank/suggestions'
import { incomeMonths } from '../../data/views/months/months'
import { payDayText } from '../paid-text'
import { paymentsWords } from '../payments.i18n'
import type { SheetPartProps } from './sheet-part-props'

/** What the stamp changes, said before it is set. */
export function MatchEffect({ kind, line, world }: SheetPartProps) {
  const { t, format } = useTexts(paymentsWords)
  const { invoices } = matchDecision(world, line)
  const months = incomeMonths(invoices).map((month) => format.monthName(month))
  // Both values are lists joined for a sentence, because several invoices can bring more than one
  // day or month.
  const when = { date: payDayText(world, line, invoices, format), month: format.list(months) }
  // Undefined when there are no invoices; only the text for a match uses it.
  const number = invoices[0]?.number
  return (
    <Panel title={t('effectTitle')} sub={t('effectSub')}>
      <EffectList
        items={
          kind === 'match'
            ? [
                { icon: 'invoice', text: t('effectPaid', { ...when, number }) },
                { icon: 'mail', text: t('effectNoReminder') },
                { icon: 'retry', text: t('effectUndo') },
              ]
            : [
                { icon: 'invoice', text: t('effectSplitPaid', when) },
                { icon: 'bank', text: t('effectSplitLine') },
              ]
        }
      />
    </Panel>
  )
}
