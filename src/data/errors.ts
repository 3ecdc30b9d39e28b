/*
 * Turns a DomainError into a sentence: its code picks the template, its facts fill it.
 */
import { fillWords, type Language, type Words } from '@kavold/ui/core'
import { errorWords } from './errors.i18n'
import type { DomainError } from './store/errors'
import { formatMoney } from './values/format'

type Facts = Record<string, string | number>

/** The sentence that a refused command becomes. */
export function errorMessage({ code, facts }: DomainError, language: Language): string {
  const words: Words = errorWords[language]
  const wordOf = (key: string) => {
    const word = Object.hasOwn(words, key) ? words[key] : undefined
    return typeof word === 'string' ? word : undefined
  }
  // A copy, so that the error keeps its raw facts.
  const told: Facts = { ...facts }
  const { what, due, paid } = facts
  if (what !== undefined) told.what = wordOf(`what_${what}`) ?? what
  if (typeof due === 'number') told.dueText = formatMoney(due, language)
  if (typeof paid === 'number') told.paidText = formatMoney(paid, language)
  // The narrower sentence wins: forbidden with settings tries code_forbidden_settings, then
  // code_forbidden. With neither, the template is empty.
  const message = (typeof what === 'string' ? wordOf(`code_${code}_${what}`) : undefined) ?? wordOf(`code_${code}`)
  return fillWords(message ?? '', told)
}
