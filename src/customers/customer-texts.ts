import type { Translator } from '@kavold/ui'
import type { Format } from '../blocks/format'
import type { Contact, Customer } from '../data/records/customers'
import type { customersWords } from './customers.i18n'

export type CustomersTranslator = Translator<(typeof customersWords)['en']>

/** What a contact is in a word or two. A role that takes a sentence stands with the contacts only. */
function shortRole({ role }: Contact, format: Format): string {
  const text = format.text(role)
  return text.length <= 24 && !text.includes(',') ? text : ''
}

/** The person to talk to, with their role. */
export function mainContactText({ contacts }: Customer, format: Format): string {
  const [contact] = contacts
  return contact ? [contact.name, shortRole(contact, format)].filter(Boolean).join(', ') : ''
}

export const objectText = ({ object }: Customer, t: CustomersTranslator): string =>
  object ? t('objectOf', { object }) : ''

export function customerSinceText({ since, salutation }: Customer, t: CustomersTranslator, format: Format): string {
  const isMs = salutation === 'ms'
  if (since.length === 'YYYY'.length) return t(isMs ? 'sinceYearMs' : 'sinceYearMr', { year: since })
  return t(isMs ? 'sinceMonthMs' : 'sinceMonthMr', { month: format.monthName(since) })
}
