/*
 * Checks the text by which a thread is found and the search over it, with one invoice thread whose
 * title and message differ by language.
 */
import { expect, it } from 'vitest'
import type { Thread } from '../../records/threads'
import { smallWorld } from '../../store/testing'
import { customer, issuedInvoice } from '../../store/testing-records'
import { text3, text3Same } from '../../values/text3'
import { findThreads, threadSearchText } from './thread-search'

const client = { customer: 'c-a', contact: 'k-a' }
const thread: Thread = {
  id: 'th-a',
  kind: 'invoice',
  about: 'inv-0001',
  members: [client],
  entries: [
    { id: 'e-a', at: '2026-10-01T08:00', kind: 'message', from: client, text: text3('Danke', 'Thanks', 'Sağ olun') },
  ],
}
/**
 * Only the German title is `Leuchten`; the other languages keep `Lights`, so a hit shows which
 * language was read.
 */
const world = smallWorld({
  customers: [customer({ name: 'Yıldız' })],
  invoices: [issuedInvoice({ title: { ...text3Same('Lights'), de: 'Leuchten' } })],
  threads: [thread],
})

it('reads a thread by its document, people and words in the reader’s language', () => {
  expect(threadSearchText(world, thread, 'en')).toBe('yıldız r-2026-0001 lights ada adler thanks')
})

// The first query has blanks around it and a plain I, yet must match the dotless ı of the name. A
// blank query keeps the thread.
it.each([
  [' YILDIZ ', 'en', 1],
  ['leuchten', 'de', 1],
  ['leuchten', 'en', 0],
  [' ', 'tr', 1],
] as const)('looks for “%s” in %s', (query, language, found) => {
  expect(findThreads(world, query, language).size).toBe(found)
})
