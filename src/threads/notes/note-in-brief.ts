/*
 * Reduces a note of the assistant to one short phrase, for the kind of note and the present state
 * of its records. It asks the same views as the full notes, so both follow the same facts, but
 * where a full note joins several sentences this picks the most pressing one. A record that can't
 * be found gives an empty string.
 */
import type { Format } from '../../blocks/format'
import type { Offer } from '../../data/records/offers'
import type { Thread, ThreadEntry } from '../../data/records/threads'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { countingInvoice, replacedAndOwed } from '../../data/views/invoices/cancellations'
import { monthState } from '../../data/views/months/months'
import { clientNews } from '../../data/views/offers/client-news'
import { type FollowUpNeed, followUpNeed } from '../../data/views/offers/follow-up'
import { customerMatters } from '../../data/views/threads/subjects'
import { proposesReply } from '../../data/views/threads/threads'
import type { ConversationTranslator } from '../conversation.i18n'
import { monthStand } from '../thread-summary'

/**
 * Makes the caller prove that there is a note before asking for its brief.
 */
type NoteEntry = ThreadEntry & { readonly note: NonNullable<ThreadEntry['note']> }

/** What a note of the assistant comes to today, in a few words. */
export function noteInBrief(
  world: World,
  thread: Thread,
  entry: NoteEntry,
  t: ConversationTranslator,
  format: Format,
): string {
  // A note may carry no refs; the empty object lets the lookups below run and find nothing.
  const { kind, refs = {} } = entry.note
  switch (kind) {
    case 'invoiceWhich': {
      const asked = world.invoices.get(refs.invoiceId)
      if (!asked) return ''
      // Tested before the counting invoice, since a reply still owed matters more than which
      // invoice counts. Once the thread no longer waits, the phrase falls back to the plain
      // result.
      if (proposesReply(world, thread, entry) && replacedAndOwed(world, asked)) return t('rowTuvi_invoiceWhich')
      const counting = countingInvoice(world, asked)
      return counting
        ? t('rowTuvi_invoiceCounts', { number: counting.number })
        : t('rowTuvi_invoiceGone', { number: asked.number })
    }
    case 'monthState': {
      const state = monthState(world, refs.month ?? '')
      return state ? monthStand(state, t) : ''
    }
    case 'offerOpened': {
      const offer = world.offers.get(refs.offerId)
      // The need is judged from the time of the note, entry.at, on today's records.
      return offer ? offerText(world, offer, followUpNeed(world, offer, entry.at), t, format) : ''
    }
    case 'customerState': {
      const { draft, money, unpaid } = customerMatters(world, refs)
      // Here a payment without an invoice goes first, then the draft, then the unpaid ones. With
      // all three, only the payment is named; a payment that has its invoice is passed over.
      if (money && !money.invoice) return t('rowTuvi_customerState')
      if (draft) return t('rowTuvi_customerDraft')
      return unpaid.length > 0 ? t('rowTuvi_customerOpen', { n: unpaid.length }) : t('rowTuvi_customerNone')
    }
  }
}

function offerText(world: World, offer: Offer, need: FollowUpNeed, t: ConversationTranslator, format: Format): string {
  // There is no default branch: with strict checks, a new kind of need fails to compile until it
  // has its phrase.
  switch (need.kind) {
    case 'opened':
      // The count is put into words first and then set into the sentence, so each language can
      // form its own plural.
      return t('rowTuvi_offerOpened', { times: t('nTimes', { n: clientNews(world, offer).timesOpened }) })
    case 'unread':
      return t('rowTuvi_offerUnread')
    case 'asked':
      return t('rowTuvi_offerAsked')
    case 'written':
      return t('rowTuvi_offerWritten', { date: format.date(stampDate(need.at)) })
    case 'resent':
      return t('rowTuvi_offerResent', { date: format.date(stampDate(need.at)) })
    case 'expired':
      return t('rowTuvi_offerExpired')
    case 'decided':
      return t('rowTuvi_offerDecided')
  }
}
