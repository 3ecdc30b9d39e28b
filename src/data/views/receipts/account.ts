import type { BankLine, BankRule } from '../../records/bank'
import type { Receipt } from '../../records/receipts'
import type { World } from '../../records/world'
import type { CivilDate } from '../../values/dates'

/** The bank line that paid the expense. */
export const bankLineOfReceipt = (world: World, { booking }: Receipt): BankLine | undefined =>
  booking.kind === 'line' ? world.bank.get(booking.bankLineId) : undefined

/** How the expense stands on the account: an amount below zero. What was paid in cash or not yet isn't there. */
export const accountEntry = (
  world: World,
  receipt: Receipt,
): { readonly date: CivilDate; readonly amountCents: number } | undefined =>
  receipt.booking.kind === 'statement' ? receipt.booking : bankLineOfReceipt(world, receipt)

/** The rule that matched the expense's line by itself. */
export function ruleOfReceipt(world: World, receipt: Receipt): BankRule | undefined {
  const match = bankLineOfReceipt(world, receipt)?.match
  return match?.kind === 'rule' ? world.bankRules.get(match.ruleId) : undefined
}
