import type { Language } from './language'

export type Value = string | number | null | undefined

/** The names of the `{name}` placeholders in a text. */
export type Placeholders<Text extends string> = Text extends `${string}{${infer Name}}${infer Rest}`
  ? Name | Placeholders<Rest>
  : never

export type ValuesFor<Names extends string> = { readonly [Name in Names]: Value }

// biome-ignore lint/suspicious/noExplicitAny: only `any` lets an entry name exactly the values that it reads
export type Entry = string | ((values: any) => string)
export type Words = Readonly<Record<string, Entry>>

/** What an entry has to be told: its placeholders, or the members that its function reads. */
export type Needs<E extends Entry> = E extends string
  ? Placeholders<E>
  : E extends (values: infer V) => string
    ? keyof V & string
    : never

/** The words of a further language: the same keys, each with the same placeholders. */
type SameWords<Own extends Words, Other extends Words> = {
  readonly [Key in keyof Own]: Key extends keyof Other
    ? [Needs<Own[Key]>, Needs<Other[Key]>] extends [Needs<Other[Key]>, Needs<Own[Key]>]
      ? Other[Key]
      : { readonly placeholders: Needs<Own[Key]> }
    : Entry
} & { readonly [Key in Exclude<keyof Other, keyof Own>]: never }

export interface Dictionary<W extends Words = Words> {
  readonly en: W
  readonly de: { readonly [Key in keyof W]: Entry }
  readonly tr: { readonly [Key in keyof W]: Entry }
}

export type Translator<W extends Words = Words> = <Key extends keyof W & string>(
  key: Key,
  values?: ValuesFor<Needs<W[Key]>>,
) => string

/** Declares the words of a screen or part. A key or a placeholder that one language lacks fails the type check. */
export function defineWords<const En extends Words, const De extends Words, const Tr extends Words>(words: {
  readonly en: En
  readonly de: De & SameWords<En, De>
  readonly tr: Tr & SameWords<En, Tr>
}): Dictionary<En> {
  return words
}

/** Declares one language of a dictionary whose languages are loaded apart, against its English words. */
export const wordsLike =
  <En extends Words>() =>
  <const Own extends Words & SameWords<En, Own>>(words: Own): Own =>
    words

/** An entry with a form of its own for one: `oneOr('1 line', '{n} lines')`. Which value counts is named by `count`. */
export function oneOr<const One extends string, const Many extends string, const Count extends string = 'n'>(
  one: One,
  many: Many,
  count?: Count,
): (values: ValuesFor<Placeholders<One> | Placeholders<Many> | Count>) => string {
  const name = count ?? 'n'
  return (values) => {
    const byName: Readonly<Record<string, Value>> = values
    return fill(byName[name] === 1 || byName[name] === '1' ? one : many, byName)
  }
}

/**
 * A Turkish sentence with a month inside: without a day or a year it is written small there. The placeholder of the
 * month is `month`, and that of a second one is named by `other`.
 */
export function monthInside<const Text extends string>(
  text: Text,
  other?: Placeholders<Text>,
): (values: ValuesFor<Placeholders<Text>>) => string {
  return (values) => {
    const small = Object.entries<Value>(values).map(([name, value]) =>
      name === 'month' || name === other ? [name, String(value).toLocaleLowerCase('tr')] : [name, value],
    )
    return fill(text, Object.fromEntries(small))
  }
}

const fill = (text: string, values: Readonly<Record<string, Value>>) =>
  text.replace(/\{(\w+)\}/g, (_, name: string) => String(values[name] ?? ''))

/** A German ordinal at the end of a sentence keeps one full stop: "am 5.10.." is "am 5.10.". */
const fixOrdinals = (text: string) => text.replace(/(\d)\.\.(?=\s|$)/g, '$1.')

/** Fills a text as a translator does, for callers who find their text by other means than a key. */
export const fillWords = (text: string, values: Readonly<Record<string, Value>>) => fixOrdinals(fill(text, values))

export function makeTranslator<W extends Words>(dictionary: Dictionary<W>, language: Language): Translator<W> {
  return (key, values) => {
    const entry: Entry = dictionary[language][key]
    if (typeof entry === 'function') return fixOrdinals(entry(values ?? {}))
    return values ? fixOrdinals(fill(entry, values)) : entry
  }
}
