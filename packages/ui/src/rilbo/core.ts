/** What the kit offers without a page: languages, dictionaries and the names of the lights. */
export * from './i18n/dictionary'
export * from './i18n/language'
export * from './light'
