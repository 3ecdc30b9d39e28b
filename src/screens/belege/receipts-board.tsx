/*
 * Lists the receipts, newest first, as a ledger with one selectable row each. The board sorts them
 * and passes each row its receipt and whether it is selected; the row gets its wording from
 * `row-texts` and its state mark from a small table. The selection belongs to the parent: a click
 * goes up through `onSelect` and comes back as `selectedId`. Below the ledger stands a count of
 * this month's older receipts, if there are some.
 */
import { Board, BoardHead, BoardMore, LedgerCell, LedgerRow, Link, LongLedger, StateCell, useWords } from '@kavold/ui'
import { memo } from 'react'
import { useTexts } from '../../blocks/format'
import type { Receipt } from '../../data/records/receipts'
import type { World } from '../../data/records/world'
import { currentMonth } from '../../data/views/months/months'
import { olderReceiptCount, receiptsNewestFirst } from '../../data/views/receipts/lists'
import { receiptsWords } from '../../receipts/receipts.i18n'
import './receipts-board.css'
import { accountText, categoryText, jobText, originText } from './row-texts'

interface ReceiptsBoardProps {
  readonly world: World
  readonly selectedId: string
  /**
   * Should stay the same function between renders. The rows are memoized and receive it as it is,
   * so a new one each time would draw every row again.
   */
  readonly onSelect: (id: string) => void
}

export function ReceiptsBoard({ world, selectedId, onSelect }: ReceiptsBoardProps) {
  const t = useWords(receiptsWords)
  // The number in the head is the length of this list, so the older receipts counted below the
  // ledger aren't in it.
  const receipts = receiptsNewestFirst(world)
  return (
    <Board>
      <BoardHead title={t('boardTitle')} sub={t('boardSub')} no={receipts.length} />
      <LongLedger
        className="receipts-ledger"
        label={t('tableLabel')}
        columns={[t('colReceipt'), t('colCategory'), { end: t('colBooking') }, t('colState'), { end: t('colGross') }]}
        empty={receipts.length === 0 && t('empty')}
        items={receipts}
        chosen={selectedId}
      >
        {(receipt) => (
          <ReceiptRow world={world} receipt={receipt} selected={receipt.id === selectedId} onSelect={onSelect} />
        )}
      </LongLedger>
      <OlderReceipts world={world} />
    </Board>
  )
}

/**
 * Mark and wording for each receipt state. `as const` keeps the words as exact text keys, which
 * lets `t` check them, and looking them up by `state` makes the compiler ask for an entry when a
 * state is added.
 */
const states = {
  read: { s: 'ok', word: 'stRead' },
  check: { s: 'wait', word: 'stCheck' },
  missing: { s: 'stop', word: 'stMissing' },
} as const

/**
 * The memo compares these props one by one. A change of selection alters `selected` for the old
 * and the new row, whereas a new `world` redraws them all.
 */
interface ReceiptRowProps extends Pick<ReceiptsBoardProps, 'world' | 'onSelect'> {
  readonly receipt: Receipt
  readonly selected: boolean
}

/** Choosing draws two rows again, not all. */
const ReceiptRow = memo(function ReceiptRow({ world, receipt, selected, onSelect }: ReceiptRowProps) {
  const { t, format } = useTexts(receiptsWords)
  // A missing receipt has no document to take an amount from, so the amount cell falls back to
  // what was booked, and to 0 without a booking amount.
  const { id, supplier, document, bookedCents = 0, state } = receipt
  const { s, word } = states[state]
  // The second part, the small line with the date, is undefined for an expense that no account
  // entry was found for.
  const [booked, on] = accountText(t, format, world, receipt)
  return (
    <LedgerRow
      name={supplier}
      about={originText(t, format, world, receipt)}
      selected={selected}
      onSelect={() => onSelect(id)}
    >
      <LedgerCell as="fact" small={jobText(t, format, world, receipt)}>
        {categoryText(t, format, world, receipt)}
      </LedgerCell>
      <LedgerCell as="rest" num small={on}>
        {booked}
      </LedgerCell>
      <StateCell s={s} word={t(word)} />
      <LedgerCell as="amount">{format.money(document?.grossCents ?? bookedCents)}</LedgerCell>
    </LedgerRow>
  )
})

/** The month's receipts from before the records. They count, though no row shows them. */
function OlderReceipts({ world }: { readonly world: World }) {
  const { t, format } = useTexts(receiptsWords)
  const month = currentMonth(world)
  const n = olderReceiptCount(world, month)
  // Nothing is drawn for zero, nor for a count below it.
  if (n <= 0) return null
  return (
    <BoardMore>
      {t('more', { n, month: format.monthName(month) })} <Link to="/monat">{t('toMonth')}</Link>
    </BoardMore>
  )
}
