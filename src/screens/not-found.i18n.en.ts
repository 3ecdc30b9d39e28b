/*
 * English words for an address that names no page; their type guides the translations.
 */
import type { Words } from '@kavold/ui/core'

export const notFoundEn = {
  title: 'This page does not exist',
  sub: 'The address is wrong or the page has moved. Nothing is lost.',
  home: 'Go to Start',
} as const satisfies Words
