import { defineWords } from '@kavold/ui/core'

/** What the reader calls each language. The languages' own names are the kit's. */
export const languageWords = defineWords({
  en: { de: 'German', en: 'English', tr: 'Turkish' },
  de: { de: 'Deutsch', en: 'Englisch', tr: 'Türkisch' },
  tr: { de: 'Almanca', en: 'İngilizce', tr: 'Türkçe' },
})
