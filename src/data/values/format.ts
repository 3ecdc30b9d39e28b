/*
 * Turns stored integers, civil dates and stamps into text for one language. Numbers are scaled to
 * their unit first and then pass through `Intl` formatters, which `perLanguage` keeps for reuse.
 * Dates take the same way with a formatter for each style, except abbreviated German ones, which
 * are put together by hand. `formatStamp` and `formatPeriod` build on `formatDate`, and the last
 * helpers change text that is already written.
 */
import { type Language, localeTags } from '@kavold/ui/core'
import {
  type CivilDate,
  endOfMonth,
  monthOf,
  parseCivilDate,
  type Stamp,
  splitDate,
  stampClock,
  stampDate,
} from './dates'

/** Formatters are costly to make, so each is made once a language, when it is first needed. */
function perLanguage<Formatter>(make: (localeTag: string) => Formatter): (language: Language) => Formatter {
  // This record lives in the closure, so each call of `perLanguage` has its own. `perLanguage`
  // must therefore run once at module level: called inside a format function, it would make a new
  // formatter each time.
  const made: Partial<Record<Language, Formatter>> = {}
  return (language) => {
    made[language] ??= make(localeTags[language])
    return made[language]
  }
}

const numberFormat = (options: Intl.NumberFormatOptions) => perLanguage((tag) => new Intl.NumberFormat(tag, options))
const decimalFormat = (least: number, most: number) =>
  numberFormat({ minimumFractionDigits: least, maximumFractionDigits: most })

const euros = numberFormat({ style: 'currency', currency: 'EUR' })
const twoDecimals = decimalFormat(2, 2)
const oneOrTwoDecimals = decimalFormat(1, 2)
/**
 * The index is the highest number of decimals, and `formatNumber` picks by it, so the order of the
 * entries must stay.
 */
const upToDecimals = [decimalFormat(0, 0), decimalFormat(0, 1), decimalFormat(0, 2), decimalFormat(0, 3)] as const
const percent = numberFormat({ style: 'percent', maximumFractionDigits: 2 })
const permille = numberFormat({ style: 'percent', minimumFractionDigits: 1, maximumFractionDigits: 1 })

/** Formatters write a hyphen, which is shorter than the minus of the amounts beside it. */
const withMinus = (text: string): string => text.replace('-', '\u2212')

/** With `signed`, a positive amount gets a plus sign. */
export function formatMoney(cents: number, language: Language, signed = false): string {
  // The sign is worked out here and the formatter gets the absolute amount, so the sign stands
  // ahead of everything else: -1250 cents give "−€12.50" in English. Zero has no sign, even with
  // `signed`.
  const sign = cents < 0 ? '\u2212' : signed && cents > 0 ? '+' : ''
  return sign + euros(language).format(Math.abs(cents) / 100)
}

export const formatNumber = (value: number, language: Language, mostDecimals: 0 | 1 | 2 | 3 = 3): string =>
  upToDecimals[mostDecimals](language).format(value)

/**
 * Three decimals are the default of `formatNumber`, so no thousandth is lost: 1234567 gives
 * "1.234,567" in German, which `parseQuantity` reads back as the same number.
 */
export const formatQuantity = (milli: number, language: Language): string => formatNumber(milli / 1000, language)

/** The amount as a plain number, without sign and currency. */
export const formatCents = (cents: number, language: Language): string =>
  twoDecimals(language).format(Math.abs(cents) / 100)

export const formatMilli2 = (milli: number, language: Language): string => twoDecimals(language).format(milli / 1000)

/**
 * At least one decimal and at most two: in English 2000 gives "2.0" and 1250 gives "1.25".
 */
export const formatMilli1 = (milli: number, language: Language): string =>
  oneOrTwoDecimals(language).format(milli / 1000)

/**
 * The percent style multiplies by 100 itself, so it needs a fraction: 1900 basis points become
 * 0.19 and show as 19 percent.
 */
export const formatPercentBp = (basisPoints: number, language: Language): string =>
  withMinus(percent(language).format(basisPoints / 10_000))

/**
 * The value comes in thousandths but shows as a percentage with one decimal: 125 becomes 0.125,
 * then 12.5 percent. Only null gives the fallback; zero is formatted.
 */
export const formatPermille = (value: number | null, language: Language, fallback = '-'): string =>
  value === null ? fallback : withMinus(permille(language).format(value / 1000))

