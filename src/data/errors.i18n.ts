import { dictionaryOf } from '@kavold/ui/core'
import type { errorEn } from './errors.i18n.en'

/** The sentences that a refused command becomes. */
export const errorWords = dictionaryOf<typeof errorEn>('src/data/errors.i18n#0')
