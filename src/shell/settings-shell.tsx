import { Rail, TopBar, useOverlay, useWords } from '@kavold/ui'
import { DeskFrame, type DeskProps } from './desk'
import { shellWords } from './shell.i18n'
import { useShell } from './shell-model'

/** The desk of the settings: quieter, since nothing rings here. */
export function SettingsShell({ nav, crumbs, inspector, children }: DeskProps) {
  const t = useWords(shellWords)
  const shell = useShell()
  const { open } = useOverlay()
  const { user } = shell
  return (
    <DeskFrame
      shell={shell}
      inspector={inspector}
      rail={
        <Rail
          product="parvi"
          home="/start"
          items={shell.settingsRail}
          current={nav}
          foot={shell.settingsFoot}
          stand={{ ...shell.stand, onClick: () => open('ov-stand') }}
          navLabel={t('settings')}
        />
      }
      topBar={
        <TopBar
          crumbs={crumbs}
          note={{ ...shell.note, onClick: () => open('ov-sample') }}
          onCommand={() => open('ov-cmd')}
          who={{ initials: user.initials, label: t('personLabel', user), onClick: () => open('ov-person') }}
        />
      }
    >
      {children}
    </DeskFrame>
  )
}
