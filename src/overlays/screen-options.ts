/*
 * Makes each screen of the rails findable by its title and its rail word. Options that already
 * lead to such a screen get both as an alias; the screens left over become options of their own
 * that show only while one types.
 */
import type { Translator } from '@kavold/ui'
import type { titleWords } from '../browser/titles.i18n'
import { settingsPlaces, workPlaces } from '../shell/rails'
import type { shellWords } from '../shell/shell.i18n'
import type { CommandOption } from './command-option'
import type { systemOverlayWords } from './system.i18n'

const places = [...workPlaces, ...settingsPlaces]

/**
 * Adds what finds each screen of the rails by its own title and by its word there, also where the palette has another
 * name for it.
 */
export function withScreens(
  options: readonly CommandOption[],
  t: Translator<typeof systemOverlayWords.en>,
  titles: Translator<typeof titleWords.en>,
  rail: Translator<typeof shellWords.en>,
): readonly CommandOption[] {
  // Keyed by path to match option.to. A place named twice in the rails counts once.
  const unnamed = new Map(places.map((place) => [`/${place.id}`, place]))
  const named = options.map((option) => {
    const place = option.group === 'go' && 'to' in option ? unnamed.get(option.to) : undefined
    if (!place) return option
    // Whatever remains in the map gets its own entry below, so the named options have to be gone
    // through first. If two options lead to one screen, only the first gets the alias.
    unnamed.delete(`/${place.id}`)
    return { ...option, alias: `${titles(place.id)}, ${rail(place.word)}` }
  })
  const others = [...unnamed.values()].map(({ id, icon, word }): CommandOption => {
    const title = titles(id)
    const texts = { title, alias: rail(word), tag: t('tagArea'), preview: t('screenPreview', { title }) }
    return { id: `screen-${id}`, group: 'go', icon, ...texts, typing: true, to: `/${id}` }
  })
  return [...named, ...others]
}
