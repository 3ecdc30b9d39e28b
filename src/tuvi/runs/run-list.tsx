/*
 * Lists the assistant's commissions on a board, one row for each, or a short note when there are
 * none. The list holds no selection of its own: a row reports its run's id upwards, and the id
 * that comes back down marks the current row. Each row works out the steps of its run from the
 * world, so its state follows changes in the records.
 */
import { Board, BoardHead, BoardMore, BoardRows, PlateNote, Row, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useWorld } from '../../data/react'
import type { TuviRun } from '../../data/records/assistant'
import { stampClock, stampDate } from '../../data/values/dates'
import { runProgress, runSteps } from '../../data/views/tuvi/runs'
import { tuviPageWords } from '../page.i18n'
import { runName, runState } from './run-texts'

interface RunListProps {
  readonly runs: readonly TuviRun[]
  /**
   * The id of a run. If it fits none of them, no row is marked.
   */
  readonly selected: string
  readonly onSelect: (id: string) => void
}

export function RunList({ runs, selected, onSelect }: RunListProps) {
  const t = useWords(tuviPageWords)
  return (
    <div data-shows="here">
      <Board rows>
        <BoardHead title={t('runsTitle')} no={runs.length} />
        {runs.length === 0 ? (
          <BoardMore>{t('runsNone')}</BoardMore>
        ) : (
          <BoardRows>
            {runs.map((run) => (
              <RunRow key={run.id} run={run} isSelected={run.id === selected} onSelect={onSelect} />
            ))}
          </BoardRows>
        )}
      </Board>
      <PlateNote>{t('runsNote')}</PlateNote>
    </div>
  )
}

interface RunRowProps extends Pick<RunListProps, 'onSelect'> {
  readonly run: TuviRun
  readonly isSelected: boolean
}

function RunRow({ run, isSelected, onSelect }: RunRowProps) {
  const { t, format } = useTexts(tuviPageWords)
  const world = useWorld()
  // Worked out once and used twice, so that the row's colour and its state text rest on the same
  // steps.
  const steps = runSteps(world, run)
  const { waiting } = runProgress(steps)
  // A run from today shows its time; one from another calendar day shows its date instead, even if
  // it is only an hour old.
  const day = stampDate(run.at)
  return (
    <Row
      chev
      s={waiting ? 'wait' : 'ok'}
      title={runName(run, t, format)}
      meta={
        day === stampDate(world.now)
          ? t('runWhenToday', { time: stampClock(run.at) })
          : t('runWhenDate', { date: format.date(day, 'weekday') })
      }
      state={runState(run, steps, t)}
      current={isSelected}
      onClick={() => onSelect(run.id)}
    />
  )
}
