import { dictionaryOf } from '@kavold/ui/core'
import type { stateEn } from './states.i18n.en'

/** The demo states: their names, their notices and what the sample data are. */
export const stateWords = dictionaryOf<typeof stateEn>('src/states/states.i18n#0')
