import type { Language } from '@kavold/ui/core'

/*
 * Every amount is a whole number: money in cents, quantities in thousandths, rates and shares in basis points, margins
 * in permille of the revenue.
 */

export function requireSafeInteger(value: number, name: string): void {
  if (!Number.isSafeInteger(value)) throw new RangeError(`${name} must be an integer, got ${value}`)
}

/** The quotient, with a half rounded away from zero. */
export function roundDiv(numerator: number, denominator: number): number {
  requireSafeInteger(numerator, 'numerator')
  requireSafeInteger(denominator, 'denominator')
  if (denominator === 0) throw new RangeError('division by zero')
  const divisor = Math.abs(denominator)
  const rest = Math.abs(numerator) % divisor
  const down = (Math.abs(numerator) - rest) / divisor
  const magnitude = rest * 2 >= divisor ? down + 1 : down
  if (magnitude === 0) return 0
  return numerator < 0 === denominator < 0 ? magnitude : -magnitude
}

/** A price per unit times a quantity in thousandths. */
export const mulMilli = (milli: number, cents: number): number => roundDiv(milli * cents, 1000)

export const vatOf = (netCents: number, vatBp: number): number => roundDiv(netCents * vatBp, 10_000)

/** Whether the VAT of an amount can be worked out in whole cents: no larger step is taken with it. */
export const hasCountableVat = (cents: number): boolean => cents * 10_000 <= Number.MAX_SAFE_INTEGER

/** A price that leaves room for a thousand of a thing: whatever multiplies it stays countable. */
export const isCountablePrice = (cents: number): boolean => hasCountableVat(cents * 1000)

export const sum = (numbers: Iterable<number>): number => {
  let total = 0
  for (const number of numbers) total += number
  return total
}

/** Null without revenue, of which there is no share. */
export const marginPermille = (revenueCents: number, costCents: number): number | null =>
  revenueCents <= 0 ? null : roundDiv((revenueCents - costCents) * 1000, revenueCents)

export const unitsToMilli = (units: number): number => Math.round(units * 1000)

/** "1,180.00": the commas group thousands, so the full stop can only be the decimal mark. No group begins with a zero. */
const englishAmount = /^[1-9]\d{0,2}(,\d{3})+\.\d{1,2}$/

/** "1,250": an amount has no third decimal, so in English the comma can only group. */
const englishThousands = /^[1-9]\d{0,2}(,\d{3})+$/

/** What stands before the decimal mark, its thousands set apart by full stops or not at all. */
const wholeEuros = /^(\d*|[1-9]\d{0,2}(\.\d{3})+)$/

/** Where the decimal mark of an amount stands; its end when it has none. */
function decimalMark(text: string): number {
  if (text.includes(',')) return text.lastIndexOf(',')
  const stop = text.indexOf('.')
  const isMark = stop >= 0 && stop === text.lastIndexOf('.') && text.length - stop <= 3
  return isMark ? stop : text.length
}

/**
 * The cents of an amount that a person typed, in the German or the English way; null when it is none. With the language
 * of the screen it is also read where only that can tell. One beyond counting becomes the largest number, so that the
 * rules refuse it for its size.
 */
export function typedMoney(text: string, language?: Language): number | null {
  const typed = text.replace(/[\s€]/g, '').replace(/^\+/, '')
  const isEnglish = englishAmount.test(typed) || (language === 'en' && englishThousands.test(typed))
  const amount = isEnglish ? typed.replaceAll(',', '') : typed
  const mark = decimalMark(amount)
  const whole = amount.slice(0, mark)
  const decimals = amount.slice(mark + 1)
  if (whole + decimals === '' || !wholeEuros.test(whole) || !/^\d{0,2}$/.test(decimals)) return null
  return Math.min(Number(whole.replaceAll('.', '')) * 100 + Number(decimals.padEnd(2, '0')), Number.MAX_SAFE_INTEGER)
}

/** The same, where an amount beyond counting is none. */
export function parseMoney(text: string, language?: Language): number | null {
  const cents = typedMoney(text, language)
  return cents === Number.MAX_SAFE_INTEGER ? null : cents
}
