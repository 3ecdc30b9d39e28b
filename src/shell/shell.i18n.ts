import { dictionaryOf } from '@kavold/ui/core'
import type { shellEn } from './shell.i18n.en'

/** What the shells say around every screen. */
export const shellWords = dictionaryOf<typeof shellEn>('src/shell/shell.i18n#0')
