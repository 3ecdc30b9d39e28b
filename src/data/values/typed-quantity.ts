import type { Language } from '@kavold/ui/core'

/** Thousands set apart, as "1.000" in German and "1,000" in English. */
const grouped = {
  de: /^[1-9]\d{0,2}(\.\d{3})+(,\d+)?$/,
  en: /^[1-9]\d{0,2}(,\d{3})+(\.\d+)?$/,
  tr: /^[1-9]\d{0,2}(\.\d{3})+(,\d+)?$/,
} as const satisfies Record<Language, RegExp>

const groupMarks = { de: '.', en: ',', tr: '.' } as const satisfies Record<Language, string>

/**
 * The thousandths of a typed quantity; null when it is no amount of anything. Where a mark can't group thousands it
 * divides, whichever it is: "2.5" and "2,5" are two and a half in every language.
 */
export function parseQuantity(text: string, language: Language): number | null {
  const typed = text.replace(/\s/g, '')
  const digits = grouped[language].test(typed) ? typed.replaceAll(groupMarks[language], '') : typed
  if (!/^(\d+[.,]?\d*|[.,]\d+)$/.test(digits)) return null
  const milli = Math.round(Number(digits.replace(',', '.')) * 1000)
  return milli > 0 && Number.isSafeInteger(milli) ? milli : null
}

const quarter = 250

/** A quarter more or less; what would leave nothing stays. */
export const stepQuantity = (qtyMilli: number, direction: 1 | -1): number =>
  qtyMilli + direction * quarter > 0 ? qtyMilli + direction * quarter : qtyMilli
