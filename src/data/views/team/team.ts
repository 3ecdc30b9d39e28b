import { type Cover, type CoverItem, type Invitation, isGuest, type Person, roles } from '../../records/people'
import type { World } from '../../records/world'
import { type CivilDate, stampDate } from '../../values/dates'
import { ascending } from '../../values/lists'
import { oncePerWorld } from '../once'

const names = new Intl.Collator('de')

/** By role, and by name within a role. */
export const peopleByRole = oncePerWorld((world): readonly Person[] =>
  [...world.people.values()].toSorted(
    (a, b) => roles.indexOf(a.role) - roles.indexOf(b.role) || names.compare(a.name, b.name),
  ),
)

export const invitationsByTime = (world: World): readonly Invitation[] =>
  [...world.invitations.values()].toSorted(ascending((invitation) => invitation.at))

/** Who works here, and who only looks in from outside. */
export function headCount({ people }: World): { readonly staff: number; readonly guests: number } {
  const guests = [...people.values()].filter(isGuest).length
  return { staff: people.size - guests, guests }
}

export const worksAlone = (world: World): boolean => world.workspace.size === 'alone'

/** The covers that the person has given and that haven't ended, the earliest first. */
export function standingCovers(world: World, personId: string): readonly Cover[] {
  const today = stampDate(world.now)
  return [...world.covers.values()]
    .filter((cover) => cover.from === personId && cover.end >= today)
    .toSorted(ascending((cover) => cover.start))
}

/** Somebody has accepted to do this for the person. */
export const isCovered = (world: World, personId: string, item: CoverItem): boolean =>
  standingCovers(world, personId).some(({ accepted, items }) => accepted && items.includes(item))

/** Who works on the person's site with them, as those people entered it. */
export const companionsOf = (world: World, personId: string): readonly Person[] =>
  [...world.people.values()].filter(({ site }) => site?.with?.includes(personId))

/** Counts months from a year, a month or a day; a bare year counts from January. */
function monthNumber(date: string): number {
  const [year = 0, month = 1] = date.split('-').map(Number)
  return year * 12 + month
}

/** The how-many-th year with the firm. */
export const serviceYear = (since: string, today: CivilDate): number =>
  Math.floor((monthNumber(today) - monthNumber(since)) / 12) + 1
