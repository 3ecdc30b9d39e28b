/*
 * Tests the conversation rules: questions from clients, messages to the outside, inner notes,
 * pinned plates and answers to the assistant. Small worlds are built from `thread` and `entry`,
 * whose defaults a case overrides. Where a rule depends on an earlier step, the world of the first
 * run goes into the second. In the default world a run stamps 2026-10-05T09:01.
 */
import { expect, test } from 'vitest'
import type { Thread, ThreadEntry } from '../records/threads'
import { DomainError } from '../store/errors'
import { owner, personWith, run, smallWorld, trainee } from '../store/testing'
import { customer, offer } from '../store/testing-records'
import { text3Same } from '../values/text3'
import { answerNote, askInThread, noteInThread, pinEntry, sendInThread, type ThreadTarget } from './threads'

/**
 * The member that the default offer leads to, and also the sender of default entries.
 */
const client = { customer: 'c-a', contact: 'k-a' }
const guest = { organisation: 'Kanzlei', since: '2020-01-01' }
const adviser = personWith('p-kl', [], { guest })
/**
 * Access ended before the day of the tests, which sets this guest apart from `adviser`.
 */
const formerAdviser = personWith('p-former', [], { guest: { ...guest, revoked: '2026-01-01T09:00' } })

const entry = (more: Partial<ThreadEntry>): ThreadEntry => ({
  id: 'e-1',
  at: '2026-10-01T08:00',
  kind: 'message',
  from: client,
  text: text3Same('Hallo'),
  ...more,
})
/**
 * The id does not follow the pattern of kind and subject that new threads get, so a test can tell
 * finding by subject from finding by id.
 */
const thread = (more: Partial<Thread> = {}): Thread => ({
  id: 'th-short',
  kind: 'offer',
  about: 'an-0001',
  members: [{ person: owner.id }],
  entries: [],
  ...more,
})

test('questions of a client on one offer land in one thread, whatever its id', () => {
  const ask = { kind: 'offer', id: 'an-0001', text: ' Geht es auch mittwochs? ' } as const
  const world = smallWorld({ customers: [customer()], offers: [offer()] })
  const started = run(world, (ctx) => askInThread(ctx, ask))
  // The text is stored without its outer spaces, and the id holds the subject, place 1 and the
  // minute.
  expect(started.value).toEqual({
    id: 'e-offer-an-0001-1-202610050901',
    at: '2026-10-05T09:01',
    kind: 'message',
    from: client,
    via: 'offerPage',
    text: text3Same('Geht es auch mittwochs?'),
  })
  // Asked again in the world of the first question: the same thread grows to two entries, and the
  // client is not listed twice.
  const again = run(started.world, (ctx) => askInThread(ctx, ask)).world.threads
  expect([...again.keys()]).toEqual(['th-offer-an-0001'])
  expect(again.get('th-offer-an-0001')).toMatchObject({ members: [{ person: owner.id }, client] })
  expect(again.get('th-offer-an-0001')?.entries).toHaveLength(2)

  const stored = run(smallWorld({ customers: [customer()], offers: [offer()], threads: [thread()] }), (ctx) =>
    askInThread(ctx, ask),
  ).world.threads
  // The stored thread is found by its kind and subject, so no second one appears under the usual
  // id, and the client joins its members.
  expect([...stored.keys()]).toEqual(['th-short'])
  expect(stored.get('th-short')?.members).toEqual([{ person: owner.id }, client])
})

test('a message names whom the mail went to, also where its document names somebody without an address', () => {
  const [ada] = customer().contacts
  // Bo has no email, and the offer below names him as its contact.
  const bo = { id: 'k-b', name: 'Bo Berg', initials: 'BB', role: text3Same('') }
  const customers = [customer({ contacts: ada ? [ada, bo] : [] })]
  const world = smallWorld({ customers, offers: [offer({ contactId: bo.id })] })
  const { value } = run(world, (ctx) => sendInThread(ctx, owner.id, { kind: 'offer', about: 'an-0001' }, 'Guten Tag'))
  // The mail goes to Ada, the contact who has an address, and the entry records her instead of Bo.
  expect(value.sent?.to).toEqual({ name: 'Ada Adler', email: 'ada@adler.example' })
})

// Each row gives the target, the id of the thread to be opened and the way the message goes. Only
// the month goes by mail alone.
test.each<[ThreadTarget, string, 'mail' | 'both']>([
  [{ kind: 'month', about: '2026-09' }, 'th-month-2026-09', 'mail'],
  [{ kind: 'customer', about: 'c-a' }, 'th-customer-c-a', 'both'],
  [{ kind: 'offer', about: 'an-0001' }, 'th-offer-an-0001', 'both'],
])('a message opens the thread that it needs: %o', (target, id, via) => {
  // The former adviser comes first in the list, yet the month thread is opened with the other one:
  // a guest whose access was revoked is passed over.
  const world = smallWorld({ people: [owner, formerAdviser, adviser], customers: [customer()], offers: [offer()] })
  const { world: after } = run(world, (ctx) => sendInThread(ctx, owner.id, target, 'Guten Tag'))
  const other = id.startsWith('th-month') ? { person: adviser.id } : client
  expect(after.threads.get(id)).toMatchObject({
    members: [{ person: owner.id }, other],
    entries: [{ from: { person: owner.id }, sent: { via, preview: owner.id } }],
  })
})

