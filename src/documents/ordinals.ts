const rules = new Intl.PluralRules('en', { type: 'ordinal' })
const endings: Partial<Record<Intl.LDMLPluralRule, string>> = { one: 'st', two: 'nd', few: 'rd' }

/** "1st", "2nd", "10th": German and Turkish write a full stop instead. */
export const ordinalEn = (n: number): string => `${n}${endings[rules.select(n)] ?? 'th'}`
