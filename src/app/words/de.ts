/*
 * Gives the German words of the start-up path to the ui package. The work happens while the module
 * is being loaded, and nothing is exported, so importing it is enough; load.ts does that on
 * demand. Each call ties one table to its id and to 'de'. The ids are the same strings in en.ts
 * and tr.ts, so a new table needs its line in all three.
 */
import { registerWords } from '@kavold/ui'
import { kitStrings } from '@kavold/ui/kit-strings.de'
import { titleDe } from '../../browser/titles.i18n.de'
import { errorDe } from '../../data/errors.i18n.de'
import { systemOverlayDe } from '../../overlays/system.i18n.de'
import { notFoundDe } from '../../screens/not-found.i18n.de'
import { shellDe } from '../../shell/shell.i18n.de'
import { emptyDe } from '../../states/empty.i18n.de'
import { leerDe } from '../../states/leer.i18n.de'
import { stateDe } from '../../states/states.i18n.de'

registerWords('src/browser/titles.i18n#0', 'de', titleDe)
registerWords('src/shell/shell.i18n#0', 'de', shellDe)
registerWords('src/overlays/system.i18n#0', 'de', systemOverlayDe)
registerWords('src/data/errors.i18n#0', 'de', errorDe)
registerWords('src/states/states.i18n#0', 'de', stateDe)
registerWords('src/states/empty.i18n#0', 'de', emptyDe)
registerWords('src/states/leer.i18n#0', 'de', leerDe)
registerWords('src/screens/not-found.i18n#0', 'de', notFoundDe)
registerWords('../packages/ui/src/rilbo/kit-strings#0', 'de', kitStrings)
