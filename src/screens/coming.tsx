/*
 * Shows the title of the current screen and a short notice inside the shell that the place asks
 * for. The focus, plain and default branches share one prepared head, while the public and field
 * shells take the title as a prop and get only the notice as content.
 */
import { MainHead, useWords } from '@kavold/ui'
import { comingWords } from '../blocks/coming.i18n'
import { useScreen, useShellName } from '../browser/place'
import { titleWords } from '../browser/titles.i18n'
import { FieldShell } from '../shell/field-shell'
import { FocusShell } from '../shell/focus-shell'
import { PlainShell } from '../shell/plain-shell'
import { PublicShell } from '../shell/public-shell'
import { Work } from '../shell/work'

/** Stands in for a screen that isn't built yet, in its shell and under its title. */
export function Coming() {
  const t = useWords(comingWords)
  const titles = useWords(titleWords)
  const shell = useShellName()
  const title = titles(useScreen())
  const head = <MainHead title={title} sub={t('sub')} />
  switch (shell) {
    case 'focus':
      return <FocusShell>{head}</FocusShell>
    case 'plain':
      return (
        <PlainShell>
          <div className="main">{head}</div>
        </PlainShell>
      )
    case 'public':
      return (
        <PublicShell from="" title={title} foot={[]}>
          <p>{t('sub')}</p>
        </PublicShell>
      )
    case 'field':
      return (
        <FieldShell appbar={{ title }}>
          <p className="sub">{t('sub')}</p>
        </FieldShell>
      )
    // A shell name without a case of its own ends up here, so a new shell needs a case to be
    // framed differently.
    default:
      return <Work>{head}</Work>
  }
}
