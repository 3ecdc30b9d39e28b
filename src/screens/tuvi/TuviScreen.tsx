/*
 * Puts together the question line, four tabs and the inspector, and holds the state they share:
 * the open tab, the chosen run, the opened receipt and the run last called for. A commission
 * reported by the question line travels through this state to the runs tab, which can then bring
 * its slip into view. A step chosen on a slip comes back the same way and fills the inspector,
 * which otherwise shows the shift.
 */
import { Button, MainHead, TabPanel, Tabs, useWords } from '@kavold/ui'
import { useState } from 'react'
import { useSelection, useTab } from '../../browser/selection'
import { showDetails } from '../../browser/show-details'
import { useWorld } from '../../data/react'
import { followItems } from '../../data/views/tuvi/follows'
import { openMessages } from '../../data/views/tuvi/messages'
import { runsNewestFirst } from '../../data/views/tuvi/runs'
import { Work } from '../../shell/work'
import { FollowsList } from '../../tuvi/follows/follows-list'
import { OrdersList } from '../../tuvi/follows/orders-list'
import { tuviPageWords } from '../../tuvi/page.i18n'
import { type ReceiptStep, StepReceipt } from '../../tuvi/runs/step-receipt'
import { Asking } from './asking'
import { MessagesTab } from './messages-tab'
import { RunsTab } from './runs-tab'
import { ShiftPanel } from './shift-panel'
import './tuvi.css'
import type { CalledRun } from './use-commissions'

/**
 * The tab bar and its panels must share this prefix to belong together.
 */
const prefix = 'tv'

/** The assistant's own page: ask it, read what it wrote, and see what it works on. */
export default function TuviScreen() {
  const t = useWords(tuviPageWords)
  const world = useWorld()
  // A new tab needs its id here, in the list of the tab bar and on a panel of its own.
  const [tab, setTab] = useTab(['messages', 'runs', 'follows', 'orders'])
  const runs = runsNewestFirst(world)
  const [runId, selectRun] = useSelection(world.runs, runs[0]?.id ?? '')
  // With no runs this is undefined, so the inspector checks it before drawing a receipt.
  const run = world.runs.get(runId)
  // The run's id is kept with the step, so a receipt cannot appear under another run.
  const [receipt, setReceipt] = useState<{ readonly runId: string; readonly step: ReceiptStep }>()
  const [called, setCalled] = useState<CalledRun>()
  // Opening a receipt of one run and choosing another hides it without clearing it: going back to
  // the first run, on the runs tab, shows it again.
  const shownReceipt = tab === 'runs' && receipt?.runId === runId ? receipt.step : undefined

  // The receipt has to be cleared first, since the inspector prefers it to the shift.
  const showShift = () => {
    setReceipt(undefined)
    showDetails()
  }
  const panel = { prefix, value: tab }
  return (
    <Work
      inspector={{
        label: t('inspector'),
        children: run && shownReceipt ? <StepReceipt run={run} step={shownReceipt} /> : <ShiftPanel />,
      }}
    >
      <MainHead
        look="explains"
        title={t('title')}
        sub={t('sub')}
        actions={
          <>
            <Button icon="clock" onClick={showShift}>
              {t('shift')}
            </Button>
            <Button icon="sliders" to="/pruefhilfe">
              {t('allowed')}
            </Button>
          </>
        }
      />
      <Asking onRun={setCalled} />
      <Tabs
        prefix={prefix}
        label={t('tabsLabel')}
        value={tab}
        onChange={setTab}
        tabs={[
          { id: 'messages', label: t('tabMessages'), count: openMessages(world).length },
          { id: 'runs', label: t('tabRuns'), count: runs.length },
          { id: 'follows', label: t('tabFollows'), count: followItems(world).length },
          { id: 'orders', label: t('tabOrders'), count: world.orders.size },
        ]}
      />
      <TabPanel {...panel} id="messages">
        <MessagesTab />
      </TabPanel>
      <TabPanel {...panel} id="runs">
        <RunsTab
          runs={runs}
          run={run}
          isOpen={tab === 'runs'}
          called={called}
          onSelect={selectRun}
          shownReceipt={shownReceipt}
          onReceipt={(step) => setReceipt({ runId, step })}
        />
      </TabPanel>
      <TabPanel {...panel} id="follows">
        <FollowsList />
      </TabPanel>
      <TabPanel {...panel} id="orders">
        <OrdersList />
      </TabPanel>
    </Work>
  )
}
