/*
 * Words for the note that names empty fields; `{what}` takes their joined names.
 */
import { defineWords } from '@kavold/ui/core'

export const missingWords = defineWords({
  en: { missing: 'Missing: {what}', about: 'what it is about' },
  de: { missing: 'Fehlt: {what}', about: 'worum es geht' },
  tr: { missing: 'Eksik: {what}', about: 'konu' },
})
