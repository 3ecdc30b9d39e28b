/** The languages of the interface, in the order of the switch. */
export const interfaceLanguages = ['en', 'de', 'tr'] as const
export type Language = (typeof interfaceLanguages)[number]

export const languageNames = { en: 'English', de: 'Deutsch', tr: 'Türkçe' } as const satisfies Record<Language, string>

export const localeTags = { en: 'en-GB', de: 'de-DE', tr: 'tr-TR' } as const satisfies Record<Language, string>

export const isLanguage = (value: unknown): value is Language =>
  interfaceLanguages.some((language) => language === value)
