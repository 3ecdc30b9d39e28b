/*
 * Checks which conversation a call opens for an id, and which document then lies open in it.
 * Threads, offers and invoices are put in separately, so an id can lead to a stored thread, to one
 * only about to begin, or to none.
 */
import { expect, it } from 'vitest'
import type { Thread, ThreadKind } from '../../records/threads'
import { smallWorld } from '../../store/testing'
import { issuedInvoice, offer } from '../../store/testing-records'
import { callDocumentOf, callThreadOf } from './calls'

const thread = (kind: ThreadKind, about: string): Thread => ({
  id: `th-${about}`,
  kind,
  about,
  members: [],
  entries: [],
})

// The month's thread is stored but can't be called, and a draft invoice begins no thread.
// `an-0002` has no stored thread, so one is made with an id built from its kind.
it.each([
  ['', 'th-an-0001'],
  ['th-c-a', 'th-c-a'],
  ['an-0001', 'th-an-0001'],
  ['th-2026-09', undefined],
  ['an-0002', 'th-offer-an-0002'],
  ['th-offer-an-0002', 'th-offer-an-0002'],
  ['inv-0001', 'th-invoice-inv-0001'],
  ['inv-draft', undefined],
  ['gone', undefined],
])('calls for “%s”: %s', (id, called) => {
  // The offer's thread comes last on purpose: without an id, the kind decides before the order of
  // the threads.
  const threads = [thread('month', '2026-09'), thread('customer', 'c-a'), thread('offer', 'an-0001')]
  const invoices = [issuedInvoice(), issuedInvoice({ id: 'inv-draft', state: 'draft' })]
  expect(callThreadOf(smallWorld({ threads, offers: [offer({ id: 'an-0002' })], invoices }), id)?.id).toBe(called)
})

it('lays open with a customer what they confirmed, else what they got first', () => {
  const confirmation = {
    by: 'Ada',
    at: '2026-10-02T10:00',
    evidenceClass: 'B',
    means: 'link-code',
    version: 1,
    checksum: '',
    chosenOptionalIds: [],
  } as const
  const draft = offer({ id: 'draft' })
  const sent = offer({ id: 'sent', state: 'sent' })
  const confirmed = offer({ id: 'confirmed', state: 'confirmed', confirmation })
  const shown = (offers: readonly ReturnType<typeof offer>[]) => {
    const document = callDocumentOf(smallWorld({ offers, invoices: [issuedInvoice()] }), thread('customer', 'c-a'))
    return document?.kind === 'offer' ? document.offer.id : document?.invoice.id
  }
  // The confirmation outweighs the order, as the sent offer stands before it.
  expect(shown([draft, sent, confirmed])).toBe('confirmed')
  expect(shown([draft, sent])).toBe('sent')
  // A draft offer is passed over, and the issued invoice takes its place.
  expect(shown([draft])).toBe('inv-0001')
})
