/*
 * Checks the finished wording of dunning letters against small worlds built in memory. Each case
 * goes the same way as the program: first the context from world, invoice and reminder, then the
 * body from that context.
 */
import { makeTranslator } from '@kavold/ui/core'
import { expect, it } from 'vitest'
import { makeFormat } from '../../blocks/format'
import type { Salutation } from '../../data/records/customers'
import type { Reminder } from '../../data/records/invoices'
import { smallWorld } from '../../data/store/testing'
import { bankLine, customer, issuedInvoice } from '../../data/store/testing-records'
import { documentWords } from '../../documents/sheet/document.i18n'
import { reminderBodyText, reminderLetterContext } from './reminder-text'

const doc = { lang: 'en', t: makeTranslator(documentWords, 'en'), format: makeFormat('en') } as const
const letter: Reminder = { step: 'first', state: 'prepared', payBy: '2026-10-12' }
/**
 * One reminder has gone out and the first letter is only prepared, so the text can name 26 Sept as
 * the earlier reminder.
 */
const invoice = issuedInvoice({ reminders: [{ step: 'reminder', state: 'sent', sentAt: '2026-09-26T10:20' }, letter] })

function body(salutation: Salutation) {
  const world = smallWorld({ customers: [customer({ salutation })], invoices: [invoice] })
  const context = reminderLetterContext(world, doc, invoice, letter)
  // The context is undefined for an unknown customer; passing that on spares the helper a throw,
  // and the `?.` below deals with it.
  return context && reminderBodyText(doc, context, letter)
}

it('writes a letter with what its invoice says', () => {
  const text =
    'Invoice R-2026-0001 of 1 Sept 2026 for €119.00 was due on 15 Sept 2026; we reminded you on 26 Sept. Please transfer the amount by 12 Oct 2026.\n\nKind regards,\np-ow'
  // Both sides are brought to "Sep", because date formatters differ in whether they shorten the
  // month to "Sep" or "Sept".
  expect(body('ms')?.replaceAll('Sept', 'Sep')).toBe(`Hello Ms Adler,\n\n${text.replaceAll('Sept', 'Sep')}`)
  expect(body('none')).toMatch(/^Hello,\n\nInvoice/)
})

it('names what is open of a partly paid invoice, and in a letter that went out what was open then', () => {
  const match = { kind: 'partial', invoiceIds: [invoice.id], by: 'p-a', at: '2026-09-28T09:00' } as const
  const partPaid = issuedInvoice({ ...invoice, received: { cents: 5_000, lineIds: ['bk-a'] } })
  // Matched on 28 Sept, two days after the sending time that the last check gives its letter.
  const bank = [bankLine({ amountCents: 5_000, state: 'matched', match })]
  const world = smallWorld({ customers: [customer()], invoices: [partPaid], bank })
  const text = (reminder: Reminder) => {
    const context = reminderLetterContext(world, doc, partPaid, reminder)
    return context && reminderBodyText(doc, context, reminder)
  }
  // €119.00 less the €50.00 received leaves €69.00 open.
  expect(text(letter)).toContain('for €119.00 (of which €69.00 is open) was due')
  // On 26 Sept the €50.00 hadn't been matched yet, so the letter names the full amount and no
  // rest.
  expect(text({ ...letter, state: 'sent', sentAt: '2026-09-26T10:20' })).toContain('for €119.00 was due')
})
