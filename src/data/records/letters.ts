import type { Language } from '@kavold/ui/core'
import { fillText, type Text3, text3, text3From } from '../values/text3'
import type { Customer, Salutation } from './customers'

const formalSalutations = {
  ms: text3('Sehr geehrte Frau {name},', 'Dear Ms {name},', 'Sayın {name},'),
  mr: text3('Sehr geehrter Herr {name},', 'Dear Mr {name},', 'Sayın {name},'),
  family: text3('Sehr geehrte Familie {name},', 'Dear {name} family,', 'Sayın {name} ailesi,'),
  none: text3('Guten Tag,', 'Good day,', 'İyi günler,'),
} as const satisfies Record<Salutation, Text3>

const greetings = {
  ms: text3('Guten Tag Frau {name},', 'Hello Ms {name},', 'Sayın {name},'),
  mr: text3('Guten Tag Herr {name},', 'Hello Mr {name},', 'Sayın {name},'),
  family: text3('Guten Tag Familie {name},', 'Hello {name} family,', 'Sayın {name} ailesi,'),
  none: text3('Guten Tag,', 'Hello,', 'Merhaba,'),
} as const satisfies Record<Salutation, Text3>

/** Addresses the customer by a contact's last name, and by no name when there is none. */
function address(forms: Record<Salutation, Text3>, customer: Customer, language: Language, fullName: string): string {
  const name = fullName.trim().split(/\s+/).at(-1)
  return fillText(forms[name ? customer.salutation : 'none'][language], { name })
}

const mainContactName = (customer: Customer) => customer.contacts[0]?.name ?? ''

/** Opens a document or a letter. */
export const formalSalutation = (customer: Customer, language: Language): string =>
  address(formalSalutations, customer, language, mainContactName(customer))

/** Opens a mail or a message; to the main contact unless another name is given. */
export const greetingLine = (customer: Customer, language: Language, name = mainContactName(customer)): string =>
  address(greetings, customer, language, name)

export const invoiceSalutation = (customer: Customer): Text3 =>
  text3From((language) => formalSalutation(customer, language))

/** The introduction of a new offer. */
export function offerIntro(customer: Customer): Text3 {
  const { de, en, tr } = invoiceSalutation(customer)
  return text3(`${de} wir bieten Ihnen an:`, `${en} we offer you:`, `${tr} size şunu teklif ediyoruz:`)
}

export const paymentTermsText = (days: number): Text3 =>
  days === 0
    ? text3(
        'Sofort nach Erhalt der Rechnung, ohne Abzug.',
        'Immediately on receipt of the invoice, without deduction.',
        'Fatura alındığında hemen, kesinti yapılmadan.',
      )
    : text3(
        `${days} Tage nach Rechnung ohne Abzug.`,
        `${days} days after the invoice, without deduction.`,
        `Fatura tarihinden ${days} gün sonra, kesinti yapılmadan.`,
      )

/** Fills `{paymentTerms}` and leaves every other placeholder for the day on which the document is shown. */
export function fillPaymentTerms(text: Text3, days: number): Text3 {
  const terms = paymentTermsText(days)
  return text3From((language) => text[language].replaceAll('{paymentTerms}', terms[language]))
}
