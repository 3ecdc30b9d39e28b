/*
 * Lists the papers in the order of papersByExpiry, each with its light, title, note and checkbox.
 * No choice is held here: the ticks come from draft.papers, and a click hands the id to onToggle,
 * so a tick shows once the parent passes a new draft. The note sets the paper's end against the
 * link's, and so it can change with the days chosen.
 */
import { StatusLight } from '@kavold/ui'
import { type Format, useTexts } from '../../blocks/format'
import type { Paper } from '../../data/records/papers'
import type { World } from '../../data/records/world'
import { type CivilDate, daysBetween, stampDate } from '../../data/values/dates'
import { type PaperLight, paperLight, papersByExpiry, paperUsable } from '../../data/views/papers/papers'
import { folderWords } from '../folder.i18n'
import type { FolderTranslator } from '../state-text'
import type { ShareDraft } from './share-draft'

interface PaperPicksProps {
  readonly world: World
  readonly draft: ShareDraft
  readonly onToggle: (paperId: string) => void
}

/** Every paper of the folder with a box to tick. One that doesn't count stays in the list, so that it is missed. */
export function PaperPicks({ world, draft, onToggle }: PaperPicksProps) {
  const { t, format } = useTexts(folderWords)
  const today = stampDate(world.now)
  return (
    <ul className="paper-picks" aria-label={t('pickLabel')}>
      {papersByExpiry(world).map((paper) => {
        const s = paperLight(paper, today)
        // Used twice: as visible text and in the checkbox's aria-label, which takes the place of
        // the surrounding label as its name.
        const title = format.text(paper.title)
        return (
          <li key={paper.id}>
            <label className="paper-pick">
              <StatusLight s={s} size="s" />
              <span>
                <b>{title}</b>
                <span className="meta">{pickNote(paper, s, draft, today, t, format)}</span>
              </span>
              <input
                type="checkbox"
                aria-label={t('pickTake', { title })}
                checked={draft.papers.includes(paper.id)}
                disabled={!paperUsable(paper, today)}
                onChange={() => onToggle(paper.id)}
              />
            </label>
          </li>
        )
      })}
    </ul>
  )
}

/** How a paper's validity goes with the link's. */
function pickNote(
  { id, validUntil }: Paper,
  light: PaperLight,
  { request, validUntil: linkEnd }: ShareDraft,
  today: CivilDate,
  t: FolderTranslator,
  format: Format,
): string {
  if (light === 'stop') return t('pickExpired')
  if (light === 'unk') return t('pickUnconfirmed')
  if (light === 'wait' && validUntil !== null) {
    // Below zero the paper ends before the link does. A link until 2026-10-15 and a paper until
    // 2026-10-10 give -5; the same day gives 0 and counts as after.
    const n = daysBetween(linkEnd, validUntil)
    const date = format.dated(validUntil, today)
    return n < 0 ? t('pickSoonBefore', { date }) : t('pickSoonAfter', { date, n })
  }
  const validity =
    validUntil === null ? t('pickNoExpiry') : t('pickUntil', { date: format.date(validUntil, 'numeric') })
  // The remark appears just when the recipient has an open request: if that names pp-a alone,
  // pp-more gets it and pp-a doesn't.
  return request && !request.papers.includes(id) ? validity + t('pickNotAsked') : validity
}
