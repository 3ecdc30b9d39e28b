import type { Light } from '@kavold/ui/core'
import type { NoticeCategory } from '../../records/notices'
import type { CivilDate, Stamp } from '../../values/dates'
import type { Text3 } from '../../values/text3'
import type { Target } from '../target'

/** What waits for a decision, what has a deadline, what came in, and what the office itself needs. */
export const hintGroups = ['wait', 'due', 'in', 'sys'] as const
export type HintGroup = (typeof hintGroups)[number]

/** What each kind of hint says. A missing text is empty. */
interface HintFacts {
  readonly match: {
    readonly cents: number
    readonly on: CivilDate
    readonly payer: string
    readonly invoice: string
  }
  readonly reminders: { readonly count: number; readonly names: string }
  readonly incompleteInvoice: {
    readonly customer: string
    readonly cents: number
    readonly missing: number
    readonly deposit: 0 | 1
  }
  readonly closeMonth: {
    readonly month: CivilDate
    readonly open: number
    readonly bank: number
    readonly receipts: number
    readonly expenses: number
  }
  readonly overdueInvoice: {
    readonly number: string
    readonly customer: string
    readonly days: number
    readonly cents: number
  }
  /** `days` is negative once the paper has expired. */
  readonly paperExpires: { readonly title: Text3; readonly until: CivilDate; readonly days: number }
  readonly offerNotConfirmed: {
    readonly number: string
    readonly customer: string
    readonly until: CivilDate
    readonly opens: number
    readonly cents: number
  }
  /** `refs` is how many invoices the payment seems to name. */
  readonly incomingPayment: {
    readonly cents: number
    readonly payer: string
    readonly on: CivilDate
    readonly time: string
    readonly refs: number
  }
  readonly offerOpened: {
    readonly number: string
    readonly customer: string
    readonly times: number
    readonly at: Stamp
  }
  readonly offerConfirmed: {
    readonly number: string
    readonly customer: string
    readonly on: CivilDate
    readonly cents: number
  }
  readonly receiptByMail: { readonly supplier: string; readonly cents: number; readonly rule?: Text3 }
  readonly bankConsent: { readonly until: CivilDate }
}
type HintKind = keyof HintFacts

export interface HintOf<Kind extends HintKind> {
  /** Stays the same as long as the hint is about the same thing, so that it can be remembered as read. */
  readonly key: string
  readonly group: HintGroup
  readonly kind: Kind
  readonly s: Light
  readonly facts: HintFacts[Kind]
  readonly target: Target
}
export type Hint = { readonly [Kind in HintKind]: HintOf<Kind> }[HintKind]

export const hintCategory = {
  match: 'wait',
  reminders: 'wait',
  incompleteInvoice: 'wait',
  closeMonth: 'due',
  overdueInvoice: 'due',
  offerNotConfirmed: 'due',
  paperExpires: 'due',
  incomingPayment: 'money',
  receiptByMail: 'money',
  offerOpened: 'customer',
  offerConfirmed: 'customer',
  bankConsent: 'system',
} as const satisfies Record<HintKind, NoticeCategory>
