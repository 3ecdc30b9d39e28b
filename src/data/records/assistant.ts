import type { CivilDate, MonthId, Stamp } from '../values/dates'
import type { Text3 } from '../values/text3'

const orderKinds = ['morning', 'followUp', 'payments', 'reminders', 'receipts', 'papers', 'dates'] as const
type OrderKind = (typeof orderKinds)[number]

export interface StandingOrder {
  readonly id: string
  readonly kind: OrderKind
  readonly on: boolean
  readonly since: CivilDate
  readonly by: string
  /** When the morning letter is written, `HH:MM`. */
  readonly at?: string
}

export type TuviMessageKind = 'opened' | 'payment' | 'morning' | 'reminder' | 'paper'
export type TuviChoice = 'follow' | 'later' | 'wait' | 'call' | 'round' | 'renew' | 'callFirst'

export interface TuviMessage {
  readonly id: string
  readonly kind: TuviMessageKind
  /** The standing order that it comes from. */
  readonly order: string
  readonly at: Stamp
  readonly refs: {
    readonly offerId?: string
    readonly lineId?: string
    readonly invoiceId?: string
    readonly paperId?: string
  }
  readonly answered?: {
    readonly choice: TuviChoice
    readonly by: string
    readonly at: Stamp
    readonly until?: Stamp
    readonly offerId?: string
  }
}

/** How a missing receipt gets into its month: the supplier is asked for it, or the person photographs it. */
export type RunChoice = 'request' | 'mine'

export interface TuviRun {
  readonly id: string
  readonly kind: 'monthPrepare' | 'followUps'
  /** The commission in the words in which it was given. */
  readonly ask: Text3
  readonly by: string
  readonly at: Stamp
  readonly month?: MonthId
  readonly done?: { readonly at: Stamp; readonly found: number; readonly drafted: number; readonly sent: number }
  readonly answer?: { readonly choice: RunChoice; readonly at: Stamp; readonly by: string }
}
