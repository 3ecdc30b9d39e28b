import { Button, MainHead } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { navCounts } from '../../data/views/day/nav-counts'
import { ringingRows } from '../../data/views/day/start-board'
import { startWords } from './start.i18n'

/** The day, how much waits, and the way into the open month. */
export function StartHead({ world }: { readonly world: World }) {
  const { t, format } = useTexts(startWords)
  const { monthId, month: openItems } = navCounts(world)
  const month = monthId && format.monthName(monthId)
  const n = openItems ?? 0
  const things = t('subThings', { n: ringingRows(world).length })
  return (
    <MainHead
      title={format.date(stampDate(world.now), 'weekday')}
      sub={month ? `${things} ${n === 0 ? t('subMonthDone', { month }) : t('subMonth', { month, n })}` : things}
      actions={
        month && (
          <>
            <Button icon="ledger" to="/monat">
              {t('monthButton', { month })}
            </Button>
            {n > 0 && (
              <Button kind="primary" icon="round" count={n} to="/runde">
                {t('roundStart')}
              </Button>
            )}
          </>
        )
      }
    />
  )
}
