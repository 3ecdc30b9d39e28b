import { dictionaryOf } from './i18n/registry'
import type { kitStrings } from './kit-strings.en'

export type KitStrings = typeof kitStrings

const kitStringsKey = '../packages/ui/src/rilbo/kit-strings#0'

/** The kit's own words. A component that is given a text by its caller shows that one instead. */
export const kitWords = dictionaryOf<KitStrings>(kitStringsKey)
