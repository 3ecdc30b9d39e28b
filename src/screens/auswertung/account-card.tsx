/*
 * Shows the account balance and splits it into what is the firm's own, what is held in reserve and
 * what is unclear. accountSplit supplies the sums; the bar shows them as widths and the legend as
 * amounts with a note under each.
 */
import { Panel, PlateNote } from '@kavold/ui'
import { SplitBar, SplitLegend } from '../../blocks/bars'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { splitWidths } from '../../data/views/day/bars'
import { accountSplit, type VatReserve, vatStillDue } from '../../data/views/day/results'
import { resultsWords } from './results.i18n'

/** What of the balance is set aside, what is unclear, and what is left. */
export function AccountSplitCard({ world }: { readonly world: World }) {
  const { t, format } = useTexts(resultsWords)
  const { account } = world
  const { balanceCents, ownCents, reservedCents, reserve, unclearedCents, unclearedCount } = accountSplit(world)
  // The widths come back in the order of the sums passed in, so both lists have to keep the same
  // order. The defaults cover an entry the type can't promise.
  const [ownWidth = 0, reserveWidth = 0, unclearWidth = 0] = splitWidths([ownCents, reservedCents, unclearedCents])
  const own = format.money(ownCents)
  const reserved = format.money(reservedCents)
  const unclear = format.money(unclearedCents)

  // A month that is still running, or has no due date, is named without one; only the other months
  // get a date.
  const reserveText = ({ month, payableCents, due, running }: VatReserve) => {
    const values = { month: format.monthName(month), sum: format.money(payableCents) }
    return running || due === null
      ? t('reserveRunning', values)
      : t('reserveDue', { ...values, date: format.date(due) })
  }
  // Months with nothing to pay are dropped. If none is left, the legend says reserveNone instead
  // of showing an empty list.
  const payable = reserve.filter(({ payableCents }) => payableCents > 0).map(reserveText)
  // A separate list from vatStillDue, shown under the own share and not under the reserve.
  const stillDue = vatStillDue(world).map(({ month, payableCents, due }) =>
    t('ownDue', { month: format.monthName(month), sum: format.money(payableCents), date: format.date(due) }),
  )
  // One or two sentences, joined later with a full stop and a space, so the texts shouldn't end in
  // a full stop themselves. An own share below zero takes the ownShort text.
  const left = [
    t(ownCents < 0 ? 'ownShort' : 'ownMeta'),
    ...(stillDue.length > 0 ? [t('ownStillDue', { months: format.list(stillDue) })] : []),
  ]
  const asOf = {
    name: format.text(account.name),
    date: format.date(stampDate(account.fetchedAt)),
    time: format.time(account.fetchedAt),
  }
  return (
    <Panel className="account" title={t('accountTitle')} sub={t('accountAsOf', asOf)}>
      <p className="figure">{format.money(balanceCents)}</p>
      <SplitBar
        label={t('splitLabel', { own, reserve: reserved, unclear })}
        parts={[
          { kind: 'a', width: ownWidth },
          { kind: 'n', width: reserveWidth },
          { kind: 'u', width: unclearWidth },
        ]}
      />
      <SplitLegend
        items={[
          { kind: 'a', title: t('ownTitle'), meta: left.join('. '), value: own },
          {
            kind: 'n',
            title: t('reserveTitle'),
            meta: payable.length > 0 ? format.list(payable) : t('reserveNone'),
            value: reserved,
          },
          {
            kind: 'u',
            title: t('unclearTitle'),
            meta: unclearedCount === 0 ? t('unclearNone') : t('unclearMeta', { n: unclearedCount }),
            value: unclear,
          },
        ]}
      />
      <PlateNote>{t('accountNote')}</PlateNote>
    </Panel>
  )
}
