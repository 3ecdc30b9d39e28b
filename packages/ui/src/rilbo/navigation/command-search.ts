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
  /** Another name that finds it. */
  alias?: string
  /** Says what choosing it does. */
  preview: string
  /** Offered only once something is typed. */
  typing?: boolean
}>

/** An option with its texts as a search compares them. */
type Findable<Option> = { readonly option: Option; readonly title: string; readonly text: string }

/** Finds an amount also as people type it, without the mark between its thousands. */
function withPlainAmounts(text: string): string {
  const plain = text.replace(/(?<=\d)[.,](?=\d{3})/g, '')
  return plain === text ? text : `${text} ${plain}`
}

export const findableCommands = <Option extends CommandOption>(options: readonly Option[]): Findable<Option>[] =>
  options.map((option) => ({
    option,
    title: fold(option.title),
    text: withPlainAmounts(fold(`${option.title} ${option.sub ?? ''} ${option.tag} ${option.alias ?? ''}`)),
  }))

/** Nobody reads further, and each one has to be drawn. */
const mostInGroup = 50

/** What a query finds, in the order of the groups. `query` has no blanks at its ends. */
export function findCommands<Option extends CommandOption>(commands: readonly Findable<Option>[], query: string) {
  const wanted = fold(query)
  const hits = commands.filter(({ option, text }) => (wanted === '' ? !option.typing : text.includes(wanted)))
  return commandGroups.flatMap((group) => {
    const found = hits.filter(({ option }) => option.group === group)
    // A client's own entry must not be lost behind all the invoices that name the client.
    const first = found.length > mostInGroup ? found.toSorted(byTitle(wanted)).slice(0, mostInGroup) : found
    return first.map(({ option }) => option)
  })
}

const byTitle = (wanted: string) => (a: Findable<unknown>, b: Findable<unknown>) =>
  Number(b.title.includes(wanted)) - Number(a.title.includes(wanted))
