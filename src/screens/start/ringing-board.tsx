/*
 * Draws the rows of the day as a board, or one sentence when there are none. The board keeps no
 * selection of its own: selectedId comes in, and a click hands the row's id to onSelect. The words
 * of a row come from boardRowFacts, and its amount is formatted here.
 */
import { Board, BoardHead, BoardMore, BoardRows, Row, useWords } from '@kavold/ui'
import { memo } from 'react'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import type { RingingRow } from '../../data/views/day/start-board'
import { boardRowFacts } from './row-facts'
import { startWords } from './start.i18n'

interface RingingBoardProps {
  readonly world: World
  readonly rows: readonly RingingRow[]
  readonly selectedId: string
  readonly onSelect: (id: string) => void
}

/** Everything that asks for the person today. */
export function RingingBoard({ world, rows, selectedId, onSelect }: RingingBoardProps) {
  const t = useWords(startWords)
  return (
    <Board rows id="start-heute">
      <BoardHead title={t('boardTitle')} sub={t('boardSub')} no={rows.length} />
      {rows.length === 0 ? (
        <BoardMore>{t('boardEmpty')}</BoardMore>
      ) : (
        <BoardRows>
          {rows.map((row) => (
            <StartBoardRow key={row.id} row={row} world={world} current={row.id === selectedId} onSelect={onSelect} />
          ))}
        </BoardRows>
      )}
    </Board>
  )
}

interface StartBoardRowProps extends Pick<RingingBoardProps, 'world' | 'onSelect'> {
  readonly row: RingingRow
  readonly current: boolean
}

/**
 * While row, world and onSelect stay the same objects, a new selection redraws only the rows whose
 * current changes.
 */
const StartBoardRow = memo(function StartBoardRow({ row, world, current, onSelect }: StartBoardRowProps) {
  const { t, format } = useTexts(startWords)
  const facts = boardRowFacts(row, { world, t, format })
  // No facts means that the record behind the row is gone.
  if (!facts) return null
  // Taken out because Row gets it as val. Even an empty date wins over the amount, since ?? passes
  // over null and undefined only.
  const { date, ...shown } = facts
  return (
    <Row
      {...shown}
      val={date ?? format.money(row.cents ?? 0)}
      chev
      current={current}
      onClick={() => onSelect(row.id)}
    />
  )
})
