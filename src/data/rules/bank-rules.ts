/*
 * Checks the person's right to match, then stores a copy of the rule with its active flag
 * replaced.
 */
import type { TransactionContext } from '../store/transaction'
import { requireRecord, requireRight } from './guards'

/** Switches a bank rule on or off. */
export function setBankRuleActive(ctx: TransactionContext, by: string, ruleId: string, active: boolean): void {
  requireRight(ctx.world, by, 'match')
  ctx.set('bankRules', { ...requireRecord(ctx.world.bankRules, ruleId, 'rule'), active })
}
