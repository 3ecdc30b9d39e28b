/*
 * Registers the English words of the start-up path as a side effect of being loaded, with no
 * exports. An id names the same table in each of the three language modules, and only the second
 * argument and the words differ. If an id is changed here alone, the English words end up under
 * another id than the German and Turkish ones.
 */
import { registerWords } from '@kavold/ui'
import { kitStrings } from '@kavold/ui/kit-strings.en'
import { titleEn } from '../../browser/titles.i18n.en'
import { errorEn } from '../../data/errors.i18n.en'
import { systemOverlayEn } from '../../overlays/system.i18n.en'
import { notFoundEn } from '../../screens/not-found.i18n.en'
import { shellEn } from '../../shell/shell.i18n.en'
import { emptyEn } from '../../states/empty.i18n.en'
import { leerEn } from '../../states/leer.i18n.en'
import { stateEn } from '../../states/states.i18n.en'

registerWords('src/browser/titles.i18n#0', 'en', titleEn)
registerWords('src/shell/shell.i18n#0', 'en', shellEn)
registerWords('src/overlays/system.i18n#0', 'en', systemOverlayEn)
registerWords('src/data/errors.i18n#0', 'en', errorEn)
registerWords('src/states/states.i18n#0', 'en', stateEn)
registerWords('src/states/empty.i18n#0', 'en', emptyEn)
registerWords('src/states/leer.i18n#0', 'en', leerEn)
registerWords('src/screens/not-found.i18n#0', 'en', notFoundEn)
registerWords('../packages/ui/src/rilbo/kit-strings#0', 'en', kitStrings)
