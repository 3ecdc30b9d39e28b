/*
 * Checks which sentence a refused command ends up with, in English and in German. Both
 * dictionaries are registered at module level, under the id that errorWords is built with, so that
 * they are there before a case runs.
 */
import { registerWords } from '@kavold/ui/core'
import { expect, it } from 'vitest'
import { errorMessage } from './errors'
import { errorDe } from './errors.i18n.de'
import { errorEn } from './errors.i18n.en'
import { DomainError, type DomainErrorCode, type ErrorFacts } from './store/errors'

registerWords('src/data/errors.i18n#0', 'en', errorEn)
registerWords('src/data/errors.i18n#0', 'de', errorDe)

// The name toString has no word of its own and is told as it stands. Consent has its own sentence,
// while R-2026-0139 falls back to the general one.
it.each<[DomainErrorCode, ErrorFacts, string]>([
  ['missing', { what: 'quantity' }, 'Something is still missing: a quantity above zero.'],
  ['missing', { what: 'toString' }, 'Something is still missing: toString.'],
  ['forbidden', { by: 'p-jb', right: 'owner', what: 'settings' }, errorEn.code_forbidden_settings],
  ['state', { what: 'R-2026-0139', state: 'paid' }, errorEn.code_state],
  ['exists', { what: 'consent' }, errorEn.code_exists_consent],
  [
    'mismatch',
    { due: 119000, paid: 118999, difference: 1 },
    'The amounts do not match to the cent: the invoices come to €1,190.00, the payment is €1,189.99.',
  ],
])('tells %s %o', (code, facts, message) => {
  expect(errorMessage(new DomainError(code, facts), 'en')).toBe(message)
})

it('names what is missing in the language of the person', () => {
  const error = new DomainError('missing', { what: 'supplier' })
  expect(errorMessage(error, 'de')).toBe('Es fehlt noch eine Angabe: der Lieferant.')
})
