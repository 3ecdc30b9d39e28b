/*
 * Words the origin of a job for the request rows and the request view; a job without an origin
 * counts as coming from the profile.
 */
import type { Translator } from '@kavold/ui/core'
import type { Format } from '../../blocks/format'
import type { Job } from '../../data/records/jobs'
import type { offerPhoneWords } from './offer-phone.i18n'

/**
 * The literal types let t check each key.
 */
const originKeys = { mail: 'originMail', phone: 'originPhone', profile: 'originProfile' } as const

/** How and when a request came in. */
export const requestOrigin = (
  { origin = 'profile', receivedOn }: Job,
  t: Translator<(typeof offerPhoneWords)['en']>,
  format: Format,
): string => t(originKeys[origin], { date: receivedOn && format.date(receivedOn) })
