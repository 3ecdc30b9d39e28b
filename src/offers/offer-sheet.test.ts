/*
 * Renders `OfferSheet` to text, with cells parted by `|`, and checks what a client would read:
 * sums with and without optional lines, VAT wording, the preview settings and the address. Most
 * cases spread the shared `base` offer and change a few fields, so the expected amounts go back to
 * the same three lines. Changing a price or rate there shifts the totals in several tests.
 */
import { describe, expect, it } from 'vitest'
import { newOfferTitle, type Offer } from '../data/records/offers'
import { smallWorld } from '../data/store/testing'
import { customer, line, offer } from '../data/store/testing-records'
import { text3, text3Same } from '../data/values/text3'
import { textOf } from '../documents/testing'
import { OfferSheet } from './offer-sheet'

/**
 * The fixed lines make 100.00 + 10.00 = 110.00 net, plus 20.90 VAT at 19 %, so 130.90 gross. With
 * the optional 50.00 it is 160.00 net, 30.40 VAT and 190.40 gross.
 */
const lines = [
  line({ id: 'l-1', qtyMilli: 1000, unitPriceCents: 10_000, vatBp: 1900 }),
  line({ id: 'l-2', text: text3Same('Extra'), optional: true, qtyMilli: 1000, unitPriceCents: 5_000, vatBp: 1900 }),
  line({ id: 'l-3', qtyMilli: 1000, unitPriceCents: 1_000, vatBp: 1900 }),
]
const base = offer({ lines, state: 'sent', date: '2026-10-01' })
const world = smallWorld({ customers: [customer({ id: base.customerId })] })

/**
 * `more` is spread last, so a test can replace the world or add any other prop of the sheet.
 */
const sheet = (record: Offer, more: Partial<Parameters<typeof OfferSheet>[0]> = {}) =>
  textOf(OfferSheet, { offer: record, world, positionsLabel: 'Lines', ...more })

describe('optional lines', () => {
  it('stand apart from the count and the sums while the client may still choose', () => {
    const text = sheet(base)
    expect(text).toContain('|W|Extra|Wahlposition|')
    // The optional line takes a W instead of a number, so the third line is numbered 2 and no 3
    // may follow.
    expect(text).toMatch(/\|2\|(?!.*\|3\|)/)
    expect(text).toContain('Gesamtbetrag|130,90 €|')
    expect(text).toContain('Mit Wahlposition: 160,00 € netto, 30,40 € Umsatzsteuer, 190,40 € brutto.')
  })

  it('count once the client chose them, wherever a confirmed offer is shown', () => {
    const confirmation = {
      by: 'Kim',
      at: '2026-10-02T10:00',
      evidenceClass: 'B',
      means: 'link-code',
      version: 1,
      checksum: '',
    } as const
    // Choosing l-2 moves its 50.00 net into the total, and the hint about what the optional lines
    // would add goes away.
    const chosen = sheet({ ...base, state: 'confirmed', confirmation: { ...confirmation, chosenOptionalIds: ['l-2'] } })
    expect(chosen).toContain('|W|Extra|gewählt|')
    expect(chosen).toContain('Gesamtbetrag|190,40 €|')
    expect(chosen).not.toContain('Mit Wahlposition')
    // An empty choice is still a decision: the total stays at that of the two fixed lines.
    const without = sheet({ ...base, state: 'confirmed', confirmation: { ...confirmation, chosenOptionalIds: [] } })
    expect(without).toContain('Gesamtbetrag|130,90 €|')
  })

  it('aren’t added up for the client while a suggestion waits', () => {
    // A suggestion that hasn't been taken adds nothing to the total, and while it is there the sum
    // with optional lines is left out altogether.
    const suggested = line({ id: 'l-4', suggestion: { source: text3Same(''), taken: false } })
    const text = sheet({ ...base, state: 'draft', lines: [...lines, suggested] }, { draft: true })
    expect(text).toContain('Gesamtbetrag|130,90 €|')
    expect(text).not.toContain('Mit Wahlposition')
  })
})

