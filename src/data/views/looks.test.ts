/*
 * Tests how the VAT scheme, letterhead and validity of an offer or invoice depend on whether it is
 * a draft, sent or has a pending version. The cases share one world whose scheme and letterhead
 * change on 2026-10-01, and an offer sent before that day with a next version written after it.
 */
import { describe, expect, it } from 'vitest'
import { smallWorld } from '../store/testing'
import { invoice, line, offer } from '../store/testing-records'
import { text3Same } from '../values/text3'
import { currentVersion, offerLook, pendingVersion } from './looks'
import { invoiceSums, offerSums } from './sums'

const head = (from: string, name: string) =>
  ({ from, layout: 'left', color: 'black', tagline: text3Same(name) }) as const

/** Since October the firm charges no VAT. */
const world = smallWorld({
  workspace: {
    vat: {
      history: [
        { from: '2026-01-01', scheme: 'regular' },
        { from: '2026-10-01', scheme: 'small' },
      ],
    },
    letterhead: [head('2026-01-01', 'old'), head('2026-10-01', 'first'), head('2026-10-01', 'second')],
  },
})
/**
 * One unit with 10,000 cents net and 1,900 VAT: 11,900 gross, or 10,000 once the small scheme
 * drops the VAT.
 */
const lines = [line({ qtyMilli: 1000, unitPriceCents: 10_000, vatBp: 1900 })]
const next = {
  version: 2,
  createdAt: '2026-10-03T10:00',
  lines,
  blocks: [],
  intro: text3Same(''),
  validUntil: '2026-11-01',
  priceAsOf: '2026-10-03',
}
const sent = offer({ state: 'sent', date: '2026-09-20', lines, next })

describe('a document’s look', () => {
  it('is today’s for a draft, and stays as it was for what has gone out', () => {
    // Two letterheads start on 2026-10-01; the later one in the list wins.
    expect(offerLook(world, offer({ date: '2026-09-20' }))).toMatchObject({
      scheme: 'small',
      head: { tagline: { de: 'second' } },
    })
    expect(offerLook(world, sent)).toMatchObject({ scheme: 'regular', head: { tagline: { de: 'old' } } })
  })

  it('decides what the document comes to', () => {
    expect(offerSums(world, offer({ lines }))).toMatchObject({ vatCents: 0, grossCents: 10_000 })
    expect(offerSums(world, sent).grossCents).toBe(11_900)
    expect(invoiceSums(world, invoice({ lines })).grossCents).toBe(10_000)
  })
})

it('shows a draft with the validity that it would be sent with', () => {
  const draft = offer({ validUntil: '2026-10-04' })
  // 2026-10-04 is already past in this world, so the draft's time starts anew from today, while
  // the same offer as sent keeps its date.
  expect(currentVersion(world, draft).validUntil).toBe('2026-11-04')
  expect(currentVersion(world, { ...draft, state: 'sent' }).validUntil).toBe('2026-10-04')
  const late = { ...next, validUntil: '2026-10-04' }
  expect(pendingVersion(world, { ...sent, next: late })?.validUntil).toBe('2026-11-04')
})

it('shows a pending version under today’s look, and only while the offer is with the client', () => {
  // The sent version keeps its 1900 basis points, while the pending one prints 0 from the same
  // `lines`.
  expect(currentVersion(world, sent).lines[0]?.vatBp).toBe(1900)
  expect(pendingVersion(world, sent)).toMatchObject({
    number: 2,
    date: '2026-10-03',
    look: { scheme: 'small' },
    lines: [{ vatBp: 0 }],
  })
  expect(pendingVersion(world, { ...sent, state: 'confirmed' })).toBeUndefined()
})
