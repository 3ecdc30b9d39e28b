import type { Translator } from '@kavold/ui'
import type { titleWords } from '../browser/titles.i18n'
import { settingsPlaces, workPlaces } from '../shell/rails'
import type { CommandOption } from './command-option'
import type { systemOverlayWords } from './system.i18n'

const places = [...workPlaces, ...settingsPlaces]

/** Adds what finds each screen of the rails by its own title, also where the palette has another name for it. */
export function withScreens(
  options: readonly CommandOption[],
  t: Translator<typeof systemOverlayWords.en>,
  titles: Translator<typeof titleWords.en>,
): readonly CommandOption[] {
  const unnamed = new Map(places.map((place) => [`/${place.id}`, place]))
  const named = options.map((option) => {
    const place = option.group === 'go' && 'to' in option ? unnamed.get(option.to) : undefined
    if (!place) return option
    unnamed.delete(`/${place.id}`)
    return { ...option, alias: titles(place.id) }
  })
  const others = [...unnamed.values()].map(({ id, icon }): CommandOption => {
    const title = titles(id)
    const preview = t('screenPreview', { title })
    return { id: `screen-${id}`, group: 'go', icon, title, tag: t('tagArea'), preview, typing: true, to: `/${id}` }
  })
  return [...named, ...others]
}
