/*
 * Checks which replies can be drafted, to whom they go and what they say. Most cases build a small
 * world with just the records they need and pass through `written`, which drafts a reply and fills
 * it in; null means that there is nothing to write. The others call replyEnvelope or
 * fillReplyDraft directly.
 */
import { describe, expect, it } from 'vitest'
import type { Invoice } from '../data/records/invoices'
import type { Receipt } from '../data/records/receipts'
import { owner, personWith, smallWorld } from '../data/store/testing'
import { customer, issuedInvoice, offer } from '../data/store/testing-records'
import { text3Same } from '../data/values/text3'
import { month, receipt, receiptDocument } from '../data/views/testing-records'
import { useDoc } from '../documents/sheet/use-doc'
import { buildReplyDraft, fillReplyDraft, replyEnvelope } from './drafts'

/**
 * Without an address the `email` key is left out altogether, not set to undefined.
 */
const contact = (id: string, name: string, email?: string) => ({
  id,
  name,
  initials: '',
  role: text3Same(''),
  ...(email && { email }),
})
/**
 * The first contact has no address on purpose, so a draft that simply took the first one would be
 * noticed.
 */
const adler = customer({ contacts: [contact('k-a', 'Ada Adler'), contact('k-b', 'Bo Berg', 'bo@adler.example')] })

const written = (world: Parameters<typeof buildReplyDraft>[0], request: Parameters<typeof buildReplyDraft>[2]) => {
  const draft = buildReplyDraft(world, useDoc(world), request)
  // A missing draft is passed on as it is. In the filled text, no-break spaces become plain ones,
  // so that the expected texts can be typed normally.
  return draft && { ...draft, text: fillReplyDraft(draft).replaceAll('\u00a0', ' ') }
}

it('writes to somebody who has an address', () => {
  const world = smallWorld({ customers: [adler], offers: [offer({ state: 'sent' })] })
  const draft = written(world, { kind: 'followUp', about: 'an-0001' })
  // Bo is second in the list but the only one with an address, so the letter goes to him and
  // greets him.
  expect(draft?.to).toEqual({ name: 'Bo Berg', email: 'bo@adler.example' })
  expect(draft?.text).toBe(
    'Guten Tag Bo Berg,\n\nunser Angebot AN-2026-0001 über 119,00 € gilt noch bis zum 31.10. Haben Sie Fragen dazu? Wir beantworten sie gern.\n\nFreundliche Grüße,\np-ow',
  )
})

// Each row changes the offer in one respect that rules out a follow-up. The last is still `sent`
// and fails only by its `validUntil`.
it.each([
  ['decided', { state: 'confirmed' }],
  ['never sent', { state: 'draft' }],
  ['expired', { state: 'sent', validUntil: '2026-10-04' }],
] as const)('follows up no offer that is %s', (_, about) => {
  const world = smallWorld({ customers: [adler], offers: [offer(about)] })
  expect(written(world, { kind: 'followUp', about: 'an-0001' })).toBeNull()
})

it('addresses a customer without contacts by name', () => {
  const world = smallWorld({ customers: [customer({ contacts: [] })] })
  // No draft is involved here. With no contact to name, the customer's own name serves as
  // recipient and as subject, and the address is an empty text.
  const envelope = replyEnvelope(world, useDoc(world), { kind: 'customer', about: 'c-a' })
  expect(envelope).toEqual({ to: { name: 'Adler GmbH', email: '' }, subject: 'Adler GmbH', foot: '' })
})

