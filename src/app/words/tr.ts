/*
 * Registers the Turkish words of the start-up path when load.ts imports it for 'tr'. There is
 * nothing to call: the registrations run once, as the module is first evaluated. Every id has to
 * match the one in de.ts and en.ts to the letter, since it is a plain string that no import
 * checks.
 */
import { registerWords } from '@kavold/ui'
import { kitStrings } from '@kavold/ui/kit-strings.tr'
import { titleTr } from '../../browser/titles.i18n.tr'
import { errorTr } from '../../data/errors.i18n.tr'
import { systemOverlayTr } from '../../overlays/system.i18n.tr'
import { notFoundTr } from '../../screens/not-found.i18n.tr'
import { shellTr } from '../../shell/shell.i18n.tr'
import { emptyTr } from '../../states/empty.i18n.tr'
import { leerTr } from '../../states/leer.i18n.tr'
import { stateTr } from '../../states/states.i18n.tr'

registerWords('src/browser/titles.i18n#0', 'tr', titleTr)
registerWords('src/shell/shell.i18n#0', 'tr', shellTr)
registerWords('src/overlays/system.i18n#0', 'tr', systemOverlayTr)
registerWords('src/data/errors.i18n#0', 'tr', errorTr)
registerWords('src/states/states.i18n#0', 'tr', stateTr)
registerWords('src/states/empty.i18n#0', 'tr', emptyTr)
registerWords('src/states/leer.i18n#0', 'tr', leerTr)
registerWords('src/screens/not-found.i18n#0', 'tr', notFoundTr)
registerWords('../packages/ui/src/rilbo/kit-strings#0', 'tr', kitStrings)
