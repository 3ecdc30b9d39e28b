import { fold, type Language } from '@kavold/ui/core'
import { customerName } from '../data/records/customers'
import type { World } from '../data/records/world'
import type { AskReference } from '../data/views/tuvi/answer-kinds'

/** A record that can be named in a question. */
export interface MentionOption extends AskReference {
  /** What it is called in the list. A person stands for the customer. */
  readonly word: AskReference['kind'] | 'person'
  /** Where the person works. */
  readonly customer?: string
}

/** `@` names records, `#` papers. */
type MentionTrigger = '@' | '#'

interface Mention {
  readonly trigger: MentionTrigger
  readonly query: string
  /** The text without the mention. */
  readonly before: string
}

/** What is being named at the end of the text. A trigger within a word, as in an address, names nothing. */
export function findMention(text: string): Mention | undefined {
  const [found, trigger, query] = /(?<!\S)([@#])([^\s@#]*)$/.exec(text) ?? []
  if (found === undefined || query === undefined) return undefined
  return { trigger: trigger === '#' ? '#' : '@', query, before: text.slice(0, -found.length) }
}

type Fits = (...texts: readonly string[]) => boolean

const papers = (world: World, language: Language, fits: Fits): readonly MentionOption[] =>
  [...world.papers.values()]
    .filter(({ title, issuer }) => fits(title[language], issuer))
    .map(({ id, title }) => ({ kind: 'paper', word: 'paper', id, label: title[language] }))

const invoices = (world: World, fits: Fits): readonly MentionOption[] =>
  [...world.invoices.values()].flatMap(({ id, number, customerId }) =>
    number !== null && fits(number, customerName(world, customerId))
      ? [{ kind: 'invoice', word: 'invoice', id, label: number }]
      : [],
  )

const offers = (world: World, language: Language, fits: Fits): readonly MentionOption[] =>
  [...world.offers.values()]
    .filter(({ number, customerId, title }) => fits(number, customerName(world, customerId), title[language]))
    .map(({ id, number }) => ({ kind: 'offer', word: 'offer', id, label: number }))

/** Each customer with the people there. */
const customers = (world: World, fits: Fits, withPeople: boolean): readonly MentionOption[] =>
  [...world.customers.values()].flatMap(({ id, name, contacts }): readonly MentionOption[] => [
    ...(fits(name) ? [{ kind: 'customer', word: 'customer', id, label: name } as const] : []),
    ...contacts
      .filter((contact) => withPeople && fits(contact.name))
      .map((contact) => ({ kind: 'customer', word: 'person', id, label: contact.name, customer: name }) as const),
  ])

const shownOptions = 6

export function mentionOptions(
  world: World,
  query: string,
  language: Language,
  trigger: MentionTrigger,
): readonly MentionOption[] {
  const wanted = fold(query)
  const fits: Fits = (...texts) => fold(texts.join(' ')).includes(wanted)
  const options =
    trigger === '#'
      ? papers(world, language, fits)
      : [...invoices(world, fits), ...offers(world, language, fits), ...customers(world, fits, wanted !== '')]
  return options.slice(0, shownOptions)
}
