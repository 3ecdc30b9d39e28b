import type { Job } from '../../records/jobs'
import type { Receipt } from '../../records/receipts'
import type { World } from '../../records/world'
import { oncePerWorld } from '../once'

/** The jobs that a receipt can still be tied to. */
export const unpaidJobs = oncePerWorld(({ jobs }): readonly Job[] =>
  [...jobs.values()].filter((job) => job.stage !== 'paid'),
)

/** The job that the receipt names left with its declined offer. */
export const hasLostJob = ({ jobs }: World, { jobId }: Receipt): boolean => jobId !== undefined && !jobs.has(jobId)

/** Whether a receipt that is read still asks for its job: nobody was asked for it when it was entered by hand. */
export const asksForJob = (world: World, receipt: Receipt): boolean =>
  receipt.document?.source === 'manual' || hasLostJob(world, receipt)

/** As many jobs as fit on a phone: the receipt's own first, then those that aren't paid. */
export function likelyJobs(world: World, { jobId }: Receipt): readonly Job[] {
  const open = unpaidJobs(world)
  const isOwn = (job: Job) => job.id === jobId
  return [...open.filter(isOwn), ...open.filter((job) => !isOwn(job))].slice(0, 4)
}
