/*
 * Shows the switches for quiet and lockscreen, which read the shared editor's settings. A flip
 * passes change just its own field as an edit; storing it is left to the save button in the page's
 * head.
 */
import { Panel, useWords } from '@kavold/ui'
import { Switch } from '../../blocks/switch'
import { noticeSettingsWords } from './notice-settings.i18n'
import type { NoticeEditor } from './use-notice-editor'

export function QuietPanel({ editor: { settings, change } }: { readonly editor: NoticeEditor }) {
  const t = useWords(noticeSettingsWords)
  return (
    <Panel title={t('quietTitle')}>
      <div>
        <Switch label={t('quiet')} checked={settings.quiet} onChange={(quiet) => change({ quiet })} />
        <Switch
          label={t('lockscreen')}
          checked={settings.lockscreen}
          onChange={(lockscreen) => change({ lockscreen })}
        />
      </div>
      <p className="small muted">{t('lockNote')}</p>
    </Panel>
  )
}
