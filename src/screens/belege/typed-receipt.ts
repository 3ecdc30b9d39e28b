import type { Language } from '@kavold/ui/core'
import type { Receipt } from '../../data/records/receipts'
import type { World } from '../../data/records/world'
import { hasCountableVat, parseMoney } from '../../data/values/amounts'
import { type CivilDate, stampDate } from '../../data/values/dates'
import { accountEntry } from '../../data/views/receipts/account'
import { missingReceiptsOf } from '../../data/views/receipts/lists'

/** What stands in the fields of an entry by hand. */
export interface TypedReceipt {
  readonly supplier: string
  readonly date: string
  readonly gross: string
  readonly vatBp: string
  readonly category: string
  /** Which missing receipt it is, or `none`; empty while nobody has said so of this amount. */
  readonly answer: string
}

/** A new entry, with what the account knows of the expense that it is for. */
export const startedReceipt = (
  world: World,
  missing: Receipt | undefined,
  decimal: (cents: number) => string,
): TypedReceipt => ({
  supplier: missing?.supplier ?? '',
  date: (missing && accountEntry(world, missing)?.date) ?? stampDate(world.now),
  gross: missing?.bookedCents === undefined ? '' : decimal(missing.bookedCents),
  vatBp: '1900',
  category: missing?.categorySuggestion?.category ?? '',
  answer: '',
})

/** Nothing for an amount that can't be read, or can't be counted with. */
export function typedCents({ gross }: TypedReceipt, language: Language): number {
  const cents = parseMoney(gross, language) ?? 0
  return hasCountableVat(cents) ? cents : 0
}

/** A year of two digits is taken for one of the first century. */
function dateFault(date: string, today: CivilDate): 'newDateYear' | 'newDateFuture' | undefined {
  if (date !== '' && date < '1900') return 'newDateYear'
  return date > today ? 'newDateFuture' : undefined
}

/** What is wrong in the fields that aren't empty. */
export const typedFaults = (typed: TypedReceipt, today: CivilDate, language: Language) => ({
  date: dateFault(typed.date, today),
  gross: typed.gross !== '' && typedCents(typed, language) === 0 ? ('newGrossFault' as const) : undefined,
})

/** The missing receipts that the entry may be: the one that it was begun for, and those of its amount. */
export function possibleMissing(world: World, cents: number, begunFor: Receipt | undefined): readonly Receipt[] {
  const alike = missingReceiptsOf(world, cents).filter(({ id }) => id !== begunFor?.id)
  return begunFor ? [begunFor, ...alike] : alike
}

/** The payment that the entry was begun for is of another amount. */
export const differsFrom = ({ bookedCents = 0 }: Receipt, cents: number): boolean => cents > 0 && bookedCents !== cents

/** Which one it is, or `none`; empty while a person has to say so, since the amounts differ. */
export function receiptAnswer(possible: readonly Receipt[], cents: number, { answer }: TypedReceipt): string {
  const [first] = possible
  if (!first) return 'none'
  if (answer === 'none' || possible.some(({ id }) => id === answer)) return answer
  return differsFrom(first, cents) ? '' : first.id
}
