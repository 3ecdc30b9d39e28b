import type { CivilDate, Stamp } from '../values/dates'
import type { Text3 } from '../values/text3'
import type { Collection } from './collection'
import type { NoticeSettings } from './notices'

export const rightKeys = ['send', 'issue', 'match', 'seeMargins', 'closeMonth', 'capture', 'readPackage'] as const
export type Right = (typeof rightKeys)[number]
export type Rights = Readonly<Record<Right, boolean>>

export const roles = ['owner', 'office', 'journeyman', 'trainee', 'adviser'] as const
export type Role = (typeof roles)[number]
export const inviteRoles = ['office', 'journeyman', 'trainee', 'adviser'] as const satisfies readonly Role[]
export type InviteRole = (typeof inviteRoles)[number]

/** An outside person of the workspace, such as the tax adviser. */
export interface GuestData {
  readonly organisation: string
  readonly since: CivilDate
  readonly revoked?: Stamp
}

export interface Person {
  readonly id: string
  readonly name: string
  readonly initials: string
  readonly role: Role
  readonly title: Text3
  readonly rights: Rights
  /** The year or month in which the person joined. */
  readonly since?: string
  /** The job the person works on today, and who is with them. */
  readonly site?: { readonly jobId: string; readonly with?: readonly string[] }
  /** The person who stands in for them. */
  readonly cover?: string
  readonly hoursPerWeek?: number
  /** ISO weekdays, 1 to 7. */
  readonly workdays?: readonly number[]
  readonly guest?: GuestData
  readonly email?: string
  readonly notices?: NoticeSettings
}

export const isGuest = (person: Person): person is Person & { readonly guest: GuestData } => person.guest !== undefined

/** Whom the workspace belongs to: the one who stamps for the firm. */
export const ownerOf = ({
  people,
  workspace,
}: {
  readonly people: Collection<Person>
  readonly workspace: { readonly ownerId: string }
}): Person | undefined => people.get(workspace.ownerId)

/** A guest whose access was taken away: they neither see nor read along any more. */
export const isWithdrawn = ({ guest }: Person): boolean => guest?.revoked !== undefined

/** The first guest who still has access. */
export const firstGuest = ({ people }: { readonly people: Collection<Person> }): Person | undefined =>
  [...people.values()].find((person) => isGuest(person) && !isWithdrawn(person))

/** The tax adviser, while they have access. */
export const adviserOf = ({ people }: { readonly people: Collection<Person> }): Person | undefined =>
  [...people.values()].find((person) => person.role === 'adviser' && !isWithdrawn(person))

export const noRights: Rights = {
  send: false,
  issue: false,
  match: false,
  seeMargins: false,
  closeMonth: false,
  capture: false,
  readPackage: false,
}

/** What a person may do: nothing when they aren't in the workspace or their access as a guest was withdrawn. */
export const rightsOf = (person: Person | undefined): Rights =>
  person && !isWithdrawn(person) ? person.rights : noRights

/** Tasks that a person can hand over for a period. */
export const coverItems = ['match', 'reminders', 'followUp', 'receipts', 'adviser', 'closeMonth'] as const
export type CoverItem = (typeof coverItems)[number]

/** The right that giver and receiver both need. */
export const coverItemRights = {
  match: 'match',
  reminders: 'send',
  followUp: 'send',
  receipts: 'match',
  adviser: 'send',
  closeMonth: 'closeMonth',
} as const satisfies Record<CoverItem, Right>

export interface Cover {
  readonly id: string
  readonly from: string
  readonly to: string
  readonly start: CivilDate
  readonly end: CivilDate
  readonly items: readonly CoverItem[]
  readonly prepared: Stamp
  readonly reason?: Text3
  readonly note?: Text3
  readonly accepted?: { readonly by: string; readonly at: Stamp }
}

export interface Invitation {
  readonly id: string
  readonly email: string
  readonly role: InviteRole
  readonly at: Stamp
  readonly by: string
}

export interface Device {
  readonly id: string
  readonly kind: 'computer' | 'phone'
  readonly name: Text3
  readonly person: string
  readonly pairedOn: CivilDate
  readonly lastAt: Stamp
  readonly state: 'signedIn' | 'signedOut'
}
