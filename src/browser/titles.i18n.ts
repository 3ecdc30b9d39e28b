import { dictionaryOf } from '@kavold/ui/core'
import type { titleEn } from './titles.i18n.en'

/** The titles of the screens, and of the settings area. */
export const titleWords = dictionaryOf<typeof titleEn>('src/browser/titles.i18n#0')
