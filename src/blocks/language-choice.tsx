/*
 * Offers each entry of `languages` as one segment, named in the reader's language. It keeps no
 * state: the caller holds the chosen one and hears of another.
 */
import { type Language, useWords } from '@kavold/ui'
import { languages } from '../data/values/text3'
import { languageWords } from './languages.i18n'
import { Segments } from './segments'

interface LanguageChoiceProps {
  readonly label: string
  readonly chosen: Language
  readonly onChoose: (language: Language) => void
}

/** In which language a text is read or written. */
export function LanguageChoice(props: LanguageChoiceProps) {
  const t = useWords(languageWords)
  return <Segments {...props} options={languages.map((value) => ({ value, text: t(value) }))} />
}
