/*
 * Draws a button for each theme choice, marks the current one and hands a press to the provider,
 * which keeps the choice.
 */
import { classNames } from '../class-names'
import { useKitWords } from '../i18n/use-words'
import { themeChoices } from './choices'
import { useTheme } from './theme'

export function ThemeSwitch({ className }: { className?: string | undefined }) {
  const t = useKitWords()
  const theme = useTheme()
  // While the theme is held, a press would change nothing on the page.
  if (theme.locked) return null
  return (
    <div className={classNames('seg', className)} role="group" aria-label={t('appearance')}>
      {themeChoices.map(({ choice, word }) => (
        <button key={choice} type="button" aria-pressed={choice === theme.choice} onClick={() => theme.set(choice)}>
          {t(word)}
        </button>
      ))}
    </div>
  )
}
