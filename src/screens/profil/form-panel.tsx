/*
 * Lets the user choose what the public request form asks and lists the requests that came through
 * it. Ticking a field changes the shared draft, while the requests are read from the stored
 * profile. The first option is fixed: it is shown ticked and disabled and has no place in the
 * draft.
 */
import { Panel, StepTrail } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { profileFormFields } from '../../data/records/profile'
import { descending } from '../../data/values/lists'
import { Inquiry } from './inquiry'
import { profileEditorWords } from './profile-editor.i18n'
import type { PanelProps } from './use-profile-editor'

/**
 * Each field in profileFormFields needs its label key here, since the checkboxes are drawn from
 * that list.
 */
const fieldWords = { place: 'formPlace', photos: 'formPhotos', callback: 'formCallback', date: 'formDate' } as const

/** What the request form asks, and the requests that came through it. */
export function FormPanel({ world, editor: { draft, change, isReadOnly } }: PanelProps) {
  const { t, format } = useTexts(profileEditorWords)
  // Newest first. toSorted returns a new array, so the stored profile keeps its own order; an
  // in-place sort would change shared data during rendering.
  const inquiries = world.profile.inquiries.toSorted(descending(({ on }) => on))
  // Being the first of the sorted list, this is the most recent request: of the 3rd, the 14th and
  // the 9th it is the 14th. It is undefined when there are none, which selects the subtitle
  // without a date.
  const [last] = inquiries
  return (
    <Panel
      title={t('formTitle')}
      sub={last ? t('formSub', { n: inquiries.length, date: format.date(last.on) }) : t('formSubNone')}
    >
      <div className="optrow" role="group" aria-label={t('formGroup')}>
        <label className="opt">
          <input type="checkbox" checked disabled />
          <span>{t('formWhat')}</span>
        </label>
        {profileFormFields.map((field) => (
          <label key={field} className="opt">
            <input
              type="checkbox"
              checked={draft.form[field]}
              disabled={isReadOnly}
              onChange={({ target }) => change({ form: { ...draft.form, [field]: target.checked } })}
            />
            <span>{t(fieldWords[field])}</span>
          </label>
        ))}
      </div>
      <p className="small muted">{t('formNote')}</p>
      <StepTrail
        down
        label={t('trailLabel')}
        steps={[{ s: 'ok', label: t('trail1') }, { current: true, label: t('trail2') }, { label: t('trail3') }]}
      />
      <ul>
        {inquiries.map((inquiry) => (
          <Inquiry key={inquiry.id} inquiry={inquiry} world={world} />
        ))}
      </ul>
    </Panel>
  )
}
