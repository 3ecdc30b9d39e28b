/*
 * Lists the items of the price book in groups by kind, with unit, price and VAT, and with cost and
 * margin for those who may see them. The board flattens groups and items into one list of rows,
 * and each row works out its own figures for the day of world.now. The filter is local state,
 * while the selection belongs to the parent and comes back as selectedId. Headings and cells are
 * built in different places, so a new column must be added in both.
 */
import { Board, BoardHead, LedgerCell, LedgerGroup, LedgerRow, LongLedger, useWords } from '@kavold/ui'
import { memo, useState } from 'react'
import { useTexts } from '../../blocks/format'
import { Segments } from '../../blocks/segments'
import { useRights } from '../../data/react'
import { priceOn } from '../../data/records/history'
import { type PriceItem, type PriceItemKind, priceItemKinds } from '../../data/records/price-book'
import type { World } from '../../data/records/world'
import { type CivilDate, stampDate } from '../../data/values/dates'
import { groupByKind, isReceiptPriced, itemMargin, nextPlannedPrice } from '../../data/views/prices/price-book'
import { shortUnit } from '../../documents/units'
import { priceBookWords } from '../../prices/price-book.i18n'
import '../../prices/price-book.css'

interface PriceBookBoardProps {
  readonly world: World
  readonly selectedId: string
  /**
   * Gets the id of an item; group rows never call it.
   */
  readonly onSelect: (id: string) => void
}

/** What the firm offers, by kind of price. */
export function PriceBookBoard({ world, selectedId, onSelect }: PriceBookBoardProps) {
  const t = useWords(priceBookWords)
  const { seeMargins } = useRights()
  const [filter, setFilter] = useState<'all' | PriceItemKind>('all')
  // The filter works on whole groups, so the item count in the head stays that of the full price
  // book. Below, each group gives one heading row followed by its items: a group of 3 items
  // becomes 4 rows. The field named group is what tells a heading from an item.
  const groups = groupByKind(world).filter(({ kind }) => filter === 'all' || kind === filter)
  // The order must match the cells in PriceItemRow: name, unit, price, VAT.
  const columns = [t('colService'), t('colUnit'), { end: t('colPrice') }, { end: t('colVat') }]
  // With margins the table has 4 + 2 = 6 columns, without them 4. The group headings span that
  // sum, and CostCells fills the last two.
  const costColumns = seeMargins ? [{ end: t('colCost') }, { end: t('colMargin') }] : []
  const today = stampDate(world.now)
  return (
    <Board>
      <BoardHead title={t('boardTitle')} sub={t('boardSub')} no={world.priceBook.size} />
      <div className="rilbo-tools">
        <Segments
          label={t('kindLabel')}
          options={(['all', ...priceItemKinds] as const).map((value) => ({ value, text: t(`filter_${value}`) }))}
          chosen={filter}
          onChoose={setFilter}
        />
      </div>
      <LongLedger
        label={t('tableLabel')}
        columns={[...columns, ...costColumns]}
        empty={groups.length === 0 && t('emptyKind')}
        items={groups.flatMap(({ kind, items }) => [{ id: kind, group: kind }, ...items])}
        chosen={selectedId}
      >
        {(row) =>
          'group' in row ? (
            <LedgerGroup
              title={t(`group_${row.group}`)}
              note={t(`group_${row.group}Note`)}
              span={columns.length + costColumns.length}
            />
          ) : (
            <PriceItemRow
              item={row}
              today={today}
              margins={seeMargins}
              selected={row.id === selectedId}
              onSelect={onSelect}
            />
          )
        }
      </LongLedger>
    </Board>
  )
}

interface PriceItemRowProps {
  readonly item: PriceItem
  readonly today: CivilDate
  /** Cost and margin stand in the row. */
  readonly margins: boolean
  readonly selected: boolean
  readonly onSelect: (id: string) => void
}

/**
 * Memo keeps a row from rendering again while its props stay the same. Passing only a boolean for
 * the selection means that a new choice changes the props of just the old and the new row, as long
 * as onSelect stays the same function.
 */
const PriceItemRow = memo(function PriceItemRow({ item, today, margins, selected, onSelect }: PriceItemRowProps) {
  const { t, format } = useTexts(priceBookWords)
  const byReceipt = isReceiptPriced(item)
  // The price can be null, and then a word takes the place of the amount: one for items charged by
  // receipt, another for items that simply have no price on this day. A price of 0 is not null and
  // is shown as money.
  const price = priceOn(item, today)
  return (
    <LedgerRow
      name={format.text(item.name)}
      about={<AboutItem item={item} today={today} />}
      selected={selected}
      onSelect={() => onSelect(item.id)}
    >
      <LedgerCell as="side">{shortUnit(item.unit, format.lang)}</LedgerCell>
      <LedgerCell as="amount" word={price === null}>
        {price === null ? t(byReceipt ? 'priceReceipt' : 'priceNone') : format.money(price)}
      </LedgerCell>
      <LedgerCell as="rest" num word={byReceipt}>
        {byReceipt ? t('vatReceipt') : format.rate(item.vatBp)}
      </LedgerCell>
      {margins && <CostCells item={item} today={today} />}
    </LedgerRow>
  )
})

/**
 * The line under the name: note, draft mark and the next planned price, as far as they exist.
 */
function AboutItem({ item, today }: Pick<PriceItemRowProps, 'item' | 'today'>) {
  const { t, format } = useTexts(priceBookWords)
  const planned = nextPlannedPrice(item, today)
  // Empty parts drop out before the join, so no stray full stop appears. The text itself ends
  // without one; the full stop is added below only when a coming price follows.
  const about = [format.text(item.note), item.draft && t('draftNote')].filter(Boolean).join('. ')
  if (!planned) return about
  const coming = t('fromDay', { date: format.date(planned.from, 'numeric'), price: format.money(planned.cents) })
  return (
    <>
      {about && `${about}. `}
      <span className="coming-price">{coming}</span>
    </>
  )
}

/**
 * Both branches return exactly two cells, to stay in line with the two cost columns.
 */
function CostCells({ item, today }: Pick<PriceItemRowProps, 'item' | 'today'>) {
  const { t, format } = useTexts(priceBookWords)
  // An item charged by receipt gets words in both cells, and no margin is worked out for it.
  if (isReceiptPriced(item)) {
    return (
      <>
        <LedgerCell as="rest" num word>
          {t('priceReceipt')}
        </LedgerCell>
        <LedgerCell as="rest" num word>
          {t('marginNoSurcharge')}
        </LedgerCell>
      </>
    )
  }
  // Cost and margin are tested apart: a known cost is still shown when there is no margin.
  const margin = itemMargin(item, today)
  return (
    <>
      <LedgerCell as="rest" num word={item.costCents === null}>
        {item.costCents === null ? t('marginUnknown') : format.money(item.costCents)}
      </LedgerCell>
      <LedgerCell as="rest" num word={!margin}>
        {margin ? format.permille(margin.permille) : t('marginUnknown')}
      </LedgerCell>
    </>
  )
}
