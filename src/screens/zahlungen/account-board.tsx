/*
 * Lists the bank lines, the newest first, each with its state and signed amount. The board sorts
 * the lines and works out which one is selected; each row gets its state text from lineStateText.
 * A click only reports the line's id, since the selection belongs to the page.
 */
import { Board, BoardHead, BoardMore, LedgerCell, LedgerRow, Link, LongLedger, StateCell } from '@kavold/ui'
import { memo } from 'react'
import { paymentsWords } from '../../bank/payments.i18n'
import { useTexts } from '../../blocks/format'
import type { BankLine } from '../../data/records/bank'
import type { World } from '../../data/records/world'
import { addMonths, stampDate } from '../../data/values/dates'
import { linesNewestFirst } from '../../data/views/bank/bank'
import { lineStateText } from './line-state'

interface AccountBoardProps {
  readonly world: World
  /**
   * Empty while no row is to be marked, as when the page shows its rules.
   */
  readonly selectedId: string
  readonly onSelect: (lineId: string) => void
}

/** The account's lines, the newest first. */
export function AccountBoard({ world, selectedId, onSelect }: AccountBoardProps) {
  const { t, format } = useTexts(paymentsWords)
  const lines = linesNewestFirst(world)
  const { bank, endsOn: ends, readOnlySince } = world.account
  // The month before the current one, for the link below the list: in October it names September,
  // in January December.
  const lastMonth = format.monthName(addMonths(stampDate(world.now), -1))
  return (
    <Board>
      <BoardHead
        title={t('boardTitle')}
        sub={t('boardSub', { bank, ends, since: format.date(readOnlySince, 'numeric') })}
        no={lines.length}
      />
      <LongLedger
        label={t('tableLabel')}
        columns={[t('colDay'), t('colLine'), t('colState'), { end: t('colAmount') }]}
        empty={lines.length === 0 && t('empty')}
        items={lines}
        chosen={selectedId}
      >
        {(line) => <LineRow line={line} world={world} selected={line.id === selectedId} onSelect={onSelect} />}
      </LongLedger>
      <BoardMore>
        {t('boardMore')} <Link to="/monat">{t('toMonth', { month: lastMonth })}</Link>
      </BoardMore>
    </Board>
  )
}

interface LineRowProps extends Pick<AccountBoardProps, 'world' | 'onSelect'> {
  readonly line: BankLine
  /**
   * A boolean and not the selected id, so that choosing another line changes this prop for two
   * rows only, the old one and the new one.
   */
  readonly selected: boolean
}

/**
 * Thanks to the memo, rows with unchanged props are skipped when the selection moves. This needs
 * an onSelect that stays the same between renders; a new world still renders each row again.
 */
const LineRow = memo(function LineRow({ line, world, selected, onSelect }: LineRowProps) {
  const { t, format } = useTexts(paymentsWords)
  return (
    <LedgerRow
      before={<LedgerCell as="side">{format.date(line.date)}</LedgerCell>}
      name={line.counterparty}
      about={t('reasonReferenceSrc', { text: line.reference })}
      selected={selected}
      onSelect={() => onSelect(line.id)}
    >
      <StateCell {...lineStateText(world, line, t, format)} />
      <LedgerCell as="amount">{format.moneySigned(line.amountCents)}</LedgerCell>
    </LedgerRow>
  )
})
