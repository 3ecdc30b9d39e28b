/*
 * Tells how the workspace's data is kept and in which language its documents are written, and
 * offers the owner the export and the closing of the account. Both actions lie elsewhere: the
 * export comes in from the page, and the closing merely opens an overlay by its id. Others read a
 * sentence in place of the buttons.
 */
import { Button, EffectList, Panel, useOverlay, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { languageWords } from '../../blocks/languages.i18n'
import type { Workspace } from '../../data/records/workspace'
import { stampDate } from '../../data/values/dates'
import { accountWords } from './account.i18n'

interface DataPanelProps {
  readonly workspace: Workspace
  readonly isOwner: boolean
  readonly onExport: () => void
}

/** What becomes of the firm's data, and the way out. */
export function DataPanel({ workspace, isOwner, onExport }: DataPanelProps) {
  const { t, format } = useTexts(accountWords)
  const tLanguage = useWords(languageWords)
  // Opening works by id alone, so the page that shows this panel also has to mount the overlay
  // `ov-konto`.
  const { open } = useOverlay()
  // `exportedAt` is empty until an export was requested, and the line about the last one is left
  // out then. Once `closing` is set, the closing button is disabled, so that no second notice is
  // begun here.
  const { exportedAt, closing, documentLanguage } = workspace
  return (
    <Panel title={t('dataTitle')}>
      <EffectList
        items={[
          { icon: 'download', text: t('data1') },
          { icon: 'clock', text: t('data2') },
          { icon: 'globe', text: t('data3', { language: tLanguage(documentLanguage) }) },
        ]}
      />
      {exportedAt && (
        <p className="small muted">
          {t('exportedLast', { date: format.date(stampDate(exportedAt), 'numeric'), time: format.time(exportedAt) })}
        </p>
      )}
      {isOwner ? (
        <div className="actions">
          <Button sm onClick={onExport}>
            {t('requestExport')}
          </Button>
          <Button sm kind="stop" disabled={closing !== undefined} onClick={() => open('ov-konto')}>
            {t('closeAccount')}
          </Button>
        </div>
      ) : (
        <p className="small muted">{t('onlyOwner')}</p>
      )}
    </Panel>
  )
}
