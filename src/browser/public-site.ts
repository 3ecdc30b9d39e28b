import type { Language } from '@kavold/ui'

/** The product's public web site; empty when there is none. */
export const publicSite: string | undefined = import.meta.env.VITE_PUBLIC_SITE ?? 'https://www.kavold.example'

/** The domain of the product family, on which firms have their public pages. */
export const familyHost: string = import.meta.env.VITE_FAMILY_HOST ?? 'kavold.example'

export const publicSiteUrl = (language: Language): string =>
  `${publicSite ?? ''}/${language === 'en' ? '' : `${language}/`}`

/** Where an address under `landing` goes on to. */
export function landingTarget(
  path: string,
  base: string,
  query: string,
  fragment: string,
  site: string | undefined,
): string | undefined {
  const landing = `${base}landing`
  if (path !== landing && !path.startsWith(`${landing}/`)) return undefined
  // The host may serve pages of its own there; with the slash it was asked already.
  if (!site) return path === landing ? `${landing}/${query}${fragment}` : undefined
  const language = /^\/(de|tr)(?=\/|$)/.exec(path.slice(landing.length))?.[1]
  return `${site}/${language ? `${language}/` : ''}${query}${fragment}`
}
