/*
 * Checks landingTarget with base `/`: a language counts only as a whole segment, so `/landing/dex`
 * goes to the plain site, and whatever follows the language is dropped while query and fragment
 * stay.
 */
import { expect, it } from 'vitest'
import { landingTarget } from './public-site'

const site = 'https://www.kavold.example'

it.each([
  ['/landing', site, `${site}/?a=1#b`],
  ['/landing/de/preise', site, `${site}/de/?a=1#b`],
  ['/landing/tr', site, `${site}/tr/?a=1#b`],
  ['/landing/dex', site, `${site}/?a=1#b`],
  ['/landingpage', site, undefined],
  ['/landing', undefined, '/landing/?a=1#b'],
  // Asked once with the slash, the page isn't loaded for ever.
  ['/landing/', undefined, undefined],
])('%s with the site %s goes on to %s', (path, publicSite, target) => {
  expect(landingTarget(path, '/', '?a=1', '#b', publicSite)).toBe(target)
})
