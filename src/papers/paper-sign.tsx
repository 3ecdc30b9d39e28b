/*
 * Turns the light and the days left of a paper into one sign with a word and a reason. The cases
 * are told apart from top to bottom, and each relies on those above having returned.
 */
import { Sign } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import type { Paper } from '../data/records/papers'
import type { CivilDate } from '../data/values/dates'
import { countedDays, paperDaysLeft, paperLight } from '../data/views/papers/papers'
import { fillPaperText } from './fill-paper-text'
import { folderWords } from './folder.i18n'

/** Whether a paper counts today, and how long it still will. */
export function PaperSign({ paper, today }: { readonly paper: Paper; readonly today: CivilDate }) {
  const { t, format } = useTexts(folderWords)
  const s = paperLight(paper, today)
  // Comes before any look at the dates, so an unknown state never shows a count of days.
  if (s === 'unk') return <Sign sm s={s} word={t('signUnknown')} by={t('byUnknown')} />

  const n = paperDaysLeft(paper, today)
  // Without an end date there is nothing to count, and the paper's own note, if it has one, gives
  // the reason.
  if (paper.validUntil === null || n === null)
    return (
      <Sign sm s={s} word={t('signPresent')} by={paper.note && fillPaperText(format.text(paper.note), paper, format)} />
    )
  const date = format.date(paper.validUntil, 'numeric')
  if (s === 'stop') return <Sign sm s={s} word={t('signExpired')} by={t('byExpired', { date })} />
  if (s === 'ok') {
    // A valid paper names its days left from `countedDays` downwards, that number included.
    const by = n <= countedDays ? t('byValidSoon', { date, n }) : t('byValid', { date })
    return <Sign sm s={s} word={t('signValid')} by={by} />
  }
  // Today and a single day have their own sentences; the rest take the number.
  const by =
    n === 0 ? t('byExpiringToday', { date }) : n === 1 ? t('byExpiringOne', { date }) : t('byExpiring', { date, n })
  return <Sign sm s={s} word={t('signExpiring')} by={by} />
}
