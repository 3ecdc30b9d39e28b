import { type Language, makeTranslator, type Translator } from '@kavold/ui'
import { type Format, makeFormat } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { documentWords } from './document.i18n'

/** The words and formats of one language in which documents leave the office. */
export interface DocHandle {
  readonly lang: Language
  readonly t: Translator<(typeof documentWords)['en']>
  readonly format: Format
}

const makeDoc = (lang: Language): DocHandle => ({
  lang,
  t: makeTranslator(documentWords, lang),
  format: makeFormat(lang),
})

const docs = { de: makeDoc('de'), en: makeDoc('en'), tr: makeDoc('tr') } satisfies Record<Language, DocHandle>

/** For everything that clients read: it speaks the workspace's document language, whatever the interface speaks. */
export const useDoc = (world: World, language: Language = world.workspace.documentLanguage): DocHandle => docs[language]
