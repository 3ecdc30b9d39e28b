import { Button, Icon, type Language, makeTranslator, useWords } from '@kavold/ui'
import { useRef } from 'react'
import { makeFormat } from '../../blocks/format'
import { Segments } from '../../blocks/segments'
import { stampDate } from '../../data/values/dates'
import { languages } from '../../data/values/text3'
import { paperUsable } from '../../data/views/papers/papers'
import { profilePapers } from '../../data/views/profile/profile'
import { ProfileBody } from '../../profile/profile-body'
import { profileFoot } from '../../profile/profile-frame'
import { profilePageWords } from '../../profile/profile-page.i18n'
import { PublicShell } from '../../shell/public-shell'
import { profileEditorWords } from './profile-editor.i18n'
import type { PanelProps } from './text-field'

const readIn = (language: Language) => ({
  t: makeTranslator(profilePageWords, language),
  format: makeFormat(language),
})

/** Made once: a whole page is drawn at every key. */
const readers = { de: readIn('de'), en: readIn('en'), tr: readIn('tr') } satisfies Record<Language, unknown>

/** The page as visitors would read it now, in a language of its own. */
export function ProfilePreview({ world, editor: { draft, language, setLanguage } }: PanelProps) {
  const words = useWords(profileEditorWords)
  const { t, format } = readers[language]
  const { workspace, profile, now } = world
  const today = stampDate(now)
  const page = useRef<HTMLDivElement>(null)
  return (
    <div className="profile-preview">
      <div className="preview-bar">
        <button type="button" onClick={() => page.current?.scrollIntoView()}>
          <Icon name="eye" />
          {words('previewLabel')}
        </button>
        <Segments
          label={words('previewLang')}
          options={languages.map((value) => ({ value, text: words(`lang_${value}`) }))}
          chosen={language}
          onChoose={setLanguage}
        />
      </div>
      <div ref={page} className="preview-page" lang={language} role="region" aria-label={words('previewLabel')}>
        <PublicShell
          preview
          wide
          from={t('from')}
          title={workspace.name}
          lead={<span className="firm-line">{t('since', { line: format.text(draft.line), year: profile.since })}</span>}
          foot={profileFoot(world, t)}
        >
          <ProfileBody
            heading="h3"
            world={world}
            content={draft}
            papers={profilePapers(world).filter((paper) => paperUsable(paper, today))}
            t={t}
            format={format}
          />
          <Button block kind="primary" to="/profilseite">
            {t('ask')}
          </Button>
        </PublicShell>
      </div>
    </div>
  )
}
