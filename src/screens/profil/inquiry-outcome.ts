/*
 * Puts into one sentence what became of a request. It looks up the offer that belongs to the
 * request and goes by that offer's state; translator and date format are passed in, so it runs
 * without React.
 */
import type { Translator } from '@kavold/ui/core'
import type { Format } from '../../blocks/format'
import { wasHandedOver } from '../../data/records/lines'
import type { ProfileInquiry } from '../../data/records/profile'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { offerOfInquiry } from '../../data/views/profile/profile'
import type { profileEditorWords } from './profile-editor.i18n'

/** What became of a request from the public page. */
export function inquiryOutcome(
  world: World,
  inquiry: ProfileInquiry,
  t: Translator<(typeof profileEditorWords)['en']>,
  date: Format['date'],
): string {
  const offer = offerOfInquiry(world, inquiry)
  if (!offer) return t('inqCard')
  const { number, state, confirmation, declination } = offer
  // The state alone isn't enough, because the date comes from the confirmation. Without that
  // record the code falls through to the last line, as a declined offer without a declination
  // does.
  if (state === 'confirmed' && confirmation)
    return t('inqConfirmed', { number, date: date(stampDate(confirmation.at)) })
  if (state === 'declined' && declination) return t('inqDeclined', { number, date: date(stampDate(declination.at)) })
  if (state === 'draft') return t('inqDraft', { number })
  return t(wasHandedOver(offer) ? 'inqHandedOver' : 'inqSent', { number })
}
