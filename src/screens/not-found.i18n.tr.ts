/*
 * Turkish words for an address that names no page, typed against the English entry.
 */
import { wordsLike } from '@kavold/ui/core'
import type { notFoundEn } from './not-found.i18n.en'

export const notFoundTr = wordsLike<typeof notFoundEn>()({
  title: 'Bu sayfa yok',
  sub: 'Adres yanlış ya da sayfa taşındı. Hiçbir şey kaybolmadı.',
  home: 'Başlangıca gidin',
})
