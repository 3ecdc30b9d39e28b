import { Panel } from '@kavold/ui'
import { FactList } from '../../blocks/fact-list'
import { useTexts } from '../../blocks/format'
import { openChecks } from '../../data/views/months/close'
import { monthWords } from './month.i18n'
import type { MonthProps } from './month-board'

/** What stands between the month and its stamp. */
export function StillUnclear({ month, state }: Pick<MonthProps, 'month' | 'state'>) {
  const { t, format } = useTexts(monthWords)
  const name = format.monthName(month.id)
  if (month.state === 'closed') return <p className="small muted">{t('closedFoot', { month: name })}</p>

  const { bank, receipts, expenses } = state.checks
  const facts = {
    bank: { title: t('openBank', { n: bank.open }), meta: t('openBankMeta'), value: '' },
    receipts: { title: t('openReceipts', { n: receipts.open }), meta: t('openReceiptsMeta'), value: '' },
    expenses: {
      title: t('openExpenses', { n: expenses.open }),
      meta: t('openExpensesMeta'),
      value: <b>{format.money(expenses.openCents)}</b>,
    },
  }
  const open = openChecks(state)
  return (
    <Panel title={t('openTitle')} sub={t('openSub')}>
      {open.length === 0 ? (
        <p>{t('openNone', { month: name })}</p>
      ) : (
        <>
          <FactList facts={open.map((id) => ({ id, ...facts[id] }))} />
          <p className="small muted">{t('openHint')}</p>
        </>
      )}
    </Panel>
  )
}
