import {
  type Cover,
  type CoverItem,
  coverItemRights,
  coverItems,
  isGuest,
  type Person,
  type Right,
  rightsOf,
} from '../../records/people'
import type { World } from '../../records/world'
import { addDays, type CivilDate, isoWeekday } from '../../values/dates'
import { standingCovers } from './team'

/** The first Monday after the day. */
export const nextMonday = (day: CivilDate): CivilDate => addDays(day, 8 - isoWeekday(day))

/** Everybody who can take over something from the person. */
export const coverRecipients = (world: World, from: string): readonly Person[] =>
  [...world.people.values()].filter((person) => !isGuest(person) && person.id !== from)

/** The absence that falls into the period: whoever hands their own tasks over isn't there. */
export const absenceIn = (world: World, personId: string, start: CivilDate, end: CivilDate): Cover | undefined =>
  standingCovers(world, personId).find((cover) => cover.start <= end && cover.end >= start)

/** Who takes over unless somebody is chosen: one who is there and may do something of it, the office first. */
export function likelyRecipient(world: World, from: string, start: CivilDate, end: CivilDate): Person | undefined {
  const recipients = coverRecipients(world, from)
  const present = recipients.filter(
    ({ id }) =>
      !absenceIn(world, id, start, end) && coverTasks(world, from, id).some(({ lacking }) => lacking === 'nobody'),
  )
  const candidates = present.length > 0 ? present : recipients
  return candidates.find(({ role }) => role === 'office') ?? candidates[0]
}

export interface CoverTask {
  readonly item: CoverItem
  /** Who lacks the right that the task takes; nobody when it can be handed over. */
  readonly lacking: 'giver' | 'recipient' | 'nobody'
}

export function coverTasks(world: World, from: string, to: string): readonly CoverTask[] {
  const giver = rightsOf(world.people.get(from))
  const recipient = rightsOf(world.people.get(to))
  return coverItems.map((item) => {
    const right = coverItemRights[item]
    return { item, lacking: !giver[right] ? 'giver' : !recipient[right] ? 'recipient' : 'nobody' }
  })
}

export const onlyOwnerMay = ({ people, workspace }: World, right: Right): boolean =>
  [...people.values()].every((person) => person.id === workspace.ownerId || !rightsOf(person)[right])
