/*
 * Checks which entry threadRowMeta picks for a customer thread: a question that waits stays in the
 * row although a note follows it, and once it is answered the newest entry takes over.
 */
import { makeTranslator } from '@kavold/ui'
import { expect, it } from 'vitest'
import { makeFormat } from '../../blocks/format'
import type { Thread, ThreadEntry } from '../../data/records/threads'
import { owner, smallWorld } from '../../data/store/testing'
import { customer } from '../../data/store/testing-records'
import { text3Same } from '../../data/values/text3'
import { conversationWords } from '../../threads/conversation.i18n'
import { threadRowMeta } from './row-text'

/**
 * The short time is both the id and the end of the stamp, so two entries made with the same time
 * would share an id.
 */
const said = (kind: ThreadEntry['kind'], from: ThreadEntry['from'], at: string, text: string): ThreadEntry => ({
  id: at,
  at: `2026-10-05T${at}`,
  kind,
  from,
  text: text3Same(text),
})
const question = said('message', { customer: 'c-a', contact: 'k-a' }, '08:00', 'When?')
const note = said('note', { person: owner.id }, '08:10', 'Ask first')
const answer = said('message', { person: owner.id }, '08:20', 'Monday')

// The second case moves the note from 08:10 to 08:30, behind the answer of 08:20, so it is the
// newest entry and the one expected.
it.each([
  ['the question while it waits', [question, note], 'Ada Adler: When?'],
  ['the last word once it is answered', [question, answer, { ...note, at: '2026-10-05T08:30' }], 'p-ow: Ask first'],
])('shows %s', (_, entries, meta) => {
  const thread: Thread = { id: 'th-a', kind: 'customer', about: 'c-a', members: [], entries }
  const world = smallWorld({ customers: [customer()], threads: [thread] })
  expect(threadRowMeta(world, thread, makeTranslator(conversationWords, 'en'), makeFormat('en'))).toBe(meta)
})
