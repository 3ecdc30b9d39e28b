import type { World } from '../../records/world'

/** What an hour of work costs at most, of the prices that count; nothing without one. */
export function highestHourlyRate({ priceBook }: World): number | null {
  const rates = [...priceBook.values()].flatMap(({ unit, priceCents, draft }) =>
    unit === 'hour' && priceCents !== null && !draft ? [priceCents] : [],
  )
  return rates.length > 0 ? Math.max(...rates) : null
}

/** What the way to a client in town costs. */
export function tripPrice({ priceBook }: World): number | null {
  for (const { unit, priceCents } of priceBook.values()) if (unit === 'trip' && priceCents !== null) return priceCents
  return null
}
