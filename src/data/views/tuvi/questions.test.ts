/*
 * Runs texts in three languages through the keyword search.
 */
import { expect, it } from 'vitest'
import { detectCommission, detectIntent } from './questions'

// "Template" holds "late", so it counts as overdue. "Money this month" fits two intents, and
// monthOpen is tried before receivables.
it.each([
  ['Show me the template', 'overdue'],
  ['Money that is overdue', 'overdue'],
  ['Which are confirmed?', 'unconfirmed'],
  ['Money this month', 'monthOpen'],
  ['WIE VIEL GELD', 'receivables'],
  ['HATIRLATMALAR', 'overdue'],
  ['GECİKEN FATURALAR', 'overdue'],
  ['Good morning', undefined],
  [' ', undefined],
])('%j asks for %s', (text, intent) => expect(detectIntent(text)).toBe(intent))

// A verb and a noun are both needed: "Monat" is no accepted noun, and "Close the month" has no
// verb.
it.each([
  ['Prepare the close of September.', 'monthPrepare'],
  ['Eylül ay kapanışını hazırla', 'monthPrepare'],
  ['Bereite den Monat vor', undefined],
  ['Close the month', undefined],
])('%j commissions %s', (text, kind) => expect(detectCommission(text)).toBe(kind))
