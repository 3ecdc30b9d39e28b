/*
 * Shows the account's lines beside a pane with either the selected line or a bank rule. The tab
 * decides which, and the selected line lives on while the rules are shown. Choosing a row goes
 * through show, which returns to the lines; the head's review opens a sheet where the line has
 * one.
 */
import { useOverlay, useWords } from '@kavold/ui'
import { useCallback, useState } from 'react'
import { BankLinePane } from '../../bank/panes/bank-line-pane'
import { BankRulePane } from '../../bank/panes/bank-rule-pane'
import { paymentsWords } from '../../bank/payments.i18n'
import { useSelection, useTab } from '../../browser/selection'
import { showDetails } from '../../browser/show-details'
import { useWorld } from '../../data/react'
import type { BankLine } from '../../data/records/bank'
import { linesNewestFirst } from '../../data/views/bank/bank'
import { matchSheetOf } from '../../data/views/bank/suggestions'
import { Work } from '../../shell/work'
import { AccountBoard } from './account-board'
import { LinesLegend } from './lines-legend'
import { LinesStrip } from './lines-strip'
import { PaymentsHead } from './payments-head'

/** The business account: which lines are explained, and what the others still need. */
export default function Zahlungen() {
  const t = useWords(paymentsWords)
  const { open } = useOverlay()
  const world = useWorld()
  // Where the selection starts: this line if the account has it, else the newest. An empty account
  // gives undefined, and the selection then starts with an empty id.
  const preferred = world.bank.get('bk-0147') ?? linesNewestFirst(world)[0]
  const [tab, setTab] = useTab(['lines', 'rules'])
  const [selectedId, select] = useSelection(world.bank, preferred?.id ?? '')
  const [pickedRuleId, pickRule] = useState('')
  const line = world.bank.get(selectedId)
  // A rule picked in the pane wins. The empty string means none was picked, so || moves on to the
  // rule that matched the selected line, if there is one.
  const ruleId = pickedRuleId || line?.match?.ruleId

  const show = useCallback(
    (lineId: string) => {
      if (tab !== 'lines') setTab('lines')
      select(lineId)
      // Forgets the picked rule, or the rules pane would keep showing it instead of the rule of
      // the newly selected line.
      pickRule('')
    },
    [tab, setTab, select],
  )
  const review = (next: BankLine) => {
    const sheet = matchSheetOf(world, next)
    if (!sheet) {
      show(next.id)
      showDetails()
      return
    }
    // Selects without show, so the tab and the picked rule stay as they are behind the sheet.
    select(next.id)
    open(sheet, { lineId: next.id })
  }
  const toggleRules = () => {
    setTab(tab === 'rules' ? 'lines' : 'rules')
    // The tab is still the one of this render, so "lines" means that the rules were just opened.
    if (tab === 'lines') showDetails()
  }
  const pane =
    tab === 'rules' ? (
      <BankRulePane rule={world.bankRules.get(ruleId)} world={world} onPick={pickRule} />
    ) : (
      line && <BankLinePane line={line} world={world} />
    )
  return (
    <Work inspector={pane && { label: t('inspector'), children: pane }}>
      <PaymentsHead world={world} showsRules={tab === 'rules'} onRules={toggleRules} onReview={review} />
      <LinesStrip world={world} />
      <AccountBoard world={world} selectedId={tab === 'lines' ? selectedId : ''} onSelect={show} />
      <LinesLegend />
    </Work>
  )
}
