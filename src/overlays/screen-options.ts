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
  const leadsTo = (option: CommandOption, id: string) =>
    option.group === 'go' && 'to' in option && option.to === `/${id}`
  const named = options.map((option) => {
    const place = places.find(({ id }) => leadsTo(option, id))
    return place ? { ...option, alias: titles(place.id) } : option
  })
  const others = places
    .filter(({ id }) => !options.some((option) => leadsTo(option, id)))
    .map(({ id, icon }): CommandOption => {
      const title = titles(id)
      const preview = t('screenPreview', { title })
      return { id: `screen-${id}`, group: 'go', icon, title, tag: t('tagArea'), preview, typing: true, to: `/${id}` }
    })
  return [...named, ...others]
}
