/*
 * Shows visitors the published profile with the request sheet, or a short notice while nothing is
 * published. Lead, body and sheet take their content from profile.live and not from the draft.
 */
import { useTexts } from '../../blocks/format'
import { useWorld } from '../../data/react'
import { answersSameDay, isPublished, livePapers } from '../../data/views/profile/profile'
import { ProfileBody } from '../../profile/profile-body'
import { profileFoot } from '../../profile/profile-frame'
import { profilePageWords } from '../../profile/profile-page.i18n'
import { PublicShell } from '../../shell/public-shell'
import { AskSheet } from './ask-sheet'

/** The firm's page for visitors, with the form that brings their requests into the office. */
export default function Profilseite() {
  const { t, format } = useTexts(profilePageWords)
  const world = useWorld()
  const { workspace, profile } = world
  // Shared by both results, so the notice has the same sender and foot as the page.
  const frame = { from: t('from'), foot: profileFoot(world, t) }
  // Has to come before live is used, since the code below reads its fields without a check.
  if (!isPublished(profile))
    return (
      <PublicShell {...frame} title={t('notLiveHead')}>
        <p>{t('notLiveText', { firm: workspace.name })}</p>
      </PublicShell>
    )
  // A quick answer is promised only if the published switch is on and answersSameDay agrees.
  const { live, since: year } = profile
  return (
    <PublicShell
      {...frame}
      site
      title={workspace.name}
      lead={<span className="firm-line">{t('since', { line: format.text(live.line), year })}</span>}
    >
      <div>
        <ProfileBody world={world} content={live} papers={livePapers(world)} t={t} format={format} />
        <AskSheet firm={workspace.name} live={live} answersFast={live.showAnswer && answersSameDay(profile)} />
      </div>
    </PublicShell>
  )
}
