/*
 * Gives each cover item a light and a short text on what the task is about just now. The text is
 * worked out from the world at each call: openMonthFacts supplies the current month and its open
 * count, and handOverItemMeta picks the wording by item. Nothing is stored between calls.
 */
import type { Light } from '@kavold/ui'
import type { Format } from '../blocks/format'
import { customerName } from '../data/records/customers'
import type { CoverItem } from '../data/records/people'
import type { World } from '../data/records/world'
import { offersWaitingOnCustomers } from '../data/views/day/start-board'
import { currentMonth, monthState } from '../data/views/months/months'
import type { TeamTranslator } from './team-texts'

/**
 * `satisfies` turns a CoverItem without a light into a type error, while `as const` keeps the
 * literal values.
 */
export const coverItemLights = {
  match: 'sug',
  reminders: 'sug',
  followUp: 'wait',
  receipts: 'wait',
  adviser: 'wait',
  closeMonth: 'none',
} as const satisfies Record<CoverItem, Light>

/** The month that is worked on, with how much of it is open. */
export function openMonthFacts(world: World, format: Format) {
  const month = currentMonth(world)
  // A month without a state counts as 0 open items.
  return { month: format.monthName(month), n: monthState(world, month)?.openItems ?? 0 }
}

/** What a task is about just now. */
export function handOverItemMeta(world: World, item: CoverItem, t: TeamTranslator, format: Format): string {
  const { month, n } = openMonthFacts(world, format)
  switch (item) {
    case 'followUp': {
      const customers = offersWaitingOnCustomers(world).map(({ customerId }) => customerName(world, customerId))
      // With no offer waiting, the joined list is empty and the fixed text steps in.
      return format.list(customers) || t('itemMeta_followUp')
    }
    case 'receipts':
      // Counts the open receipts alone, whereas `n` covers the open items of the month.
      return t('itemMeta_receipts', { month, n: monthState(world, currentMonth(world))?.checks.receipts.open ?? 0 })
    case 'adviser':
      return t('itemMeta_adviser', { month })
    case 'closeMonth':
      return t('itemMetaMonthOpen', { month, n })
    default:
      // `match` and `reminders` end here, with texts that need no figures.
      return t(`itemMeta_${item}`)
  }
}
