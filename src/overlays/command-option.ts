import type { CommandOption as BarOption, Translator } from '@kavold/ui'
import type { Path } from '@kavold/ui/core'
import type { Format } from '../blocks/format'
import type { Search } from '../browser/search'
import type { World } from '../data/records/world'
import type { CivilDate } from '../data/values/dates'
import type { systemOverlayWords } from './system.i18n'

/** An entry of the palette leads to a screen or opens another overlay. */
export type CommandOption = BarOption &
  ({ readonly to: Path; readonly search?: Search } | { readonly overlay: 'ov-sample' | 'ov-new-offer' })

/** What every entry is made of. */
export interface Setting {
  readonly world: World
  readonly today: CivilDate
  readonly t: Translator<typeof systemOverlayWords.en>
  readonly format: Format
}
