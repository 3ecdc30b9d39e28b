/*
 * German words for an address that names no page, typed against the English entry.
 */
import { wordsLike } from '@kavold/ui/core'
import type { notFoundEn } from './not-found.i18n.en'

export const notFoundDe = wordsLike<typeof notFoundEn>()({
  title: 'Diese Seite gibt es nicht',
  sub: 'Die Adresse stimmt nicht oder die Seite wurde verschoben. Nichts ist verloren.',
  home: 'Zum Start',
})
