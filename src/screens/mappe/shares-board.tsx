/*
 * Lists the shares of the folder, from a customer's request to a link that was sent, opened,
 * withdrawn or has expired. A share summary brings the share, its status and its opening figures
 * together, and each row turns them into an origin, a state and a value. These three texts branch
 * on the same status, so a new status has to be thought through in all of them and in the light of
 * the row.
 */
import { Board, BoardHead, BoardRows, Row, useWords } from '@kavold/ui'
import { memo } from 'react'
import { dayLabel, type Format, useTexts } from '../../blocks/format'
import { type CivilDate, stampDate } from '../../data/values/dates'
import { type ShareSummary, shareList } from '../../data/views/papers/papers'
import { folderWords } from '../../papers/folder.i18n'
import { shareCustomerName, shareFacts } from '../../papers/sharing/share-facts'
import type { FolderTranslator } from '../../papers/state-text'
import type { FolderBoardProps } from './papers-board'

/** Who asks for papers, and who has got them by a link. */
export function SharesBoard({ world, selectedId, onSelect }: FolderBoardProps) {
  const t = useWords(folderWords)
  // Rows keep the order of shareList; its length also fills the head and decides on the empty
  // text.
  const shares = shareList(world)
  return (
    <Board rows>
      <BoardHead title={t('sharesTitle')} sub={t('sharesSub')} no={shares.length} />
      {shares.length === 0 ? (
        <p className="rilbo-pad muted">{t('sharesEmpty')}</p>
      ) : (
        <BoardRows>
          {shares.map((summary) => (
            <ShareRow
              key={summary.share.id}
              summary={summary}
              world={world}
              isSelected={selectedId === summary.share.id}
              onSelect={onSelect}
            />
          ))}
        </BoardRows>
      )}
    </Board>
  )
}

interface ShareRowProps extends Pick<FolderBoardProps, 'world' | 'onSelect'> {
  readonly summary: ShareSummary
  readonly isSelected: boolean
}

/**
 * A request gets the waiting light with rings. An active share turns ok only after it was opened
 * at least once; until then, and after it has expired or been withdrawn, there is no light. A
 * withdrawn share carries a cross instead.
 */
const ShareRow = memo(function ShareRow({ summary, world, isSelected, onSelect }: ShareRowProps) {
  const { t, format } = useTexts(folderWords)
  const { share, status, opens } = summary
  // All dates in the row are worded against this one day, so they agree with each other.
  const today = stampDate(world.now)
  return (
    <Row
      chev
      s={status === 'requested' ? 'wait' : status === 'active' && opens > 0 ? 'ok' : 'none'}
      rings={status === 'requested'}
      glyph={status === 'withdrawn' ? 'x' : undefined}
      title={shareCustomerName(share, world)}
      meta={originText(summary, today, t, format)}
      state={shareStateText(summary, today, t, format)}
      val={valueText(summary, today, t, format)}
      current={isSelected}
      onClick={() => onSelect(share.id)}
    />
  )
})

/** Who asked for the papers, or whom they were sent to. */
function originText({ share, status }: ShareSummary, today: CivilDate, t: FolderTranslator, format: Format): string {
  // The subject is split off because a request without one needs a different sentence, not one
  // with a gap in it.
  const { about, ...facts } = shareFacts(share, t, format)
  // A request is dated by when it was asked, anything else by when it was sent. Either record may
  // be absent, and the date then stays undefined.
  const at = status === 'requested' ? share.request?.at : share.sent?.at
  const date = at && format.dated(stampDate(at), today)
  if (status !== 'requested') return t('shareSent', { ...facts, date })
  return about ? t('shareRequested', { ...facts, about, date }) : t('shareRequestedNoAbout', { ...facts, date })
}

/**
 * The order of the tests matters: first what was never sent, then what has ended, and last how the
 * link has been used.
 */
function shareStateText(
  { share: { sent }, status, lastOpen, loaded }: ShareSummary,
  today: CivilDate,
  t: FolderTranslator,
  format: Format,
): string {
  // A share without a sending counts as waiting whatever its status. The test also lets the lines
  // below read sent without asking again.
  if (status === 'requested' || !sent) return t('stateWaiting')
  if (status === 'withdrawn') return t('stateWithdrawn')
  if (status === 'expired') return t('stateShareExpired', { date: format.dated(sent.validUntil, today) })
  // Null means that nobody has opened the link yet, so the text tells when it was sent, with today
  // or yesterday in words where that fits.
  if (lastOpen === null) {
    const when = dayLabel(stampDate(sent.at), today, { today: t('today'), yesterday: t('yesterday') }, format)
    return t('stateSharedUnopened', { when, time: format.time(sent.at) })
  }
  const date = format.dated(stampDate(lastOpen), today)
  // Downloads are mentioned only when there are some: loaded = 2 gives the text with the number 2,
  // loaded = 0 the plain one.
  return loaded > 0 ? t('stateOpenedLoaded', { date, n: loaded }) : t('stateOpened', { date })
}

/**
 * The figure at the end of the row changes its meaning with the status: papers asked for, the last
 * day of the link, or how often it was opened.
 */
function valueText(
  { share, status, opens }: ShareSummary,
  today: CivilDate,
  t: FolderTranslator,
  format: Format,
): string {
  if (status === 'requested') return t('valueRequested', { n: share.papers.length })
  if (status === 'active') return t('valueUntil', { date: share.sent && format.dated(share.sent.validUntil, today) })
  // Left for shares that are over: an expired one with 4 openings shows 4, since its end date
  // already stands in the state text.
  return t('valueOpens', { n: opens })
}
