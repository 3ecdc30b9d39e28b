/*
 * Words for the preview's head: its title and the label of the language choice.
 */
import { defineWords } from '@kavold/ui/core'

export const previewWords = defineWords({
  en: { preview: 'Preview', language: 'Language of the preview' },
  de: { preview: 'Vorschau', language: 'Sprache der Vorschau' },
  tr: { preview: 'Önizleme', language: 'Önizlemenin dili' },
})
