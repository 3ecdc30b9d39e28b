/*
 * Shows a month's sums as a ledger table, each with a line saying where it comes from, and the
 * payable amount as the table's foot. The figures arrive ready in the month's state, so nothing is
 * added up here; the code only picks wording and formats. Whether the month is open decides the
 * title, the foot's text, the links to invoices and receipts, and whether the notes below the
 * table appear.
 */
import { KeyValueRows, Link, Panel, PlateNote, useWords } from '@kavold/ui'
import type { ReactNode } from 'react'
import { useFormat, useTexts } from '../../blocks/format'
import { averageVatBp } from '../../data/views/months/close'
import { monthWords } from './month.i18n'
import type { MonthProps } from './month-props'

/** What the month comes to, each sum with where it is from. */
export function MonthSums({ month, state }: Pick<MonthProps, 'month' | 'state'>) {
  const { t, format } = useTexts(monthWords)
  const name = format.monthName(month.id)
  // Shown in both states but in different places: in the rows below the table while the month is
  // open, in the payable row afterwards.
  const due = format.date(month.vatReturnDue)
  // Any state other than open gets the frozen wording and loses the links.
  const isOpen = month.state === 'open'
  const { sums, checks } = state
  const { expenses } = checks
  // Can be null, and then the output VAT row uses a text without a rate instead of formatting one.
  const rate = averageVatBp(sums)
  return (
    <Panel
      title={isOpen ? t('sumsTitle') : t('sumsTitleMonth', { month: name })}
      sub={t(isOpen ? 'sumsSub' : 'sumsFrozen')}
    >
      <table className="ledger sums" aria-label={t('sumsLabel', { month: name })}>
        <tbody>
          <SumRow title={t('income')} cents={sums.incomeNetCents}>
            {t('incomeSrc', { n: sums.invoiceCount, month: name })}{' '}
            {isOpen && <See of={t('income')} to="/rechnungen" />}
          </SumRow>
          <SumRow title={t('outputVat')} cents={sums.outputVatCents}>
            {rate === null ? t('outputVatSrcNone') : t('outputVatSrc', { rate: format.rate(rate) })}
          </SumRow>
          <SumRow title={t('expense')} cents={sums.expenseNetCents}>
            {t('expenseSrc', { n: sums.receiptCount })}{' '}
            {expenses.open > 0 && t('expenseMissing', { n: expenses.open, sum: format.money(expenses.openCents) })}{' '}
            {isOpen && <See of={t('expense')} to="/belege" />}
          </SumRow>
          <SumRow title={t('inputVat')} cents={sums.inputVatCents}>
            {t('inputVatSrc')}
          </SumRow>
        </tbody>
        <tfoot>
          <SumRow title={t('payable')} cents={sums.payableCents}>
            {isOpen ? t('payableSrc') : t('payableDue', { date: due })}
          </SumRow>
        </tfoot>
      </table>
      {isOpen && (
        <>
          <KeyValueRows
            lines={false}
            rows={[
              { dt: t('kvReturn'), dd: t('kvReturnValue', { date: due }) },
              { dt: t('kvAssign'), dd: t('kvAssignValue') },
            ]}
          />
          <PlateNote>{t('sumsNote')}</PlateNote>
        </>
      )}
    </Panel>
  )
}

interface SumRowProps {
  readonly title: string
  /**
   * Raw cents; the row formats them itself, so callers must not pass formatted money.
   */
  readonly cents: number
  /** Where the sum is from. */
  readonly children: ReactNode
}

/**
 * Returns a bare table row, so it has to sit inside a table section; the body and the foot both
 * use it.
 */
function SumRow({ title, cents, children }: SumRowProps) {
  const { money } = useFormat()
  return (
    <tr>
      <td>
        <b>{title}</b>
        <small>{children}</small>
      </td>
      <td className="num">{money(cents)}</td>
    </tr>
  )
}

/**
 * Both links show the same visible word, so the aria-label adds the sum's title to tell them apart
 * when read aloud.
 */
function See({ of, to }: { readonly of: string; readonly to: '/rechnungen' | '/belege' }) {
  const t = useWords(monthWords)
  return (
    <Link className="linkbtn" to={to} aria-label={`${t('see')}: ${of}`}>
      {t('see')}
    </Link>
  )
}
