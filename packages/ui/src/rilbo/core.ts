/** What the kit offers without a page: languages, dictionaries, the names of the lights and the fold for searches. */
export * from './app'
export * from './fold'
export * from './i18n/dictionary'
export * from './i18n/language'
export * from './i18n/registry'
export type { IconName } from './icons/drawings'
export * from './light'
