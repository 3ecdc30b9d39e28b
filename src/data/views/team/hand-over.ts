import { type CoverItem, coverItemRights, coverItems, isGuest, type Person, rightsOf } from '../../records/people'
import type { World } from '../../records/world'
import { addDays, type CivilDate, isoWeekday } from '../../values/dates'

/** The first Monday after the day. */
export const nextMonday = (day: CivilDate): CivilDate => addDays(day, 8 - isoWeekday(day))

/** Everybody who can take over something from the person. */
export const coverRecipients = (world: World, from: string): readonly Person[] =>
  [...world.people.values()].filter((person) => !isGuest(person) && person.id !== from)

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
