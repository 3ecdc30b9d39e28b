/*
 * Shows a screen whose rows are still coming: the board with its title, a slot with words and
 * three blank rows, or the slot alone. The slot keeps its own timer and changes its words after
 * six seconds.
 */
import { Board, BoardHead, BoardRows, MainHead, useWords } from '@kavold/ui'
import { useEffect, useState } from 'react'
import { useScreen } from '../browser/place'
import { titleWords } from '../browser/titles.i18n'
import { useWorld } from '../data/react'
import { stampClock } from '../data/values/dates'
import { stateWords } from './states.i18n'

/** Waiting longer than this is worth a word. */
const slowMs = 6000

function useSlow(): boolean {
  const [slow, setSlow] = useState(false)
  useEffect(() => {
    // Counted once, from mounting: after 5 seconds the slot still shows `loadingText`, from 6 on
    // `loadingSlow`. A slot that is put up anew starts at zero.
    const timer = setTimeout(() => setSlow(true), slowMs)
    // Without this the timer would outlive a slot that is removed before the time is up.
    return () => clearTimeout(timer)
  }, [])
  return slow
}

/** The board stands, its rows are still coming. Nothing in it looks like a figure. */
export function LoadingBoard({
  heading = true,
  board = true,
}: {
  readonly heading?: boolean
  readonly board?: boolean
}) {
  const t = useWords(stateWords)
  const title = useWords(titleWords)(useScreen())
  // Returns only after the hooks above, which have to run in the same order on every render,
  // whatever `board` says.
  if (!board) return <LoadingSlot />
  return (
    <>
      {heading && <MainHead title={title} sub={t('lineLoading')} />}
      <Board>
        <BoardHead title={title} />
        <BoardRows className="stack">
          <LoadingSlot />
          <div className="slot-row" aria-hidden="true" />
          <div className="slot-row" aria-hidden="true" />
          <div className="slot-row" aria-hidden="true" />
        </BoardRows>
      </Board>
    </>
  )
}

function LoadingSlot() {
  const t = useWords(stateWords)
  const slow = useSlow()
  const time = stampClock(useWorld((world) => world.now))
  return (
    <div className="slot" role="status">
      <div className="slot-bar" aria-hidden="true" />
      <b>{t('loadingRows')}</b>
      <p>{slow ? t('loadingSlow', { time }) : t('loadingText')}</p>
    </div>
  )
}