export type DateStyle = 'short' | 'numeric' | 'long' | 'weekday' | 'month' | 'monthName'

const dateParts = {
  short: { day: 'numeric', month: 'short' },
  numeric: { day: 'numeric', month: 'short', year: 'numeric' },
  long: { day: 'numeric', month: 'long', year: 'numeric' },
  weekday: { weekday: 'long', day: 'numeric', month: 'long' },
  month: { month: 'long', year: 'numeric' },
  monthName: { month: 'long' },
} as const satisfies Record<DateStyle, Intl.DateTimeFormatOptions>

/**
 * With the time zone fixed, the day written for a moment doesn't depend on where the program runs.
 */
const dateFormat = (style: DateStyle) =>
  perLanguage((tag) => new Intl.DateTimeFormat(tag, { ...dateParts[style], timeZone: 'UTC' }))

const dateFormats = {
  short: dateFormat('short'),
  numeric: dateFormat('numeric'),
  long: dateFormat('long'),
  weekday: dateFormat('weekday'),
  month: dateFormat('month'),
  monthName: dateFormat('monthName'),
} satisfies Record<DateStyle, unknown>

export function formatDate(date: CivilDate, language: Language, style: DateStyle = 'short'): string {
  const abbreviated = style === 'short' || style === 'numeric'
  // German abbreviated dates are all digits: 12 October 2026 is "12.10." when short and
  // "12.10.2026" when numeric.
  if (abbreviated && language === 'de') {
    const { year, month, day } = splitDate(date)
    return `${day}.${month}.${style === 'numeric' ? year : ''}`
  }
  const text = dateFormats[style](language).format(parseCivilDate(date))
  // Only the abbreviated styles lose their dots and have "Sept" cut to "Sep". In the long styles a
  // dot can belong to the day, as in "12. Oktober", and must stay.
  return abbreviated ? text.replaceAll('.', '').replace('Sept', 'Sep') : text
}

/** A moment that is known by its day alone shows as the day. */
export function formatStamp(stamp: Stamp, language: Language): string {
  const day = formatDate(stampDate(stamp), language)
  const clock = stampClock(stamp)
  return clock ? `${day} ${clock}` : day
}

const until = { de: 'bis', en: 'to', tr: '-' } as const satisfies Record<Language, string>

/**
 * The shortest form that fits wins: one day, a whole month by its name, a start that is only a
 * day, then two full dates. In German, 12 to 18 October 2026 reads "12. bis 18. Oktober 2026". The
 * order of `from` and `to` isn't checked.
 */
export function formatPeriod(from: CivilDate, to: CivilDate, language: Language): string {
  const end = formatDate(to, language, 'long')
  if (from === to) return end
  if (from.endsWith('-01') && to === endOfMonth(from)) return formatDate(from, language, 'month')
  const { day } = splitDate(from)
  const dayAlone = language === 'de' ? `${day}.` : String(day)
  const start = monthOf(from) === monthOf(to) ? dayAlone : formatDate(from, language, 'long')
  return `${start} ${until[language]} ${end}`
}

const lists = perLanguage((tag) => new Intl.ListFormat(tag, { type: 'conjunction', style: 'long' }))

export const formatList = (texts: readonly string[], language: Language): string => lists(language).format(texts)

/**
 * The lookahead wants no letter or digit after the unit, so "3 m" matches but the start of "3
 * Meter" doesn't. One digit before the blank is enough, which covers "2,5 kW" too.
 */
const numberAndUnit = /(\d) (kWh|kWp|kW|kVA|mm²|mm|cm|km|m²|m|V|A|W|Std\.?|Stück|Stk\.?|h|l|%|€)(?![\p{L}\p{N}])/gu

/** Keeps a number and its unit on one line. */
export const bindUnits = (text: string): string => text.replace(numberAndUnit, '$1\u00a0$2')

/** For a text in its small form that opens a sentence. */
export const largeAtStart = (text: string, language: Language): string =>
  text.charAt(0).toLocaleUpperCase(language) + text.slice(1)

/** German nouns keep their capital, and so do abbreviations such as LED. */
export const smallInSentence = (text: string, language: Language): string =>
  language === 'de' || /^\p{Lu}\p{Lu}/u.test(text) ? text : text.charAt(0).toLocaleLowerCase(language) + text.slice(1)
