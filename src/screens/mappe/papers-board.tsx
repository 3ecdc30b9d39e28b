/*
 * Lists the papers by expiry, each with a light, a state text and the end of its validity, and
 * explains the lights in a legend below. Each row derives its light from the paper and the day of
 * world.now, and the state text is then built from that light. The selection comes from the
 * parent, and a click reports the plain id of the paper.
 */
import { Board, BoardHead, BoardRows, Legend, Row, useWords } from '@kavold/ui'
import { memo } from 'react'
import { type Format, useTexts } from '../../blocks/format'
import type { Paper } from '../../data/records/papers'
import type { World } from '../../data/records/world'
import { type CivilDate, stampDate } from '../../data/values/dates'
import { countedDays, paperDaysLeft, paperLight, papersByExpiry } from '../../data/views/papers/papers'
import { APPLICATION } from '../../papers/application'
import { fillPaperText } from '../../papers/fill-paper-text'
import { folderWords } from '../../papers/folder.i18n'
import { askingCustomers, withFullStop } from '../../papers/paper-facts'
import { type FolderTranslator, stateText } from '../../papers/state-text'

/**
 * Used by the papers and the shares board alike. Both get the same selectedId, which may belong to
 * a paper, an application or a share, so a board may well find no row of its own to mark.
 */
export interface FolderBoardProps {
  readonly world: World
  readonly selectedId: string
  readonly onSelect: (id: string) => void
}

/** Every paper of the folder with the light of its validity. */
export function PapersBoard({ world, selectedId, onSelect }: FolderBoardProps) {
  const t = useWords(folderWords)
  // One list serves the count in the head, the empty text and the rows. A row is marked for its
  // paper's id and also for the id of its application, so the paper stays marked while its
  // application is open.
  const papers = papersByExpiry(world)
  return (
    <>
      <Board rows>
        <BoardHead title={t('papersTitle')} sub={t('papersSub')} no={papers.length} />
        {papers.length === 0 ? (
          <p className="rilbo-pad muted">{t('papersEmpty')}</p>
        ) : (
          <BoardRows>
            {papers.map((paper) => (
              <PaperRow
                key={paper.id}
                paper={paper}
                world={world}
                isSelected={selectedId === paper.id || selectedId === paper.id + APPLICATION}
                onSelect={onSelect}
              />
            ))}
          </BoardRows>
        )}
      </Board>
      <Legend
        label={t('legendLabel')}
        items={[
          { s: 'ok', word: t('legendOk') },
          { s: 'wait', word: t('legendWait') },
          { s: 'stop', word: t('legendStop') },
          { s: 'unk', word: t('legendUnk') },
        ]}
      />
    </>
  )
}

interface PaperRowProps extends Pick<FolderBoardProps, 'world' | 'onSelect'> {
  readonly paper: Paper
  readonly isSelected: boolean
}

/**
 * The world is a prop too, so a new world object renders every row again, while a new selection
 * changes the props only where isSelected flips.
 */
const PaperRow = memo(function PaperRow({ paper, world, isSelected, onSelect }: PaperRowProps) {
  const { t, format } = useTexts(folderWords)
  const today = stampDate(world.now)
  // The light also steers the rings: they show only for a light of wait whose renewal is still a
  // draft.
  const s = paperLight(paper, today)
  const state = stateText(paper, s, t, format)
  // Joins the paper's own line and the customers who require it, leaving out what is empty. The
  // closing full stop is added only when a state text follows, so that the two do not run
  // together.
  const about = [fillPaperText(format.text(paper.line), paper, format), requiredText(paper, world, t, format)]
    .filter(Boolean)
    .join('. ')
  return (
    <Row
      chev
      s={s}
      rings={s === 'wait' && paper.renewal?.stage === 'draft'}
      title={format.text(paper.title)}
      meta={state && about ? withFullStop(about) : about}
      state={state}
      val={<Validity paper={paper} today={today} />}
      current={isSelected}
      onClick={() => onSelect(paper.id)}
    />
  )
})

/** Which customers want the paper with every tender; empty without any. */
function requiredText(paper: Paper, world: World, t: FolderTranslator, format: Format): string {
  // Asks only for customers marked as always wanting the paper; n goes along with the names so
  // that the wording can depend on their number.
  const names = askingCustomers(paper, world, 'always')
  return names.length > 0 ? t('requiredBy', { names: format.list(names), n: names.length }) : ''
}

/** The end of a paper's validity; for one that never expires, when it was issued. */
function Validity({ paper, today }: { readonly paper: Paper; readonly today: CivilDate }) {
  const { t, format } = useTexts(folderWords)
  const { issuedOn, validUntil, shown } = paper
  // Counted from today to the end of validity, negative once the paper has run out, and null when
  // there is nothing to count.
  const n = paperDaysLeft(paper, today)
  if (validUntil === null || n === null) {
    // Relies on the date starting with a four-digit year: 2024-05-17 gives 2024. The field shown
    // then picks between a phrase with that year, the whole date and the bare year.
    const year = issuedOn.slice(0, 4)
    if (shown === 'since') return t('valueSince', { year })
    return shown === 'date' ? format.date(issuedOn, 'numeric') : year
  }
  // The sign is turned for the text: n = -3 reads as 3 days ago. On the last day n is 0, which
  // does not count as past. Other values up to countedDays take one wording, larger ones another.
  const days = n < 0 ? t('valueAgo', { n: -n }) : t(n <= countedDays ? 'valueLeft' : 'valueDays', { n })
  return (
    <>
      {format.date(validUntil, 'numeric')}
      <small>{days}</small>
    </>
  )
}
