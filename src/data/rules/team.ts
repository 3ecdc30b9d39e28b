/*
 * Lets the owner invite people, withdraw invitations, set single rights and switch a guest's
 * access. Each function checks the owner first, then the record and its state, and writes last.
 * Changed people are stored as new objects, which are also returned.
 */
import type { Invitation, InviteRole, Person, Right } from '../records/people'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { stampDate } from '../values/dates'
import { isEmailAddress } from '../values/email'
import { tidy } from '../values/tidy'
import { requireOwner, requireRecord } from './guards'
import { freeNumberedId } from './ids'

export function invitePerson(
  ctx: TransactionContext,
  by: string,
  input: { readonly email: string; readonly role: InviteRole },
): Invitation {
  requireOwner(ctx, by)
  const { people, invitations } = ctx.world
  // Lower case from here on, for the comparison, the stored invitation and the error alike.
  const email = tidy(input.email).toLowerCase()
  if (!isEmailAddress(email)) throw new DomainError('invalid', { what: 'email' })
  // Guests are among the people, so their addresses are taken as well. A withdrawn invitation has
  // left the map, and its address can be invited again.
  const known = [...people.values(), ...invitations.values()]
  // Somebody without an address gives undefined here, which equals no email.
  if (known.some((earlier) => earlier.email?.toLowerCase() === email)) throw new DomainError('exists', { name: email })
  const invitation: Invitation = {
    id: freeNumberedId(invitations, (n) => `iv-${n}-${stampDate(ctx.now)}`),
    email,
    role: input.role,
    at: ctx.now,
    by,
  }
  ctx.set('invitations', invitation)
  return invitation
}

export function withdrawInvitation(ctx: TransactionContext, by: string, invitationId: string): Invitation {
  requireOwner(ctx, by)
  const invitation = requireRecord(ctx.world.invitations, invitationId, 'invitation')
  ctx.remove('invitations', invitationId)
  return invitation
}

export function setRight(ctx: TransactionContext, by: string, personId: string, right: Right, on: boolean): Person {
  requireOwner(ctx, by)
  const person = requireRecord(ctx.world.people, personId, 'person')
  // The owner's rights are fixed even for the owner, so nobody can take them away through this
  // function.
  if (personId === ctx.world.workspace.ownerId) throw new DomainError('state', { what: 'owner', state: 'fixed' })
  if (person.guest) throw new DomainError('state', { what: 'fixed', state: 'guest' })
  // Only the named right is overwritten; the rest is copied from the person.
  const changed: Person = { ...person, rights: { ...person.rights, [right]: on } }
  ctx.set('people', changed)
  return changed
}

/** Takes a guest's access away, or gives it back. */
export function setGuestAccess(ctx: TransactionContext, by: string, personId: string, revoke: boolean): Person {
  requireOwner(ctx, by)
  const person = requireRecord(ctx.world.people, personId, 'person')
  if (!person.guest) throw new DomainError('state', { what: personId, state: 'notGuest' })
  // Taking `revoked` out first means that giving access back leaves no such key behind. Revoking
  // twice records the later moment.
  const { revoked, ...guest } = person.guest
  const changed: Person = { ...person, guest: revoke ? { ...guest, revoked: ctx.now } : guest }
  ctx.set('people', changed)
  return changed
}
