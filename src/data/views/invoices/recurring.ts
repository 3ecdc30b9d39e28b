import type { RecurringInvoice } from '../../records/price-book'
import type { World } from '../../records/world'
import { daysBetween, stampDate } from '../../values/dates'

/** The days to the next draft of a recurring invoice that comes within two weeks. */
export function daysToNextDraft(world: World, { nextDraftOn }: RecurringInvoice): number | undefined {
  const days = daysBetween(stampDate(world.now), nextDraftOn)
  return days >= 0 && days <= 14 ? days : undefined
}

type RecurringRhythm = 'quarterly' | 'retainerOnFirst' | 'monthly'

export function recurringRhythm(world: World, { rhythm, priceItemId, dayOfMonth }: RecurringInvoice): RecurringRhythm {
  if (rhythm === 'quarterly') return 'quarterly'
  const isRetainer = world.priceBook.get(priceItemId)?.kind === 'retainer'
  return isRetainer && dayOfMonth === 1 ? 'retainerOnFirst' : 'monthly'
}
