import { dictionaryOf } from '@kavold/ui/core'
import type { leerEn } from './leer.i18n.en'

/** The offers before the first one, and the rows of the sample board. */
export const leerWords = dictionaryOf<typeof leerEn>('src/states/leer.i18n#0')
