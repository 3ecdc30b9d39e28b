/*
 * Chooses the pane for a bank line and renders it. A match made by a rule is caught first,
 * whatever the state of the line; for the rest, paneFor goes by the state and, for a suggestion,
 * by what matchDecision finds in the given world.
 */
import type { BankLine } from '../../data/records/bank'
import type { World } from '../../data/records/world'
import { matchDecision } from '../../data/views/bank/suggestions'
import type { BankLineProps } from '../bank-line-props'
import { BankRulePane } from './bank-rule-pane'
import { EitherSuggestionPane } from './either-suggestion'
import { MatchedLinePane } from './matched-line'
import { NoReceiptPane } from './no-receipt'
import { PartialSuggestionPane } from './partial-suggestion'
import { ReceiptLinePane } from './receipt-line'
import { SingleSuggestionPane } from './single-suggestion'
import { SplitSuggestionPane } from './split-suggestion'
import { UnknownLinePane } from './unknown-line'

const suggestionPanes = {
  single: SingleSuggestionPane,
  split: SplitSuggestionPane,
  either: EitherSuggestionPane,
  partial: PartialSuggestionPane,
} as const

/** What a line of the account is, and the one decision that it still needs. */
export function BankLinePane({ line, world }: BankLineProps) {
  // No onPick is passed, so the other rules are listed as plain text. If the id leads to no rule,
  // the pane falls back to the first one it has.
  if (line.match?.kind === 'rule') return <BankRulePane rule={world.bankRules.get(line.match.ruleId)} world={world} />
  const Pane = paneFor(line, world)
  // A choice made for one line says nothing about the next.
  return <Pane key={line.id} line={line} world={world} />
}

/**
 * A suggestion that does not fit is shown like an unknown line, so that no pane offers a match
 * which cannot be made.
 */
function paneFor(line: BankLine, world: World) {
  if (line.state === 'suggested') {
    const { kind, fits } = matchDecision(world, line)
    return fits ? suggestionPanes[kind] : UnknownLinePane
  }
  if (line.state === 'noReceipt') return NoReceiptPane
  if (line.state !== 'matched') return UnknownLinePane
  // Only matched lines get this far, and the sign tells them apart: -4500 cents is an expense with
  // its receipt, 4500 cents a payment with its stamp.
  return line.amountCents < 0 ? ReceiptLinePane : MatchedLinePane
}
