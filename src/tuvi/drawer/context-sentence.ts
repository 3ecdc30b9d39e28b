/*
 * Words the drawer's subtitle from the screen context: either the title of the screen, or the kind
 * and label of the open record and, where known, who it concerns.
 */
import type { Translator } from '@kavold/ui'
import type { ScreenId } from '../../browser/place'
import type { titleEn } from '../../browser/titles.i18n.en'
import type { ScreenContext } from '../../data/views/tuvi/screen-context'
import type { AskTranslator } from '../ask.i18n'

/** Says where the person stands. */
export function contextSentence(
  context: ScreenContext<ScreenId>,
  t: AskTranslator,
  titles: Translator<typeof titleEn>,
): string {
  if (context.kind === 'screen') return t('ctxScreen', { screen: titles(context.screen) })
  const { record, label, who } = context
  // The comma belongs to the name: `Adler` becomes `, Adler`, and without a name no stray comma is
  // left.
  return t('ctxRecord', { kind: t(`rec_${record}`), label, who: who && `, ${who}` })
}
