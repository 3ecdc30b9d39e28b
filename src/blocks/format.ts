import { type Dictionary, type Language, type Translator, useLanguage, useWords, type Words } from '@kavold/ui'
import { addDays, type CivilDate, type MonthId, monthOf, type Stamp, stampClock } from '../data/values/dates'
import {
  bindUnits,
  type DateStyle,
  formatCents,
  formatDate,
  formatList,
  formatMilli1,
  formatMilli2,
  formatMoney,
  formatNumber,
  formatPercentBp,
  formatPeriod,
  formatPermille,
  formatQuantity,
  formatStamp,
  largeAtStart,
  smallInSentence,
} from '../data/values/format'
import { type Text3, textIn } from '../data/values/text3'

/** Every amount, date, quantity and rate on a screen or a sheet goes through the format of its language. */
export const makeFormat = (lang: Language) => ({
  lang,
  money: (cents: number) => formatMoney(cents, lang),
  moneySigned: (cents: number) => formatMoney(cents, lang, true),
  date: (day: CivilDate, style: Exclude<DateStyle, 'month' | 'monthName'> = 'short') => formatDate(day, lang, style),
  /** A month, or that of a day, with its year. */
  month: (month: MonthId | CivilDate) => formatDate(`${monthOf(month)}-01`, lang, 'month'),
  monthName: (month: MonthId | CivilDate) => formatDate(`${monthOf(month)}-01`, lang, 'monthName'),
  /** With its year only when that differs from the reference's. */
  dated: (day: CivilDate, reference: CivilDate) =>
    formatDate(day, lang, day.slice(0, 4) === reference.slice(0, 4) ? 'short' : 'numeric'),
  time: (stamp: Stamp) => stampClock(stamp),
  stamp: (stamp: Stamp) => formatStamp(stamp, lang),
  qty: (milli: number) => formatQuantity(milli, lang),
  rate: (basisPoints: number) => formatPercentBp(basisPoints, lang),
  permille: (value: number | null, fallback?: string) => formatPermille(value, lang, fallback),
  decimal: (cents: number) => formatCents(cents, lang),
  hours: (milli: number) => formatMilli2(milli, lang),
  hoursShort: (milli: number) => formatMilli1(milli, lang),
  megabytes: (bytes: number) => `${formatNumber(bytes / 1_000_000, lang, 1)} MB`,
  period: (from: CivilDate, to: CivilDate) => formatPeriod(from, to, lang),
  list: (texts: readonly string[]) => formatList(texts, lang),
  text: (text: Text3) => bindUnits(textIn(text, lang)),
  /** What may also stand inside a sentence, where it opens one. */
  atStart: (text: string) => largeAtStart(text, lang),
  /** A title or the name of a field as it stands inside a sentence. */
  inSentence: (text: string) => smallInSentence(text, lang),
})

export type Format = ReturnType<typeof makeFormat>

const formats = { de: makeFormat('de'), en: makeFormat('en'), tr: makeFormat('tr') } satisfies Record<Language, Format>

/** The format of the interface. Documents take `makeFormat` of their own language. */
export const useFormat = (): Format => formats[useLanguage()]

/** What nearly every component says: its words, and the figures between them. */
export const useTexts = <W extends Words>(dictionary: Dictionary<W>): { t: Translator<W>; format: Format } => ({
  t: useWords(dictionary),
  format: useFormat(),
})

export const dayLabel = (
  day: CivilDate,
  today: CivilDate,
  words: { readonly today: string; readonly yesterday: string },
  format: Format,
): string => (day === today ? words.today : day === addDays(today, -1) ? words.yesterday : format.date(day))

/** The day's name, with its date in languages that don't set them apart. */
export const dayName = (day: CivilDate, format: Format): string => format.date(day, 'weekday').split(',')[0] ?? ''
