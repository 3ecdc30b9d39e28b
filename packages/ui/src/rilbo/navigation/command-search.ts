import { fold } from '../fold'
import type { IconName } from '../icons/drawings'
import type { Props } from '../props'

export const commandGroups = ['go', 'do', 'find'] as const
export type CommandGroup = (typeof commandGroups)[number]

export type CommandOption = Props<{
  id: string
  group: CommandGroup
  icon: IconName
  title: string
  sub?: string
  tag: string
  /** Says what choosing it does. */
  preview: string
  /** Offered only once something is typed. */
  typing?: boolean
}>

/** What a query finds, in the order of the groups. `query` has no blanks at its ends. */
export function findCommands<Option extends CommandOption>(options: readonly Option[], query: string): Option[] {
  const wanted = fold(query)
  const hits = options.filter((option) =>
    wanted === '' ? !option.typing : fold(`${option.title} ${option.sub ?? ''} ${option.tag}`).includes(wanted),
  )
  return commandGroups.flatMap((group) => hits.filter((hit) => hit.group === group))
}
