/*
 * Chooses the sentence for an offer's follow-up by the kind of need and fills in names and dates.
 * The kind "opened" is excluded by the type, so a caller has to deal with it before calling.
 */
import type { Format } from '../../blocks/format'
import { addresseeName, mailRecipient } from '../../data/records/customers'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import type { FollowUpNeed } from '../../data/views/offers/follow-up'
import type { MessageTranslator } from '../messages.i18n'

/** What is to be said of an offer that the client hasn't opened, or that needs no follow-up any more. */
export function followUpText(
  { customers }: World,
  offer: Offer,
  need: Exclude<FollowUpNeed, { readonly kind: 'opened' }>,
  t: MessageTranslator,
  format: Format,
): string {
  const until = format.date(offer.validUntil)
  switch (need.kind) {
    // Passes the name of the follow-up template too, so the sentence can mention it.
    case 'unread':
      return t('openedTextNone', { name: addresseeName(customers, offer), until, template: t('tplFollowUp') })
    case 'asked':
      return t('openedAsked', { name: addresseeName(customers, offer) })
    // Names the recipient of the mail, where the other cases that give a name use the addressee.
    // The date is the day of `need.at`.
    case 'written':
      return t('openedWritten', {
        name: mailRecipient(customers, offer).name,
        until,
        date: format.date(stampDate(need.at)),
      })
    // The version is that of the offer passed in, while the date again comes from the need.
    case 'resent':
      return t('openedResent', {
        version: offer.version,
        name: addresseeName(customers, offer),
        until,
        date: format.date(stampDate(need.at)),
      })
    case 'expired':
      return t('openedExpired', { until })
    case 'decided':
      return t('openedDecided')
  }
}
