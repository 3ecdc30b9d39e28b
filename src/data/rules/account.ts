/*
 * Applies account changes inside a transaction: noting an export, giving or taking back notice to
 * close, and signing out a device. The workspace operations are for the owner and swap in a
 * changed copy of the workspace record. Closing and reopening hinge on its closing entry, which is
 * there only while notice stands.
 */
import type { Device } from '../records/people'
import type { Workspace } from '../records/workspace'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { proofCode } from '../values/checksum'
import { addDays, endOfMonth, stampDate } from '../values/dates'
import { requireOwner, requireRecord } from './guards'

/** How long a closed account can still be read. */
const readDays = 90

/** Records the request; the file itself is written where it is downloaded. */
export function requestExport(ctx: TransactionContext, by: string): Workspace {
  requireOwner(ctx, by, 'settings')
  const workspace = { ...ctx.world.workspace, exportedAt: ctx.now }
  ctx.setWorkspace(workspace)
  return workspace
}

export function closeAccount(ctx: TransactionContext, by: string): Workspace {
  requireOwner(ctx, by, 'settings')
  if (ctx.world.workspace.closing) throw new DomainError('exists', { what: 'closing' })
  const at = ctx.now
  // Notice given on 2026-10-05 runs to 2026-10-31 and leaves the account readable until
  // 2027-01-29, 90 days later.
  const lastDay = endOfMonth(stampDate(at))
  const code = proofCode({ closing: lastDay, by, at })
  const workspace = {
    ...ctx.world.workspace,
    closing: { by, at, lastDay, readUntil: addDays(lastDay, readDays), code },
  }
  ctx.setWorkspace(workspace)
  return workspace
}

/** Takes the notice back, until the last day has passed. */
export function reopenAccount(ctx: TransactionContext, by: string): Workspace {
  requireOwner(ctx, by, 'settings')
  // Leaving closing out of the copy removes the key itself, so notice can be given again
  // afterwards.
  const { closing, ...workspace } = ctx.world.workspace
  if (!closing) throw new DomainError('state', { what: 'closing' })
  // Year-month-day strings compare correctly as text; on the last day itself reopening still
  // works.
  if (stampDate(ctx.now) > closing.lastDay)
    throw new DomainError('limit', { what: 'closing', validUntil: closing.lastDay })
  ctx.setWorkspace(workspace)
  return workspace
}

export function signOutDevice(ctx: TransactionContext, by: string, deviceId: string): Device {
  const device = requireRecord(ctx.world.devices, deviceId, 'device')
  // People may sign out their own devices, and the owner may sign out anyone's.
  if (by !== device.person && by !== ctx.world.workspace.ownerId)
    throw new DomainError('forbidden', { by, right: 'device' })
  const signedOut: Device = { ...device, state: 'signedOut' }
  ctx.set('devices', signedOut)
  return signedOut
}
