/*
 * Renders the answers for a sent offer and checks the sentences on its content and cost. Fixed
 * lines may be cut short, chosen options may not.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../../data/store/testing'
import { line, offer } from '../../data/store/testing-records'
import { text3Same } from '../../data/values/text3'
import { clientOffer } from '../../data/views/offers/client-offers'
import { textOf } from '../../documents/testing'
import { OfferAnswers } from './offer-answers'

/**
 * The text equals the id, so the expected sentences can be read by letter.
 */
const named = (id: string, optional = false) => line({ id, text: text3Same(id), optional })
const choices = [named('X', true), named('Y', true), named('Z', true)]

// In the second case four fixed lines and one choice make 5. Three fixed lines are named, so D
// drops out while Y stays.
it.each([
  [[named('A'), ...choices], ['X', 'Y', 'Z'], '4 lines: A, X, Y and Z.', 'with X, Y and Z.'],
  [
    [named('A'), named('B'), named('C'), named('D'), ...choices],
    ['Y'],
    '5 lines, among them A, B, C and Y.',
    'with Y.',
  ],
  [choices, ['X'], '1 line: X.', 'with X.'],
])('names every line that the client chose (case %#)', (lines, picked, what, cost) => {
  const record = offer({ state: 'sent', lines })
  const figures = clientOffer(smallWorld({ offers: [record] }), record, new Set(picked))
  const text = textOf(OfferAnswers, { offer: record, status: 'sent', firm: 'Muster', figures })
  expect(text).toContain(what)
  expect(text).toContain(cost)
})
