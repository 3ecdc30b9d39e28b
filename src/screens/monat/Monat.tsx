/*
 * Shows one tab for each month, newest first, and below it the checks, the package, the sums and
 * the open questions of the month on show. The page sorts the months and handles the case of none;
 * Months holds the chosen tab, and MonthView works out the month's state once and hands it to all
 * four parts. Those parts therefore speak of the same figures.
 */
import { Button, MainHead, TabPanel, Tabs, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useTab } from '../../browser/selection'
import { useWorld } from '../../data/react'
import type { Month } from '../../data/records/months'
import type { World } from '../../data/records/world'
import { monthsNewestFirst } from '../../data/views/months/close'
import { currentMonth, monthState } from '../../data/views/months/months'
import { roundItems } from '../../data/views/months/round'
import { Work } from '../../shell/work'
import './month.css'
import { monthWords } from './month.i18n'
import { MonthBoard } from './month-board'
import { MonthSums } from './month-sums'
import { PackageOverlay } from './package-overlay'
import { PackagePanel } from './package-panel'
import { StillUnclear } from './still-unclear'

/** Every month with what it still needs, its stamp, and its package for the tax adviser. */
export default function Monat() {
  const t = useWords(monthWords)
  const world = useWorld()
  // Taking the newest month out proves that there is at least one, which Months requires. Without
  // any month the head and a short note stand in its place. The package overlay is mounted in both
  // cases.
  const [newest, ...older] = monthsNewestFirst(world)
  return (
    <Work>
      {newest ? (
        <Months world={world} months={[newest, ...older]} />
      ) : (
        <>
          <MainHead look="explains" title={t('title')} sub={t('sub')} />
          <p>{t('noMonths')}</p>
        </>
      )}
      <PackageOverlay />
    </Work>
  )
}

interface MonthsProps {
  readonly world: World
  /**
   * The type rules out an empty list, so the first month can be read below without a test.
   */
  readonly months: readonly [Month, ...Month[]]
}

function Months({ world, months }: MonthsProps) {
  const { t, format } = useTexts(monthWords)
  const [newest, ...older] = months
  // The newest month's id comes first in the list of tabs. The ids are the months' own, so they
  // also match the panels.
  const [shown, show] = useTab([newest.id, ...older.map(({ id }) => id)])
  // Spread into the tabs and into each panel, so that prefix and chosen value cannot differ
  // between them.
  const panel = { prefix: 'mo', value: shown }
  // Depends on the month on show: the button that starts the round appears only while that month
  // has open items. A month without a state counts as having none. Further down, every month has
  // its panel, but only the chosen one is filled, so no figures are worked out for hidden months.
  const isOpen = (monthState(world, shown)?.openItems ?? 0) > 0
  return (
    <>
      <MainHead
        look="explains"
        title={t('title')}
        sub={t('sub')}
        actions={
          isOpen && (
            <Button kind="primary" icon="round" count={roundItems(world, currentMonth(world)).length} to="/runde">
              {t('startRound')}
            </Button>
          )
        }
      />
      <Tabs
        {...panel}
        label={t('tabsLabel')}
        tabs={months.map(({ id, state }) => ({
          id,
          label: t(state === 'open' ? 'tabOpen' : 'tabClosed', { month: format.month(id) }),
        }))}
        onChange={show}
      />
      {months.map((month) => (
        <TabPanel {...panel} key={month.id} id={month.id} className="cols wide-left">
          {month.id === shown && <MonthView world={world} month={month} />}
        </TabPanel>
      ))}
    </>
  )
}

/**
 * The left column takes the checks and the package, the right one the sums and what is unclear.
 */
function MonthView({ world, month }: { readonly world: World; readonly month: Month }) {
  // Without a state there is nothing to show, so the panel stays empty instead of passing a
  // missing state on.
  const state = monthState(world, month.id)
  if (!state) return null
  return (
    <>
      <div className="stack">
        <MonthBoard month={month} state={state} world={world} />
        <PackagePanel month={month} state={state} world={world} />
      </div>
      <div className="stack">
        <MonthSums month={month} state={state} />
        <StillUnclear month={month} state={state} world={world} />
      </div>
    </>
  )
}
