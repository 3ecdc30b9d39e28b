import { Rail, TopBar, useOverlay, useWords } from '@kavold/ui'
import { DeskFrame, type DeskProps } from './desk'
import { shellWords } from './shell.i18n'
import { useShell } from './shell-model'

/** The desk of the daily work. */
export function OfficeShell({ nav, crumbs, inspector, children }: DeskProps) {
  const t = useWords(shellWords)
  const shell = useShell()
  const { open } = useOverlay()
  const { workspace, user } = shell
  return (
    <DeskFrame
      shell={shell}
      inspector={inspector}
      rail={
        <Rail
          product="parvi"
          home="/start"
          workspace={workspace}
          workspaceLabel={t('switchWorkspace', { name: workspace })}
          onWorkspace={() => open('ov-ws')}
          items={shell.rail}
          current={nav}
          foot={shell.railFoot}
          stand={{ ...shell.stand, onClick: () => open('ov-stand') }}
        />
      }
      topBar={
        <TopBar
          crumbs={crumbs}
          note={{ ...shell.note, onClick: () => open('ov-sample') }}
          presence={shell.presence ?? undefined}
          onCommand={() => open('ov-cmd')}
          tuvi={{ ...shell.tuvi, onClick: () => open('ov-tuvi') }}
          hints={{ label: shell.hints.label, count: shell.hints.count, onClick: () => open('ov-hints') }}
          who={{ initials: user.initials, label: t('personLabel', user), onClick: () => open('ov-person') }}
        />
      }
    >
      {children}
    </DeskFrame>
  )
}
