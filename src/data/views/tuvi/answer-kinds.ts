import type { Light } from '@kavold/ui/core'
import type { CivilDate, Stamp } from '../../values/dates'
import type { InvoiceStatus } from '../invoices/invoices'
import type { OfferStatus } from '../offers/offers'
import type { PaperLight } from '../papers/papers'
import type { Target } from '../target'
import type { QuestionIntent } from './questions'

/** A record that a person attached to a question. One of a customer's contacts stands for the customer. */
export interface AskReference {
  readonly kind: 'offer' | 'invoice' | 'customer' | 'paper'
  readonly id: string
  /** The text on its chip. */
  readonly label: string
}

/** What the rows of an answer say. A missing text or day is empty. */
interface PlateFacts {
  readonly invoice: {
    readonly number: string
    readonly customer: string
    readonly status: InvoiceStatus
    /** Past the due date. */
    readonly days: number
    /** What is still owed; what was charged when nothing is. */
    readonly cents: number
    /** A payment that waits on the account seems to be for it. */
    readonly onItsWay: boolean
  }
  readonly offer: {
    readonly number: string
    readonly customer: string
    readonly status: OfferStatus
    readonly sent: CivilDate | ''
    readonly times: number
    readonly until: CivilDate
    readonly cents: number
  }
  readonly check: {
    readonly check: 'bank' | 'receipts' | 'expenses'
    readonly open: number
    readonly cents: number
  }
  readonly paper: {
    readonly title: string
    readonly until: CivilDate | null
    readonly days: number | null
    readonly issuer: string
  }
  readonly customer: { readonly customer: string; readonly count: number; readonly cents: number }
}
type PlateKind = keyof PlateFacts

export interface PlateOf<Kind extends PlateKind> {
  readonly kind: Kind
  readonly s: Kind extends 'paper' ? PaperLight : Light
  readonly facts: PlateFacts[Kind]
  readonly target: Target
}

/** A row of an answer: one fact and the way to its record. */
export type AnswerPlate = { readonly [Kind in PlateKind]: PlateOf<Kind> }[PlateKind]

export interface AnswerInput {
  readonly kind: AskReference['kind'] | 'month'
  readonly id: string
}

/** How an answer was made. Only rules answer so far, so nothing is asked of a model and nothing leaves the app. */
export interface WorkReceipt {
  readonly id: string
  readonly rung: 0
  readonly executor: 'rules'
  readonly model: null
  readonly where: 'code'
  readonly at: Stamp
  readonly calls: 0
  readonly tokens: null
  readonly costMicroEuro: 0
  /** The records that were read. */
  readonly inputs: readonly AnswerInput[]
  /** What was checked before anything would have gone out. */
  readonly screen: { readonly passed: true; readonly replaced: 0; readonly refused: readonly string[] }
}

interface AnswerFacts {
  readonly overdue: { readonly count: number; readonly cents: number }
  readonly unconfirmed: { readonly count: number; readonly cents: number }
  /** The first day of the month; null when none is open. */
  readonly monthOpen: { readonly month: CivilDate | null; readonly open: number }
  readonly receivables: { readonly count: number; readonly cents: number; readonly onItsWay: number }
  readonly record: { readonly label: string }
}
export type AnswerId = QuestionIntent | 'record'

export interface AnswerOf<Id extends AnswerId> {
  readonly id: Id
  readonly facts: AnswerFacts[Id]
  readonly plates: readonly AnswerPlate[]
  readonly receipt: WorkReceipt
}
export type TuviAnswer = { readonly [Id in AnswerId]: AnswerOf<Id> }[AnswerId]

export interface AskedQuestion {
  readonly question: string
  /** Nothing when no rule fits: the assistant doesn't guess. */
  readonly answer: TuviAnswer | undefined
}
