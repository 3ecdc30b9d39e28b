/*
 * Moves a connection from invitation to connected, and extends the period for which a connected
 * bank may be read. Both functions load the record, check its state and write through the
 * transaction.
 */
import { type Connection, consentEnd } from '../records/connections'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { stampDate } from '../values/dates'
import { requireRecord } from './guards'

export function acceptConnection(ctx: TransactionContext, connectionId: string): Connection {
  const connection = requireRecord(ctx.world.connections, connectionId, 'connection')
  // Accepting twice fails here, so the since date of a connection isn't overwritten.
  if (connection.state !== 'invitation') throw new DomainError('state', { what: connectionId, state: connection.state })
  const accepted: Connection = { ...connection, state: 'connected', since: stampDate(ctx.now) }
  ctx.set('connections', accepted)
  return accepted
}

/** Lets the bank be read for another period. */
export function renewConnection(ctx: TransactionContext, connectionId: string): Connection {
  const connection = requireRecord(ctx.world.connections, connectionId, 'connection')
  if (connection.kind !== 'bank' || connection.state !== 'connected')
    throw new DomainError('state', { what: connectionId, state: connection.state })
  // The end of consent lives on the one account record, which is why the connection goes back
  // unchanged. It counts from today, so days left of the old period aren't added.
  ctx.setSingle('account', { ...ctx.world.account, consentUntil: consentEnd(stampDate(ctx.now)) })
  return connection
}
