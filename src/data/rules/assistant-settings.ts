/*
 * Changes what the assistant may do and spend, at the owner's request. Level, permissions and
 * consent live in the workspace's assist settings and go through one shared writer, while the
 * spending limit sits on the workspace itself. Level and consent depend on each other: 'tuvi'
 * needs consent first, and withdrawing consent must not leave that level standing.
 */
import {
  type AssistArea,
  type AssistLevel,
  type AssistSettings,
  type AssistStep,
  isFixedAssistCell,
  type Workspace,
} from '../records/workspace'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { proofCode } from '../values/checksum'
import { requireOwner } from './guards'

/**
 * Merges only the top level of the settings, so a caller changing may has to pass the whole table.
 */
function writeAssist(ctx: TransactionContext, changes: Partial<AssistSettings>): Workspace {
  const { workspace } = ctx.world
  const changed: Workspace = { ...workspace, assist: { ...workspace.assist, ...changes } }
  ctx.setWorkspace(changed)
  return changed
}

/** The language model works only with the owner's consent. */
export function setAssistLevel(ctx: TransactionContext, by: string, level: AssistLevel): Workspace {
  requireOwner(ctx, by, 'settings')
  if (level === 'tuvi' && !ctx.world.workspace.assist.consent) throw new DomainError('state', { what: 'consent' })
  return writeAssist(ctx, { level })
}

export function setAssistMay(
  ctx: TransactionContext,
  by: string,
  area: AssistArea,
  step: AssistStep,
  on: boolean,
): Workspace {
  requireOwner(ctx, by, 'settings')
  // Fixed cells refuse both values of on, since on plays no part in this check.
  if (isFixedAssistCell(area, step)) throw new DomainError('state', { what: 'never' })
  const { may } = ctx.world.workspace.assist
  // Copies the table and the area's row, so the other areas and steps keep their values.
  return writeAssist(ctx, { may: { ...may, [area]: { ...may[area], [step]: on } } })
}

export function giveAssistConsent(ctx: TransactionContext, by: string): Workspace {
  requireOwner(ctx, by, 'settings')
  if (ctx.world.workspace.assist.consent) throw new DomainError('exists', { what: 'consent' })
  const at = ctx.now
  return writeAssist(ctx, { consent: { by, at, code: proofCode({ consent: by, at }) } })
}

export function withdrawAssistConsent(ctx: TransactionContext, by: string): Workspace {
  requireOwner(ctx, by, 'settings')
  const { consent, level } = ctx.world.workspace.assist
  if (!consent) throw new DomainError('state', { what: 'noConsent' })
  // Both change in one write; 'tuvi' drops to 'checks', another level stays.
  return writeAssist(ctx, { consent: null, level: level === 'tuvi' ? 'checks' : level })
}

/** The monthly limit in cents: 0 allows no spending, null any. */
export function setAssistLimit(ctx: TransactionContext, by: string, cents: number | null): Workspace {
  requireOwner(ctx, by, 'settings')
  // Null skips the number checks; -1 and 0.5 are refused, 0 passes.
  if (cents !== null && (!Number.isSafeInteger(cents) || cents < 0)) throw new DomainError('invalid', { what: 'limit' })
  const workspace = { ...ctx.world.workspace, tuviLimitCents: cents }
  ctx.setWorkspace(workspace)
  return workspace
}
