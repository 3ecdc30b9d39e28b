import type { Language } from '@kavold/ui/core'

/** A text in the three languages. Every text that a client may read is one. */
export interface Text3 {
  readonly de: string
  readonly en: string
  readonly tr: string
}

/** The languages in the order in which a `Text3` holds them. */
export const languages = ['de', 'en', 'tr'] as const satisfies readonly Language[]
