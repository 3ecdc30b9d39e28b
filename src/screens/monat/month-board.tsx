/*
 * Shows how far a month has come: a line of progress, a row for each check, and the stamp below.
 * An open month goes through the checks of the round and then the invoices, with links to where
 * open items get settled. A closed month shows bank, receipts and invoices. All rows end in
 * CheckRow, which draws what is done out of the total. The figures come ready in state; the rows
 * only choose lights and words.
 */
import { Board, BoardHead, BoardRows, type Light, Row, useWords } from '@kavold/ui'
import { useFormat, useTexts } from '../../blocks/format'
import type { Month } from '../../data/records/months'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { allPaidFromAccount, linesChangedSince, openChecks, roundChecks } from '../../data/views/months/close'
import { hasNumberGap, type MonthCheck, type MonthState } from '../../data/views/months/months'
import { monthWords } from './month.i18n'
import { MonthClose } from './month-close'
import type { MonthProps } from './month-props'

/** The four checks of a month, and its stamp. */
export function MonthBoard({ month, state, world }: MonthProps) {
  // The progress text further down comes from a hook called within the markup, so that call must
  // run on every render and may not move behind a condition.
  const format = useFormat()
  return (
    <Board rows>
      <BoardHead title={format.month(month.id)} sub={useProgressText(month, state, world)} no={state.openItems} />
      <BoardRows className="month-checks">
        {month.state === 'open' ? <OpenChecks state={state} /> : <ClosedChecks state={state} world={world} />}
      </BoardRows>
      <MonthClose month={month} state={state} world={world} />
    </Board>
  )
}

/**
 * Picks one sentence for the head, from the most final case to the least: closed with a stamp,
 * closed without one, checks still open, then a gap in the invoice numbers, and last all done.
 */
function useProgressText(month: Month, figures: MonthState, world: World): string {
  const { t, format } = useTexts(monthWords)
  const { state, closed } = month
  if (closed) {
    // Changes made after the stamp alter the wording, but the date stays that of the closing.
    const hasChanged = linesChangedSince(world, month).length > 0
    return t(hasChanged ? 'boardSubChanged' : 'boardSubClosedOn', { date: format.date(stampDate(closed.at)) })
  }
  // Reached by a closed month that carries no record of its closing, so there is no date to name.
  if (state === 'closed') return t('boardSubClosed')
  // Counts checks, not items: two checks with five open items each give 2. A number gap is
  // mentioned only when this count is 0.
  const n = openChecks(figures).length
  if (n > 0) return t('boardSubOpen', { n })
  return t(hasNumberGap(figures.checks.invoices) ? 'boardSubGap' : 'boardSubDone')
}

/**
 * The invoices come after the others and on their own, because they are judged by gaps in their
 * numbers and not by open items.
 */
function OpenChecks({ state }: Pick<MonthProps, 'state'>) {
  const { t, format } = useTexts(monthWords)
  const month = format.monthName(state.id)
  return (
    <>
      {roundChecks.map((name) => {
        // The name is also the stem of the text keys, so each name in roundChecks needs words
        // ending in Title, Meta, Done and Open.
        const check = state.checks[name]
        // With nothing open the light is ok. Otherwise open expenses get stop and the other checks
        // wait. With open = 3 the state names 3 and the sum of openCents.
        const { open, openCents, total } = check
        return (
          <CheckRow
            key={name}
            check={check}
            s={open === 0 ? 'ok' : name === 'expenses' ? 'stop' : 'wait'}
            title={t(`${name}Title`)}
            meta={t(`${name}Meta`, { n: total, month })}
            state={open === 0 ? t(`${name}Done`) : t(`${name}Open`, { n: open, sum: format.money(openCents) })}
            to="/runde"
          />
        )
      })}
      <InvoicesCheck state={state} />
    </>
  )
}

/** Nothing of a closed month is open: its expenses are its receipts. */
function ClosedChecks({ state, world }: Pick<MonthProps, 'state' | 'world'>) {
  const t = useWords(monthWords)
  const { bank, receipts } = state.checks
  // Picks the wording by whether everything in the month was paid from the account. The rows for
  // bank and receipts have the light ok without a test and no link.
  const complete = allPaidFromAccount(world, state.id) ? 'receiptsAll' : 'receiptsAllSorted'
  return (
    <>
      <CheckRow check={bank} s="ok" title={t('bankTitle')} meta={t('bankAll', { n: bank.total })} />
      <CheckRow check={receipts} s="ok" title={t('receiptsTitle')} meta={t(complete, { n: receipts.total })} />
      <InvoicesCheck state={state} />
    </>
  )
}

/**
 * Serves open and closed months. A gap sets the light to stop in both, but an open month names it
 * in the state text and a closed one in the line below the title.
 */
function InvoicesCheck({ state }: Pick<MonthProps, 'state'>) {
  const { t, format } = useTexts(monthWords)
  const { invoices } = state.checks
  const { first, last, hasCancellation } = invoices
  const hasGap = hasNumberGap(invoices)
  const isOpen = state.state === 'open'
  // The case of no invoices comes first, since the other texts name a first and a last number. For
  // an open month a cancellation adds a phrase, and otherwise that place stays blank.
  const meta = () => {
    if (first === '') return t('invoicesNone', { month: format.monthName(state.id) })
    if (!isOpen) return t(hasGap ? 'invoicesRangeGap' : 'invoicesRange', { first, last })
    return t('invoicesMeta', { first, last, cancel: hasCancellation ? t('invoicesCancel') : '' })
  }
  return (
    <CheckRow
      check={invoices}
      s={hasGap ? 'stop' : 'ok'}
      title={t('invoicesTitle')}
      meta={meta()}
      state={isOpen && t(hasGap ? 'invoicesGap' : 'invoicesGapFree')}
      to="/rechnungen"
    />
  )
}

interface CheckRowProps {
  readonly check: MonthCheck
  readonly s: Light
  readonly title: string
  readonly meta: string
  /**
   * False is allowed so that a caller can write a condition in place; the invoices of a closed
   * month pass it.
   */
  readonly state?: string | false
  /** Where what is open gets settled. */
  readonly to?: '/runde' | '/rechnungen'
}

/**
 * Takes check and to out and passes the rest on to Row unchanged. The arrow appears only with a
 * target. For 7 done out of 9 the value shows 7, with the 9 in small type.
 */
function CheckRow({ check: { done, total }, to, ...row }: CheckRowProps) {
  const t = useWords(monthWords)
  return (
    <Row
      {...row}
      to={to}
      chev={to !== undefined}
      val={
        <>
          {done} <small>{t('of', { total })}</small>
        </>
      }
    />
  )
}
