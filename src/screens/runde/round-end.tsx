/*
 * Sums up a finished round in a notice. It counts what is still open in the current world, not in
 * the round, picks one of three sentences for the month, and hands title and count to
 * useRoundNews. From here the way leads to the month, or into another round through onAgain.
 */
import { Button, keepingFocus, Notice, type RoundState, useRoundNews } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useWorld } from '../../data/react'
import type { MonthId } from '../../data/values/dates'
import { monthState } from '../../data/views/months/months'
import { lateLines, openItemsOf } from '../../data/views/months/round'
import { roundWords } from './round.i18n'

interface RoundEndProps {
  readonly round: RoundState
  readonly month: MonthId
  readonly onAgain: () => void
}

/** What was answered, and what the month still needs. */
export function RoundEnd({ round: { done, total }, month, onAgain }: RoundEndProps) {
  const { t, format } = useTexts(roundWords)
  const world = useWorld()
  const n = openItemsOf(world, month).length
  // Late lines are counted apart from n. With n = 0 and late = 1 the notice still shows wait, and
  // endLate follows the sentence on the month.
  const late = lateLines(world).length
  const facts = { month: format.monthName(month), n }
  // Open items go first, whatever monthState says. A month without a state can't be closed here
  // either and gets endNothing.
  const left = n > 0 ? 'endOpen' : monthState(world, month)?.canClose ? 'endDone' : 'endNothing'
  const answered = t('endCount', { done, total })
  useRoundNews(`${t('endTitle')}. ${answered}`)
  return (
    <Notice
      s={n + late > 0 ? 'wait' : 'ok'}
      title={t('endTitle')}
      actions={
        <>
          <Button kind="primary" to="/monat">
            {t('toMonth')}
          </Button>
          <Button onClick={keepingFocus(onAgain)}>{t('again')}</Button>
        </>
      }
    >
      <p>
        {answered} {t(left, facts)} {late > 0 && t('endLate', { n: late })}
      </p>
    </Notice>
  )
}
