import { dictionaryOf } from '@kavold/ui/core'
import type { notFoundEn } from './not-found.i18n.en'

/** An address that names no page. */
export const notFoundWords = dictionaryOf<typeof notFoundEn>('src/screens/not-found.i18n#0')
