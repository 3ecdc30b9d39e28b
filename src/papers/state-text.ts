/*
 * Puts how a paper stands into one short phrase. The light, worked out by the caller, decides
 * first; a paper with none of the three lights tested here is described by its note or its expiry
 * date.
 */
import type { Translator } from '@kavold/ui/core'
import type { Format } from '../blocks/format'
import type { Paper } from '../data/records/papers'
import type { PaperLight } from '../data/views/papers/papers'
import { fillPaperText } from './fill-paper-text'
import type { folderWords } from './folder.i18n'

export type FolderTranslator = Translator<(typeof folderWords)['en']>

/** How a paper stands, in a few words; empty for one that never expires and has no remark. */
export function stateText(paper: Paper, light: PaperLight, t: FolderTranslator, format: Format): string {
  if (light === 'stop') return t('stateExpired')
  if (light === 'unk') return t('stateUnconfirmed')
  // A paper without a renewal counts as stage 'none' and is told as plainly expiring.
  if (light === 'wait') return t(renewalStates[paper.renewal?.stage ?? 'none'])
  const note = paper.note ? fillPaperText(format.text(paper.note), paper, format) : ''
  if (paper.validUntil === null) return note
  // The note goes before the date: with both present, the date isn't handed to the text.
  return note ? t('stateValidNote', { note }) : t('stateValidUntil', { date: format.date(paper.validUntil, 'numeric') })
}

const renewalStates = { draft: 'stateExpiringDraft', applied: 'stateExpiringApplied', none: 'stateExpiring' } as const
