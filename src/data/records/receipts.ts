import type { CivilDate, MonthId, Stamp } from '../values/dates'
import type { Text3 } from '../values/text3'
import type { Band } from './bank'

/** What an expense is for, on receipts and in bank rules. */
export interface Category {
  readonly id: string
  readonly name: Text3
}

export interface ReceiptDocument {
  readonly kindOfDocument: 'receipt' | 'invoice' | 'till'
  readonly label?: Text3
  readonly documentNumber?: string
  readonly source: 'photo' | 'mail' | 'manual'
  readonly receivedOn: CivilDate
  readonly capturedBy?: string
  readonly date: CivilDate
  readonly grossCents: number
  readonly netCents: number
  readonly vatCents: number
  readonly vatBp: number
  /** What was read, each with how sure it is. */
  readonly fields: {
    readonly supplier: { readonly value: string; readonly band: Band }
    readonly date: { readonly value: CivilDate; readonly band: Band; readonly alternative?: CivilDate }
    readonly amount: { readonly cents: number; readonly band: Band }
    readonly vat: { readonly cents: number; readonly band: Band }
  }
  /** The lines of the slip as read. */
  readonly slip: readonly Text3[]
}

export type Booking =
  | { readonly kind: 'line'; readonly bankLineId: string }
  | { readonly kind: 'statement'; readonly date: CivilDate; readonly amountCents: number }
  | { readonly kind: 'cash'; readonly date: CivilDate }
  | { readonly kind: 'open'; readonly dueOn: CivilDate }
  | { readonly kind: 'none' }

export interface Receipt {
  readonly id: string
  readonly supplier: string
  /** Null while the receipt is missing. */
  readonly document: ReceiptDocument | null
  readonly category: string | null
  readonly categorySuggestion?: { readonly category: string; readonly second?: string }
  readonly booking: Booking
  readonly state: 'read' | 'check' | 'missing'
  readonly confirmed?: { readonly by: string; readonly at: Stamp }
  /** The expense goes on the customer's next hours invoice; `billedOn` is the invoice that billed it. */
  readonly passOn?: { readonly customerId: string; readonly billedOn?: string }
  readonly jobId?: string
  readonly follow?: boolean
  /** A document found for a missing receipt that a person has to assign or reject. */
  readonly candidate?: ReceiptDocument
  readonly bookedCents?: number
  readonly month: MonthId
}
