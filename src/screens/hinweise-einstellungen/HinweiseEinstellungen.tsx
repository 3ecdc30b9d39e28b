/*
 * Lays out the settings page for notices: a head with the save and discard controls, a standing
 * notice and four panels. A single editor is made here and handed to the grid, digest and quiet
 * panels, so their changes gather in one set of edits that the head saves or discards together.
 * The calendar panel gets no editor because it downloads a file and changes no setting.
 */
import { Button, MainHead, Notice, useWords } from '@kavold/ui'
import { DiscardEdits } from '../../blocks/discard-edits'
import { titleWords } from '../../browser/titles.i18n'
import { usePerson, useWorld } from '../../data/react'
import { Work } from '../../shell/work'
import { CalendarPanel } from './calendar-panel'
import { DigestPanel } from './digest-panel'
import './notices.css'
import { NoticeGridPanel } from './notice-grid-panel'
import { noticeSettingsWords } from './notice-settings.i18n'
import { QuietPanel } from './quiet-panel'
import { useNoticeEditor } from './use-notice-editor'

/** What reaches the acting person, where and when. */
export default function HinweiseEinstellungen() {
  const t = useWords(noticeSettingsWords)
  const titles = useWords(titleWords)
  const me = usePerson()
  const name = useWorld((world) => world.people.get(me)?.name)
  // Without edits canSave is false: the discard control is then gone, while the save button stays
  // in place but disabled.
  const editor = useNoticeEditor()
  return (
    <Work>
      <MainHead
        look="saves"
        title={titles('hinweise-einstellungen')}
        sub={t('sub', { name })}
        actions={
          <>
            {editor.canSave && <DiscardEdits {...editor} />}
            <Button kind="primary" disabled={!editor.canSave} onClick={editor.save}>
              {t('save')}
            </Button>
          </>
        }
      />
      <div className="stack">
        <Notice quiet s="wait" title={t('hereTitle')}>
          <p>{t('hereText')}</p>
        </Notice>
        <div className="cols wide-left">
          <NoticeGridPanel editor={editor} />
          <div className="stack">
            <DigestPanel editor={editor} />
            <QuietPanel editor={editor} />
            <CalendarPanel />
          </div>
        </div>
      </div>
    </Work>
  )
}
