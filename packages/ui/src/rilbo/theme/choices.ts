import type { KitStrings } from '../kit-strings'

/** Day, night and outdoors. */
export type Theme = 'tag' | 'nacht' | 'draussen'
export type ThemeChoice = 'auto' | Theme

/** In the order of the switch, each with the kit's word for it. */
export const themeChoices = [
  { choice: 'auto', word: 'themeAuto' },
  { choice: 'tag', word: 'themeDay' },
  { choice: 'nacht', word: 'themeNight' },
  { choice: 'draussen', word: 'themeOutdoors' },
] as const satisfies readonly { choice: ThemeChoice; word: keyof KitStrings }[]

export const isThemeChoice = (value: unknown): value is ThemeChoice =>
  themeChoices.some(({ choice }) => choice === value)

/** An address can hold the theme for one page, as captures and embedded pages need it. `auto` holds nothing. */
export function themeInAddress(search: string): Theme | undefined {
  const named = /[?&]theme=(tag|nacht|draussen)(?=&|$)/.exec(search)?.[1]
  return isThemeChoice(named) && named !== 'auto' ? named : undefined
}
