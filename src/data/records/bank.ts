import type { Light } from '@kavold/ui/core'
import type { CivilDate, Stamp } from '../values/dates'
import type { Text3 } from '../values/text3'

/** What each reason for a suggestion says, so that a person can check it. */
interface ReasonFacts {
  /** The amount is that of the invoice; `fits` counts the open invoices of exactly this amount. */
  readonly amount: { readonly cents: number; readonly fits?: number }
  readonly reference: { readonly text: string }
  /** The account is known from earlier payments. */
  readonly payer: { readonly account: string; readonly earlier: number }
  /** Several invoices make the amount. */
  readonly sum: { readonly cents: number; readonly n: number }
  readonly partial: { readonly paid: number; readonly due: number; readonly missing: number }
  /** The office's rule for equal invoices. */
  readonly oldest: Readonly<Record<never, never>>
  readonly prepayment: { readonly job: Text3 | ''; readonly on: Stamp }
  /** For money out: what it may have been for, and a receipt that may belong to it. */
  readonly category: { readonly name: Text3 }
  readonly inbox: { readonly text: Text3 }
}

export type SuggestionReason = {
  readonly [Kind in keyof ReasonFacts]: {
    readonly kind: Kind
    readonly state: Extract<Light, 'ok' | 'wait' | 'sug' | 'unk'>
    readonly facts: ReasonFacts[Kind]
  }
}[keyof ReasonFacts]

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
  /** The person's note that the suggestion grew out of: it holds again if the invoice is cancelled. */
  readonly prepayment?: BankMatch
}

export interface MatchOptions {
  /** The line pays only a part of its one invoice. */
  readonly partial?: boolean
  /** A shortfall within the workspace's limit is given up. */
  readonly writeOffSmall?: boolean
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
  /** The person's note that the match grew out of: it holds again if the invoice is cancelled. */
  readonly prepayment?: BankMatch
}

type BankLineState = 'suggested' | 'unknown' | 'noReceipt' | 'matched'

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
