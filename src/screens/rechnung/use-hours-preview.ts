import { useMemo } from 'react'
import { usePerson } from '../../data/react'
import type { Invoice } from '../../data/records/invoices'
import { type TimeEntry, totalHoursMilli } from '../../data/records/jobs'
import type { World } from '../../data/records/world'
import { previewHoursDraft } from '../../data/rules/hours-drafts'
import { unbilledTimeEntries } from '../../data/views/jobs/time'

export interface UnbilledHours {
  readonly entries: readonly TimeEntry[]
  readonly hoursMilli: number
  /** Undefined when there is nothing to bill, or when the price book can't bill it. */
  readonly invoice: Invoice | undefined
}

/** What a customer's recorded time would be billed with. Nothing is stored. */
export function useHoursPreview(world: World, customerId: string): UnbilledHours {
  const by = usePerson()
  return useMemo(() => {
    const entries = unbilledTimeEntries(world, customerId)
    return { entries, hoursMilli: totalHoursMilli(entries), invoice: previewHoursDraft(world, by, customerId) }
  }, [world, by, customerId])
}