it('shows no VAT anywhere under the small-business scheme', () => {
  const small = {
    ...world,
    workspace: { ...world.workspace, vat: { history: [{ from: '2020-01-01', scheme: 'small' }] } },
  } as const
  // Without VAT the net and the total are both 110.00, and the hint gives one amount, 160.00,
  // instead of net, VAT and gross.
  const text = sheet({ ...base, state: 'draft' }, { world: small })
  expect(text).toContain('Netto|110,00 €|Gesamtbetrag|110,00 €|')
  expect(text).toContain('Mit Wahlposition: 160,00 €.')
  expect(text).toContain('§ 19 UStG')
})

it('previews other settings in another language', () => {
  const block = (id: string, on: boolean) => ({
    id,
    title: text3('Frist', 'Term', 'Süre'),
    text: text3Same('{validUntil}{paymentTerms}!'),
    on,
  })
  // The preview's scheme overrides the VAT setting of the shared world, which is why the total is
  // 110.00 here and not 130.90.
  const text = sheet(base, {
    preview: {
      lang: 'en',
      blocks: [block('b-1', true), block('b-2', false)],
      look: {
        head: { from: '2026-01-01', layout: 'center', color: 'graphite', tagline: text3Same('New') },
        scheme: 'small',
      },
      water: 'Preview',
      stillGerman: { ids: new Set(['b-1']), label: 'still German' },
    },
  })
  expect(text).toContain('|New|')
  expect(text).toContain('Total amount|€110.00|')
  // The pattern needs the mark right after the block's text. Only b-1 is in `ids`, so exactly one
  // match is expected.
  expect(text.match(/Term\.\|[^|]*!\|still German\|/g)).toHaveLength(1)
})

it('names what each of several VAT rates is charged on, and no title that nobody gave', () => {
  const mixed = [line({ id: 'l-1', unitPriceCents: 3333, vatBp: 700 }), line({ id: 'l-2', unitPriceCents: 10_000 })]
  const text = sheet({ ...base, title: newOfferTitle, lines: mixed })
  expect(text).toContain('|Angebot|Guten Tag,|')
  // 7 % of 33.33 is 2.3331, rounded to 2.33. The base amounts are named because there are two
  // rates; the next check shows that a single rate goes without.
  expect(text).toContain('|Umsatzsteuer 7 % auf 33,33 €|2,33 €|Umsatzsteuer 19 % auf 100,00 €|19,00 €|')
  expect(sheet(base)).toContain('|Umsatzsteuer 19 %|')
})

// The three rows have the family word in the customer's name, in the contact's name and in
// neither. Only in the last is it added to the contact line.
it.each([
  ['Familie Kaya', 'Mert Kaya', '|Familie Kaya|Mert Kaya|'],
  ['Kaya', 'Familie Kaya', '|Kaya|Familie Kaya|'],
  ['Kaya', 'Mert Kaya', '|Kaya|Familie Mert Kaya|'],
])('says once that %s with %s is a family', (name, contact, address) => {
  const contacts = customer().contacts.map((main) => ({ ...main, name: contact }))
  const family = customer({ id: base.customerId, name, salutation: 'family', contacts })
  expect(sheet(base, { world: smallWorld({ customers: [family] }) })).toContain(address)
})

it('addresses only the main contact by the customer’s salutation', () => {
  const [main] = customer().contacts
  if (!main) throw new Error('the customer has no contact')
  const withTwo = customer({
    id: base.customerId,
    salutation: 'mr',
    contacts: [
      { ...main, name: 'Jörg Petersen' },
      { ...main, id: 'k-2', name: 'Birgit Sander' },
    ],
  })
  const two = smallWorld({ customers: [withTwo] })
  expect(sheet(base, { world: two })).toContain('|Herrn Jörg Petersen|')
  // The second contact is printed without a form of address, since the salutation `mr` on the
  // customer needn't fit them.
  expect(sheet({ ...base, contactId: 'k-2' }, { world: two })).toContain('|Birgit Sander|')
})
