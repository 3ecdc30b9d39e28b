import { dictionaryOf } from '@kavold/ui/core'
import type { emptyEn } from './empty.i18n.en'

/** The first step of every area in a new workspace, and the sample beside it. */
export const emptyWords = dictionaryOf<typeof emptyEn>('src/states/empty.i18n#0')
