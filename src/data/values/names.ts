import { tidy } from './tidy'

const withoutUmlauts = (name: string) =>
  name.toLowerCase().replaceAll('ä', 'ae').replaceAll('ö', 'oe').replaceAll('ü', 'ue').replaceAll('ß', 'ss')

const hyphenated = (text: string) => text.replace(/[^a-z0-9]+/g, '-').replace(/^-|-$/g, '')

/** The slug of a customer or contact: accented letters become their base letter. */
export const slugOf = (name: string): string =>
  hyphenated(
    withoutUmlauts(name)
      .normalize('NFD')
      .replace(/[\u0300-\u036f]/g, ''),
  ) || 'kunde'

/** The slug of a job, paper or price item; may be empty. */
export const plainSlug = (name: string): string => hyphenated(withoutUmlauts(name))

/** The first letters of the first and the last word. */
export function initialsOf(name: string): string {
  const words = name.split(/\s+/).filter((word) => word !== '')
  const ends = words.length > 1 ? [words.at(0), words.at(-1)] : words
  return ends.map((word) => word?.charAt(0).toUpperCase()).join('')
}

/** Whether a text has the word for a family in it, as names of private customers do. */
export const saysFamily = (text: string): boolean => /(?<!\p{L})(?:familie|family|ailesi)(?!\p{L})/iu.test(text)

export const lastNameOf = (name: string): string | undefined =>
  name
    .split(/\s+/)
    .filter((word) => !saysFamily(word))
    .at(-1)

/** How names are compared. */
export const normalizeName = (name: string): string => tidy(name).toLowerCase().replace(/\s+/g, ' ')

/** A private customer is often their own contact. */
export const isSameName = (a: string, b: string): boolean => normalizeName(a) === normalizeName(b)

/** The first sentence of a text as a title of at most 80 characters. */
export function firstSentence(text: string): string {
  const trimmed = tidy(text)
  const sentence = /^.*?[.!?](?=\s)/s.exec(trimmed)?.[0] ?? trimmed
  // Counted in whole characters, so that the cut never halves an emoji.
  const characters = [...sentence]
  return characters.length > 80 ? `${characters.slice(0, 77).join('').trimEnd()}...` : sentence
}
