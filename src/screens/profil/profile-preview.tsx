/*
 * Draws the public page from the edits in progress, so that it changes while someone types. The
 * bar and the page share the editor's language: the bar sets it through setLanguage, and the page
 * picks the matching reader by it. The draft reaches PreviewPage deferred, which keeps the text
 * fields quick while the larger page follows.
 */
import { Button, type Language, makeTranslator, useWords } from '@kavold/ui'
import { memo, useDeferredValue, useRef } from 'react'
import { makeFormat } from '../../blocks/format'
import { PreviewBar } from '../../blocks/preview-bar'
import { previewWords } from '../../blocks/preview-bar.i18n'
import type { ProfileDraft } from '../../data/records/profile'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { paperUsable } from '../../data/views/papers/papers'
import { profilePapers } from '../../data/views/profile/profile'
import { ProfileBody } from '../../profile/profile-body'
import { profileFoot } from '../../profile/profile-frame'
import { profilePageWords } from '../../profile/profile-page.i18n'
import { PublicShell } from '../../shell/public-shell'
import type { PanelProps } from './use-profile-editor'

/**
 * Pairs the words with the formats of the same language, so that the page never mixes two.
 */
const readIn = (language: Language) => ({
  t: makeTranslator(profilePageWords, language),
  format: makeFormat(language),
})

/** Made once: a whole page is drawn at every key. */
const readers = { de: readIn('de'), en: readIn('en'), tr: readIn('tr') } satisfies Record<Language, unknown>

/** The page as visitors would read it now, in a language of its own. */
export function ProfilePreview({ world, editor: { draft, language, setLanguage } }: PanelProps) {
  const t = useWords(previewWords)
  // Gives the bar's onShow something to scroll to; the optional call does nothing while the
  // element isn't mounted.
  const page = useRef<HTMLDivElement>(null)
  return (
    <div className="profile-preview">
      <PreviewBar language={language} onLanguage={setLanguage} onShow={() => page.current?.scrollIntoView()} />
      <div ref={page} className="preview-page" lang={language} role="region" aria-label={t('preview')}>
        {/* What is typed shows in its field first, then on the page. */}
        <PreviewPage world={world} draft={useDeferredValue(draft)} language={language} />
      </div>
    </div>
  )
}

interface PreviewPageProps {
  readonly world: World
  readonly draft: ProfileDraft
  readonly language: Language
}

/**
 * Without memo the deferred draft would gain nothing. At a key press the parent first renders with
 * the old draft, the props are equal and this page is skipped; a second render then brings the new
 * draft. This holds only while world and draft keep their identity between changes, for which
 * useProfileEditor memoizes the draft. The language isn't deferred, so a switch redraws at once.
 */
const PreviewPage = memo(function PreviewPage({ world, draft, language }: PreviewPageProps) {
  const { t, format } = readers[language]
  const { workspace, profile, now } = world
  // The day comes from the world's clock, and papers that aren't usable on it are filtered out
  // before the body gets them.
  const today = stampDate(now)
  return (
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
  )
})
