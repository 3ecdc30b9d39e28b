/*
 * Takes the open items of the current month once, keeps them in state and hands them to
 * MonthRound. Each new list raises the turn, which is MonthRound's key, so the next round starts
 * with fresh state instead of the old position. Without items, or without the right to match, a
 * notice with a way back to the month stands in its place.
 */
import { Button, Notice, useWords } from '@kavold/ui'
import { useState } from 'react'
import { useTexts } from '../../blocks/format'
import { titleWords } from '../../browser/titles.i18n'
import { errorWords } from '../../data/errors.i18n'
import { useRights, useWorld } from '../../data/react'
import { currentMonth } from '../../data/views/months/months'
import { roundItems } from '../../data/views/months/round'
import { FocusShell } from '../../shell/focus-shell'
import { MonthRound } from './month-round'
import { roundWords } from './round.i18n'

/** The open items of a month, one question after the other. */
export default function Runde() {
  const { t, format } = useTexts(roundWords)
  const titles = useWords(titleWords)
  const refusals = useWords(errorWords)
  const world = useWorld()
  const { match: mayAnswer } = useRights()
  // Reads the month together with its items, so that the two in state belong to each other, even
  // if the current month has moved on since the last turn.
  const open = (turn: number) => {
    const month = currentMonth(world)
    return { turn, month, items: roundItems(world, month) }
  }
  // The list stays while its items are answered. Another turn takes it anew.
  const [{ turn, month, items }, setRound] = useState(() => open(1))
  // An undo from before may still bring an item back.
  if (items.length === 0 && roundItems(world, month).length > 0) setRound(open(turn + 1))
  const startAgain = () => setRound(open(turn + 1))
  return (
    <FocusShell>
      <h1 className="vh">{t('title', { month: format.monthName(month) })}</h1>
      {mayAnswer && items.length > 0 ? (
        <div className="round" data-round="">
          <MonthRound key={turn} month={month} items={items} onAgain={startAgain} />
        </div>
      ) : (
        <Notice
          s="none"
          title={mayAnswer ? t('endTitle') : titles('runde')}
          actions={
            <Button kind="primary" to="/monat">
              {t('toMonth')}
            </Button>
          }
        >
          <p>{mayAnswer ? t('nothing') : refusals('code_forbidden')}</p>
        </Notice>
      )}
    </FocusShell>
  )
}
