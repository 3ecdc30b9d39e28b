const endings = ['th', 'st', 'nd', 'rd'] as const

/** 1st, 2nd, 3rd, 4th, and 11th to 13th. */
export function englishOrdinal(n: number): string {
  const isTeen = n % 100 >= 11 && n % 100 <= 13
  return `${n}${(isTeen ? undefined : endings[n % 10]) ?? 'th'}`
}
