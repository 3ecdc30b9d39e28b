/*
 * Checks how entry ids are built and how the contact of a document is chosen, including the
 * failure when a customer has no contact.
 */
import { expect, test } from 'vitest'
import type { Thread } from '../records/threads'
import { DomainError } from '../store/errors'
import { owner, run, smallWorld } from '../store/testing'
import { customer, offer } from '../store/testing-records'
import { text3Same } from '../values/text3'
import { appendEntry, documentMember, entryIdOf } from './thread-entries'

test("an entry's id tells its thread, its place and its minute", () => {
  const thread: Thread = { id: 'th-offer-an-0031', kind: 'offer', about: 'an-0031', members: [], entries: [] }
  const { world } = run(smallWorld({ threads: [thread], now: '2026-10-05T09:12' }), (ctx) => {
    for (const text of ['eins', 'zwei']) {
      // Read anew in each round, because appendEntry stores a new thread object. With the old one
      // both ids would carry place 1, and the second write would lose the first entry.
      const current = ctx.world.threads.get(thread.id) ?? thread
      const id = entryIdOf(current, ctx)
      appendEntry(ctx, current, { id, at: ctx.now, kind: 'note', from: { person: owner.id }, text: text3Same(text) })
    }
  })
  // The world is set to 09:12 and the ids end in 0913, so a run stamps the following minute.
  expect(world.threads.get(thread.id)?.entries.map(({ id }) => id)).toEqual([
    'e-offer-an-0031-1-202610050913',
    'e-offer-an-0031-2-202610050913',
  ])
})

test('a document speaks to its contact, else to the customer’s first', () => {
  const world = smallWorld({
    customers: [customer(), customer({ id: 'c-none', contacts: [] })],
    offers: [offer({ contactId: 'k-gone' }), offer({ id: 'an-0002', customerId: 'c-none' })],
  })
  // 'k-gone' is not among the customer's contacts, so the first contact takes its place.
  expect(run(world, (ctx) => documentMember(ctx, 'offer', 'an-0001')).value).toEqual({
    customer: 'c-a',
    contact: 'k-a',
  })
  expect(() => run(world, (ctx) => documentMember(ctx, 'offer', 'an-0002'))).toThrow(
    new DomainError('missing', { what: 'contact' }),
  )
})
