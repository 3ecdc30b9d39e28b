/*
 * Checks the document settings form against a world where one VAT scheme applies and another is
 * already planned, then checks which text blocks count as left in German.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { text3, text3Same } from '../../values/text3'
import { changesDocuments, chooseVat, documentSettingsOf, stillGerman } from './document-settings'

/**
 * On 5 October 2026 the regular scheme applies and the small one is still to come, so the scheme
 * in force and the latest entry differ.
 */
const planned = smallWorld({
  now: '2026-10-05T09:12',
  workspace: {
    vat: {
      history: [
        { from: '2015-01-01', scheme: 'regular' },
        { from: '2027-01-01', scheme: 'small' },
      ],
    },
  },
})

it('shows a planned change of the VAT, and takes it back with the scheme in force', () => {
  const form = documentSettingsOf(planned)
  expect(form).toMatchObject({ vat: 'small', vatFrom: '2027-01-01' })
  expect(changesDocuments(planned, form)).toBe(false)
  expect(changesDocuments(planned, { ...form, vatFrom: '2027-02-01' })).toBe(true)
  expect(chooseVat(planned, 'regular')).toEqual({ vat: 'regular', vatFrom: '2015-01-01' })
  // The scheme alone makes this a change: `regular` differs from the stored `small`, while the
  // date isn't compared for the scheme in force.
  expect(changesDocuments(planned, { ...form, ...chooseVat(planned, 'regular') })).toBe(true)
  // Choosing `small` anew starts from today, not from the planned 2027-01-01.
  expect(chooseVat(planned, 'small').vatFrom).toBe('2026-10-05')
})

it('marks a block that was never translated, unless it holds only fields', () => {
  expect(stillGerman({ text: text3Same('Sofort.') }, 'en')).toBe(true)
  expect(stillGerman({ text: text3Same('Sofort.') }, 'de')).toBe(false)
  expect(stillGerman({ text: text3('Sofort.', 'At once.', 'Sofort.') }, 'en')).toBe(false)
  expect(stillGerman({ text: text3Same(' {paymentTerms} ') }, 'tr')).toBe(false)
})
