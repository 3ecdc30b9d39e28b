/*
 * Edits the hours, the phone number and the switch for the answer note, and points out hours that
 * differ from the published ones. Each input writes through editor.change, so the stored profile
 * stays as it is until the editor saves or publishes.
 */
import { Chip, Panel } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { Switch } from '../../blocks/switch'
import { TextField } from '../../blocks/text-field'
import { text3Equal } from '../../data/values/text3'
import { answersSameDay } from '../../data/views/profile/profile'
import { PageTextField } from './page-text-field'
import { profileEditorWords } from './profile-editor.i18n'
import type { PanelProps } from './use-profile-editor'

/** When the office is open, which number to dial, and how fast an answer comes. */
export function ReachPanel({ world, editor }: PanelProps) {
  const { t, format } = useTexts(profileEditorWords)
  const { live, answers } = world.profile
  const { draft, change, isReadOnly } = editor
  // One value decides both the chip in the heading and the line that quotes the live hours. It is
  // undefined while nothing is live or when the hours are equal.
  const oldHours = live && !text3Equal(draft.hours, live.hours) ? format.text(live.hours) : undefined
  // Goes to whichever sentence answersSameDay picks: with 4 of 5 answers on the same day, both
  // would get n 4 and of 5.
  const counted = { n: answers.sameDay, of: answers.of }
  return (
    <Panel
      title={t('reachTitle')}
      sub={
        oldHours && (
          <Chip s="wait" icon="bell">
            {t('hoursChanged')}
          </Chip>
        )
      }
    >
      <PageTextField id="pf-zeiten" label={t('hours')} field="hours" editor={editor} />
      {oldHours && <p className="small muted">{t('hoursLive', { hours: oldHours })}</p>}
      <TextField
        label={t('phone')}
        id="pf-tel"
        type="tel"
        value={draft.phone}
        disabled={isReadOnly}
        onChange={(phone) => change({ phone })}
      />
      <Switch
        label={t('showAnswer')}
        hidden={t('showAnswerHidden', { of: answers.of })}
        checked={draft.showAnswer}
        disabled={isReadOnly}
        onChange={(showAnswer) => change({ showAnswer })}
      />
      <p className="small muted">{t(answersSameDay(world.profile) ? 'answerNote' : 'answerNoteNo', counted)}</p>
    </Panel>
  )
}
