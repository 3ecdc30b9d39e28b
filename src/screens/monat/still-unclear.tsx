/*
 * Tells the user what is still unsettled in a month. For a month that isn't closed it lists the
 * checks that are open, or says that none are. For a closed month it shows instead the payments
 * changed since the close, followed by a closing line. Both lists are worked out by the month
 * views; this code turns them into titles, links and states.
 */
import { Button, Panel, Plate, Plates } from '@kavold/ui'
import { FactList } from '../../blocks/fact-list'
import { useTexts } from '../../blocks/format'
import type { BankLine } from '../../data/records/bank'
import { isWaitingLine } from '../../data/views/bank/bank'
import { payerShortName } from '../../data/views/bank/payers'
import { linesChangedSince, openChecks } from '../../data/views/months/close'
import { monthWords } from './month.i18n'
import type { MonthProps } from './month-props'

/** What stands between the month and its stamp. */
export function StillUnclear({ month, state, world }: MonthProps) {
  const { t, format } = useTexts(monthWords)
  const name = format.monthName(month.id)
  // Returns before the checks are read, so a closed month never shows them. The hook stands above
  // this branch because hooks must run in the same order on each render.
  if (month.state === 'closed') {
    return (
      <>
        <ChangedLines lines={linesChangedSince(world, month)} />
        <p className="small muted">{t('closedFoot', { month: name })}</p>
      </>
    )
  }

  const { bank, receipts, expenses } = state.checks
  // Keyed by the ids that openChecks returns. All three entries are built each time and the open
  // ones are picked below, so a new kind of check needs an entry here as well.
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

/** What a person did to payments of the month after its close. Its figures don't show it. */
function ChangedLines({ lines }: { readonly lines: readonly BankLine[] }) {
  const { t, format } = useTexts(monthWords)
  // With no changed payments the panel disappears altogether, leaving only the closing line. If at
  // least one of the payments is waiting, a button to the round is added under the list.
  if (lines.length === 0) return null
  return (
    <Panel title={t('changedTitle')} sub={lines.length}>
      <Plates label={t('changedTitle')}>
        {lines.map((line) => (
          <Plate
            key={line.id}
            s={isWaitingLine(line) ? 'wait' : 'ok'}
            title={format.moneySigned(line.amountCents)}
            src={t('changedLine', { date: format.date(line.date), payer: payerShortName(line.counterparty) })}
            state={t(isWaitingLine(line) ? 'changedWaits' : 'changedMatched')}
            to={`/zahlungen?id=${line.id}`}
          />
        ))}
      </Plates>
      {lines.some(isWaitingLine) && (
        <div className="actions">
          <Button sm icon="round" to="/runde">
            {t('toRound')}
          </Button>
        </div>
      )}
    </Panel>
  )
}