test('a message needs the right, a text and somebody outside', () => {
  const world = smallWorld({ customers: [customer({ contacts: [] })] })
  const send = (by: string, text: string, target: ThreadTarget) => () =>
    run(world, (ctx) => sendInThread(ctx, by, target, text))
  const month = { kind: 'month', about: '2026-09' } as const
  // The text is empty as well, but the missing right is reported first.
  expect(send(trainee.id, '', month)).toThrow(new DomainError('forbidden', { by: trainee.id, right: 'send' }))
  expect(send(owner.id, ' ', month)).toThrow(new DomainError('invalid', { what: 'text' }))
  // Nobody in this world is a guest, so the month thread has only the owner in it and the message
  // would reach no one outside.
  expect(send(owner.id, 'x', month)).toThrow(new DomainError('state', { what: 'th-month-2026-09', state: 'noGuest' }))
  // The customer exists but has no contact, which ends in the same refusal as a month without a
  // guest.
  expect(send(owner.id, 'x', { kind: 'customer', about: 'c-a' })).toThrow(
    new DomainError('state', { what: 'th-customer-c-a', state: 'noGuest' }),
  )
  expect(send(owner.id, 'x', { thread: 'th-x' })).toThrow(new DomainError('notFound', { what: 'thread', id: 'th-x' }))
})

test('a note stays inside; between colleagues it is a message', () => {
  const world = smallWorld({ threads: [thread(), thread({ id: 'th-tr', kind: 'colleague', about: trainee.id })] })
  // The trainee may write both, although the test above shows that the right to send is missing:
  // notes do not need it.
  const kindIn = (id: string) => run(world, (ctx) => noteInThread(ctx, trainee.id, id, 'Notiz')).value.kind
  expect([kindIn('th-short'), kindIn('th-tr')]).toEqual(['note', 'message'])
})

test('a note begins the conversation about a document too', () => {
  const world = smallWorld({ customers: [customer()], offers: [offer()] })
  // No thread is stored yet. The id alone leads to one for the offer, and the note is what saves
  // it, with the client as a member.
  const { world: after } = run(world, (ctx) => noteInThread(ctx, owner.id, 'th-offer-an-0001', 'Notiz'))
  expect(after.threads.get('th-offer-an-0001')).toMatchObject({
    members: [{ person: owner.id }, client],
    entries: [{ kind: 'note' }],
  })
})

test('only a plate can be pinned, and taken off again', () => {
  const plate = { label: text3Same('Termin'), s: 'ok' } as const
  // 'e-1' carries a plate and 'e-2' does not, so one can be pinned and the other is refused.
  const world = smallWorld({ threads: [thread({ entries: [entry({ plate }), entry({ id: 'e-2' })] })] })
  const pinned = run(world, (ctx) => pinEntry(ctx, owner.id, 'th-short', 'e-1', true))
  expect(pinned.value.pinned).toEqual({ by: owner.id, at: '2026-10-05T09:01' })
  const off = run(pinned.world, (ctx) => pinEntry(ctx, owner.id, 'th-short', 'e-1', false))
  // Pinning and taking off again leads back to the threads of the start.
  expect(off.world.threads).toEqual(world.threads)
  // Checked separately, because toEqual treats a key that holds undefined as absent.
  expect(off.value).not.toHaveProperty('pinned')
  expect(() => run(world, (ctx) => pinEntry(ctx, owner.id, 'th-short', 'e-2', true))).toThrow(
    new DomainError('state', { what: 'e-2', state: 'noPlate' }),
  )
})

test("an assistant's note is answered once, and nothing else is", () => {
  const world = smallWorld({
    threads: [thread({ entries: [entry({}), entry({ id: 'e-2', kind: 'tuvi', from: 'tuvi' })] })],
  })
  // Returns the function that run expects, so the same answer can be tried on different entries
  // and worlds.
  const answer = (id: string) => (ctx: Parameters<typeof answerNote>[0]) =>
    answerNote(ctx, owner.id, 'th-short', id, 'wait', '2026-10-06T08:00')
  const { value, world: answered } = run(world, answer('e-2'))
  expect(value.answered).toEqual({
    choice: 'wait',
    by: owner.id,
    at: '2026-10-05T09:01',
    until: '2026-10-06T08:00',
  })
  // Needs the world after the first answer; in the original one the note is still open.
  expect(() => run(answered, answer('e-2'))).toThrow(new DomainError('state', { what: 'e-2', state: 'answered' }))
  // 'e-1' exists but is an ordinary message, so it is reported as a note that was not found.
  expect(() => run(world, answer('e-1'))).toThrow(new DomainError('notFound', { what: 'note', id: 'e-1' }))
})
