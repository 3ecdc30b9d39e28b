import type { Dictionary, Words } from './dictionary'
import type { Language } from './language'

/** The dictionaries of the start-up path, whose words are loaded one language at a time. */
const registry = new Map<string, Partial<Record<Language, Words>>>()

/** A key is the path of the dictionary's module from the application's root, then `#0`. */
export function registerWords(key: string, language: Language, words: Words): void {
  registry.set(key, { ...registry.get(key), [language]: words })
}

/** A handle on a registered dictionary. It may be made before any words are there: only looking one up needs them. */
export function dictionaryOf<W extends Words>(key: string): Dictionary<W> {
  const wordsIn = (language: Language) => {
    const words = registry.get(key)?.[language]
    if (words) return words as W
    throw new Error(`The words of ${key} in ${language} are not loaded yet: loadLanguage("${language}") comes first.`)
  }
  return {
    get en() {
      return wordsIn('en')
    },
    get de() {
      return wordsIn('de')
    },
    get tr() {
      return wordsIn('tr')
    },
  }
}
