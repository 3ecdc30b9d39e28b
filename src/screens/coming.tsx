import { MainHead, useWords } from '@kavold/ui'
import { comingWords } from '../blocks/coming.i18n'
import { type ShellName, useNav, useScreen } from '../browser/place'
import { titleWords } from '../browser/titles.i18n'
import { FieldShell } from '../shell/field-shell'
import { FocusShell } from '../shell/focus-shell'
import { OfficeShell } from '../shell/office-shell'
import { PlainShell } from '../shell/plain-shell'
import { PublicShell } from '../shell/public-shell'
import { SettingsShell } from '../shell/settings-shell'

/** Stands in for a screen that isn't built yet, in its shell and under its title. */
export function Coming({ shell }: { readonly shell: ShellName }) {
  const t = useWords(comingWords)
  const titles = useWords(titleWords)
  const screen = useScreen()
  const nav = useNav()
  const title = titles(screen)
  const head = <MainHead title={title} sub={t('sub')} />
  switch (shell) {
    case 'office':
      return (
        <OfficeShell nav={nav} crumbs={[{ label: title }]}>
          {head}
        </OfficeShell>
      )
    case 'settings':
      return (
        <SettingsShell nav={nav} crumbs={[{ label: title }]}>
          {head}
        </SettingsShell>
      )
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
        <FieldShell time="" appbar={{ title }}>
          <p className="sub">{t('sub')}</p>
        </FieldShell>
      )
  }
}
