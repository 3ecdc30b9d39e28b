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
  /** Which missing receipt it is, or `none`; nothing while nobody has said so. */
  readonly answer?: string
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

/** The one that it is: the first that fits, unless a person said otherwise. */
export const chosenMissing = (possible: readonly Receipt[], { answer }: TypedReceipt): Receipt | undefined =>
  answer === 'none' ? undefined : (possible.find(({ id }) => id === answer) ?? possible[0])
