/*
 * Runs a table of conversations through clientNews and offerStage and checks the stage, the number
 * of openings and the waiting thread together. Each row changes an offer sent on 1 October and
 * seen on 5 October. No row notes an opening, so a count of 1 can come only from what the client
 * wrote.
 */
import { expect, it } from 'vitest'
import type { Offer } from '../../records/offers'
import type { ThreadEntry } from '../../records/threads'
import { smallWorld } from '../../store/testing'
import { customer, offer } from '../../store/testing-records'
import { clientNews, offerStage } from './client-news'

const { id: customerId } = customer()
const client = { customer: customerId, contact: 'k-1' }
const message = (day: string, more: Partial<ThreadEntry> = {}): ThreadEntry => ({
  id: day,
  at: `2026-10-${day}T10:00`,
  kind: 'message',
  from: client,
  via: 'offerPage',
  ...more,
})
const answer = (day: string) => message(day, { from: { person: 'p-owner' }, via: 'mail' })

// With a new version sent on the 4th, a question of the 2nd counts as an opening only while it
// waits. Once answered, it is older than sentAt and the count falls back to 0.
it.each<readonly [string, readonly ThreadEntry[], Partial<Offer>, object]>([
  ['nothing', [], {}, { stage: 'sent', timesOpened: 0, asksIn: undefined }],
  ['a question', [message('02')], {}, { stage: 'opened', timesOpened: 1, asksIn: 'th' }],
  ['an answered question', [message('02'), answer('03')], {}, { stage: 'opened', timesOpened: 1, asksIn: undefined }],
  [
    'a question about an earlier version that still waits',
    [message('02')],
    { sentAt: '2026-10-04T09:00' },
    { stage: 'opened', timesOpened: 1, asksIn: 'th' },
  ],
  [
    'an answered question about an earlier version',
    [message('02'), answer('03')],
    { sentAt: '2026-10-04T09:00' },
    { stage: 'sent', timesOpened: 0, asksIn: undefined },
  ],
  ['a question about an expired offer', [message('02')], { validUntil: '2026-10-04' }, { stage: 'expired' }],
])('tells %s from the conversation', (_, entries, more, news) => {
  const record = offer({ state: 'sent', sentAt: '2026-10-01T10:00', customerId, ...more })
  const world = smallWorld({
    now: '2026-10-05T09:12',
    offers: [record],
    customers: [customer()],
    threads: [{ id: 'th', kind: 'offer', about: record.id, members: [client], entries }],
  })
  // clientNews leaves asksIn out when nothing waits, so the key is set first to let a row expect
  // undefined.
  expect({ asksIn: undefined, ...clientNews(world, record), stage: offerStage(world, record) }).toMatchObject(news)
})
