/*
 * Checks what a share begins with and what would go out, on a small world of two customers, three
 * papers and one share. begin derives choices and draft in the same order as the dialog does. The
 * tests look at these, or change the choices and derive a second draft from them.
 */
import { expect, it } from 'vitest'
import type { PaperShare } from '../../data/records/papers'
import { smallWorld } from '../../data/store/testing'
import { customer } from '../../data/store/testing-records'
import { text3Same } from '../../data/values/text3'
import { paper } from '../../data/views/testing-records'
import { beginShare, chooseRecipient, otherAddress, shareDraft } from './share-draft'

const contact = { id: 'k-a', name: 'Anne Thomsen', initials: 'AT', role: text3Same('') }
/**
 * Both contacts bear the same name, so just the keys c-a/k-a and c-b/k-b tell them apart.
 */
const customers = [
  customer({ contacts: [{ ...contact, email: 'anne@a.example' }] }),
  customer({ id: 'c-b', contacts: [{ ...contact, id: 'k-b', email: 'other@b.example' }] }),
]
/**
 * Of the papers that share() names, pp-a alone can go out: pp-old has expired and pp-gone has no
 * record. pp-more is usable, but nobody asked for it.
 */
const papers = [paper(), paper({ id: 'pp-old', validUntil: '2026-10-04' }), paper({ id: 'pp-more' })]

const toAnne = { name: 'Anne Thomsen', email: 'anne@a.example', customerId: 'c-a', contactId: 'k-a' }
const toStranger = { name: 'Mia Roth', email: 'roth@city.example' }
const request = { at: '2026-10-01T10:00', via: 'mail' }
/**
 * `more` is spread last, so a test can replace any field; it makes the record a request or a share
 * that was sent.
 */
const share = (to: PaperShare['to'], more: Partial<PaperShare> = {}): PaperShare => ({
  id: 'sh-1',
  to,
  papers: ['pp-old', 'pp-a', 'pp-gone'],
  about: text3Same('Turnhalle'),
  opens: [],
  ...more,
})
const sent = { at: '2026-09-01T10:00', by: 'p-ow', validUntil: '2026-09-15', days: 14, allowDownload: true } as const

const begin = (record: PaperShare, origin: { shareId?: string; again?: string } = {}) => {
  const world = smallWorld({ customers, papers, paperShares: [record] })
  const choices = beginShare(world, origin)
  return { world, choices, draft: shareDraft(world, origin, choices), origin }
}

it('begins with who asks, and with those of their papers that count', () => {
  // No origin is given here, so the open request is found by itself.
  const { choices, draft } = begin(share(toAnne, { request }))
  expect(choices.recipientKey).toBe('c-a/k-a')
  expect(draft).toMatchObject({ request: { id: 'sh-1' }, papers: ['pp-a'], canSend: true })
})

it('leaves out a paper that was ticked before it expired', () => {
  const { world, choices } = begin(share(toAnne, { request }))
  // pp-more goes out although the request doesn't name it: a request sets the first ticks but
  // doesn't limit them.
  expect(shareDraft(world, {}, { ...choices, papers: ['pp-old', 'pp-more'] }).papers).toEqual(['pp-more'])
})

it('types in a stranger who asks, instead of choosing somebody else', () => {
  const { choices, draft } = begin(share(toStranger, { request }), { shareId: 'sh-1' })
  expect(choices).toMatchObject({ recipientKey: otherAddress, typedName: 'Mia Roth', typedEmail: 'roth@city.example' })
  expect(draft).toMatchObject({ request: { id: 'sh-1' }, papers: ['pp-a'], canSend: true })
})

it('keeps somebody whose address changed with the customer', () => {
  // The ids still match while the address differs, and the recipient is expected to carry the
  // address of the share.
  const moved = { ...toAnne, email: 'old@a.example' }
  expect(begin(share(moved, { sent }), { again: 'sh-1' }).draft.recipient).toMatchObject(moved)
})

it('tells nobody else of the tender whose papers are shared again', () => {
  const { world, choices, draft, origin } = begin(share(toAnne, { sent }), { again: 'sh-1' })
  expect(draft).toMatchObject({ again: { id: 'sh-1' }, papers: ['pp-a'], canSend: true })

  // The other customer has no request either, so no papers are left, and without papers nothing
  // can be sent.
  const elsewhere = chooseRecipient(world, origin, choices, 'c-b/k-b')
  expect(shareDraft(world, origin, elsewhere)).toMatchObject({ again: undefined, papers: [], canSend: false })
})

it.each([
  ['', 'roth@city.example', false],
  ['Mia', 'roth@city', false],
  [' Mia ', ' roth@city.example ', true],
])('needs a name and an address: %j, %j', (typedName, typedEmail, canSend) => {
  const { world, choices } = begin(share(toAnne, { sent }))
  // pp-a is ticked in each row, so that canSend hangs on the name and the address alone. The
  // spaces in the last row are tidied away before the check.
  const typed = { ...choices, recipientKey: otherAddress, typedName, typedEmail, papers: ['pp-a'] }
  expect(shareDraft(world, {}, typed).canSend).toBe(canSend)
})
