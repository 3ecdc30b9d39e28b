/*
 * Checks the wording that opens letters, mails and offers, and the filling of payment terms. The
 * cases vary the `customer()` fixture, whose main contact is a Ms Adler, and follow the choice
 * between salutation with last name, full name and no name at all.
 */
import { expect, test } from 'vitest'
import { customer } from '../store/testing-records'
import { text3, text3Same } from '../values/text3'
import { fillPaymentTerms, formalSalutation, greetingLine, offerIntro } from './letters'

test('addresses a customer by the last name of the contact', () => {
  expect(offerIntro(customer())).toEqual(
    text3(
      'Sehr geehrte Frau Adler, wir bieten Ihnen an:',
      'Dear Ms Adler, we offer you:',
      'Sayın Adler, size şunu teklif ediyoruz:',
    ),
  )
  // This name is not among the contacts, so `findIndex` gives -1 and the customer's own salutation
  // still applies, with the last name stripped of "von".
  expect(greetingLine(customer({ salutation: 'mr' }), 'de', 'Cem von Kaya')).toBe('Guten Tag Herr Kaya,')
  expect(greetingLine(customer({ salutation: 'family' }), 'tr')).toBe('Sayın Adler ailesi,')
})

test('calls a contact whose salutation nobody knows by the full name', () => {
  const [main] = customer().contacts
  if (!main) throw new Error('the customer has no contact')
  // The second contact sits at index 1, and any index above 0 switches to the full name.
  const both = customer({ salutation: 'mr', contacts: [main, { ...main, id: 'k-2', name: 'Birgit Sander' }] })
  expect(formalSalutation(both, 'de', 'Birgit Sander')).toBe('Guten Tag Birgit Sander,')
  expect(greetingLine(both, 'en', 'Birgit Sander')).toBe('Hello Birgit Sander,')
  // Passing the main contact's name explicitly changes nothing: index 0 keeps the "Mr".
  expect(greetingLine(both, 'en', main.name)).toBe('Hello Mr Adler,')
})

test('doesn’t take the word for a family for its name', () => {
  const contacts = customer().contacts.map((main) => ({ ...main, name: 'Kaya Family' }))
  expect(formalSalutation(customer({ salutation: 'family', contacts }), 'en')).toBe('Dear Kaya family,')
})

test('greets without a name when there is none to use', () => {
  expect(formalSalutation(customer({ contacts: [] }), 'de')).toBe('Guten Tag,')
  // The fixture has a contact name here, but `none` overrides it.
  expect(greetingLine(customer({ salutation: 'none' }), 'en')).toBe('Hello,')
})

test('fills the payment terms in each language and leaves other placeholders', () => {
  // Zero days has a sentence of its own instead of "0 days".
  expect(fillPaymentTerms(text3Same('{paymentTerms} {validUntil}'), 0)).toEqual(
    text3(
      'Sofort nach Erhalt der Rechnung, ohne Abzug. {validUntil}',
      'Immediately on receipt of the invoice, without deduction. {validUntil}',
      'Fatura alındığında hemen, kesinti yapılmadan. {validUntil}',
    ),
  )
  expect(fillPaymentTerms(text3Same('{paymentTerms}'), 30).de).toBe('30 Tage nach Rechnung ohne Abzug.')
})
