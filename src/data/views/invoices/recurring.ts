import { priceOn, vatSchemeOn } from '../../records/history'
import type { RecurringInvoice } from '../../records/price-book'
import type { World } from '../../records/world'
import { vatOf } from '../../values/amounts'
import { daysBetween, stampDate } from '../../values/dates'

/** The days to the next draft of a recurring invoice that comes within two weeks. */
export function daysToNextDraft(world: World, { nextDraftOn }: RecurringInvoice): number | undefined {
  const days = daysBetween(stampDate(world.now), nextDraftOn)
  return days >= 0 && days <= 14 ? days : undefined
}

/** What the next draft comes to. A retainer follows its price in the price book, a flat rate stays as agreed. */
export function nextDraftSums(
  { priceBook, workspace }: World,
  { priceItemId, nextDraftOn, netCents, grossCents }: RecurringInvoice,
): Pick<RecurringInvoice, 'netCents' | 'grossCents'> {
  const item = priceBook.get(priceItemId)
  const price = item?.kind === 'retainer' ? priceOn(item, nextDraftOn) : null
  if (!item || price === null || price === netCents) return { netCents, grossCents }
  const vatCents = vatSchemeOn(workspace, nextDraftOn) === 'small' ? 0 : vatOf(price, item.vatBp)
  return { netCents: price, grossCents: price + vatCents }
}

type RecurringRhythm = 'quarterly' | 'retainerOnFirst' | 'monthly'

export function recurringRhythm(world: World, { rhythm, priceItemId, dayOfMonth }: RecurringInvoice): RecurringRhythm {
  if (rhythm === 'quarterly') return 'quarterly'
  const isRetainer = world.priceBook.get(priceItemId)?.kind === 'retainer'
  return isRetainer && dayOfMonth === 1 ? 'retainerOnFirst' : 'monthly'
}
