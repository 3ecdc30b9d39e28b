import type { Language } from '@kavold/ui'
import { fetchCode } from '../../browser/fetch-code'

const modules = { en: () => import('./en'), de: () => import('./de'), tr: () => import('./tr') }

/** Loads the words of the start-up path in a language, once. A module registers them as it is loaded. */
export const loadLanguage = async (language: Language): Promise<void> => {
  await fetchCode(modules[language])
}
