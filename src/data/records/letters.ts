import type { Language } from '@kavold/ui/core'
import { lastNameOf } from '../values/names'
import { fillText, type Text3, text3, text3From } from '../values/text3'
import type { Customer, Salutation } from './customers'

/** How to address somebody by the customer's salutation, and how one of whom nothing is known but the name. */
type Forms = Record<Salutation | 'byName', Text3>

const formalSalutations = {
  ms: text3('Sehr geehrte Frau {name},', 'Dear Ms {name},', 'Sayın {name},'),
  mr: text3('Sehr geehrter Herr {name},', 'Dear Mr {name},', 'Sayın {name},'),
  family: text3('Sehr geehrte Familie {name},', 'Dear {name} family,', 'Sayın {name} ailesi,'),
  none: text3('Guten Tag,', 'Good day,', 'İyi günler,'),
  byName: text3('Guten Tag {name},', 'Dear {name},', 'Sayın {name},'),
} as const satisfies Forms

const greetings = {
  ms: text3('Guten Tag Frau {name},', 'Hello Ms {name},', 'Sayın {name},'),
  mr: text3('Guten Tag Herr {name},', 'Hello Mr {name},', 'Sayın {name},'),
  family: text3('Guten Tag Familie {name},', 'Hello {name} family,', 'Sayın {name} ailesi,'),
  none: text3('Guten Tag,', 'Hello,', 'Merhaba,'),
  byName: text3('Guten Tag {name},', 'Hello {name},', 'Sayın {name},'),
} as const satisfies Forms

/**
 * Addresses somebody at the customer's, the main contact unless another name is given: by the last name, and by no name
 * when there is none. The customer's salutation is that of the main contact; the others are called by their full names.
 */
const addressing =
  (forms: Forms) =>
  (
    { salutation, contacts }: Pick<Customer, 'salutation' | 'contacts'>,
    language: Language,
    fullName = contacts[0]?.name ?? '',
  ): string => {
    const name = fullName.trim()
    if (name === '' || salutation === 'none') return forms.none[language]
    const isOther = contacts.findIndex((contact) => contact.name === fullName) > 0
    return isOther
      ? fillText(forms.byName[language], { name })
      : fillText(forms[salutation][language], { name: lastNameOf(name) })
  }

/** Opens a document or a letter. */
export const formalSalutation = addressing(formalSalutations)

/** Opens a letter to somebody of whom at most the name is known. */
export const salutationByName = (name: string, language: Language): string =>
  fillText(formalSalutations[name === '' ? 'none' : 'byName'][language], { name })

/** Opens a mail or a message. */
export const greetingLine = addressing(greetings)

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
        `${days === 1 ? '1 Tag' : `${days} Tage`} nach Rechnung ohne Abzug.`,
        `${days === 1 ? '1 day' : `${days} days`} after the invoice, without deduction.`,
        `Fatura tarihinden itibaren ${days} gün içinde, kesinti yapılmadan.`,
      )

/** Fills `{paymentTerms}` and leaves every other placeholder for the day on which the document is shown. */
export function fillPaymentTerms(text: Text3, days: number): Text3 {
  const terms = paymentTermsText(days)
  return text3From((language) => text[language].replaceAll('{paymentTerms}', terms[language]))
}
