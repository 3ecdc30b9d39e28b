/*
 * Builds the rows of facts shown for a paper, and the sentences in them. `paperFacts` puts the
 * rows in a fixed order and leaves out those for which the paper has nothing, while the helpers
 * turn expiry, asking customers and recipients into text. Nothing is stored: the result follows
 * from the paper, the world and the language passed in.
 */
import type { KeyValueRow } from '@kavold/ui'
import type { Format } from '../blocks/format'
import type { Paper } from '../data/records/papers'
import type { World } from '../data/records/world'
import { type CivilDate, stampDate } from '../data/values/dates'
import { paperRecipients } from '../data/views/papers/paper-recipients'
import { type PaperOnPage, paperOnPage } from '../data/views/profile/profile'
import type { FolderTranslator } from './state-text'

/**
 * `satisfies` makes the type check fail when a new state has no entry here, and `as const` keeps
 * the values as exact word keys that the translator accepts.
 */
const profileWords = {
  off: 'kvProfileOff',
  leaving: 'kvProfileLeaving',
  waiting: 'kvProfileOn',
  public: 'kvProfilePublished',
  expired: 'kvProfileExpired',
} as const satisfies Record<PaperOnPage, string>

/** What is known of a paper, from its dates to who has it. */
export function paperFacts(
  paper: Paper,
  world: World,
  t: FolderTranslator,
  format: Format,
  nameOf: (personId: string) => string,
): readonly KeyValueRow[] {
  const { validFrom, issuer, contents } = paper
  // An empty text means that no known customer asks for the paper, and the row is then left out.
  const required = requiredText(paper, world, t, format)
  return [
    ...(validFrom ? [{ dt: t('kvFrom'), dd: format.date(validFrom, 'numeric') }] : []),
    { dt: t('kvUntil'), dd: expiryText(paper, t, format, nameOf) },
    { dt: t('kvIssuer'), dd: issuer },
    ...(contents ? [{ dt: t('kvContents'), dd: format.text(contents) }] : []),
    ...(required ? [{ dt: t('kvRequired'), dd: required }] : []),
    { dt: t('kvReceived'), dd: receivedText(paper, world, t, format) },
    { dt: t('kvProfile'), dd: t(profileWords[paperOnPage(world, paper)]) },
  ]
}

function expiryText(
  { validUntil, confirmed }: Paper,
  t: FolderTranslator,
  format: Format,
  nameOf: (personId: string) => string,
): string {
  const date = validUntil && format.date(validUntil, 'numeric')
  // Four wordings come from two questions, whether the dates are confirmed and whether there is an
  // end date. Without a confirmation there is no name or day to give, so this has to come before
  // `confirmed` is read.
  if (!confirmed) return date ? t('kvUntilOpen', { date }) : t('kvUntilNoneOpen')
  const by = { name: nameOf(confirmed.by), on: format.date(stampDate(confirmed.at), 'numeric') }
  return date ? t('kvUntilConfirmed', { date, ...by }) : t('kvUntilNone', by)
}

/** The names of the customers that ask for a paper, with every tender or once. */
export const askingCustomers = (paper: Paper, world: World, how: 'always' | 'asked'): readonly string[] =>
  paper.requiredBy.flatMap((requirement) => {
    // A requirement of the other kind, or one whose customer the world does not have, gives an
    // empty list and so disappears from the result.
    const customer = requirement.how === how ? world.customers.get(requirement.customerId) : undefined
    return customer ? [customer.name] : []
  })

function requiredText(paper: Paper, world: World, t: FolderTranslator, format: Format): string {
  const sentence = (how: 'always' | 'asked', key: 'kvRequiredAlways' | 'kvRequiredAsked') => {
    const names = askingCustomers(paper, world, how)
    return names.length > 0 ? t(key, { names: format.list(names) }) : ''
  }
  const always = sentence('always', 'kvRequiredAlways')
  const asked = sentence('asked', 'kvRequiredAsked')
  // With one kind of customer its sentence stands alone, with both they go into a joint one, and
  // with neither the result is the empty string.
  return always && asked ? t('kvRequiredBoth', { always, asked }) : always || asked
}

function receivedText(paper: Paper, world: World, t: FolderTranslator, format: Format): string {
  // The first recipient is told as the latest, so this relies on the order in which
  // `paperRecipients` lists them.
  const [last, ...earlier] = paperRecipients(world, paper.id)
  if (!last) return t('kvReceivedNone')
  const day = (date: CivilDate) => format.dated(date, stampDate(world.now))
  const told = ({ name, on }: typeof last) => t('kvReceivedFirst', { name, date: day(on) })
  // Opening and loading are told for the latest recipient only. These parts are joined without a
  // space, so their texts have to bring their own beginnings.
  const first = [
    told(last),
    last.opened && t('kvReceivedOpened', { date: day(last.opened) }),
    last.loaded && t('kvReceivedLoaded', { date: day(last.loaded) }),
  ]
  // The part about earlier recipients is false when there are none and is filtered out. The full
  // stops are added before joining, so a sentence that ends in a date such as '5.10.' does not get
  // a second one.
  return [
    first.filter(Boolean).join(''),
    earlier.length > 0 && t('kvReceivedBefore', { list: format.list(earlier.map(told)) }),
  ]
    .filter((sentence) => sentence !== false)
    .map(withFullStop)
    .join(' ')
}

/** A German date brings the full stop along. */
export const withFullStop = (sentence: string): string => (sentence.endsWith('.') ? sentence : `${sentence}.`)
