/*
 * Shows the steps towards a paper's next version, a note on them, and the switch that has the
 * paper followed. The same `today` goes to steps and note, so they agree on the day. The
 * application button appears once there is a renewal and selects the paper's id with the suffix,
 * which is how the application is told from the paper itself.
 */
import { Button, Panel, StepTrail } from '@kavold/ui'
import { type Format, useTexts } from '../blocks/format'
import { useRun } from '../data/react'
import type { Paper } from '../data/records/papers'
import { type CivilDate, stampDate } from '../data/values/dates'
import { APPLICATION } from './application'
import { fillPaperText } from './fill-paper-text'
import { folderWords } from './folder.i18n'
import type { PaperPaneProps } from './paper-pane-props'
import { renewalTrailSteps } from './renewal-steps'
import type { FolderTranslator } from './state-text'

/** How far the next version of a paper is, and whether the assistant stays on it. */
export function RenewalBlock({ paper, world, onSelect }: PaperPaneProps) {
  const { t, format } = useTexts(folderWords)
  const today = stampDate(world.now)
  const note = renewalNoteText(paper, today, t, format)
  return (
    <Panel title={t('renewalTitle')} sub={t(paper.follow ? 'renewalFollowing' : 'renewalNobody')}>
      <StepTrail label={t('trailLabel')} steps={renewalTrailSteps(paper, today, t, format)} />
      {note && <p className="small muted">{note}</p>}
      <div className="actions">
        {paper.renewal && (
          <Button sm onClick={() => onSelect(paper.id + APPLICATION)}>
            {t('seeApplication')}
          </Button>
        )}
        <FollowToggle paper={paper} />
      </div>
    </Panel>
  )
}

/** When the application was sent; empty while there is none, or only its draft. */
export const appliedText = ({ renewal }: Paper, today: CivilDate, t: FolderTranslator, format: Format): string =>
  renewal?.stage === 'applied' ? t('appApplied', { date: format.date(renewal.appliedOn ?? today, 'numeric') }) : ''

function renewalNoteText(paper: Paper, today: CivilDate, t: FolderTranslator, format: Format): string {
  const note = paper.renewalNote && fillPaperText(format.text(paper.renewalNote), paper, format)
  // The sending date wins over the paper's own note. `||` is needed because `appliedText` gives an
  // empty string, not null, when nothing was sent. If both are empty the block leaves the
  // paragraph out.
  return appliedText(paper, today, t, format) || (note ?? '')
}

/**
 * A paper without the flag counts as not followed, so the first press sends true.
 */
function FollowToggle({ paper: { id, title, follow = false } }: Pick<PaperPaneProps, 'paper'>) {
  const { t, format } = useTexts(folderWords)
  const run = useRun()
  // `follow` is still the value from before the press, so the message for stopping belongs to true
  // and the one for starting to false.
  const toggle = () =>
    run(({ commands }) => commands.papers.follow(id, !follow), {
      say: follow ? t('unfollowSaid') : t('followSaid', { title: format.text(title) }),
    })
  return (
    <Button sm data-follow="" aria-pressed={follow} onClick={toggle}>
      {t(follow ? 'following' : 'follow')}
    </Button>
  )
}
