/*
 * Shows one button per interface language and marks the one in use. A click only calls
 * `setLanguage`; the pressed state follows through `useLanguage` once the switch has taken effect,
 * so a language still loading isn't shown as chosen.
 */
import { classNames } from '../class-names'
import { setLanguage } from './current-language'
import { defineWords } from './dictionary'
import { interfaceLanguages, languageNames } from './language'
import { useLanguage, useWords } from './use-words'

const switchWords = defineWords({
  en: { label: 'Language' },
  de: { label: 'Sprache' },
  tr: { label: 'Dil' },
})

export function LanguageSwitch({ className }: { className?: string | undefined }) {
  const t = useWords(switchWords)
  const current = useLanguage()
  return (
    <div className={classNames('seg', className)} role="group" aria-label={t('label')}>
      {interfaceLanguages.map((language) => (
        <button
          key={language}
          type="button"
          lang={language}
          aria-pressed={language === current}
          onClick={() => setLanguage(language)}
        >
          {languageNames[language]}
        </button>
      ))}
    </div>
  )
}
