/*
 * Turns the world into the head of the start screen: a title with today's date, up to three
 * sentences, and the buttons into the month and the round. The counts are taken once, before any
 * markup, and the sentences and buttons both draw on them, so the two agree.
 */
import { Button, MainHead } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { navCounts } from '../../data/views/day/nav-counts'
import { ringingRows } from '../../data/views/day/start-board'
import { currentMonth } from '../../data/views/months/months'
import { lateLines, roundItems } from '../../data/views/months/round'
import { startWords } from './start.i18n'

/** The day, how much waits, and the way into the open month. */
export function StartHead({ world }: { readonly world: World }) {
  // Gives the words and the formatter together, since the month name has to be formatted before it
  // goes into a sentence.
  const { t, format } = useTexts(startWords)
  const { monthId, month: openItems } = navCounts(world)
  const month = monthId && format.monthName(monthId)
  const n = openItems ?? 0
  const late = lateLines(world).length
  // A part that doesn't apply turns falsy and is filtered out before the join, so no double space
  // is left.
  const sentences = [
    t('subThings', { n: ringingRows(world).length }),
    month && (n === 0 ? t('subMonthDone', { month }) : t('subMonth', { month, n })),
    late > 0 && t('subLate', { n: late }),
  ]
  return (
    <MainHead
      title={format.date(stampDate(world.now), 'weekday')}
      sub={sentences.filter(Boolean).join(' ')}
      actions={
        <>
          {month && (
            <Button icon="ledger" to="/monat">
              {t('monthButton', { month })}
            </Button>
          )}
          {n + late > 0 && (
            <Button kind="primary" icon="round" count={roundItems(world, currentMonth(world)).length} to="/runde">
              {t('roundStart')}
            </Button>
          )}
        </>
      }
    />
  )
}
