import type { Light } from '@kavold/ui/core'
import type { CivilDate, Stamp } from '../values/dates'
import type { Text3 } from '../values/text3'

export interface SuggestionReason {
  readonly kind: 'sum' | 'amount' | 'reference' | 'payer' | 'oldest' | 'partial' | 'prepayment'
  readonly state: Light
  readonly facts?: Readonly<Record<string, string | number | boolean | Text3>>
}

/** How sure something was read or found: 3 is the surest. */
export type Band = 1 | 2 | 3

export interface Suggestion {
  readonly invoiceIds: readonly string[]
  readonly alternativeIds?: readonly string[]
  readonly band: Band
  readonly by: 'rules'
  /** What the line lacks to the sum of the invoices. */
  readonly differenceCents?: number
  readonly reasons: readonly SuggestionReason[]
}

export interface BankMatch {
  readonly kind: 'invoice' | 'split' | 'partial' | 'smallAmount' | 'prepayment' | 'receipt' | 'rule'
  readonly invoiceIds?: readonly string[]
  readonly jobId?: string
  readonly receiptId?: string
  readonly ruleId?: string
  readonly by: string
  readonly at: Stamp
  readonly code?: string
}

export type BankLineState = 'suggested' | 'unknown' | 'noReceipt' | 'matched'

export interface BankLine {
  readonly id: string
  readonly date: CivilDate
  readonly time?: string
  /** Positive for money in, negative for money out. */
  readonly amountCents: number
  readonly counterparty: string
  readonly reference: string
  readonly state: BankLineState
  readonly account?: string
  readonly receiptId?: string
  readonly suggestion?: Suggestion
  readonly match?: BankMatch
}

export interface BankRule {
  readonly id: string
  readonly name: Text3
  /** The condition in words. */
  readonly when: Text3
  readonly category: string
  readonly createdOn: CivilDate
  readonly createdBy: string
  readonly hits: number
  readonly lastHit: CivilDate
  readonly active: boolean
}

/** The business account as read from the bank. */
export interface BusinessAccount {
  readonly name: Text3
  readonly bank: string
  readonly endsOn: string
  readonly balanceCents: number
  readonly fetchedAt: Stamp
  readonly readOnlySince: CivilDate
  readonly consentUntil: CivilDate
}
