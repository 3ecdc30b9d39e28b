import { describe, expect, it } from 'vitest'
import type { TrailEntry, TrailKind } from '../../records/lines'
import type { Thread, ThreadEntry, ThreadMember } from '../../records/threads'
import { owner, personWith, smallWorld } from '../../store/testing'
import { customer, issuedInvoice, offer } from '../../store/testing-records'
import { month } from '../testing-records'
import {
  groupThreads,
  isWaiting,
  lastWrittenAt,
  latestWaitingAt,
  memberName,
  pageConversation,
  proposesReply,
  threadTimeline,
  unansweredCount,
} from './threads'

const client: ThreadMember = { customer: 'c-a', contact: 'k-a' }
const office: ThreadMember = { person: owner.id }
const adviser = personWith('p-ad', [], { role: 'adviser', guest: { organisation: 'Kanzlei', since: '2026-01-01' } })

const entry = (at: string, from: ThreadEntry['from'], kind: ThreadEntry['kind'] = 'message'): ThreadEntry => ({
  id: `e-${at}`,
  at: `2026-10-01T${at}`,
  kind,
  from,
})
const thread = (entries: readonly ThreadEntry[], more: Partial<Thread> = {}): Thread => ({
  id: 'th-old',
  kind: 'invoice',
  about: 'inv-0001',
  members: [client],
  entries,
  ...more,
})
const event = (kind: TrailKind, at: string): TrailEntry => ({ kind, at })

describe('waiting for the office', () => {
  const world = smallWorld({ people: [owner, adviser], customers: [customer()] })
  it.each([
    ['no message', [entry('08:00', client, 'note')], 0],
    ['the client’s words last', [entry('08:00', office), entry('09:00', client), entry('09:30', client)], 2],
    ['a note after them', [entry('09:00', client), entry('09:30', office, 'note')], 1],
    ['the office’s answer last', [entry('09:30', office), entry('09:00', client)], 0],
    ['the tax adviser’s words last', [entry('09:00', { person: adviser.id })], 1],
  ])('%s', (_, entries, count) => {
    expect(unansweredCount(world, thread(entries))).toBe(count)
    expect(isWaiting(world, thread(entries))).toBe(count > 0)
    expect(isWaiting(world, thread(entries, { kind: 'colleague' }))).toBe(false)
  })
})

it('groups threads by what they ask, each newest first', () => {
  const world = smallWorld({
    people: [owner],
    threads: [
      thread([entry('08:00', client), entry('12:00', 'tuvi', 'tuvi')], { id: 'waits' }),
      thread([entry('09:00', client)], { id: 'waits-too' }),
      thread([entry('09:00', office)], { id: 'answered' }),
      thread([entry('10:00', office)], { id: 'colleagues', kind: 'colleague' }),
      thread([], { id: 'empty' }),
    ],
  })
  const { waiting, documents, office: between } = groupThreads(world)
  expect([waiting, documents, between].map((group) => group.map(({ id }) => id))).toEqual([
    ['waits-too', 'waits'],
    ['answered', 'empty'],
    ['colleagues'],
  ])
  expect(latestWaitingAt(world)).toBe('2026-10-01T09:00')
})

it('knows when the firm last wrote, its notes and the client’s words aside', () => {
  const sent = (at: string) => ({ ...entry(at, office), sent: { via: 'both', preview: owner.id } }) as const
  const entries = [sent('08:00'), sent('09:00'), entry('10:00', client), entry('11:00', office, 'note')]
  expect(lastWrittenAt(thread(entries), '2026-10-01T08:30')).toBe('2026-10-01T09:00')
  expect(lastWrittenAt(thread(entries), '2026-10-01T09:00')).toBeUndefined()
})

it('lets a ready reply wait until somebody writes, or chooses to, and again with the client’s next message', () => {
  const answered = { choice: 'write', by: owner.id, at: '2026-10-01T08:00' } as const
  const note = entry('07:00', 'tuvi', 'tuvi')
  const sent = (at: string) => ({ ...entry(at, office), sent: { via: 'both', preview: owner.id } }) as const
  const waits = (about: ThreadEntry, ...after: readonly ThreadEntry[]) =>
    proposesReply(smallWorld(), thread([about, ...after]), about)
  expect([waits(note), waits(note, sent('07:30'))]).toEqual([true, false])

  const mine = { ...note, answered }
  expect([waits(mine), waits(mine, sent('08:30'))]).toEqual([false, false])
  expect(waits(mine, sent('08:30'), entry('09:00', client))).toBe(true)
  expect(waits(mine, entry('09:00', client), sent('09:30'), entry('10:00', client))).toBe(false)
})

describe('what a thread tells', () => {
  it('weaves a document’s events in, without those the office keeps to itself', () => {
    const trail = [event('drafted', '2026-10-01'), event('sent', '2026-10-01T09:00'), event('question', '2026-10-02')]
    const record = thread([entry('08:00', client)], { kind: 'offer', about: 'an-0001' })
    const timeline = threadTimeline(smallWorld({ offers: [offer({ trail })] }), record)
    expect(timeline.map((item) => item.at)).toEqual(['2026-10-01T08:00', '2026-10-01T09:00'])
  })

  it('marks the end of a month before that day’s entries, then its close', () => {
    const closed = { by: 'p-ow', at: '2027-01-08T10:00', checksum: '' }
    const world = smallWorld({ months: [month({ id: '2026-12', state: 'closed', closed })] })
    const entries = [{ ...entry('09:00', client), at: '2027-01-01T00:00' }]
    const timeline = threadTimeline(world, thread(entries, { kind: 'month', about: '2026-12' }))
    expect(timeline.map((item) => item.kind)).toEqual(['monthEnd', 'entry', 'monthClosed'])
    expect(timeline[0]?.at).toBe('2027-01-01')
  })

  it('shows the client messages and reminders, nothing else', () => {
    const trail = [event('reminderSent', '2026-10-01T08:30'), event('viewed', '2026-10-01T08:40')]
    const invoices = [issuedInvoice({ trail })]
    const answer: ThreadEntry = { ...entry('09:00', office), sent: { via: 'both', preview: owner.id } }
    const inside = [entry('09:10', office, 'note'), entry('09:20', office)]
    const threads = [thread([entry('08:00', client), answer, ...inside])]
    const shown = (world = smallWorld({ invoices, threads })) =>
      pageConversation(world, 'invoice', 'inv-0001').map((item) => (item.kind === 'message' ? item.mine : item.kind))
    expect(shown()).toEqual([true, 'event', false])
    expect(shown(smallWorld({ invoices }))).toEqual(['event'])
  })
})

it('names a member that is gone with nothing', () => {
  expect(memberName(smallWorld(), { person: 'p-gone' })).toBe('')
})