describe('which invoice counts', () => {
  // The invoice that no longer counts. Its trail entry supplies the day and the reason in the
  // expected sentence: `2026-09-03` is written as "3.9.".
  const old = issuedInvoice({
    id: 'old',
    state: 'cancelled',
    cancelledBy: 'cancellation',
    trail: [{ at: '2026-09-03T10:00', kind: 'cancellation', facts: { reason: text3Same('Anfahrt doppelt') } }],
  })
  // The counterpart that `cancelledBy` points to by its id.
  const cancellation = issuedInvoice({ id: 'cancellation', kind: 'cancellation', issuedOn: '2026-09-03' })
  // `replaces` links it to the old invoice. The request asks about this one in each case below.
  const right = issuedInvoice({ id: 'right', number: 'R-2026-0003', replaces: 'old' })
  const request = { kind: 'invoiceAnswer', about: 'right' } as const

  it('is answered with what happened to the other', () => {
    const world = smallWorld({ customers: [adler], invoices: [old, cancellation, right] })
    expect(written(world, request)?.text).toContain(
      'es gilt nur die Rechnung R-2026-0003 über 119,00 €. Die Rechnung R-2026-0001 haben wir am 3.9. storniert, Grund: Anfahrt doppelt.',
    )
  })

  it('names the last one that stands, and none while each is cancelled', () => {
    // Now the replacement is cancelled as well, so the chain runs from `old` over `right` to
    // whatever worldWith adds.
    const cancelled = { ...right, state: 'cancelled', cancelledBy: 'cancellation' } as const
    const last = issuedInvoice({ id: 'last', number: 'R-2026-0005', replaces: 'right' })
    const worldWith = (...invoices: readonly Invoice[]) =>
      smallWorld({ customers: [adler], invoices: [old, cancellation, cancelled, ...invoices] })
    // The request still names `right`, but the answer follows the chain to `last`, R-2026-0005.
    expect(written(worldWith(last), request)?.text).toContain('nur die Rechnung R-2026-0005 über')
    expect(written(worldWith(), request)).toBeNull()
    // A draft without a number doesn't stand as an invoice yet, so the result is the same as with
    // no successor.
    expect(written(worldWith({ ...last, state: 'draft', number: null }), request)).toBeNull()
  })

  it('has no answer without a cancellation invoice', () => {
    // `old` still names its cancellation, but no such invoice is in this world.
    expect(written(smallWorld({ customers: [adler], invoices: [old, right] }), request)).toBeNull()
  })
})

describe('the state of a month', () => {
  // The receipt has no document of its own, only a candidate that may fit. This is the one open
  // item in the expected text.
  const missing: Receipt = receipt({ document: null, state: 'missing', candidate: receiptDocument })
  // `revoked` is added only when given, so by default the adviser still has access.
  const adviser = (name: string, revoked?: string) =>
    personWith('p-ad', [], {
      name,
      role: 'adviser',
      guest: { organisation: 'Kanzlei', since: '2026-01-01', ...(revoked && { revoked }) },
    })
  // Both the adviser and the receipts can be swapped, so each case below differs in a single
  // point.
  const worldWith = (person: ReturnType<typeof adviser>, receipts = [missing]) =>
    smallWorld({ people: [owner, person], months: [month()], receipts })
  const request = { kind: 'adviser', about: '2026-09' } as const

  // The greeting keeps the title and the last name: "Dr. Ina Lang" becomes "Dr. Lang", and without
  // a title only "Lang" is left.
  it.each([
    ['Dr. Ina Lang', 'Guten Tag Dr. Lang,\n\nfür den September ist vor dem Abschluss noch 1 Posten offen.'],
    ['Ina Lang', 'Guten Tag Lang,\n\nfür den September ist'],
  ])('is told to %s', (name, opening) => {
    expect(written(worldWith(adviser(name)), request)?.text).toContain(opening)
  })

  it('is told neither without a document that may fit nor to somebody whose access was withdrawn', () => {
    // Takes `candidate` out of a copy; `missing` itself stays whole for the other cases.
    const { candidate: _, ...lost } = missing
    expect(written(worldWith(adviser('Ina Lang'), [lost]), request)).toBeNull()
    // Here the receipt would do, but the adviser's access has ended, which alone is enough for
    // null.
    expect(written(worldWith(adviser('Ina Lang', '2026-09-01T10:00')), request)).toBeNull()
  })
})

it('keeps an ellipsis where it takes a doubled full stop away', () => {
  // `{a}.` would give "5.10.." and loses one stop. Both forms of ellipsis, the single character
  // and three stops, stay whole. `{gone}` has no value and becomes empty, which leaves the space
  // before it at the end.
  expect(fillReplyDraft({ template: '{a}. {b}… {b}... {gone}', values: { a: '5.10.', b: 'x' } })).toBe('5.10. x… x... ')
})
