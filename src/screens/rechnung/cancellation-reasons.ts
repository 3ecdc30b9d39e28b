import { type Language, makeTranslator } from '@kavold/ui/core'
import { type Text3, text3 } from '../../data/values/text3'
import { invoiceScreenWords } from './invoice-screen.i18n'

export const cancellationReasons = ['amount', 'address', 'double', 'order'] as const
export type CancellationReason = (typeof cancellationReasons)[number]

const cancellationReasonText = (language: Language, reason: CancellationReason): string =>
  makeTranslator(invoiceScreenWords, language)(`reason_${reason}`)

/** The reason as the sheets keep it: they may be read in another language than the one it was chosen in. */
export const storedReason = (reason: CancellationReason): Text3 =>
  text3(
    cancellationReasonText('de', reason),
    cancellationReasonText('en', reason),
    cancellationReasonText('tr', reason),
  )
