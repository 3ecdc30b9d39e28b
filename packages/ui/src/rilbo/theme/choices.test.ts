/*
 * Checks that only a parameter named exactly `theme`, with a whole theme name, counts, wherever it
 * stands.
 */
import { expect, it } from 'vitest'
import { themeInAddress } from './choices'

it.each([
  ['?theme=nacht', 'nacht'],
  ['?a=1&theme=draussen&b', 'draussen'],
  ['?theme=auto', undefined],
  ['?theme=tagx', undefined],
  ['?subtheme=tag', undefined],
])('reads the theme that %s holds', (search, theme) => {
  expect(themeInAddress(search)).toBe(theme)
})
