/*
 * Checks that the way of a typed reply follows from two facts: whether the recipient has a mail
 * address and whether the target stands on a page.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../data/store/testing'
import { customer, offer } from '../data/store/testing-records'
import { useDoc } from '../documents/sheet/use-doc'
import { replyFor } from './reply'

const [ada] = customer().contacts
/**
 * The contact is rebuilt field by field so that `email` is left out. With no address, `wayTo` can
 * only come to `page` or `none`.
 */
const withoutAddress = customer({
  contacts: ada ? [{ id: ada.id, name: ada.name, initials: 'AA', role: ada.role }] : [],
})

it.each([
  ['by mail and on the page', customer(), 'offer', 'sent', 'both'],
  ['by mail only, while there is no page', customer(), 'offer', 'draft', 'mail'],
  ['on the page only', withoutAddress, 'offer', 'sent', 'page'],
  ['not at all', withoutAddress, 'customer', 'sent', 'none'],
] as const)('a reply reaches a client %s', (_, client, kind, state, way) => {
  const world = smallWorld({ customers: [client], offers: [offer({ state })] })
  const target = { kind, about: kind === 'offer' ? 'an-0001' : client.id }
  expect(replyFor(world, useDoc(world), { typed: { target, text: 'Guten Tag' } })?.way).toBe(way)
})
