import type { Language } from '@kavold/ui/core'
import { tidy } from './tidy'

/** A text in the three languages. Every text that a client may read is one. */
export interface Text3 {
  readonly de: string
  readonly en: string
  readonly tr: string
}

/** The languages in the order in which a `Text3` holds them. */
export const languages = ['de', 'en', 'tr'] as const satisfies readonly Language[]

export const text3 = (de: string, en: string, tr: string): Text3 => ({ de, en, tr })

/** A text that is worked out for each language. */
export const text3From = (write: (language: Language) => string): Text3 => text3(write('de'), write('en'), write('tr'))

/** For names, and for what a person typed in one language. */
export const text3Same = (text: string): Text3 => text3(text, text, text)

export const isText3 = (value: unknown): value is Text3 =>
  typeof value === 'object' &&
  value !== null &&
  languages.every((language) => typeof Reflect.get(value, language) === 'string')

export const textIn = (text: Text3, language: Language): string => text[language]

export const text3Equal = (a: Text3, b: Text3): boolean => languages.every((language) => a[language] === b[language])

/** Trimmed, with the German text where a translation is missing. */
export function trimText3(text: Text3): Text3 {
  const de = tidy(text.de)
  return text3(de, tidy(text.en) || de, tidy(text.tr) || de)
}

/** Without the translations that only repeat the German text: they follow it when it changes. */
export const withoutCopies = ({ de, en, tr }: Text3): Text3 => text3(de, en === de ? '' : en, tr === de ? '' : tr)

/** Fills the `{name}` placeholders of a text; one without a value becomes empty. */
export const fillText = (
  text: string,
  values: Readonly<Record<string, string | number | null | undefined>> = {},
): string => text.replace(/\{(\w+)\}/g, (_, name: string) => String(values[name] ?? ''))
