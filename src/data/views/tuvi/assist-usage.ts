import type { World } from '../../records/world'
import { monthOf, type Stamp } from '../../values/dates'
import { oncePerWorld } from '../once'

/** The assistant's work in the current month. No record counts checks, language use or spending yet. */
export const assistUsage = oncePerWorld((world: World) => {
  const month = monthOf(world.now)
  const thisMonth = (at: Stamp | undefined) => at !== undefined && monthOf(at) === month
  let rules = 0
  for (const message of world.messages.values()) if (thisMonth(message.at)) rules++
  for (const run of world.runs.values()) if (thisMonth(run.at)) rules++
  for (const invoice of world.invoices.values())
    for (const reminder of invoice.reminders) if (thisMonth(reminder.preparedAt)) rules++
  return { month, rules, checks: 0, language: 0, spentCents: 0 }
})
