import type { Customer } from '../../records/customers'
import { confirmedOfferTotals, invoiceTotals } from '../../records/figures'
import type { Invoice } from '../../records/invoices'
import { type Job, type JobStage, jobStages, type TimeEntry, workedHoursMilli } from '../../records/jobs'
import type { Offer } from '../../records/offers'
import type { World } from '../../records/world'
import { marginPermille, mulMilli, sum } from '../../values/amounts'
import { stampDate } from '../../values/dates'
import { descending, groupBy } from '../../values/lists'
import type { Text3 } from '../../values/text3'
import { invoiceBucket } from '../invoices/invoices'
import { oncePerWorld } from '../once'
import { cancelledInvoiceOf, invoicesOfJob } from './job-invoices'

/** How a job turned out beside its plan. Null where a figure can't be told yet. */
export interface JobMargin {
  readonly job: Job
  readonly customer?: Customer
  readonly title: Text3
  readonly invoices: readonly { readonly id: string; readonly number: string }[]
  readonly missingReceipts: number
  readonly revenueNetCents: number | null
  readonly hoursMilli: number
  readonly plannedHoursMilli: number
  readonly materialCents: number
  readonly plannedMaterialCents: number
  readonly plannedMarginCents: number | null
  readonly plannedPermille: number | null
  readonly achievedMarginCents: number | null
  readonly achievedPermille: number | null
  /** A cancelled job waits to be billed again: it is worth what was billed before. */
  readonly status: 'paid' | 'overdue' | 'open' | 'underWay' | 'cancelled'
  readonly light: 'ok' | 'wait' | 'unk'
}

const timeByJob = oncePerWorld((world) => groupBy(world.timeEntries.values(), (entry) => entry.jobId))
const receiptsByJob = oncePerWorld((world) => groupBy(world.receipts.values(), (receipt) => receipt.jobId))

/** The issued ones; of a job that has none any more, the one that was cancelled. */
function countedInvoices(world: World, job: Job): readonly Invoice[] {
  const issued = invoicesOfJob(world, job).filter(({ state }) => state === 'issued')
  const cancelled = job.stage === 'invoiced' && issued.length === 0 ? cancelledInvoiceOf(world, job) : undefined
  return cancelled ? [cancelled] : issued
}

/** As long as only deposits are invoiced, the job is worth what its client confirmed. */
function revenueOf(invoices: readonly Invoice[], offer: Offer | undefined): number | null {
  if (offer && invoices.every((invoice) => invoice.kind === 'deposit')) return confirmedOfferTotals(offer).netCents
  return invoices.length > 0 ? sum(invoices.map((invoice) => invoiceTotals(invoice).netCents)) : null
}

function statusOf(world: World, stage: JobStage, invoices: readonly Invoice[]): JobMargin['status'] {
  if (stage === 'paid') return 'paid'
  if (stage !== 'invoiced') return 'underWay'
  if (invoices.some(({ state }) => state === 'cancelled')) return 'cancelled'
  const today = stampDate(world.now)
  return invoices.some((invoice) => invoiceBucket(world, invoice, today) === 'overdue') ? 'overdue' : 'open'
}

function lightOf(planned: number | null, achieved: number | null): JobMargin['light'] {
  if (planned === null || achieved === null) return 'unk'
  return achieved >= planned ? 'ok' : 'wait'
}

function jobMargin(world: World, job: Job, plan: NonNullable<Job['plan']>, entries: readonly TimeEntry[]): JobMargin {
  const customer = world.customers.get(job.customerId)
  const offer = job.offerId === undefined ? undefined : world.offers.get(job.offerId)
  const invoices = countedInvoices(world, job)
  const receipts = receiptsByJob(world).get(job.id) ?? []
  const documents = receipts.flatMap((receipt) => receipt.document ?? [])
  const missingReceipts = receipts.length - documents.length

  const revenue = revenueOf(invoices, offer)
  const hoursMilli = workedHoursMilli(entries)
  const materialCents = (job.archivedMaterialCents ?? 0) + sum(documents.map((document) => document.netCents))

  const costOf = (hours: number, material: number): number => material + mulMilli(hours, world.workspace.hourCostCents)
  const plannedCost = costOf(plan.hoursMilli, plan.materialCents)
  const achievedCost = costOf(hoursMilli, materialCents)
  const isFinished = (job.stage === 'invoiced' || job.stage === 'paid') && missingReceipts === 0
  const planned = revenue === null ? null : revenue - plannedCost
  const achieved = revenue === null || !isFinished ? null : revenue - achievedCost

  return {
    job,
    ...(customer && { customer }),
    // A deposit's title says what it is, not what the work was.
    title: invoices.find(({ kind }) => kind !== 'deposit')?.title ?? offer?.title ?? job.title,
    invoices: invoices.flatMap(({ id, number }) => (number === null ? [] : [{ id, number }])),
    missingReceipts,
    revenueNetCents: revenue,
    hoursMilli,
    plannedHoursMilli: plan.hoursMilli,
    materialCents,
    plannedMaterialCents: plan.materialCents,
    plannedMarginCents: planned,
    plannedPermille: revenue === null ? null : marginPermille(revenue, plannedCost),
    achievedMarginCents: achieved,
    achievedPermille: revenue === null || achieved === null ? null : marginPermille(revenue, achievedCost),
    status: statusOf(world, job.stage, invoices),
    light: lightOf(planned, achieved),
  }
}

/** The jobs with a plan and recorded time, those furthest along first. */
export const jobMargins = oncePerWorld((world): readonly JobMargin[] =>
  [...world.jobs.values()]
    .flatMap((job) => {
      const entries = timeByJob(world).get(job.id)
      return job.plan && entries ? [jobMargin(world, job, job.plan, entries)] : []
    })
    .toSorted(
      descending(
        ({ job }) => jobStages.indexOf(job.stage),
        ({ job }) => job.id,
      ),
    ),
)
