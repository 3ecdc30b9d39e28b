/*
 * Checks the English line under an offer's state for drafts, sent, opened, expired and declined
 * offers. Each case overrides parts of a test offer, which goes through offerStatus first, so the
 * cases pin the stage chosen as well as the wording.
 */
import { makeTranslator } from '@kavold/ui/core'
import { expect, it } from 'vitest'
import { makeFormat } from '../../blocks/format'
import type { Offer } from '../../data/records/offers'
import { smallWorld } from '../../data/store/testing'
import { line, offer } from '../../data/store/testing-records'
import { text3Same } from '../../data/values/text3'
import { offerStatus } from '../../data/views/offers/offers'
import { clientNewsWords } from '../../offers/client-news.i18n'
import { offersWords } from '../../offers/offers.i18n'
import { offerRowLine } from './offer-stages'

/**
 * A taken suggestion is no longer counted: the first case has one and still reads "not sent yet".
 */
const suggested = (id: string, taken = false) => line({ id, suggestion: { source: text3Same(''), taken } })
/**
 * Makes one opening for each day given, at 14:05, which is the time the expected lines show.
 */
const opened = (...days: readonly string[]) =>
  days.map((day) => ({ at: `${day}T14:05`, device: 'phone' as const, minutes: 1 }))
const sent = { state: 'sent', sentAt: '2026-10-01T10:00' } as const

it.each<readonly [Partial<Offer>, string]>([
  [{ lines: [suggested('l-1', true)] }, 'not sent yet'],
  [{ lines: [line(), suggested('l-2'), suggested('l-3')] }, '2 lines from Tuvi wait'],
  [sent, '1 Oct, not opened yet'],
  [{ ...sent, opens: opened('2026-10-05') }, 'opened once, last today 14:05'],
  [{ ...sent, opens: opened('2026-10-02', '2026-10-04') }, 'opened 2 times, last yesterday 14:05'],
  [{ ...sent, opens: opened('2026-10-02'), validUntil: '2026-10-04' }, 'since 4 Oct, opened once'],
  [
    { state: 'declined', declination: { by: 'Ada', at: '2026-10-03T09:00', reason: text3Same('too expensive') } },
    '3 Oct, “too expensive”',
  ],
])('adds to the state of an offer what matters (%#)', (parts, text) => {
  const record = offer(parts)
  const world = smallWorld({ offers: [record] })
  // This day has to agree with the clock of the small world: the stage is judged by it, but
  // "today" and "yesterday" are worked out from world.now.
  const stage = offerStatus(record, '2026-10-05')
  const [t, tNews] = [makeTranslator(offersWords, 'en'), makeTranslator(clientNewsWords, 'en')]
  expect(offerRowLine(record, stage, world, t, tNews, makeFormat('en'))).toBe(text)
})
