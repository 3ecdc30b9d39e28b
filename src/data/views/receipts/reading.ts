import type { Band } from '../../records/bank'
import type { Receipt, ReceiptDocument } from '../../records/receipts'
import type { World } from '../../records/world'
import { daysBetween } from '../../values/dates'
import { normalizeName } from '../../values/names'
import { bankLineOfReceipt } from './account'

/** The fields that are read from a receipt, in the order in which they are shown. */
export const readFieldNames = ['supplier', 'date', 'amount', 'vat'] as const
type ReadFieldName = (typeof readFieldNames)[number]

/** The first field that a person should look at. */
export const weakestField = ({ fields }: ReceiptDocument): ReadFieldName | undefined =>
  readFieldNames.find((name) => fields[name].band < 3)

export const addsUp = ({ netCents, vatCents, grossCents }: ReceiptDocument): boolean =>
  netCents + vatCents === grossCents

/** A rule that leaves a second choice is less sure. */
export const categoryBand = ({ second }: NonNullable<Receipt['categorySuggestion']>): Band => (second ? 2 : 3)

/** What speaks for a document that was found for a missing receipt. */
export interface CandidateFit {
  /** Amount and supplier are those of the expense. */
  readonly isAlike: boolean
  readonly band: Band
  /** How long after the payment it came in; below zero when it was there first. */
  readonly daysAfter: number
}

export function candidateFit(world: World, receipt: Receipt, candidate: ReceiptDocument): CandidateFit {
  const line = bankLineOfReceipt(world, receipt)
  const hasAmount = candidate.grossCents === receipt.bookedCents
  return {
    isAlike: hasAmount && normalizeName(candidate.fields.supplier.value) === normalizeName(receipt.supplier),
    band: hasAmount ? 3 : 1,
    daysAfter: line ? daysBetween(line.date, candidate.receivedOn) : 0,
  }
}
