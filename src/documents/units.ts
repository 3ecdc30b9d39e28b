import { type Language, makeTranslator } from '@kavold/ui/core'
import { formatQuantity } from '../data/values/format'
import { unitWords } from './units.i18n'

export const units = ['piece', 'hour', 'day', 'flat', 'month', 'trip', 'km', 'm', 'receipt'] as const
export type Unit = (typeof units)[number]

const isUnit = (unit: string): unit is Unit => units.some((known) => known === unit)

/** The quantity with the unit's short word: "15,5 Std". A unit without words stands as it is. */
export function qtyWithUnit(qtyMilli: number, unit: string, language: Language): string {
  const quantity = formatQuantity(Math.abs(qtyMilli), language)
  const word = shortUnit(unit, language, Math.abs(qtyMilli) / 1000)
  // A cancellation takes its lines back, with the minus sign of its amounts.
  return `${qtyMilli < 0 ? '\u2212' : ''}${quantity} ${word}`
}

export const shortUnit = (unit: string, language: Language, n = 1): string =>
  isUnit(unit) ? makeTranslator(unitWords, language)(unit, { n }) : unit

/** What stands after a price: "je Std". */
export const perUnit = (unit: string, language: Language): string =>
  isUnit(unit) ? makeTranslator(unitWords, language)(`per_${unit}`) : unit

export const longUnit = (unit: string, language: Language): string =>
  isUnit(unit) ? makeTranslator(unitWords, language)(`long_${unit}`) : unit
