/*
 * Builds the step lists for the trails of offers and receipts. Steps already done come first with
 * an "ok" light and are left out when their date is unknown; after them comes exactly one current
 * step, then what is still ahead. The functions read no clock and no world: the caller passes in
 * the dates, the translator and the formatter.
 */
import type { StepTrail } from '@kavold/ui'
import type { ComponentProps } from 'react'
import type { Format } from '../../blocks/format'
import type { RunChoice } from '../../data/records/assistant'
import { wasHandedOver } from '../../data/records/lines'
import type { Offer } from '../../data/records/offers'
import { type CivilDate, stampDate } from '../../data/values/dates'
import type { PageTranslator } from '../page.i18n'

/**
 * Taken from the props of `StepTrail` itself, so a change to what the component accepts shows up
 * here as a type error.
 */
export type Steps = ComponentProps<typeof StepTrail>['steps']

/** From sending an offer to its end. Of many openings it names the first day and the last. */
export function offerFollowTrail(
  offer: Offer,
  followedUpOn: CivilDate | undefined,
  t: PageTranslator,
  format: Format,
): Steps {
  const { sentAt, opens, validUntil } = offer
  const sent = wasHandedOver(offer) ? 'trailHandedOver' : 'trailSent'
  // Sorted because the ends of the list are read next. Openings on the 7th, 5th and 7th give the
  // 5th as first and the 7th as last; no openings give undefined for both, and the step drops out.
  const days = opens.map(({ at }) => stampDate(at)).toSorted()
  const [first, last] = [days[0], days.at(-1)]
  return [
    ...(sentAt ? [{ s: 'ok', label: t(sent, { date: format.date(stampDate(sentAt)) }) } as const] : []),
    ...(first && last ? [{ s: 'ok', label: openedText(first, last, t, format) } as const] : []),
    followedUpOn
      ? { s: 'ok', label: t('trailFollowedUp', { date: format.date(followedUpOn) }) }
      : { label: t('trailDraft'), current: true },
    { label: t('trailCall'), current: followedUpOn !== undefined },
    { label: t('trailExpires', { date: format.date(validUntil) }) },
  ]
}

/**
 * A single opening and several on one day both end up with equal dates, and so name that day once.
 */
const openedText = (first: CivilDate, last: CivilDate, t: PageTranslator, format: Format): string =>
  first === last
    ? t('trailOpened', { date: format.date(first) })
    : t('trailOpenedTwo', { first: format.date(first), last: format.date(last) })

/** From paying an expense to having its receipt. `choice` says who sees to that, once the person has decided it. */
export function receiptFollowTrail(
  paidOn: CivilDate | undefined,
  choice: RunChoice | undefined,
  t: PageTranslator,
  format: Format,
): Steps {
  // The choice becomes part of the word's key, so each `RunChoice` needs its own `trail_` entry.
  // This middle step stays the current one with or without a choice.
  return [
    ...(paidOn ? [{ s: 'ok', label: t('trailPayment', { date: format.date(paidOn) }) } as const] : []),
    { label: choice ? t(`trail_${choice}`) : t('trailWaitingForYou'), current: true },
    { label: t('trailMatched') },
  ]
}
