/*
 * Turns the means stored with a confirmation into words, by way of a key of the evidence words.
 */
import type { Translator } from '@kavold/ui/core'
import type { Confirmation } from '../data/records/offers'
import type { evidenceWords } from './evidence.i18n'

/**
 * A new means fails to compile until it has a key here.
 */
const meansKeys = {
  'link-code': 'means_link_code',
  'on-site': 'means_on_site',
} as const satisfies Record<Confirmation['means'], keyof (typeof evidenceWords)['en']>

/** How the client who confirmed was known. */
export const meansWord = (t: Translator<(typeof evidenceWords)['en']>, means: Confirmation['means']): string =>
  t(meansKeys[means])
