import { dictionaryOf } from '@kavold/ui/core'
import type { systemOverlayEn } from './system.i18n.en'

/** What the overlays of the shell say: palette, hints, status of the data, keys, family, workspaces and person. */
export const systemOverlayWords = dictionaryOf<typeof systemOverlayEn>('src/overlays/system.i18n#0')
