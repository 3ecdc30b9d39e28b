/*
 * Puts together the invoices screen: the head, three tabs and an inspector beside them. This
 * component owns the tab, the selected invoice and the open letter; the children get the world
 * from here and report back through callbacks. The tab decides which pane fills the inspector, and
 * on the reminders tab an open letter takes the place of the run's pane.
 */
import { focusTab, TabPanel, Tabs, useWords } from '@kavold/ui'
import { useState } from 'react'
import { useSelection, useTab } from '../../browser/selection'
import { goToDetails } from '../../browser/show-details'
import { useWorld } from '../../data/react'
import { dueReminders } from '../../data/views/invoices/dunning'
import { listedInvoiceIds } from '../../data/views/invoices/invoice-board'
import { DunningOverlay } from '../../invoices/dunning/dunning-overlay'
import { DunningRunPane } from '../../invoices/dunning/dunning-run-pane'
import { ReminderLetterPane } from '../../invoices/dunning/reminder-letter'
import { invoiceWords } from '../../invoices/invoice.i18n'
import { InvoicePane } from '../../invoices/panes/invoice-pane'
import { RecurringPane } from '../../invoices/panes/recurring-pane'
import { Work } from '../../shell/work'
import { InvoicesBoard } from './invoices-board'
import { InvoicesHead } from './invoices-head'
import { InvoicesStrip } from './invoices-strip'
import { RecurringList } from './recurring-list'
import { RemindersTab } from './reminders-tab'

/** Every invoice by state, the reminders of the current run, and the recurring invoices. */
export default function Rechnungen() {
  const t = useWords(invoiceWords)
  const world = useWorld()
  const ids = listedInvoiceIds(world)
  const [tab, setTab] = useTab(['invoices', 'reminders', 'recurring'])
  const [first = ''] = ids
  // The second argument is 'inv-0139' as long as that invoice is listed, else the first listed id,
  // which is an empty string for an empty list.
  const [selectedId, select] = useSelection(ids, ids.has('inv-0139') ? 'inv-0139' : first)
  const [letterId, setLetterId] = useState('')
  const selected = world.invoices.get(selectedId)
  const lettered = world.invoices.get(letterId)

  // Calls `setTab` and not `showTab`, which would clear the letter that was set just before.
  const showLetter = (invoiceId: string) => {
    setLetterId(invoiceId)
    setTab('reminders')
    goToDetails()
  }
  // A change of tab closes the open letter, so a return to the reminders starts with the run's
  // pane.
  const showTab = (next: typeof tab) => {
    setLetterId('')
    setTab(next)
  }
  // The pressed button is disabled once the reminders are in view, so focus moves on to their tab.
  // `panel` is declared further down, but is set by the time of a press.
  const checkReminders = () => {
    showTab('reminders')
    focusTab(panel.prefix, 'reminders')
  }
  // Only the entry of the current tab is mounted. Without a selected invoice the first entry is
  // undefined, and the inspector gets nothing to show.
  const panes = {
    invoices: selected && <InvoicePane invoice={selected} world={world} toLetter={showLetter} />,
    reminders: lettered ? <ReminderLetterPane invoice={lettered} world={world} /> : <DunningRunPane world={world} />,
    recurring: <RecurringPane />,
  }
  const tabs = [
    { id: 'invoices', label: t('tabInvoices'), count: ids.size },
    { id: 'reminders', label: t('tabReminders'), count: dueReminders(world).length },
    { id: 'recurring', label: t('tabRecurring'), count: world.recurring.size },
  ] as const
  // One object for the tab list, the panels and `focusTab`, so that they can't disagree on the
  // prefix.
  const panel = { prefix: 're', value: tab }
  return (
    <Work inspector={panes[tab] && { label: t('inspector'), children: panes[tab] }}>
      <InvoicesHead world={world} showsReminders={tab === 'reminders'} onReminders={checkReminders} />
      <Tabs {...panel} label={t('tabsLabel')} tabs={tabs} onChange={showTab} />
      <TabPanel {...panel} id="invoices">
        <InvoicesStrip world={world} />
        <InvoicesBoard world={world} selectedId={selectedId} onSelect={select} />
      </TabPanel>
      <TabPanel {...panel} id="reminders" className="stack">
        <RemindersTab world={world} letterId={letterId} onRead={setLetterId} />
      </TabPanel>
      <TabPanel {...panel} id="recurring" className="stack">
        <RecurringList world={world} />
      </TabPanel>
      <DunningOverlay />
    </Work>
  )
}
