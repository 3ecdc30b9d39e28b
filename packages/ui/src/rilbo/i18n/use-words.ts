/*
 * Ties React components to the current language, which lives outside React: a switch notifies the
 * subscribers, and each component using these hooks renders again with a translator for the new
 * language.
 */
import { useMemo, useSyncExternalStore } from 'react'
import { type KitStrings, kitWords } from '../kit-strings'
import { getLanguage, subscribeLanguage } from './current-language'
import { type Dictionary, makeTranslator, type Translator, type Words } from './dictionary'
import type { Language } from './language'

export const useLanguage = (): Language => useSyncExternalStore(subscribeLanguage, getLanguage, getLanguage)

export function useWords<W extends Words>(dictionary: Dictionary<W>): Translator<W> {
  const language = useLanguage()
  // The translator keeps its identity until the dictionary or language changes, so dictionaries
  // are best declared outside components.
  return useMemo(() => makeTranslator(dictionary, language), [dictionary, language])
}

export const useKitWords = (): Translator<KitStrings> => useWords(kitWords)
