import { sum } from '../values/amounts'
import { type CivilDate, minutesOf } from '../values/dates'
import type { Text3 } from '../values/text3'

export const jobStages = ['request', 'offer', 'confirmed', 'inWork', 'invoiced', 'paid'] as const
export type JobStage = (typeof jobStages)[number]

export const jobOrigins = ['phone', 'mail', 'profile'] as const
export type JobOrigin = (typeof jobOrigins)[number]

export interface Job {
  readonly id: string
  readonly title: Text3
  readonly customerId: string
  readonly stage: JobStage
  readonly amountCents: number | null
  readonly offerId?: string
  readonly invoiceIds: readonly string[]
  readonly origin?: JobOrigin
  readonly receivedOn?: CivilDate
  readonly plan?: { readonly hoursMilli: number; readonly materialCents: number }
  /** Material spent on the job that no receipt of the world holds. */
  readonly archivedMaterialCents?: number
}

export interface TimeEntry {
  readonly id: string
  readonly customerId: string
  readonly title: Text3
  readonly date: CivilDate
  /** Wall-clock `HH:MM`. */
  readonly from: string
  readonly to: string
  readonly text: Text3
  readonly note: Text3
  readonly by: string
  readonly jobId?: string
  /** The invoice that billed it. */
  readonly billedOn?: string
  /** Cancelled invoices that billed it before: their timesheets still list it. */
  readonly billedBefore?: readonly string[]
}

const minutesOfDay = 24 * 60

/** How long a visit took. One that ends earlier than it began ran past midnight. */
export const entryMinutes = ({ from, to }: Pick<TimeEntry, 'from' | 'to'>): number =>
  (minutesOf(to) - minutesOf(from) + minutesOfDay) % minutesOfDay

/** As worked, not as billed by the quarter. */
export const workedHoursMilli = (entries: readonly TimeEntry[]): number =>
  Math.round((sum(entries.map(entryMinutes)) * 1000) / 60)

/** The hours that a visit is billed with: every started quarter counts. */
export const entryHoursMilli = (entry: Pick<TimeEntry, 'from' | 'to'>): number =>
  Math.ceil(entryMinutes(entry) / 15) * 250

export const totalHoursMilli = (entries: readonly TimeEntry[]): number => sum(entries.map(entryHoursMilli))

/** Work done in the field, or an extra that the customer approved on site. */
export interface Handover {
  readonly id: string
  readonly jobId: string
  readonly customerId: string
  readonly kind: 'work' | 'extra'
  readonly title: Text3
  readonly detail?: Text3
  readonly on: CivilDate
  readonly netCents: number
  readonly approvedBy?: string
}
