/*
 * Checks how an offer's conversation decides whether a follow-up is still due and whether the
 * assistant's message about it stays open. The order of times carries the cases: sent on 1
 * October, asked and answered on the 2nd, spoken of by the assistant on the 5th at 08:00, followed
 * up an hour later.
 */
import { expect, it } from 'vitest'
import type { ThreadEntry } from '../../records/threads'
import { owner, smallWorld } from '../../store/testing'
import { offer } from '../../store/testing-records'
import { openMessages } from '../tuvi/messages'
import { followedUpOn, followUpNeed } from './follow-up'

const sentOffer = offer({ state: 'sent', sentAt: '2026-10-01T08:00' })
const question: ThreadEntry = {
  id: 'question',
  at: '2026-10-02T08:00',
  kind: 'message',
  from: { customer: 'c-a', contact: 'k-a' },
}
/**
 * The sent part matters: followedUpOn passes over messages without it.
 */
const written = (at: string): ThreadEntry => ({
  id: at,
  at,
  kind: 'message',
  from: { person: owner.id },
  sent: { via: 'both', preview: owner.id },
})
const reply = written('2026-10-02T09:00')
const followUp = written('2026-10-05T09:00')
const message = {
  id: 'm',
  kind: 'opened',
  order: 'so-followup',
  at: '2026-10-05T08:00',
  refs: { offerId: sentOffer.id },
} as const
const worldWith = (...entries: readonly ThreadEntry[]) =>
  smallWorld({
    offers: [sentOffer],
    messages: [message],
    threads: [{ id: 'th', kind: 'offer', about: sentOffer.id, members: [], entries }],
  })

it('takes a follow-up that was sent as the answer to what was said of the offer', () => {
  // The reply is older than the assistant's message, so it can't answer it.
  expect(openMessages(worldWith(question, reply))).toEqual([message])
  const world = worldWith(question, reply, followUp)
  expect(openMessages(world)).toEqual([])
  expect(followUpNeed(world, sentOffer, message.at)).toEqual({ kind: 'written', at: followUp.at })
})

it('proposes no follow-up while a question of the client waits', () => {
  // No written entry is needed for this result: a waiting question is looked for before anything
  // the firm wrote.
  expect(followUpNeed(worldWith(question), sentOffer, message.at)).toEqual({ kind: 'asked', threadId: 'th' })
})

it('tells a follow-up from the answer to a question', () => {
  // The reply comes directly after a message of the client, which makes it an answer. The later
  // follow-up comes after the firm's own reply and so counts.
  expect(followedUpOn(worldWith(question, reply), sentOffer)).toBeUndefined()
  expect(followedUpOn(worldWith(question, reply, followUp), sentOffer)).toBe('2026-10-05')
})

it('gives a new version its own time with the client', () => {
  const renewed = offer({ state: 'sent', sentAt: '2026-10-05T09:00', version: 2 })
  const world = smallWorld({ offers: [renewed], messages: [message] })
  // Both offers keep the builder's default id, so the message refers to this one too. It was sent
  // at 09:00, after the message of 08:00.
  expect(followUpNeed(world, renewed, message.at)).toEqual({ kind: 'resent', at: renewed.sentAt })
  expect(openMessages(world)).toEqual([])
})
